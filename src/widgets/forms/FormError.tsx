/*
 * Turns a form-level error into a text with `describeFormError` and shows it in a line that can
 * take the focus. After rendering, an effect reads the text back from the DOM and decides whether
 * to move the focus there.
 */
import { useEffect, useRef } from 'react';
import { useSelector } from 'react-redux';
import type { FormName } from '~/core/constants/forms';
import { messages } from '~/messages/messages';
import { isOnShipNetwork } from '~/state/app';
import { styled } from '~/theme/styled';
import { Text } from '../Text';
import { Body2 } from '../typography/Typography';
import { Wording } from '../Wording';
import { describeFormError, type FormLevelError } from './describeFormError';
import { focusInView } from './focusInView';
import { useBreaksOwnRule } from './formState';

/**
 * The doubled `&&` raises the specificity above the styles of `Body2` itself.
 */
const Line = styled(Body2)({ '&&': { margin: '0.5rem 0 1rem', outline: 'none' } });

interface FormErrorProps {
  error: FormLevelError | null | undefined;
  /** Selects the form's table of messages for server error codes. */
  formName?: FormName;
}

/**
 * Shows the form-level error. A server error takes the focus. A validation error does not, because the guest may be
 * typing.
 */
export function FormError({ error, formName }: FormErrorProps) {
  const isWhileTyping = useBreaksOwnRule(formName);
  const offShip = !useSelector(isOnShipNetwork);
  const line = useRef<HTMLElement>(null);
  const lastText = useRef('');
  // Without a dependency list this runs after every render, so `lastText` keeps an unchanged error
  // from taking the focus again. When the line disappears the text becomes empty, and the same
  // error can take the focus once more later.
  useEffect(() => {
    const text = line.current?.textContent ?? '';
    if (!isWhileTyping && text && text !== lastText.current && line.current) focusInView(line.current);
    lastText.current = text;
  });

  const description = describeFormError(error, formName, offShip);
  if (!description?.text) return null;
  const { text, values, mdcKey } = description;
  // With the key "K4" the count is 1, without a key 0, so the message can leave out the part about
  // the key.
  const shownValues = {
    error: <Wording text={text} values={values} />,
    mdcKey,
    mdcKeyCount: mdcKey ? 1 : 0,
  };
  return (
    <Line ref={line} id="formerror" data-testid="error" tabIndex={-1} align="center" color="error">
      <Text message={messages.displayError} values={shownValues} />
    </Line>
  );
}
