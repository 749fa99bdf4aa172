/*
 * Reads whether the app's dialogs are open, plus some data they hold, from the modals part of the
 * app state. The selectors go through one optional lookup, so a part that is missing gives
 * undefined and not false.
 */
import { app } from './app';
import type { ModalsState } from './types/modals';
import type { RootState } from './types/root';

const modals = (state: RootState): Partial<ModalsState> | undefined => app(state)?.modals;

export const drawerModal = (state: RootState) => modals(state)?.drawerModal?.isOpen;
export const homePortInfoModalSelector = (state: RootState) => modals(state)?.homePortInfo?.isOpen;
export const itineraryPortInfoModalSelector = (state: RootState) => modals(state)?.itineraryPortInfo?.isOpen;
export const modalBarclays = (state: RootState) => modals(state)?.barclays?.isOpen;
/**
 * Hands over the whole entry, not an isOpen flag, so its truth tells only that the entry exists.
 */
export const modalOlci = (state: RootState) => modals(state)?.olci;
export const modalWiFi = (state: RootState) => modals(state)?.wifi?.isOpen;
export const venueHours = (state: RootState) => modals(state)?.venueHours?.isOpen;

export const modalCrewAppreciation = (state: RootState) => modals(state)?.crewAppreciation?.isOpen;
export const modalCrewAppreciationReminder = (state: RootState) => modals(state)?.crewAppreciation?.reminder;
export const crewAppreciationSelection = (state: RootState) => modalCrewAppreciationReminder(state)?.data;
