/*
 * Switches between the list of past cruises and a single statement, and runs the requests for
 * both. A tap or the route's parameters set the local request, and the reply arrives through the
 * store, where it is matched to that request by booking number. A request to view opens the
 * statement at once, while a request for a PDF stays on the list and shares the file when the
 * reply has charges. The stored statement is cleared before each load and when the screen closes.
 */
import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { clearInvoice, loadPastInvoice } from '~/core/actions/account';
import { focusPageTitle } from '~/core/helpers/page';
import { useScreenRoute } from '~/frame/routes/useScreenRoute';
import { messages } from '~/messages/messages';
import { userInvoice } from '~/state/account/account';
import { displayedBooking } from '~/state/account/bookings';
import { corvelId } from '~/state/account/guest';
import type { CruiseBooking } from '~/state/types/booking';
import type { RootState } from '~/state/types/root';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { usePrevious } from '~/widgets/hooks/usePrevious';
import { FinalStatement } from './FinalStatement';
import { PastStatementList } from './PastStatementList';
import { useStatementPdf } from './useStatementPdf';

interface StatementRequest {
  booking: CruiseBooking;
  asPdf: boolean;
}

/** The list of final statements, and the one that the guest has tapped or that the route names. */
export const PastStatementsScreen = () => {
  const dispatch = useDispatch();
  const route = useScreenRoute();
  const routeBooking = useSelector((state: RootState) => displayedBooking(state, route));
  const loyaltyNumber = useSelector(corvelId);
  const stored = useSelector(userInvoice);
  const sharePdf = useStatementPdf();
  const [request, setRequest] = useState<StatementRequest>();

  // The order counts: clearInvoice also cancels statement requests that are still running, so
  // dispatching it after loadPastInvoice would cancel the new one. A missing loyalty number
  // becomes '', which is answered with an error instead of a request.
  const load = (booking: CruiseBooking, asPdf: boolean, forGuest = loyaltyNumber ?? '') => {
    dispatch(clearInvoice());
    setRequest({ booking, asPdf });
    dispatch(loadPastInvoice(booking.bookingNumber ?? '', forGuest));
  };

  const { bookingId: routeBookingId, corvelId: routeCorvelId } = route.params ?? {};
  // As an effect event, this reads the latest routeBooking without making it a dependency, so a
  // change to the bookings in the store does not load the statement again. The number from the
  // route replaces the one in routeBooking.
  const loadFromRoute = useEffectEvent((bookingNumber: string, forGuest: string) =>
    load({ ...routeBooking, bookingNumber }, false, forGuest),
  );
  useLayoutEffect(() => {
    if (routeBookingId && routeCorvelId) loadFromRoute(routeBookingId, routeCorvelId);
    else setRequest(undefined);
    return () => void dispatch(clearInvoice());
  }, [dispatch, routeBookingId, routeCorvelId]);

  // A stored reply for another booking is ignored. The fallback to '' mirrors load, which sends ''
  // for a booking without a number.
  const reply = request && stored?.bookingId === (request.booking.bookingNumber ?? '') ? stored : undefined;
  const printable = reply?.invoice?.transactions?.length ? reply.invoice : undefined;
  // A PDF of a statement that failed or has no charges would be empty, so the view explains that instead.
  const isViewing = request !== undefined && (!request.asPdf || (reply !== undefined && !printable));

  const shareRequestedPdf = useEffectEvent(sharePdf);
  useEffect(() => {
    if (!request?.asPdf || !printable) return;
    // The guest may tap another cruise while this PDF is being made. Comparing with the latest
    // request keeps the end of the old one from wiping out the new one.
    shareRequestedPdf(request.booking, printable).then(() =>
      setRequest(latest => (latest === request ? undefined : latest)),
    );
  }, [request, printable]);

  usePageTitle(isViewing ? messages.viewStatement : messages.onboardStatement, messages.myAccount);
  // Without a previous value the current one stands in, so opening the screen neither scrolls nor
  // moves the focus. Only a later switch between list and statement does.
  const wasViewing = usePrevious(isViewing) ?? isViewing;
  useEffect(() => {
    if (isViewing === wasViewing) return;
    document.getElementById('scroll-container')?.scrollTo(0, 0);
    focusPageTitle();
  }, [isViewing, wasViewing]);

  return isViewing ? (
    <FinalStatement booking={request.booking} reply={reply} onBack={() => setRequest(undefined)} />
  ) : (
    <PastStatementList pdfInProgress={request?.booking.bookingNumber} onChoose={load} />
  );
};
