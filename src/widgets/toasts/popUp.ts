import type { CSSProperties, ReactNode } from 'react';
import { Slide, type ToastOptions as ToastSettings, toast } from 'react-toastify';
import type { ToastColor } from '~/core/actions/toasts';

/** Shows a toast with the options that all toasts share. */
export const popUp = (content: ReactNode, color: ToastColor, settings: ToastSettings) =>
  toast(content, {
    progressClassName: `toast_progress_${color}`,
    transition: Slide,
    style: { '--toast-time': `${settings.autoClose}ms` } as CSSProperties,
    ...settings,
  });
