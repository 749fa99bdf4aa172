import type { ThunkDispatch, UnknownAction } from '@reduxjs/toolkit';
import { useDispatch } from 'react-redux';
import type { RootState } from '~/state/types/root';

/** Dispatches thunks, and returns their promise. */
export const useThunkDispatch = useDispatch.withTypes<ThunkDispatch<RootState, unknown, UnknownAction>>();
