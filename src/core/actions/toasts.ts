import { createAsyncThunk, type UnknownAction } from '@reduxjs/toolkit';
import type { ReactNode } from 'react';
import type { Message } from '~/messages/types';
import { defineAction } from './define';
import { ACTION_TYPES } from './types';

/** A message of the catalogue, a string, or a React element. */
export type ToastMessage = Message | ReactNode;

/** The kind of toast, which sets its colours and icon. */
export type ToastColor = 'error' | 'info' | 'success' | 'warning';

export interface ToastOptions {
  color?: ToastColor;
  variant?: 'filled' | 'standard' | 'outlined';
  /** Milliseconds, or false for a toast that stays. */
  autoClose?: number | false;
  /** The route has no footer that the toast must stay clear of. */
  isExcludedrouteMatch?: boolean;
  showUndo?: boolean;
  /** What the undo handler gets back. */
  undoData?: unknown;
  onUndo?: (undoData?: unknown) => void;
}

const withMessage = (message: ToastMessage, args: ToastOptions = {}) => ({ message, args });

export const openErrorToast = defineAction(ACTION_TYPES.OPEN_ERROR_TOAST_MESSAGE, withMessage);
export const openInfoToast = defineAction(ACTION_TYPES.OPEN_INFO_TOAST_MESSAGE, withMessage);
export const openSuccessToast = defineAction(ACTION_TYPES.OPEN_SUCCESS_TOAST_MESSAGE, withMessage);
export const openWarnToast = defineAction(ACTION_TYPES.OPEN_WARN_TOAST_MESSAGE, withMessage);

interface WarnToast {
  message: ToastMessage;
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
