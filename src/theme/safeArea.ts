import { theme } from './theme';

/** The edges that a phone keeps for itself. Without insets the status bar gets a fixed room. */
export const SAFE_AREA = {
  top: 'env(safe-area-inset-top, 20px)',
  right: 'env(safe-area-inset-right, 0px)',
  bottom: 'env(safe-area-inset-bottom, 0px)',
  left: 'env(safe-area-inset-left, 0px)',
};

export const FOOTER_BAR_HEIGHT = `calc(${theme.footer.height} + ${SAFE_AREA.bottom})`;

/** What lies over the end of a page: the mark that rises above the footer, or the phone's own bar. */
export const PAGE_END = `max(32px, ${SAFE_AREA.bottom})`;
