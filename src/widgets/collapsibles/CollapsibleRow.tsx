import type { ComponentProps, ReactElement, ReactNode } from 'react';
import { bareButton } from '~/theme/bareButton';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Icon } from '../icons/Icon';
import { CTA } from '../typography/Typography';
import type { TextColor } from '../typography/textColors';

/** Rows get side padding on large screens, where long lines are hard to read. */
export const SidePadding = styled('div')({
  [`@media ${theme.devices.tablet}`]: { padding: '0 15vw' },
});

const Row = styled(SidePadding)({ display: 'flex', alignItems: 'stretch' });

const Title = styled('button')({
  ...bareButton,
  flex: 1,
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: '1rem',
  minHeight: '48px',
  padding: '0.5rem 1rem',
  textAlign: 'left',
  '& .icon-wrapper': { flexShrink: 0 },
  '&:disabled': { cursor: 'default' },
});

const OwnAction = styled(Title)({ flex: 'none' });

export interface RowIcon {
  IconComponent: ReactElement;
  color: string;
  /** Makes the icon a button of its own, named by `label`. */
  onClick?: ComponentProps<'button'>['onClick'];
  label?: string;
}

export type RowButtonProps = Omit<ComponentProps<'button'>, 'title' | 'color'>;

interface CollapsibleRowProps extends RowButtonProps {
  title: ReactNode;
  color: TextColor;
  open: boolean;
  icon?: RowIcon;
}

/** The title of a section that folds away; a press anywhere on it opens or closes the section. */
export const CollapsibleRow = ({ title, color, open, icon, ...buttonProps }: CollapsibleRowProps) => {
  const picture = icon && (
    <Icon IconComponent={icon.IconComponent} color={icon.color} width={25} height={25} square />
  );
  return (
    <Row>
      <Title type="button" aria-expanded={open} {...buttonProps}>
        <CTA component="span" color={color}>
          {title}
        </CTA>
        {!icon?.onClick && picture}
      </Title>
      {icon?.onClick && (
        <OwnAction type="button" aria-label={icon.label} onClick={icon.onClick}>
          {picture}
        </OwnAction>
      )}
    </Row>
  );
};
