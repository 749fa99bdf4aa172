import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { useLocation } from 'wouter';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { chatUnreadCountMapSum } from '~/state/chat';
import { FOOTER_BAR_HEIGHT, SAFE_AREA } from '~/theme/safeArea';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { type IconKey, Icons } from '~/widgets/icons/Icons';
import { Text } from '~/widgets/Text';
import { ScreenReaderOnly } from '~/widgets/typography/Typography';
import { ClosingLink } from '../menus/ClosingLink';

const TABS: readonly { label: string; icon: IconKey; link: string; paths: readonly string[] }[] = [
  { label: 'Home', icon: 'Home', link: '/', paths: ['/', '/home'] },
  { label: 'Itinerary', icon: 'Itinerary', link: '/itinerary', paths: ['/itinerary'] },
  { label: 'Messages', icon: 'Inbox', link: '/inbox', paths: ['/inbox'] },
];
const MENU_TAB = { label: 'Menu', icon: 'Menu', paths: ['/account/profile'] } as const;

const Bar = styled('nav')({
  background: theme.white,
  boxShadow: '0 -1px 4px rgba(0, 0, 0, 0.15)',
  height: FOOTER_BAR_HEIGHT,
  padding: `0 ${SAFE_AREA.right} ${SAFE_AREA.bottom} ${SAFE_AREA.left}`,
});

const Columns = styled('div')({
  display: 'grid',
  gridTemplateColumns: 'repeat(4, 1fr)',
  height: '100%',
  margin: '0 auto',
  maxWidth: '1280px',
});

interface TabLook {
  $isCurrent: boolean;
}

const tabLook = ({ $isCurrent }: TabLook) => ({
  background: 'none',
  border: 0,
  color: $isCurrent ? theme.primary : theme.textColorBody,
  cursor: 'pointer',
  display: 'flex',
  flexDirection: 'column' as const,
  alignItems: 'center',
  justifyContent: 'center',
  gap: '6px',
  fontFamily: theme.typography.defaultFontFamily,
  fontSize: '11px',
  fontWeight: $isCurrent ? 700 : 400,
  textDecoration: 'none',
  WebkitTapHighlightColor: 'transparent',
});

const TabLink = styled(ClosingLink)<TabLook>(tabLook);
const TabButton = styled('button')<TabLook>(tabLook);

const UnreadDot = styled('span')({
  position: 'absolute',
  top: '-2px',
  right: '-4px',
  width: '8px',
  height: '8px',
  borderRadius: '50%',
  background: theme.systemColors.red,
});

const TabIcon = ({ icon, children }: { icon: IconKey; children?: ReactNode }) => {
  const Drawing = Icons[icon];
  return (
    <span style={{ position: 'relative', lineHeight: 0 }}>
      <Drawing width={20} height={20} />
      {children}
    </span>
  );
};

interface FooterTabMenuProps {
  isMenuOpen: boolean;
  setIsMenuOpen(): void;
}

/** The bar of the second design, whose last tab opens the side menu. */
export const FooterTabMenu = ({ isMenuOpen, setIsMenuOpen }: FooterTabMenuProps) => {
  const [path] = useLocation();
  const unreadCount = useSelector(chatUnreadCountMapSum);
  const isAt = ({ paths }: { paths: readonly string[] }) => paths.includes(path);

  return (
    <Bar aria-label={formatMessage(messages.menu, { count: 1 })}>
      <Columns>
        {TABS.map(tab => {
          const isCurrent = isAt(tab) && !isMenuOpen;
          const hasNews = tab.icon === 'Inbox' && unreadCount > 0;
          return (
            <TabLink
              key={tab.label}
              to={tab.link}
              $isCurrent={isCurrent}
              aria-current={isAt(tab) ? 'page' : undefined}
              close={() => isMenuOpen && setIsMenuOpen()}
            >
              <TabIcon icon={tab.icon}>{hasNews && <UnreadDot />}</TabIcon>
              {tab.label}
              {hasNews && (
                <ScreenReaderOnly component="span">
                  <Text message={messages.unreadMessages} values={{ count: unreadCount }} />
                </ScreenReaderOnly>
              )}
            </TabLink>
          );
        })}
        <TabButton
          type="button"
          $isCurrent={isMenuOpen || isAt(MENU_TAB)}
          aria-expanded={isMenuOpen}
          onClick={() => setIsMenuOpen()}
        >
          <TabIcon icon={MENU_TAB.icon} />
          {MENU_TAB.label}
        </TabButton>
      </Columns>
    </Bar>
  );
};
