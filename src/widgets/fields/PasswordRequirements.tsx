import type { PasswordRule } from '~/core/helpers/password';
import { messages } from '~/messages/messages';
import { Icon } from '../icons/Icon';
import { Icons } from '../icons/Icons';
import { ResponsiveRow } from '../layout/ResponsiveRow';
import { Text } from '../Text';
import { Body2, ScreenReaderOnly } from '../typography/Typography';
import type { HelperTextProps } from './HelperText';
import { RequirementCell } from './RequirementCell';

/** The label of each rule, and the text that screen readers announce when the password breaks it. */
const PASSWORD_REQUIREMENT_LABELS = {
  uppercase: { label: messages.uppercaseLetter, fault: messages.uppercaseLetterRequirement },
  digits: { label: messages.number, fault: messages.numberRequirement },
  lowercase: { label: messages.lowercaseLetter, fault: messages.lowercaseLetterRequirement },
  has: { label: messages.specialCharacter, fault: messages.specialCharacterRequirement },
  min: { label: messages.minimumPasswordLength, fault: messages.minimumPasswordLengthRequirement },
  spaces: { label: messages.noSpaces, fault: messages.noSpacesRequirement },
} satisfies Partial<Record<PasswordRule, unknown>>;

/** Lists the requirements for a new password, and ticks each off while the guest types. */
export function PasswordRequirements({ error, touched }: HelperTextProps) {
  // An error that is not an array, such as "required", says nothing about the rules.
  const brokenRules: readonly string[] | undefined = Array.isArray(error) ? error : error ? undefined : [];
  return (
    <>
      <Body2 margin="0 0 0.5rem">
        <Text message={messages.passwordRequirements} />
      </Body2>
      <ResponsiveRow alignItems="center" flexWrap="wrap">
        {Object.entries(PASSWORD_REQUIREMENT_LABELS).map(([rule, { label, fault }]) => {
          // The row about the length stands for both limits.
          const isBroken = brokenRules?.some(broken => (broken === 'max' ? 'min' : broken) === rule);
          const isFault = touched && isBroken;
          return (
            <RequirementCell key={rule}>
              {isBroken === false && (
                <Icon IconComponent={<Icons.CheckmarkTiny />} color="gray" width={12} height={12} />
              )}
              <Body2
                component="span"
                margin="0 0 0 1.5rem"
                color={isFault ? 'error' : 'primary'}
                aria-hidden={isFault}
              >
                <Text message={label} />
              </Body2>
              {isFault && (
                <ScreenReaderOnly>
                  <Text message={fault} />
                </ScreenReaderOnly>
              )}
            </RequirementCell>
          );
        })}
      </ResponsiveRow>
    </>
  );
}
