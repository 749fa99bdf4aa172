/*
 * Draws a row of page tabs followed by a Menu button for the side menu. The tabs come from a fixed
 * list filtered by feature flags, and the current path decides which one is marked. Whether the
 * side menu is open is the parent's state: this component only reads it and asks for a change. The
 * Messages tab also carries the unread chat count from the store.
 */
import { useSelector } from 'react-redux';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { chatUnreadCountMapSum } from '~/state/messaging/chat';
import { bareButton } from '~/theme/bareButton';
import { FOOTER_BAR_HEIGHT, SAFE_AREA } from '~/theme/safeArea';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { type IconKey, Icons } from '~/widgets/icons/Icons';
import { Text } from '~/widgets/Text';
import { ScreenReaderOnly } from '~/widgets/typography/Typography';
import { ClosingLink } from '../menus/ClosingLink';
import { useLowerCasePath } from '../routes/useLowerCasePath';
import { type EntryConditions, useAvailableEntries } from '../useAvailableEntries';

/**
 * `link` is where the tab leads and also its React key, so it must be unique in the list; the
 * label need not be.
 */
interface Tab extends EntryConditions {
  label: string;
  icon: IconKey;
  link: string;
  /**
   * Compared as whole strings with the lower-cased path, so write them in lower case. A page below
   * one of them, such as `/itinerary/x`, does not mark the tab.
   */
  paths: readonly string[];
}

/**
 * Shared by two tabs. The label also decides which tab receives the unread count.
 */
const MESSAGES = { label: 'Messages', icon: 'Inbox' } as const;

/**
 * The two Messages tabs exclude each other, since the chat one requires INBOX to be off. With both
 * flags on, the tab leads to `/inbox`; with only CHAT on, it leads to `/chat`.
 */
const TABS: readonly Tab[] = [
  { label: 'Home', icon: 'Home', link: '/', paths: ['/', '/home'] },
  { label: 'Itinerary', icon: 'Itinerary', link: '/itinerary', paths: ['/itinerary'] },
  { ...MESSAGES, link: '/inbox', paths: ['/inbox'], on: { featureFlag: 'INBOX' } },
  {
    ...MESSAGES,
    link: '/chat',
    paths: ['/chat'],
    on: { featureFlag: 'CHAT' },
    off: { featureFlag: 'INBOX' },
  },
];
/** Pages that only the side menu leads to. */
const MENU_PATHS = ['/account/profile'];

const Bar = styled('nav')({
  background: theme.white,
  boxShadow: '0 -1px 4px rgba(0, 0, 0, 0.15)',
  height: FOOTER_BAR_HEIGHT,
  padding: `0 ${SAFE_AREA.right} ${SAFE_AREA.bottom} ${SAFE_AREA.left}`,
});

/**
 * Columns are created as needed, all equally wide, so the row fits three items without a Messages
 * tab and four with one.
 */
const Columns = styled('div')({
  display: 'grid',
  gridAutoColumns: '1fr',
  gridAutoFlow: 'column',
  height: '100%',
  margin: '0 auto',
  maxWidth: '1280px',
});

interface TabLook {
  $isCurrent: boolean;
}

/**
 * One function styles both the links and the Menu button, so they look alike. `bareButton` is
 * spread first so that the properties after it win.
 */
const tabLook = ({ $isCurrent }: TabLook) => ({
  ...bareButton,
  color: $isCurrent ? theme.primary : theme.textColorBody,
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

/**
 * The relative position makes this box the reference for the unread dot.
 */
const IconBox = styled('span')({ lineHeight: 0, position: 'relative' });

/**
 * The negative offsets let the dot stick out over the icon's upper right corner.
 */
const UnreadDot = styled('span')({
  position: 'absolute',
  top: '-2px',
  right: '-4px',
  width: '8px',
  height: '8px',
  borderRadius: '50%',
  background: theme.systemColors.red,
});

interface TabContentProps {
  icon: IconKey;
  label: string;
  unreadCount?: number;
}

/**
 * The dot shows only that something is unread; the number itself goes into text for screen
 * readers. A count of 0 adds neither.
 */
const TabContent = ({ icon, label, unreadCount = 0 }: TabContentProps) => {
  const Drawing = Icons[icon];
  return (
    <>
      <IconBox>
        <Drawing width={20} height={20} />
        {unreadCount > 0 && <UnreadDot />}
      </IconBox>
      {label}
      {unreadCount > 0 && (
        <ScreenReaderOnly component="span">
          <Text message={messages.unreadMessages} values={{ count: unreadCount }} />
        </ScreenReaderOnly>
      )}
    </>
  );
};

interface FooterTabMenuProps {
  isMenuOpen: boolean;
  /**
   * Takes no value and switches the menu to its other state. A tab must therefore call it only
   * while the menu is open, or following a link would open it.
   */
  setIsMenuOpen(): void;
}

/** The footer of home V2, whose last tab opens the side menu. */
export const FooterTabMenu = ({ isMenuOpen, setIsMenuOpen }: FooterTabMenuProps) => {
  const path = useLowerCasePath();
  const unreadCount = useSelector(chatUnreadCountMapSum);
  const tabs = useAvailableEntries(TABS);
  const isAt = (paths: readonly string[]) => paths.includes(path);

  // While the side menu is open, only the Menu button looks current. `aria-current` still stays on
  // the tab of the page below, because the guest has not left it.
  return (
    <Bar aria-label={formatMessage(messages.menu, { count: 1 })}>
      <Columns>
        {tabs.map(({ icon, label, link, paths }) => (
          <TabLink
            key={link}
            to={link}
            close={() => isMenuOpen && setIsMenuOpen()}
            $isCurrent={isAt(paths) && !isMenuOpen}
            aria-current={isAt(paths) ? 'page' : undefined}
          >
            <TabContent icon={icon} label={label} unreadCount={label === MESSAGES.label ? unreadCount : 0} />
          </TabLink>
        ))}
        <TabButton
          type="button"
          $isCurrent={isAt(MENU_PATHS) || isMenuOpen}
          aria-expanded={isMenuOpen}
          onClick={() => setIsMenuOpen()}
        >
          <TabContent icon="Menu" label="Menu" />
        </TabButton>
      </Columns>
    </Bar>
  );
};
