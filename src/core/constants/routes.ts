/** Screens without the bar of tabs at the foot of the page. */
export const FOOTERLESS_ROUTES: readonly string[] = [
  '/checkin/travelDocumentMenu/',
  '/checkin',
  '/forgotPassword',
  '/landing',
  '/login',
  '/registration/',
];
