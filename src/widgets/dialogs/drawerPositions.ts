/** The edge of the screen that a drawer comes from. */
export const DRAWER_POSITIONS = { TOP: 'top', RIGHT: 'right', BOTTOM: 'bottom', LEFT: 'left' } as const;
export type DrawerPosition = (typeof DRAWER_POSITIONS)[keyof typeof DRAWER_POSITIONS];

/** Temporary drawers cover the screen. The others sit beside its content, and permanent ones never close. */
export const DRAWER_VARIANTS = {
  PERMANENT: 'permanent',
  PERSISTENT: 'persistent',
  TEMPORARY: 'temporary',
} as const;
