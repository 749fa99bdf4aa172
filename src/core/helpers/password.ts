/** The rules for a new password, by the names under which the forms explain them. */
const RULES = {
  min: password => password.length >= 7,
  max: password => password.length <= 15,
  uppercase: password => /[A-Z]/.test(password),
  lowercase: password => /[a-z]/.test(password),
  digits: password => /\d/.test(password),
  has: password => /[!@#$%^&*()_+={}:;?\\/<>.\-,[\]~`"']/.test(password),
  not: password => !/password/i.test(password),
  spaces: password => !/\s/.test(password),
} satisfies Record<string, (password: string) => boolean>;

export type PasswordRule = keyof typeof RULES;

/** The rules that the password breaks, in a fixed order. */
export const getPasswordErrors = (password = ''): PasswordRule[] =>
  (Object.keys(RULES) as PasswordRule[]).filter(rule => !RULES[rule](password));
