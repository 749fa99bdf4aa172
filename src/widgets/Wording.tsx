import type { ReactNode } from 'react';
import { type ContentValues, isMessage } from '~/messages/format';
import type { Message } from '~/messages/types';
import { Text } from './Text';

interface WordingProps {
  text: Message | ReactNode;
  values?: ContentValues;
}

/** What came from elsewhere to be told to the guest: a text of the catalogue, or one that is shown as it is. */
export const Wording = ({ text, values }: WordingProps) =>
  isMessage(text) ? <Text message={text} values={values} /> : text;
