import type { ReactNode } from 'react';
import { PAGE_END } from '~/theme/safeArea';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { CheckboxLabel } from '~/widgets/fields/CheckboxLabel';
import { Radio } from '~/widgets/fields/Radio';

const Label = styled(CheckboxLabel)({ cursor: 'pointer', '& .MuiRadio-root': { margin: 0 } });

interface ChoiceRowProps {
  group: string;
  /** Replaces the row's text for screen readers. */
  label?: string;
  isChosen: boolean;
  onChoose(): void;
  children: ReactNode;
}

/** A row of a list in edit mode. */
export const ChoiceRow = ({ group, label, isChosen, onChoose, children }: ChoiceRowProps) => (
  <li>
    <Label>
      <Radio
        name={group}
        checked={isChosen}
        onChange={onChoose}
        slotProps={{ input: { 'aria-label': label } }}
      />
      {children}
    </Label>
  </li>
);

/** Holds the buttons that act on the chosen row. It is sticky below a long list. */
export const ChoiceActions = styled('div')({
  position: 'sticky',
  bottom: 0,
  zIndex: 1,
  display: 'flex',
  justifyContent: 'center',
  gap: '1rem',
  marginTop: 'auto',
  padding: `1rem 1rem ${PAGE_END}`,
  background: theme.white,
  boxShadow: `0 -12px 12px ${theme.white}`,
});
