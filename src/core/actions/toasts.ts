import { createAsyncThunk, type UnknownAction } from '@reduxjs/toolkit';
import type { Message } from '~/messages/types';
import { defineAction } from './define';
import { ACTION_TYPES } from './types';

export interface ToastOptions {
  color?: 'error' | 'info' | 'success' | 'warning';
  variant?: 'standard';
  open?: boolean;
  /** Milliseconds, or false for a toast that stays. */
  autoClose?: number | false;
  /** A pattern of routes on which the toast is not shown. */
  isExcludedrouteMatch?: unknown;
  showUndo?: boolean;
  /** What the undo handler gets back. */
  undoData?: unknown;
  onUndo?: (undoData?: unknown) => void;
}

const withMessage = (message: Message | string, args: ToastOptions = {}) => ({ message, args });

export const openErrorToast = defineAction(ACTION_TYPES.OPEN_ERROR_TOAST_MESSAGE, withMessage);
export const openInfoToast = defineAction(ACTION_TYPES.OPEN_INFO_TOAST_MESSAGE, withMessage);
export const openSuccessToast = defineAction(ACTION_TYPES.OPEN_SUCCESS_TOAST_MESSAGE, withMessage);
export const openWarnToast = defineAction(ACTION_TYPES.OPEN_WARN_TOAST_MESSAGE, withMessage);

interface WarnToast {
  message: Message | string;
  undoData?: unknown;
  /** What a tap on undo dispatches, in this order. */
  undoActions?: readonly UnknownAction[];
}

export const showWarnToast = createAsyncThunk(
  'toasts/showWarnToast',
  ({ message, undoData, undoActions = [] }: WarnToast, { dispatch }) => {
    const onUndo = () => undoActions.forEach(action => void dispatch(action));
    dispatch(
      openWarnToast(message, { color: 'warning', variant: 'standard', showUndo: true, undoData, onUndo }),
    );
  },
);
