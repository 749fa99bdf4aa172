import type { ReactNode } from 'react';
import { type ContentValues, isMessage } from '~/messages/format';
import type { Message } from '~/messages/types';
import { Text } from './Text';

interface WordingProps {
  text: Message | ReactNode;
  values?: ContentValues;
}

/** Renders a value that may be a catalogue message or a React node, such as the message of an error. */
export const Wording = ({ text, values }: WordingProps) =>
  isMessage(text) ? <Text message={text} values={values} /> : text;
