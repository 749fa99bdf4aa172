/*
 * Checks in turn that the guest has access, has a booking and can apply, and shows a dialog for
 * the first check that fails. `Application` is mounted only after all three, and mounting it is
 * what sends the guest's details. The answer comes back through the store: an address is opened
 * outside the app, while a failure shows the alert.
 */
import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { refreshContactInfo } from '~/core/actions/account';
import { barclaysApplicationActions, startInstantCredit } from '~/core/actions/cardOffer';
import { barclaysModalActions } from '~/core/actions/modals';
import { navigateReplace } from '~/core/actions/navigation';
import { TIME_CONSTANTS } from '~/core/constants/time';
import { logApp } from '~/core/log';
import { openExternalUrl } from '~/core/phone/browser';
import { AddBookingModal } from '~/frame/dialogs/AddBookingModal';
import { RedirectModal } from '~/frame/dialogs/RedirectModal';
import { LoadingPage } from '~/frame/LoadingPage';
import { hasRouteAccess } from '~/state/account/session';
import { userFeatureState } from '~/state/featureState';
import { modalBarclays } from '~/state/modals';
import { shownLocation } from '~/state/router';
import type { RootState } from '~/state/types/root';
import { barclaysApplication } from '~/state/voyage/home';
import { getCardOfferId } from './departments';
import { canApplyForCard, departmentKey } from './epics';
import { SorryAlert } from './SorryAlert';

/**
 * Null, for no location or no department, leads to the app's own offer.
 */
const shownDepartment = (state: RootState) => {
  const location = shownLocation(state);
  return location ? departmentKey(location) : null;
};

/** Sends the card application and opens the returned address in the phone's browser. Unmounting cancels it. */
function Application({ offerId }: { offerId: string }) {
  const dispatch = useDispatch();
  const { error, redirectStatus } = useSelector(barclaysApplication) ?? {};
  const isAlertOpen = useSelector(modalBarclays);
  const [hasOpened, setHasOpened] = useState(false);

  useEffect(() => {
    logApp('Selected offerId:', offerId);
    // Comes before the application, whose epic holds its request back while contact details are
    // being fetched. In the other order, stored details could be sent before the refresh begins.
    dispatch(refreshContactInfo());
    dispatch(startInstantCredit(offerId));
    return () => {
      dispatch(barclaysApplicationActions.reset());
      dispatch(barclaysModalActions.setModalState(false));
    };
  }, [dispatch, offerId]);

  useEffect(() => {
    if (typeof redirectStatus !== 'string') return;
    logApp('barclays redirect, opening url:', redirectStatus);
    openExternalUrl(redirectStatus);
    // The store is cleared as soon as the address is open, so the fact that it was opened is kept
    // in local state, where the timer below can rely on it.
    dispatch(barclaysApplicationActions.reset());
    setHasOpened(true);
  }, [dispatch, redirectStatus]);

  useEffect(() => {
    if (!hasOpened) return;
    // Replacing the entry keeps a step back from mounting this screen again, which would send a
    // second application. Unmounting sooner clears the timer, so a guest who has moved on is not
    // pulled to the home screen.
    const timer = setTimeout(() => dispatch(navigateReplace('/')), TIME_CONSTANTS.FIVE_SECONDS_MS);
    return () => clearTimeout(timer);
  }, [dispatch, hasOpened]);

  // The modal's flag survives a restart and the error does not, so an old alert stays closed.
  return isAlertOpen && error ? <SorryAlert /> : <LoadingPage />;
}

/** The first step of the card offer. It asks for what the guest lacks: a sign-in by password, then a booking. */
export function CardOfferScreen() {
  const offer = useSelector(shownDepartment);
  const hasAccess = useSelector((state: RootState) => hasRouteAccess(state, true));
  const lacksBooking = useSelector(userFeatureState) === 'ON_SHIP_NO_MATCH';
  const canApply = useSelector(canApplyForCard);

  // The order matters: `canApply` needs a booking too, so testing it first would show the alert to
  // a guest who can still add one.
  if (!hasAccess) return <RedirectModal requireFullLogin />;
  if (lacksBooking) return <AddBookingModal />;
  return canApply ? <Application offerId={getCardOfferId(offer)} /> : <SorryAlert />;
}
