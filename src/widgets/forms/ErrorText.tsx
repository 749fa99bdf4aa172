import type { ReactNode } from 'react';
import { type ContentValues, isMessage } from '~/messages/format';
import type { Message } from '~/messages/types';
import { Text } from '../Text';

interface ErrorTextProps {
  error: Message | ReactNode;
  values?: ContentValues;
}

/** An error is a text of the catalogue, or can be shown as it is. */
export const ErrorText = ({ error, values }: ErrorTextProps) =>
  isMessage(error) ? <Text message={error} values={values} /> : error;
