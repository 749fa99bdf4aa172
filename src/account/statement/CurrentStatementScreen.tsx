import { useEffectEvent, useLayoutEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { clearInvoice, loadInvoice } from '~/core/actions/account';
import { getParty } from '~/core/actions/bookings';
import { WAITING_KEYS } from '~/core/constants/waiting';
import { messages } from '~/messages/messages';
import { userInvoice } from '~/state/account/account';
import { currentUser } from '~/state/account/guest';
import { isFeatureOn } from '~/state/app';
import { isWaitingFor } from '~/state/waiting';
import { useOnResume } from '~/widgets/hooks/useOnResume';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { Text } from '~/widgets/Text';
import { ScreenReaderPageTitle } from '~/widgets/typography/ScreenReaderPageTitle';
import { AccountPage } from '../AccountPage';
import { StatementTable } from './StatementTable';
import { StatementDisclaimers, StatementError, StatementLoader } from './statementNotices';

const CurrentStatement = () => {
  const guest = useSelector(currentUser);
  const reply = useSelector(userInvoice);
  const isLoadingParty = useSelector(isWaitingFor(WAITING_KEYS.GET_BOOKING_PARTY));
  const showNonrefundableBalance = useSelector(isFeatureOn('INVOICE_SHOW_NONREFUNDABLE'));
  if (reply?.error || (!guest && !isLoadingParty)) return <StatementError />;
  if (!reply || !guest) return <StatementLoader />;
  return (
    <>
      <StatementTable
        statement={reply.invoice}
        includeBuyer={!guest.routedAccount}
        showNonrefundableBalance={showNonrefundableBalance}
      />
      <StatementDisclaimers />
    </>
  );
};

/** Returns a function that asks the ship for the statement, and for the party if the guest is missing from it. */
export const useCurrentStatementLoad = () => {
  const dispatch = useDispatch();
  const guest = useSelector(currentUser);
  return () => {
    if (!guest) dispatch(getParty());
    dispatch(loadInvoice({ force: true }));
  };
};

/** What the guest has spent on this cruise, as the ship reports it. */
export const CurrentStatementScreen = () => {
  const dispatch = useDispatch();
  const load = useCurrentStatementLoad();
  usePageTitle(messages.onboardStatement, messages.myAccount);

  // The store may still hold another cruise's statement from before a restart. It is cleared before the first paint.
  const loadAfresh = useEffectEvent(() => {
    dispatch(clearInvoice());
    load();
  });
  useLayoutEffect(() => {
    loadAfresh();
    return () => void dispatch(clearInvoice());
  }, [dispatch]);
  useOnResume(() => dispatch(loadInvoice({ force: true })));

  return (
    <AccountPage>
      <ScreenReaderPageTitle>
        <Text message={messages.onboardStatement} />
      </ScreenReaderPageTitle>
      <CurrentStatement />
    </AccountPage>
  );
};
