import { useDispatch, useSelector } from 'react-redux';
import { getPrecruisePartyAction } from '~/core/actions/bookings';
import { userInfoPartyPrecruise } from '~/state/account/account';
import { isWaitingFor } from '~/state/waiting';
import { LoadFailedNotice } from '~/widgets/info/LoadFailedNotice';

/** Stands in place of the guests to choose from, when the booking's party could not be loaded. */
export const PartyFailedNotice = () => {
  const dispatch = useDispatch();
  const hasParty = useSelector(userInfoPartyPrecruise).length > 0;
  const isLoading = useSelector(isWaitingFor(getPrecruisePartyAction.type));
  if (hasParty || isLoading) return null;
  return <LoadFailedNotice onRetry={() => dispatch(getPrecruisePartyAction({ force: true }))} />;
};
