/**
 * What does not belong to a number: in "+44 (0)20 7946 0958" also the zero, which is dialled only within the country.
 * A number copied from a phone's contacts holds invisible characters (`Cf`) and dashes of other kinds (`Pd`).
 */
const SEPARATORS = /(?<=\+.*)\(0\)|[\s.()[\]\p{Cf}\p{Pd}]/gu;

/** The number without the brackets, dots, dashes and blanks that group its digits. A "+" in front stays. */
export const plainPhoneNumber = (typed: string | null | undefined) => (typed ?? '').replace(SEPARATORS, '');

/** "2065550100" as "(206) 555-0100"; a number of any other length stays as it is. */
export const formatPhoneNumber = (digits: string) =>
  digits.length === 10 ? `(${digits.slice(0, 3)}) ${digits.slice(3, 6)}-${digits.slice(6)}` : digits;
