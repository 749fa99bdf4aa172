/** Screens without the bar of tabs at the foot of the page. */
export const FOOTERLESS_ROUTES: readonly string[] = [
  '/checkin/travelDocumentMenu/',
  '/checkin',
  '/forgotPassword',
  '/landing',
  '/login',
  '/registration/',
];

/** The crew's own page, which stands beside the app's. */
export const CREW_PAGE = '/crew/index.html';
