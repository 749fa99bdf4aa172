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
  /** A fuller name than the label, for screen readers. */
  title?: string;
}

/** The link from a section to its full list. It renders nothing without a label or a handler. */
export const SectionHeaderAction = ({ label, onClick, title }: SectionHeaderActionProps) =>
  label && onClick ? (
    <ActionLink type="button" aria-label={title} title={title} onClick={onClick}>
      <Body3 component="span" color="link">
        {label}
      </Body3>
    </ActionLink>
  ) : null;
