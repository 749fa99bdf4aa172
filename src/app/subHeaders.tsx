import type { RouteEntry } from '~/frame/routes/routeEntry';

/** What stands below the bar of the header, row by row. In each table the first entry that fits is shown. */
export const SUB_HEADERS: readonly (readonly RouteEntry[])[] = [];
