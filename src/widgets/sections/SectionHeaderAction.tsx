import { bareButton } from '~/theme/bareButton';
import { styled } from '~/theme/styled';
import { Body3 } from '../typography/Typography';

const ActionLink = styled('button')({
  ...bareButton,
  flexShrink: 0,
  minHeight: '44px',
});

export interface SectionAction {
  label?: string;
  onClick?(): void;
}

interface SectionHeaderActionProps extends SectionAction {
  /** Says more than the label, for screen readers. */
  title?: string;
}

/** Leads from a section to all that it shows a part of. It needs a label and something to do. */
export const SectionHeaderAction = ({ label, onClick, title }: SectionHeaderActionProps) =>
  label && onClick ? (
    <ActionLink type="button" aria-label={title} title={title} onClick={onClick}>
      <Body3 component="span" color="link">
        {label}
      </Body3>
    </ActionLink>
  ) : null;
