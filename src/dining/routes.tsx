import { NotBuiltScreen } from '~/frame/NotBuiltScreen';
import { lazyScreen } from '~/frame/routes/lazyScreen';
import type { RouteEntry } from '~/frame/routes/routeEntry';

const VenueHoursScreen = lazyScreen(() => import('./hours/VenueHoursScreen'), 'VenueHoursScreen');

export const DINING_ROUTES: readonly RouteEntry[] = [
  { path: '/content/:root/lounges', screen: NotBuiltScreen },
  { path: '/content/:root/venues', on: { featureFlag: 'FOOD_DRINK' }, screen: NotBuiltScreen },
  { path: ['/diningAndDrinks', '/dining'], screen: NotBuiltScreen },
  { path: '/hours', exact: true, screen: VenueHoursScreen },
];
