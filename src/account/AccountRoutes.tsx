import { useSelector } from 'react-redux';
import { ProtectedRoute } from '~/frame/guards/ProtectedRoute';
import { NotBuiltScreen } from '~/frame/NotBuiltScreen';
import { RouteTable } from '~/frame/routes/RouteTable';
import type { RouteEntry } from '~/frame/routes/routeEntry';
import { tokenRefreshRequiredSelector } from '~/state/session';
import { BrandBackground } from './landing/BrandBackground';
import { TokenRefreshModal } from './tokenRenewal/TokenRefreshModal';

const WALLET = { featureFlag: 'WALLET' } as const;

const ROUTES: readonly RouteEntry[] = [
  { path: '/account/profile', screen: NotBuiltScreen },
  { path: ['/account/statement/:bookingId/:corvelId', '/account/statement'], screen: NotBuiltScreen },
  { path: '/account/bookings/missing/connect', screen: NotBuiltScreen },
  { path: '/account/bookings/missing', screen: NotBuiltScreen },
  { path: '/account/bookings', screen: NotBuiltScreen },
  { path: '/account/securityPhoto', guard: ProtectedRoute, screen: NotBuiltScreen },
  { path: '/account/wallet/shorexticket/:shorexID', on: WALLET, screen: NotBuiltScreen },
  { path: '/account/wallet/eventticket/:eventID', on: WALLET, screen: NotBuiltScreen },
  { path: '/account/boardingPass', on: WALLET, screen: NotBuiltScreen },
  { path: '/account/wallet', on: WALLET, screen: NotBuiltScreen },
  { path: '/account/keycard', on: WALLET, screen: NotBuiltScreen },
];

/**
 * The account section's routes. They stay hidden while the guest must re-enter the password to renew the
 * tokens.
 */
export const AccountRoutes = () => {
  const isLocked = useSelector(tokenRefreshRequiredSelector);
  return (
    <>
      {isLocked ? <BrandBackground /> : <RouteTable routes={ROUTES} />}
      <TokenRefreshModal />
    </>
  );
};
