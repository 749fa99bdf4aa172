import { categoryOf } from '~/state/voyage/activities';
import { type IconKey, Icons } from '~/widgets/icons/Icons';
import type { Activity, AvatarType } from '../itinerary/activities/toItineraryActivity';
import { EVENT_FILTER_OPTIONS } from './filterOptions';

const ACTIVITY_AVATAR_ICONS: Record<AvatarType, IconKey> = {
  LAND_TOURS_BUS: 'Bus',
  LAND_TOURS_LODGE: 'Lodge',
  LAND_TOURS_MOUNTAIN: 'Mountain',
  LAND_TOURS_TRAVEL: 'OLCICardFlight',
  LOCAL_DINING: 'Dining',
  SHOREX: 'ShoreExcursions',
  SPA: 'Spa',
};

/** A booking shows the icon of its type, a ship event the icon of the filter category that it belongs to. */
export const ActivityAvatar = ({ activity: { avatarType, inhouseCode, event } }: { activity: Activity }) => {
  const Drawing =
    Icons[
      avatarType
        ? ACTIVITY_AVATAR_ICONS[avatarType]
        : EVENT_FILTER_OPTIONS[categoryOf(inhouseCode ?? event?.inhouseCode)].icon
    ];
  return <Drawing width={24} height={24} />;
};
