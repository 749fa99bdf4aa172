const PARTS = /^(.*?)(#(?!!?\/).*)?$/;

/**
 * Adds the guest to the questionnaire's address. The query comes before an anchor such as "#top", and after a route such
 * as "#/start". The outside page reads the values as they stand, so they are not encoded.
 */
export const questionnaireLink = (address: string, bookingNumber: string, token: string) => {
  const [, page = '', anchor = ''] = PARTS.exec(address) ?? [];
  const separator = /\?[^#]*$/.test(page) ? '&' : '?';
  return `${page}${separator}booking=${bookingNumber}&id=${token}${anchor}`;
};
