/** A path of the app: "/dining". */
export const isRoute = (address = '') => address.startsWith('/');

/**
 * An address that may leave the app. Links come from servers and messages, so nothing else is opened or
 * written into a page: a "javascript:" address would run there.
 */
export const isWebAddress = (address = '') => /^https?:\/\//i.test(address);
