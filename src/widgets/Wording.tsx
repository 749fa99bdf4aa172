import type { ReactNode } from 'react';
import { type ContentValues, isMessage } from '~/messages/format';
import type { Message } from '~/messages/types';
import { Text } from './Text';

interface WordingProps {
  text: Message | ReactNode;
  values?: ContentValues;
}

/** Shows what may be a text of the catalogue or ready content, such as the message of an error. */
export const Wording = ({ text, values }: WordingProps) =>
  isMessage(text) ? <Text message={text} values={values} /> : text;
