import type { ReactNode } from 'react';
import { bareButton } from '~/theme/bareButton';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { PlainList } from '~/widgets/lists/PlainList';

/** A list of conversations or contacts, with a rule under each entry. */
export const ChatList = styled(PlainList)({
  width: '100%',
  maxWidth: '720px',
  margin: '0 auto',
  '& > li': { borderBottom: `1px solid ${theme.dividerColor}` },
  '@media (hover: hover)': { '& > li:hover': { background: theme.sectionBackground } },
});

/** Makes a whole row pressable. */
export const RowButton = styled('button')({
  ...bareButton,
  display: 'block',
  width: '100%',
  textAlign: 'left',
});

const Row = styled('span')({
  display: 'flex',
  alignItems: 'center',
  gap: '0.875rem',
  flex: 1,
  minWidth: 0,
  minHeight: '68px',
  padding: '0.75rem 1rem',
});

const Content = styled('span')({ flex: 1, minWidth: 0, overflowWrap: 'anywhere' });

const Head = styled('span')({
  display: 'grid',
  placeItems: 'center',
  flexShrink: 0,
  width: '40px',
  height: '40px',
  overflow: 'hidden',
  borderRadius: '50%',
  background: theme.chatInitialsBackground,
  color: theme.chatInitialsText,
  fontFamily: theme.typography.defaultFontFamily,
  fontSize: theme.typography.mobile.label3.size,
});

interface ChatListItemProps {
  /** Initials or a drawing, shown in a circle. */
  chatHead: ReactNode;
  /** Shown at the right end of the row. */
  button?: ReactNode;
  children: ReactNode;
}

export const ChatListItem = ({ chatHead, button, children }: ChatListItemProps) => (
  <Row>
    <Head aria-hidden>{chatHead}</Head>
    <Content>{children}</Content>
    {button}
  </Row>
);
