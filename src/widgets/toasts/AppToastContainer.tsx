import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { createPortal } from 'react-dom';
import { ToastContainer, toast } from 'react-toastify';
import type { ToastColor } from '~/core/actions/toasts';
import { SAFE_AREA } from '~/theme/safeArea';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { openLayers$ } from '../overlays/Layer';
import { showToast } from './showToast';
import { showTopToast } from './showTopToast';
import { listenForToasts, type ToastRequest } from './toastQueue';

const { systemColors: system } = theme;

const colors: Record<ToastColor, { text: string; progress: string; background: string }> = {
  success: { text: system.green, progress: system.green, background: system.lightGreen },
  error: { text: theme.errorColor, progress: theme.errorColor, background: system.lightRed },
  info: { text: system.darkGray, progress: theme.gray, background: theme.white },
  warning: { text: system.darkWarning, progress: system.warning, background: system.lightWarning },
};

const colorRules = Object.entries(colors).map(([color, { text, progress, background }]) => ({
  [`&& .toast_text_${color}`]: { color: text },
  [`&& .toast_progress_${color}`]: { background: progress },
  [`&& .toast_filled_${color}`]: { background },
}));

const TOP_EDGE = `calc(8px + ${SAFE_AREA.top})`;

/** The container in which toasts appear, with the styles for `showToast` and `showTopToast`. */
export const AppToastContainer = styled(ToastContainer)(
  {
    '--toastify-font-family': 'inherit',
    '--toastify-color-progress-bgo': 0,
    '&&.Toastify__toast-container--top-center': { top: TOP_EDGE },
    '&&.Toastify__toast-container--bottom-center': { bottom: `calc(8px + ${SAFE_AREA.bottom})` },
    // Only the toasts take touches. Their container also covers the buttons that they stay clear of.
    '&&': { pointerEvents: 'none' },
    '& .toast_common': { background: theme.white, color: theme.black, pointerEvents: 'auto' },
    // This uses `bottom`, because a margin would also add space between the toasts.
    '& .toast_margin-bottom': { bottom: theme.footer.height },
    // A dialog at the lower edge has this class, so that no toast covers it.
    '.toasts_at_top &&.Toastify__toast-container--bottom-center': { top: TOP_EDGE, bottom: 'auto' },
    '.toasts_at_top & .toast_margin-bottom': { bottom: 0 },
    '@media (max-width: 480px)': {
      '&&': { boxSizing: 'border-box', padding: '0 8px' },
      '&& .toast_common': { borderRadius: 'var(--toastify-toast-bd-radius)', marginBottom: '8px' },
    },
    // The end of this animation closes the toast, so it has to run where motion is reduced, too.
    '@media (prefers-reduced-motion: reduce)': {
      '&& .Toastify__progress-bar--animated': { animationDuration: 'var(--toast-time) !important' },
    },
  },
  ...colorRules,
);

const show = ({ message, color, options }: ToastRequest) =>
  options ? showToast(message, { ...options, color }) : showTopToast(color, message);

const createPlace = () => {
  const place = document.createElement('div');
  // The browser draws an open popover above everything else, whatever contains it.
  place.popover = 'manual';
  place.style.cssText = 'border: 0; padding: 0; background: none';
  // Otherwise a swipe over a toast would move the drawer that holds it.
  place.addEventListener('touchstart', event => event.stopPropagation());
  return place;
};

/**
 * Render this once, beside the screens. While a dialog is open, the toasts move into it, because screen readers and
 * the keyboard reach nothing else.
 */
export const ToastContainerMount = () => {
  const home = useRef<HTMLDivElement>(null);
  const [place] = useState(createPlace);
  useLayoutEffect(() => {
    const moves = openLayers$.subscribe(layers => {
      (layers.at(-1) ?? home.current)?.append(place);
      place.showPopover();
    });
    return () => moves.unsubscribe();
  }, [place]);
  useEffect(() => listenForToasts(request => (request ? show(request) : toast.dismiss())), []);
  return <div ref={home}>{createPortal(<AppToastContainer />, place)}</div>;
};
