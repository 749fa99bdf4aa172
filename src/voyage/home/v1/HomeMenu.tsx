/*
 * Builds the icon menu of the home from the guest's active actions, adding an entry for finding a
 * booking when none is known. The sail date and the time left then decide the heading: a countdown
 * before the cruise, otherwise the text and action from the editors' layout. The entries are the
 * same in both cases.
 */
import { useSelector } from 'react-redux';
import { FEATURE_STATES } from '~/core/constants/states';
import { TIME_CONSTANTS } from '~/core/constants/time';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { nextUpcomingBooking } from '~/state/account/bookings';
import { userFeatureState } from '~/state/featureState';
import type { HomeLayout } from '~/state/types/content';
import type { RootState } from '~/state/types/root';
import { homepageMenuActions } from '~/state/voyage/guestActions';
import { useLinkHandler } from '~/widgets/hooks/useLinkHandler';
import { Icons } from '~/widgets/icons/Icons';
import { GUEST_ACTION_ICONS } from '~/widgets/sections/guestActionIcons';
import { IconMenuSection } from '~/widgets/sections/IconMenuSection';
import { Text } from '~/widgets/Text';
import { FlipCountdown } from './FlipCountdown';
import { useCountdown } from './useCountdown';

const MISSING_BOOKING = {
  icon: Icons.Search,
  label: formatMessage(messages.missingBooking),
  link: '/account/bookings/missing',
};

/**
 * Having no upcoming booking is not enough: the guest must also be in one of these two states, so
 * a signed-out guest is not offered the search.
 */
const isBookingMissing = (state: RootState) => {
  const featureState = userFeatureState(state);
  return (
    !nextUpcomingBooking(state) &&
    (featureState === FEATURE_STATES.AUTHENTICATED || featureState === FEATURE_STATES.ON_SHIP_NO_MATCH)
  );
};

/**
 * Undefined during the cruise as well as without a booking, which switches the countdown off.
 */
const futureSailDate = (state: RootState) => {
  const booking = nextUpcomingBooking(state);
  return booking?.currentCruise ? undefined : booking?.sailDate;
};

/** The guest actions that are currently active. Before sailing, the countdown replaces the menu's title. */
export const HomeMenu = ({ menu }: Pick<HomeLayout, 'menu'>) => {
  const openLink = useLinkHandler();
  const sailDate = useSelector(futureSailDate);
  // Hooks must run on every render, so this is called even without a sail date and then gives
  // undefined. The quarter-hour interval serves the text and the choice of heading; the flip cards
  // run their own timer each second.
  const timeLeft = useCountdown(sailDate, TIME_CONSTANTS.FIFTEEN_MINUTES_MS);
  // An icon name that the table does not know falls back to an arrow.
  const guestActions = useSelector(homepageMenuActions).map(({ icon = '', label = '', link }) => ({
    icon: GUEST_ACTION_ICONS[icon] ?? Icons.ArrowRight,
    label,
    link,
  }));
  // The search entry goes last, so it gets the inverted look of the first entry only when there
  // are no guest actions.
  const entries = useSelector(isBookingMissing) ? [...guestActions, MISSING_BOOKING] : guestActions;

  const items = entries.map(({ icon, label, link }, index) => ({
    icon,
    label,
    onClick: () => openLink(link),
    invert: index === 0,
  }));

  // Both are needed: the date can be known while the time left is undefined, because the moment
  // has passed.
  if (sailDate && timeLeft) {
    // Each fleet's text picks the values that it shows.
    const values = {
      dayCount: timeLeft.days,
      hourCount: timeLeft.hours,
      minuteCount: timeLeft.minutes,
      countdownFlipper: <FlipCountdown value={sailDate} />,
    };
    return (
      <IconMenuSection
        menu={{ title: <Text message={messages.journeyCountDown} values={values} />, items }}
      />
    );
  }
  // The countdown heading has no action link; this one opens the link from the layout.
  const action = { label: menu?.action?.label, onClick: () => openLink(menu?.action?.link) };
  return <IconMenuSection menu={{ title: menu?.text, action, items }} />;
};
