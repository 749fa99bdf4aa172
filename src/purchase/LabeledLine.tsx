/*
 * Joins a message, a colon and the caller's children in one line of text; `values` reach the
 * message only, and the colon stays even without children.
 */
import type { ReactNode } from 'react';
import type { ContentValues } from '~/messages/format';
import type { Message } from '~/messages/types';
import { Text } from '~/widgets/Text';
import { Body2 } from '~/widgets/typography/Typography';

interface LabeledLineProps {
  label: Message;
  values?: ContentValues;
  children?: ReactNode;
}

/** One line of a booking's details, such as "Date: May 4, 2031". */
export const LabeledLine = ({ label, values, children }: LabeledLineProps) => (
  <Body2 margin="0">
    <Text message={label} values={values} />: {children}
  </Body2>
);
