/*
 * Shows the guest's first name in capitals, or a welcome text, above a row of account links. The
 * signed-in state from the store decides both the heading and which list of links is drawn. The
 * callback that closes the menu is handed on to the links.
 */
import { useSelector } from 'react-redux';
import { BACKGROUND_IMAGES } from '~/data/images';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import { userInfoDetails } from '~/state/account/account';
import { userIsAuthenticated } from '~/state/account/session';
import { SAFE_AREA } from '~/theme/safeArea';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { type IconKey, Icons } from '~/widgets/icons/Icons';
import { coveringImage } from '~/widgets/media/backgroundImage';
import { Text } from '~/widgets/Text';
import { ClosingLink } from '../menus/ClosingLink';
import { MenuTitle } from './MenuTitle';

/**
 * The safe area is added to the padding, not to a margin, so the picture still reaches the
 * screen's edge while the content keeps clear of it.
 */
const Panel = styled('div')({
  background: coveringImage(BACKGROUND_IMAGES.menu),
  boxShadow: '0 1px 4px rgba(0, 0, 0, 0.15)',
  padding: `40px calc(20px + ${SAFE_AREA.right}) 40px 20px`,
});

/**
 * With `space-between` two links stand at opposite ends, but a single one would stay at the start.
 * The `:only-child` rule pushes it to the right, as happens with the one link of a signed-out
 * guest.
 */
const Links = styled('div')({
  display: 'flex',
  justifyContent: 'space-between',
  marginTop: '1rem',
  '& > :only-child': { marginLeft: 'auto' },
});

const AccountLink = styled(ClosingLink)({
  display: 'inline-flex',
  alignItems: 'center',
  gap: '0.5rem',
  color: theme.textLink,
  fontFamily: theme.typography.defaultFontFamily,
  fontSize: theme.typography.mobile.body1.size,
  textDecoration: 'none',
});

interface HeaderProps {
  closeMenu(): void;
}

/**
 * The `link` is also the React key of its row, so it must be unique within the list.
 */
const SIGNED_IN: readonly { label: Message; icon: IconKey; link: string }[] = [
  { label: messages.account, icon: 'User', link: '/account/profile' },
  { label: messages.logOut, icon: 'LogOut', link: '/logout' },
];
const SIGNED_OUT: typeof SIGNED_IN = [{ label: messages.logIn, icon: 'LogIn', link: '/landing' }];

/** Greets the guest and leads to the account. */
export const SideMenuAccountHeader = ({ closeMenu }: HeaderProps) => {
  const isSignedIn = useSelector(userIsAuthenticated);
  // Undefined while the store has no user details, in which case the heading falls back to the
  // welcome text.
  const firstName = useSelector(userInfoDetails)?.firstName;
  // The name needs both a signed-in guest and a non-empty first name: "Ada" becomes "ADA", while
  // an empty name is falsy and gives the welcome text.
  return (
    <Panel>
      <MenuTitle align="center" color="secondary" fontWeight={900} margin="0">
        {(isSignedIn && firstName?.toUpperCase()) || <Text message={messages.welcome} />}
      </MenuTitle>
      <Links>
        {(isSignedIn ? SIGNED_IN : SIGNED_OUT).map(({ label, icon, link }) => {
          // JSX needs a capitalised variable here, since it reads a lower-case tag as an HTML
          // element and allows no index expression as a tag.
          const Drawing = Icons[icon];
          return (
            <AccountLink key={link} to={link} close={closeMenu}>
              <Drawing width={24} height={24} />
              <Text message={label} />
            </AccountLink>
          );
        })}
      </Links>
    </Panel>
  );
};
