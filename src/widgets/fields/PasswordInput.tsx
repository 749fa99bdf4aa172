/*
 * Extends the ordinary text control into a password field for redux-form, with an optional button
 * that switches the input between `password` and `text`. The mask state lives inside the control,
 * so each field starts hidden and is revealed on its own. Redux-form's `input` and `meta` pass
 * straight through to `TextControl`.
 */
import { useState } from 'react';
import type { WrappedFieldProps } from 'redux-form';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { styled } from '~/theme/styled';
import { touchTarget } from '~/theme/touchTarget';
import { Button } from '../button/Button';
import { BUTTON_KINDS } from '../button/kinds';
import { Text } from '../Text';
import { CTALink } from '../typography/Typography';
import { FieldLabelCompanion } from './FieldLabelCompanion';
import { formField } from './formField';
import { PasswordFieldBox } from './PasswordFieldBox';
import { TextControl, type TextControlProps } from './TextField';

/**
 * Stands in for the default `cleanText`, so that the form gets a password with its blanks and
 * curly apostrophes intact.
 */
const asTyped = (password: string) => password;

const Toggle = styled(Button)(touchTarget);

interface PasswordControlProps extends Omit<TextControlProps, 'type'> {
  /** Adds the control that reveals the password. */
  showMaskToggle?: boolean;
}

/**
 * `clean` stands before the spread, so a caller may replace it. `type` and `autoCapitalize` stand
 * after it, so a caller cannot.
 */
function PasswordControl({ showMaskToggle, ...controlProps }: PasswordControlProps & WrappedFieldProps) {
  // The input's type and the button's name and text all follow from this one value, so they cannot
  // disagree.
  const [maskInput, setMaskInput] = useState(true);
  return (
    <PasswordFieldBox>
      <TextControl
        clean={asTyped}
        {...controlProps}
        type={maskInput ? 'password' : 'text'}
        showHidePassword={showMaskToggle}
        autoCapitalize="none"
      />
      {showMaskToggle && (
        <FieldLabelCompanion>
          <CTALink
            component={Toggle}
            kind={BUTTON_KINDS.TEXT}
            type="button"
            margin="0 5px"
            aria-label={formatMessage(maskInput ? messages.showPassword : messages.hidePassword)}
            // This keeps the focus in the field, so that the phone's keyboard stays open.
            onMouseDown={event => event.preventDefault()}
            onClick={() => setMaskInput(!maskInput)}
          >
            <Text message={maskInput ? messages.show : messages.hide} />
          </CTALink>
        </FieldLabelCompanion>
      )}
    </PasswordFieldBox>
  );
}

export const PasswordInput = formField(PasswordControl);
