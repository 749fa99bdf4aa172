import { theme } from './theme';

/** The phone's safe-area insets. Without insets the status bar gets a fixed height. */
export const SAFE_AREA = {
  top: 'env(safe-area-inset-top, 20px)',
  right: 'env(safe-area-inset-right, 0px)',
  bottom: 'env(safe-area-inset-bottom, 0px)',
  left: 'env(safe-area-inset-left, 0px)',
};

export const FOOTER_BAR_HEIGHT = `calc(${theme.footer.height} + ${SAFE_AREA.bottom})`;

/** The bottom padding that clears the footer's raised emblem or the phone's home indicator. */
export const PAGE_END = `max(32px, ${SAFE_AREA.bottom})`;
