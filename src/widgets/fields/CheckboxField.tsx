/*
 * Connects a checkbox or switch to a field of redux-form and shows the field's error below it. The
 * form's value decides whether it is checked, and the form's handlers sit on the inner input, so
 * changes and blurs reach the form from there. An error shows as invalid only once the field has
 * been touched.
 */
import { type ComponentProps, type ReactNode, useId } from 'react';
import type { WrappedFieldProps } from 'redux-form';
import { styled } from '~/theme/styled';
import { Text } from '../typography/Typography';
import type { TextColor } from '../typography/textColors';
import type { TextVariant } from '../typography/textVariants';
import { Checkbox } from './Checkbox';
import { ControlGroup } from './ControlGroup';
import { ControlLabel } from './ControlLabel';
import { CreditMark } from './CreditMark';
import { FieldMessage } from './FieldMessage';
import { formField } from './formField';
import { HelperText } from './HelperText';
import { Switch } from './Switch';

/** The row takes the full width, so that checkboxes stack and the whole row is tappable. */
const Row = styled(ControlLabel)<{ $isSwitch?: boolean }>(({ $isSwitch }) => ({
  flexGrow: 1,
  margin: $isSwitch ? 0 : '0 0 0 -11px',
}));

interface CheckboxControlProps extends Pick<ComponentProps<typeof ControlLabel>, 'alignItems'> {
  id?: string;
  label: ReactNode;
  /** Shows a switch in place of the checkbox. */
  isSwitch?: boolean;
  /** The guest of this row holds an excursion credit. */
  isSpecial?: boolean;
  disabled?: boolean;
  required?: boolean;
  noMargin?: boolean;
  textVariant?: TextVariant;
  /**
   * Gives way to the disabled colour while `disabled` is set.
   */
  textColor?: TextColor;
}

/**
 * `value` is taken out of `input`, because a checkbox shows its state through `checked`. `Boolean`
 * turns the empty value of an untouched field into false, which keeps the box controlled from the
 * start.
 */
function CheckboxControl({
  input: { value, ...input },
  meta: { error, touched },
  id,
  label,
  isSwitch,
  isSpecial,
  disabled,
  required,
  noMargin,
  alignItems,
  textVariant = 'body2',
  textColor = 'primary',
}: CheckboxControlProps & WrappedFieldProps) {
  const ownId = useId();
  // A caller's id wins; the generated one keeps fields without an id apart.
  const controlId = id ?? ownId;
  // Links the input to its message for screen readers: the id 'terms' gives 'terms-helper-text'.
  const messageId = `${controlId}-helper-text`;
  // Both take the same props, so the choice changes nothing else but the margin of the row.
  const Tick = isSwitch ? Switch : Checkbox;
  return (
    <>
      <ControlGroup noMargin={noMargin}>
        <Row
          $isSwitch={isSwitch}
          alignItems={alignItems}
          control={
            <Tick
              id={controlId}
              color="primary"
              checked={Boolean(value)}
              disabled={disabled}
              required={required}
              slotProps={{
                input: {
                  ...input,
                  'aria-describedby': messageId,
                  // Without a value, an empty required box would be invalid from the start.
                  'aria-invalid': Boolean(touched && error),
                },
              }}
            />
          }
          label={
            <Text variant={textVariant} component="span" color={disabled ? 'disabled' : textColor}>
              {label}
              {isSpecial && <CreditMark />}
            </Text>
          }
        />
      </ControlGroup>
      <FieldMessage id={messageId}>
        <HelperText error={error} touched={touched} />
      </FieldMessage>
    </>
  );
}

export const CheckboxField = formField<CheckboxControlProps, boolean>(CheckboxControl);
