/*
 * Decides what a guest finds at the bookings page. Without a sign-in, ashore or aboard, it is the
 * content page under PAGE_ID; otherwise it is the list, or a redirect to the missing-booking page
 * when there are no bookings.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { refreshUserData } from '~/core/actions/account';
import { updateDayStart } from '~/core/actions/device';
import { pageRoot } from '~/core/constants/content';
import { AnchorPageScreen } from '~/frame/contentPages/AnchorPageScreen';
import { useFreshAnchorPage } from '~/frame/contentPages/useFreshAnchorPage';
import { Redirect } from '~/frame/routes/Redirect';
import { hasCruiseBookingsPCF } from '~/state/account/bookings';
import { userFeatureState } from '~/state/featureState';
import { BookingsList } from './BookingsList';

const PAGE_ID = 'account_bookings';

export const BookingsScreen = () => {
  // The hooks all stand before the first return, since React needs them in the same order on every
  // render.
  const dispatch = useDispatch();
  const featureState = useSelector(userFeatureState);
  const hasBookings = useSelector(hasCruiseBookingsPCF);
  useFreshAnchorPage(pageRoot, PAGE_ID, () => dispatch(refreshUserData()));

  useEffect(() => {
    dispatch(updateDayStart());
  }, [dispatch]);

  if (featureState === 'UNAUTHENTICATED' || featureState === 'ON_SHIP_UNAUTH') {
    return <AnchorPageScreen pageRoot={pageRoot} pageId={PAGE_ID} />;
  }
  return hasBookings ? <BookingsList /> : <Redirect to="/account/bookings/missing" />;
};
