/** The servers ignore the letter case of an e-mail address. */
export const isSameEmail = (one = '', other = '') => one.trim().toLowerCase() === other.trim().toLowerCase();
