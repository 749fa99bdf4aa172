import { createContext } from 'react';

/** Leaves check-in for the page that the guest came from. `CheckinRoutes` provides it. */
export const ExitCheckinContext = createContext(() => {});
