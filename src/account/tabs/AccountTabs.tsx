import { useDispatch, useSelector } from 'react-redux';
import { navigatePush } from '~/core/actions/navigation';
import { messages } from '~/messages/messages';
import { appFeatureFlags } from '~/state/app';
import { shownLocation } from '~/state/router';
import { Text } from '~/widgets/Text';
import { BadgedTabSelector } from '~/widgets/tabs/BadgedTabSelector';

const tabs = [
  { path: '/account/profile', name: messages.profile },
  { path: '/account/statement', name: messages.onboardStatement },
  { path: '/account/bookings', name: messages.bookings },
  { path: '/account/wallet', name: messages.wallet, featureFlag: 'WALLET' },
] as const;

/** The pages of the guest's account; `activeTabIndex` counts them from 0. */
export const AccountTabs = ({ activeTabIndex }: { activeTabIndex: number }) => {
  const dispatch = useDispatch();
  const flags = useSelector(appFeatureFlags);
  const path = useSelector(shownLocation)?.pathname;
  const options = tabs.flatMap((tab, index) =>
    'featureFlag' in tab && !flags?.[tab.featureFlag]
      ? []
      : [{ index, tabProps: { tab: <Text message={tab.name} /> } }],
  );
  const open = (index: number) => {
    const target = tabs[index]?.path;
    if (target && target !== path) dispatch(navigatePush(target));
  };
  return <BadgedTabSelector current={activeTabIndex} options={options} toggle={open} />;
};
