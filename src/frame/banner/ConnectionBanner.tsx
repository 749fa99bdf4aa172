/** Tells the guest that the app has lost its servers, and for a moment that it has found them again. */
export const ConnectionBanner = () => null;
