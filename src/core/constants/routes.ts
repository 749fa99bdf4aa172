/** The screens that have no footer. */
export const FOOTERLESS_ROUTES: readonly string[] = [
  '/checkin/travelDocumentMenu/',
  '/checkin',
  '/forgotPassword',
  '/landing',
  '/login',
  '/registration/',
];

/** The crew's own web page, which is deployed beside the app. */
export const CREW_PAGE = '/crew/index.html';
