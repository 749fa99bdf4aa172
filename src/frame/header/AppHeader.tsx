import type { RouteEntry } from '../routes/routeEntry';

interface AppHeaderProps {
  /** What stands below the bar; each table adds its first row that fits the present path. */
  subHeaders: readonly (readonly RouteEntry[])[];
}

export const AppHeader = (_props: AppHeaderProps) => null;
