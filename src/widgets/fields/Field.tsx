import { type CSSProperties, type ReactNode, type Ref, useId } from 'react';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { CTA, NavLabel, ScreenReaderOnly } from '../typography/Typography';
import type { FieldLook } from './fieldLooks';

export interface FieldProps {
  /** Links the label, the control and the message. An id is generated when none is given. */
  id?: string;
  label?: ReactNode;
  /** Without it the label is for screen readers only. */
  showLabel?: boolean;
  textTransform?: CSSProperties['textTransform'];
  required?: boolean;
  error?: boolean;
  /** The message line under the control. */
  helperText?: ReactNode;
  /** Receives the message line, so that a screen can move the focus to it. */
  errorRef?: Ref<HTMLDivElement>;
  displayMargin?: boolean;
  /** Leaves room under the field for a link. */
  showForgot?: boolean;
  /** Leaves room beside the label for the control that shows the password. */
  showHidePassword?: boolean;
  /** The message line is a list, which pushes down what follows. */
  showRequirements?: boolean;
}

/** Splits the props into those of the field and those of its control. */
export function splitFieldProps<Props extends FieldProps>({
  id,
  label,
  showLabel,
  textTransform,
  required,
  error,
  helperText,
  errorRef,
  displayMargin,
  showForgot,
  showHidePassword,
  showRequirements,
  ...controlProps
}: Props) {
  const message = { error, helperText, errorRef };
  const layout = { displayMargin, showForgot, showHidePassword, showRequirements };
  const fieldProps: FieldProps = { id, label, showLabel, textTransform, required, ...message, ...layout };
  return { fieldProps, controlProps };
}

interface ControlAttributes {
  id: string;
  required?: boolean;
  'aria-invalid': boolean;
  'aria-describedby'?: string;
  /** The label is not inside the control. */
  $bare: boolean;
}

interface FrameLook {
  $space: string;
  $hasLinkBelow?: boolean;
}

const Frame = styled('div')<FrameLook>(({ $space, $hasLinkBelow }) => ({
  position: 'relative',
  width: '100%',
  // Margins would collapse between some neighbours and add up between others; padding always adds up.
  padding: `${$space} 0 ${$hasLinkBelow ? '2rem' : $space}`,
}));

const LabelLine = styled('div')<{ $inside: boolean; $hasControl?: boolean }>(({ $inside, $hasControl }) => ({
  display: 'flex',
  alignItems: 'baseline',
  gap: '4px',
  paddingRight: $hasControl ? '4rem' : 0,
  ...($inside && {
    position: 'absolute',
    zIndex: 1,
    marginTop: '8px',
    insetInline: '12px',
    pointerEvents: 'none',
    // A second line would cover the value.
    '& label': { minWidth: 0, overflowX: 'clip', textOverflow: 'ellipsis', whiteSpace: 'nowrap' },
  }),
}));

/** The asterisk is larger than the label, but does not shift it. */
const Asterisk = styled('span')({ color: theme.systemColors.red, lineHeight: 0 });

const MessageLine = styled('div')<{ $outOfFlow?: boolean }>(({ $outOfFlow }) => ({
  position: $outOfFlow ? 'absolute' : 'static',
  marginTop: '4px',
  // A `HelperText` without a message takes no room.
  '&:has(> [aria-live]:only-child:empty)': { marginTop: 0 },
  color: theme.errorColor,
  fontSize: theme.typography.mobile.body3.size,
}));

/** The wrapper of every text and select field: the label, the control, and the message below it. */
export function Field({
  id,
  look,
  label,
  showLabel = true,
  textTransform,
  required,
  error = false,
  helperText,
  errorRef,
  displayMargin = true,
  showForgot,
  showHidePassword,
  showRequirements,
  children,
}: FieldProps & { look: FieldLook; children(control: ControlAttributes): ReactNode }) {
  const ownId = useId();
  const controlId = id ?? ownId;
  const messageId = `${controlId}-helper-text`;
  const color = error ? 'error' : undefined;
  return (
    <Frame data-field $space={displayMargin ? '10px' : '0'} $hasLinkBelow={showForgot}>
      {label && !showLabel && (
        <ScreenReaderOnly component="label" htmlFor={controlId}>
          {label}
        </ScreenReaderOnly>
      )}
      {label && showLabel && (
        <LabelLine $inside={look !== 'plain'} $hasControl={showHidePassword}>
          {required && <Asterisk aria-hidden="true">*</Asterisk>}
          {look === 'outlined' ? (
            <NavLabel htmlFor={controlId} color={color ?? 'black'} textTransform={textTransform}>
              {label}
            </NavLabel>
          ) : (
            <CTA
              component="label"
              htmlFor={controlId}
              color={color}
              fontSize={look === 'filled' ? '15px' : undefined}
            >
              {label}
            </CTA>
          )}
        </LabelLine>
      )}
      {children({
        id: controlId,
        required,
        $bare: !label || !showLabel,
        // Without a value the browser's own validity counts, and a required field would be invalid while it is empty.
        'aria-invalid': error,
        'aria-describedby': helperText ? messageId : undefined,
      })}
      {helperText && (
        <MessageLine id={messageId} ref={errorRef} tabIndex={-1} $outOfFlow={showForgot && !showRequirements}>
          {helperText}
        </MessageLine>
      )}
    </Frame>
  );
}
