/** Whether a link is a path of the app, such as "/dining". "//tours.example" is a web address. */
export const isRoute = (address = '') => /^\/(?!\/)/.test(address);

/**
 * Whether a link is safe to open outside the app. Links come from servers and messages, so other schemes are never
 * opened or rendered: a "javascript:" URL would run code.
 */
export const isWebAddress = (address = '') => /^(https?:)?\/\//i.test(address);

/** The `href` for a link, or undefined when it is neither a route nor a web address. */
export const hrefOf = (link = '') => {
  if (isRoute(link)) return `#${link}`;
  return isWebAddress(link) ? link : undefined;
};

const hasScheme = (address: string) => /^[^/?#]*:/.test(address);

/** Like `hrefOf`, for a document, whose URL may also be relative to the app. */
export const documentHref = (address: string) =>
  isWebAddress(address) || !hasScheme(address) ? address : undefined;
