import { useEffect, useRef } from 'react';
import { formatMessage, isMessage, type TextValues } from '~/messages/format';
import type { Message } from '~/messages/types';
import { styled } from '~/theme/styled';
import { PlainList } from '../lists/PlainList';
import { Body1, ScreenReaderOnly } from '../typography/Typography';
import { focusInView } from './focusInView';

type Wording = Message | string;
type SummaryEntry = Wording | { error: Wording; args?: TextValues };

interface FormErrorSummaryProps {
  /** A list, or the errors by field. Each attempt passes a new one, even when the errors are the same. */
  errors: readonly SummaryEntry[] | Readonly<Record<string, SummaryEntry>>;
  label?: Message;
  /** Hides the summary visually, for forms that also show the errors beside their fields. */
  screenReaderOnly?: boolean;
}

const textOf = (entry: SummaryEntry): string => {
  const { error, args } = typeof entry === 'object' && 'error' in entry ? entry : { error: entry };
  return isMessage(error) ? formatMessage(error, args) : error;
};

/** Makes each error a tab stop. */
const readByTab = { tabIndex: 0 };

const Item = styled('li')({ display: 'flex', gap: '0.3em', paddingLeft: '14px' });

/** Lists a form's errors. They take the focus after each attempt, so that they are not overlooked. */
export function FormErrorSummary({ errors, label, screenReaderOnly }: FormErrorSummaryProps) {
  const firstItem = useRef<HTMLLIElement>(null);
  const texts = Object.values(errors).map(textOf);
  useEffect(() => {
    if (Object.values(errors).length > 0 && firstItem.current) focusInView(firstItem.current);
  }, [errors]);

  if (texts.length === 0) return null;
  const Block = screenReaderOnly ? ScreenReaderOnly : Body1;
  return (
    <Block component="div" color="error" data-x-automate="form-errors">
      {label && <p {...readByTab}>{formatMessage(label)}</p>}
      <PlainList>
        {texts.map((text, index) => (
          <Item key={text} ref={index === 0 ? firstItem : undefined} {...readByTab}>
            <span aria-hidden>•</span>
            {text}
          </Item>
        ))}
      </PlainList>
    </Block>
  );
}
