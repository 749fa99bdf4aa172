import { ToastContainer } from 'react-toastify';
import type { ToastColor } from '~/core/actions/toasts';
import { SAFE_AREA } from '~/theme/safeArea';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';

const { systemColors: system } = theme;

const colors: Record<ToastColor, { text: string; progress: string; background: string }> = {
  success: { text: system.green, progress: system.green, background: system.lightGreen },
  error: { text: theme.errorColor, progress: theme.errorColor, background: system.lightRed },
  info: { text: system.darkGray, progress: theme.gray, background: theme.white },
  warning: { text: system.warning, progress: system.warning, background: system.lightWarning },
};

const colorRules = Object.entries(colors).map(([color, { text, progress, background }]) => ({
  [`&& .toast_text_${color}`]: { color: text },
  [`&& .toast_progress_${color}`]: { background: progress },
  [`&& .toast_filled_${color}`]: { background },
}));

/** Where toasts appear, and what `showToast` and `showTopToast` make them look like. */
export const AppToastContainer = styled(ToastContainer)(
  {
    '--toastify-toast-top': `calc(8px + ${SAFE_AREA.top})`,
    '--toastify-toast-bottom': `calc(8px + ${SAFE_AREA.bottom})`,
    '--toastify-font-family': 'inherit',
    '&&': {
      top: 'var(--toastify-toast-top)',
    },
    '& .toast_common': { background: theme.white, color: theme.black },
    // Moved, not pushed: several toasts stay close together above the footer.
    '& .toast_margin-bottom': { bottom: theme.footer.height },
  },
  ...colorRules,
);

/** Stands once beside the screens. */
export const ToastContainerMount = () => <AppToastContainer />;
