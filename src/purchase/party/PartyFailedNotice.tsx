import { useLayoutEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getPrecruisePartyAction } from '~/core/actions/bookings';
import { isBookingPartyKnown } from '~/state/account/people';
import { isWaitingFor } from '~/state/waiting';
import { LoadFailedNotice } from '~/widgets/info/LoadFailedNotice';

/** Stands in place of the guests to choose from, when the booking's party could not be loaded. */
export const PartyFailedNotice = () => {
  const dispatch = useDispatch();
  const hasParty = useSelector(isBookingPartyKnown);
  const isLoading = useSelector(isWaitingFor(getPrecruisePartyAction.type));
  // The screen starts the load when it opens, and the first render does not know of that yet.
  const [hasOpened, setHasOpened] = useState(false);
  useLayoutEffect(() => setHasOpened(true), []);
  if (hasParty || isLoading || !hasOpened) return null;
  return <LoadFailedNotice onRetry={() => dispatch(getPrecruisePartyAction({ force: true }))} />;
};
