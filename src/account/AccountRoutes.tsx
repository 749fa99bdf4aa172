/*
 * Maps the paths of the account section to screens and decides whether they may show at all. The
 * screens are declared as lazy imports, collected in one constant table and handed to
 * `RouteTable`. A selector on the session state switches between that table and a plain
 * background, while the token modal is rendered in both cases.
 */
import { useSelector } from 'react-redux';
import { ProtectedRoute } from '~/frame/guards/ProtectedRoute';
import { lazyScreen } from '~/frame/routes/lazyScreen';
import { RouteTable } from '~/frame/routes/RouteTable';
import type { RouteEntry } from '~/frame/routes/routeEntry';
import { tokenRefreshRequiredSelector } from '~/state/account/session';
import { BrandBackground } from './landing/BrandBackground';
import { TokenRefreshModal } from './tokenRenewal/TokenRefreshModal';

/**
 * The import sits inside a function, so declaring the constant does not itself load the screen's
 * module. The string names the screen within that module.
 */
const BookingsScreen = lazyScreen(() => import('./bookings/BookingsScreen'), 'BookingsScreen');
const ConnectMissingBookingScreen = lazyScreen(
  () => import('./missingBooking/ConnectMissingBookingScreen'),
  'ConnectMissingBookingScreen',
);
const MissingBookingScreen = lazyScreen(
  () => import('./missingBooking/MissingBookingScreen'),
  'MissingBookingScreen',
);
const ProfileScreen = lazyScreen(() => import('./profile/ProfileScreen'), 'ProfileScreen');
const StatementScreen = lazyScreen(() => import('./statement/StatementScreen'), 'StatementScreen');
const DigitalKeycardScreen = lazyScreen(
  () => import('./wallet/DigitalKeycardScreen'),
  'DigitalKeycardScreen',
);
const EventTicketScreen = lazyScreen(() => import('./wallet/EventTicketScreen'), 'EventTicketScreen');
const ShorexTicketScreen = lazyScreen(() => import('./wallet/ShorexTicketScreen'), 'ShorexTicketScreen');
const WalletScreen = lazyScreen(() => import('./wallet/WalletScreen'), 'WalletScreen');

const BoardingPassScreen = lazyScreen(
  () => import('~/checkin/boardingPass/BoardingPassScreen'),
  'BoardingPassScreen',
);
const SecurityPhotoScreen = lazyScreen(
  () => import('~/checkin/photo/SecurityPhotoScreen'),
  'SecurityPhotoScreen',
);

/**
 * Shared by the wallet, ticket, boarding pass and keycard entries, so one flag governs them
 * together.
 */
const WALLET = { featureFlag: 'WALLET' } as const;

/**
 * Longer paths stand before the shorter ones they begin with, such as
 * `/account/wallet/shorexticket/:shorexID` before `/account/wallet`. Keep that order when adding
 * an entry. The statement opens with or without the two ids in its path.
 */
const ROUTES: readonly RouteEntry[] = [
  { path: '/account/profile', screen: ProfileScreen },
  { path: ['/account/statement/:bookingId/:corvelId', '/account/statement'], screen: StatementScreen },
  { path: '/account/bookings/missing/connect', screen: ConnectMissingBookingScreen },
  { path: '/account/bookings/missing', screen: MissingBookingScreen },
  { path: '/account/bookings', screen: BookingsScreen },
  { path: '/account/securityPhoto', guard: ProtectedRoute, screen: SecurityPhotoScreen },
  { path: '/account/wallet/shorexticket/:shorexID', on: WALLET, screen: ShorexTicketScreen },
  { path: '/account/wallet/eventticket/:eventID', on: WALLET, screen: EventTicketScreen },
  { path: '/account/boardingPass', on: WALLET, screen: BoardingPassScreen },
  { path: '/account/wallet', on: WALLET, screen: WalletScreen },
  { path: '/account/keycard', on: WALLET, screen: DigitalKeycardScreen },
];

/**
 * The account section's routes. They stay hidden while the guest must re-enter the password to renew the
 * tokens.
 */
export const AccountRoutes = () => {
  // Locking unmounts the table, so a screen loses its local state. The modal keeps its place in
  // the fragment and stays mounted when the lock changes.
  const isLocked = useSelector(tokenRefreshRequiredSelector);
  return (
    <>
      {isLocked ? <BrandBackground /> : <RouteTable routes={ROUTES} />}
      <TokenRefreshModal />
    </>
  );
};
