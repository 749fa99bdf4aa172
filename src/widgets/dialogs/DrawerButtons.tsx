import type { ComponentProps } from 'react';
import { Button } from '../button/Button';
import { ButtonGrid } from '../button/ButtonGrid';
import { BUTTON_KINDS, type ButtonKind } from '../button/kinds';

export interface DialogButton {
  label: string;
  ariaLabel?: string;
  /** The first button is primary, the others are secondary. */
  kind?: ButtonKind;
}

interface DrawerButtonsProps extends Omit<ComponentProps<typeof ButtonGrid>, 'children' | 'onClick'> {
  buttons: readonly DialogButton[];
  /** Called with the number of the pressed button: 1 for the first. */
  onClick?(button: number): void;
}

export const DrawerButtons = ({ buttons, onClick, ...gridProps }: DrawerButtonsProps) => (
  <ButtonGrid {...gridProps}>
    {buttons.map(({ label, ariaLabel, kind }, index) => (
      <Button
        key={label}
        type="button"
        aria-label={ariaLabel}
        kind={kind ?? (index === 0 ? BUTTON_KINDS.PRIMARY_CTA : BUTTON_KINDS.SECONDARY_CTA)}
        onClick={() => onClick?.(index + 1)}
      >
        {label}
      </Button>
    ))}
  </ButtonGrid>
);
