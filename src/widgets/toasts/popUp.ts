import type { CSSProperties, ReactNode } from 'react';
import { Slide, type ToastOptions as ToastSettings, toast } from 'react-toastify';
import type { ToastColor } from '~/core/actions/toasts';

/** What all toasts have in common. */
export const popUp = (content: ReactNode, color: ToastColor, settings: ToastSettings) =>
  toast(content, {
    progressClassName: `toast_progress_${color}`,
    transition: Slide,
    style: { '--toast-time': `${settings.autoClose}ms` } as CSSProperties,
    ...settings,
  });
