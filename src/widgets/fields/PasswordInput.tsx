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

const Toggle = styled(Button)(touchTarget);

interface PasswordControlProps extends Omit<TextControlProps, 'type'> {
  /** Offers to show what is typed. */
  showMaskToggle?: boolean;
}

function PasswordControl({ showMaskToggle, ...controlProps }: PasswordControlProps & WrappedFieldProps) {
  const [maskInput, setMaskInput] = useState(true);
  return (
    <PasswordFieldBox>
      <TextControl
        {...controlProps}
        type={maskInput ? 'password' : 'text'}
        showHidePassword={showMaskToggle}
        autoCapitalize="none"
        spellCheck={false}
      />
      {showMaskToggle && (
        <FieldLabelCompanion>
          <CTALink
            component={Toggle}
            kind={BUTTON_KINDS.TEXT}
            type="button"
            margin="0 5px"
            aria-label={formatMessage(maskInput ? messages.showPassword : messages.hidePassword)}
            // The focus stays in the field, and with it the phone's keyboard.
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

/** A secret that is hidden while it is typed. */
export const PasswordInput = formField(PasswordControl);
