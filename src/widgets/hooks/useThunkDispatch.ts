import type { ThunkDispatch, UnknownAction } from '@reduxjs/toolkit';
import { useDispatch } from 'react-redux';
import type { RootState } from '~/state/types/root';

/** For actions that do something themselves and say when it is done. */
export const useThunkDispatch = useDispatch.withTypes<ThunkDispatch<RootState, unknown, UnknownAction>>();
