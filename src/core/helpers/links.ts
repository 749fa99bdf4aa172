/** A path of the app: "/dining". */
export const isRoute = (address = '') => address.startsWith('/');

/**
 * An address that may leave the app. Links come from servers and messages, so nothing else is opened or
 * written into a page: a "javascript:" address would run there.
 */
export const isWebAddress = (address = '') => /^https?:\/\//i.test(address);

/** What a link becomes in a page; nothing when it leads neither to a route nor to the web. */
export const hrefOf = (link = '') => {
  if (isRoute(link)) return `#${link}`;
  return isWebAddress(link) ? link : undefined;
};

const hasScheme = (address: string) => /^[^/?#]*:/.test(address);

/** The same for a document, whose address may also be relative to the app. */
export const documentHref = (address: string) =>
  isWebAddress(address) || !hasScheme(address) ? address : undefined;
