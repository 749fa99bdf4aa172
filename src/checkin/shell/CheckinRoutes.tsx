import { useEffect, useLayoutEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useRoute } from 'wouter';
import { olciGuestSelection, refreshOlciData } from '~/core/actions/checkin';
import { navigateBack, navigateReplace } from '~/core/actions/navigation';
import { lazyScreen } from '~/frame/routes/lazyScreen';
import { RouteTable } from '~/frame/routes/RouteTable';
import type { RouteEntry } from '~/frame/routes/routeEntry';
import { messages } from '~/messages/messages';
import { shownLocation } from '~/state/router';
import { useScreenBack } from '~/widgets/hooks/useBackButton';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { EmergencyContactStep } from '../emergencyContact/EmergencyContactStep';
import { GuestInformationStep } from '../guestInformation/GuestInformationStep';
import { CheckinOverview } from '../guests/CheckinOverview';
import { CruiseContractStep } from '../guests/CruiseContractStep';
import { SelectGuestScreen } from '../guests/SelectGuestScreen';
import { CHECKIN_PATH, GUEST_LIST_PATH } from '../paths';
import { OnboardAccountsInfo } from '../payment/OnboardAccountsInfo';
import { ExitCheckinContext } from './exitCheckin';
import { useRouteGuest } from './useRouteGuest';

const FlightDetailsStep = lazyScreen(() => import('../flights/FlightDetailsStep'), 'FlightDetailsStep');
const PaymentMethodStep = lazyScreen(() => import('../payment/PaymentMethodStep'), 'PaymentMethodStep');
const TravelDocumentRoutes = lazyScreen(
  () => import('../documents/TravelDocumentRoutes'),
  'TravelDocumentRoutes',
);

const STEP_ROUTES: readonly RouteEntry[] = [
  { path: '/checkin/:guestIndex/cruiseContract', screen: CruiseContractStep },
  { path: '/checkin/:guestIndex/guestInformation', screen: GuestInformationStep },
  {
    path: ['/checkin/:guestIndex/travelDocument', '/checkin/:guestIndex/travelDocumentMenu'],
    screen: TravelDocumentRoutes,
  },
  { path: '/checkin/:guestIndex/flightDetails', screen: FlightDetailsStep },
  { path: '/checkin/:guestIndex/onboardAccounts', screen: OnboardAccountsInfo },
  { path: '/checkin/:guestIndex/emergencyContact', screen: EmergencyContactStep },
  { path: '/checkin/:guestIndex/paymentMethod', screen: PaymentMethodStep },
  { path: '/checkin/:guestIndex', redirectTo: '/checkin/overview' },
];

/** Keeps the selected guest in line with the route, also after Back or a link. */
const GuestSteps = () => {
  const dispatch = useDispatch();
  const { guestIndex } = useRouteGuest();
  useLayoutEffect(() => {
    dispatch(olciGuestSelection(guestIndex));
  }, [dispatch, guestIndex]);
  return <RouteTable routes={STEP_ROUTES} />;
};

const ROUTES: readonly RouteEntry[] = [
  { path: GUEST_LIST_PATH, screen: SelectGuestScreen },
  { path: '/checkin/overview', screen: CheckinOverview },
  { path: '/checkin/:guestIndex', screen: GuestSteps },
  { path: CHECKIN_PATH, redirectTo: '/checkin/overview' },
];

/**
 * The phone's Back button does what the arrow does, also on the forms that have only the header's arrow and while a
 * step's code loads. The history would lead out of check-in, or to the form of a passport that was saved before.
 */
const useBackInCheckin = (leave: () => void) => {
  const dispatch = useDispatch();
  const [isStep] = useRoute('/checkin/:guestIndex/:step/*?');
  const [isPaymentHelp] = useRoute('/checkin/:guestIndex/onboardAccounts/*?');
  useScreenBack(() => {
    if (isPaymentHelp) dispatch(navigateBack());
    else if (isStep) dispatch(navigateReplace(GUEST_LIST_PATH));
    else leave();
  });
};

/** Goes back until the guest is out, since some steps add an entry to the history. */
const BackOutOfCheckin = () => {
  const dispatch = useDispatch();
  const location = useSelector(shownLocation);
  useEffect(() => {
    if (location?.pathname.toLowerCase().startsWith(CHECKIN_PATH)) dispatch(navigateBack());
  }, [dispatch, location]);
  return null;
};

/**
 * Asks for the document on every change of path, and only then mounts the page. So a page knows from its first
 * render whether a load is running, and no form lives on from one guest to the next.
 */
const CheckinPages = () => {
  const dispatch = useDispatch();
  const pathname = useSelector(shownLocation)?.pathname;
  const [refreshedPath, setRefreshedPath] = useState<string>();
  useLayoutEffect(() => {
    dispatch(refreshOlciData({ force: true }));
    setRefreshedPath(pathname);
  }, [dispatch, pathname]);
  return refreshedPath === pathname && <RouteTable routes={ROUTES} />;
};

export const CheckinRoutes = () => {
  usePageTitle(messages.onlineCheckin);
  const [isLeaving, setIsLeaving] = useState(false);
  const leave = () => setIsLeaving(true);
  useBackInCheckin(leave);
  return (
    <ExitCheckinContext value={leave}>
      {isLeaving ? <BackOutOfCheckin /> : <CheckinPages />}
    </ExitCheckinContext>
  );
};
