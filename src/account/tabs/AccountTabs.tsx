/*
 * Shows the tab bar of the account section and navigates when a tab is chosen. A tab is known by
 * its position in the full list, both when it is drawn and when its click comes back as an index.
 */
import { useDispatch, useSelector } from 'react-redux';
import { navigatePush } from '~/core/actions/navigation';
import { type EntryConditions, useAvailableEntries } from '~/frame/useAvailableEntries';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import { shownLocation } from '~/state/router';
import { Text } from '~/widgets/Text';
import { BadgedTabSelector } from '~/widgets/tabs/BadgedTabSelector';

interface AccountTab extends EntryConditions {
  path: string;
  name: Message;
}

/**
 * Pages pass positions in this list, so a new entry in the middle shifts those after it.
 */
export const ACCOUNT_TABS: readonly AccountTab[] = [
  { path: '/account/profile', name: messages.profile },
  { path: '/account/statement', name: messages.onboardStatement },
  { path: '/account/bookings', name: messages.bookings },
  { path: '/account/wallet', name: messages.wallet, on: { featureFlag: 'WALLET' } },
];

/** The tabs of the account section. `activeTabIndex` is an index into `ACCOUNT_TABS`. */
export const AccountTabs = ({ activeTabIndex }: { activeTabIndex: number }) => {
  const dispatch = useDispatch();
  const shownPath = useSelector(shownLocation)?.pathname;
  const open = (index: number) => {
    const path = ACCOUNT_TABS[index]?.path;
    // Choosing the shown tab would push its page onto the history again. An index outside the list
    // has no path and does nothing.
    if (path && path !== shownPath) dispatch(navigatePush(path));
  };
  return (
    <BadgedTabSelector
      current={activeTabIndex}
      options={useAvailableEntries(ACCOUNT_TABS).map(tab => ({
        index: ACCOUNT_TABS.indexOf(tab),
        tabProps: { tab: <Text message={tab.name} /> },
      }))}
      toggle={open}
    />
  );
};
