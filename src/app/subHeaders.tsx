/*
 * Defines the rows below the header bar as separate route tables, so one path can fill several
 * rows: "/events" has an entry for tabs and another for the day picker. Entries carry feature
 * conditions, and some have a guard that reads the store and decides whether the screen is
 * rendered. The lazy screens load their modules through dynamic imports.
 */
import { useSelector } from 'react-redux';
import { ACCOUNT_TABS, AccountTabs } from '~/account/tabs/AccountTabs';
import type { Guard, RouteEntry } from '~/frame/routes/routeEntry';
import { InboxChatTabsSubHeader } from '~/messaging/InboxChatTabsSubHeader';
import { CHAT_HEADERS } from '~/messaging/routes';
import { appItineraryIsDefaultView } from '~/state/app';
import { hasDaysToChoose } from '~/state/voyage/dayPicker';
import { ScheduleTabsSubHeader } from '~/voyage/itinerary/ScheduleTabsSubHeader';
import { lazyComponent } from '~/widgets/lazyComponent';

/**
 * A guard renders its children or nothing. As a component it can use hooks, so the row follows the
 * store while the path stays the same.
 */
const WithDays: Guard = ({ children }) => useSelector(hasDaysToChoose) && children;
/** The day picker belongs to the day view only, because the other view shows all days at once. */
const InDayView: Guard = ({ children }) =>
  useSelector(appItineraryIsDefaultView) && <WithDays>{children}</WithDays>;

const DayPicker = lazyComponent(() => import('./DayPicker'), 'DayPicker');
const PortDaySubHeader = lazyComponent(
  () => import('~/purchase/excursions/PortDaySubHeader'),
  'PortDaySubHeader',
);

const TABS: readonly RouteEntry[] = [
  {
    path: ['/events', '/itinerary', '/hours'],
    exact: true,
    off: { featureFlag: 'DAILY_PLANNER' },
    screen: ScheduleTabsSubHeader,
  },
  { path: ['/inbox', '/chat'], on: { featureFlag: 'INBOX' }, screen: InboxChatTabsSubHeader },
  ...ACCOUNT_TABS.map(({ path, on }, index) => ({
    path,
    on,
    // The index is the position in ACCOUNT_TABS, so the first entry highlights tab 0. Filtering or
    // sorting that list before this map would shift the highlighted tab.
    screen: () => <AccountTabs activeTabIndex={index} />,
  })),
];

/**
 * The same picker has different conditions by path: "/events" needs days to choose from,
 * "/itinerary" also needs the day view, and "/hours" has no guard.
 */
const DAYS: readonly RouteEntry[] = [
  { path: '/shorex', exact: true, screen: PortDaySubHeader },
  {
    path: '/events',
    exact: true,
    off: { featureFlag: 'DAILY_PLANNER', featureState: 'UNAUTHENTICATED' },
    guard: WithDays,
    screen: DayPicker,
  },
  {
    path: '/itinerary',
    exact: true,
    off: { featureFlag: 'DAILY_PLANNER', featureState: 'UNAUTHENTICATED' },
    guard: InDayView,
    screen: DayPicker,
  },
  { path: '/hours', screen: DayPicker },
];

/** The rows below the header bar. Each row is a route table, whose first matching entry is shown. */
export const SUB_HEADERS: readonly (readonly RouteEntry[])[] = [TABS, DAYS, CHAT_HEADERS];
