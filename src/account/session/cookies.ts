import { DateTime } from 'luxon';
import type { UserRecord } from '~/core/actions/session';
import { settings } from '~/settings';

const attributes = () => `path=/; SameSite=Strict${location.protocol === 'https:' ? '; Secure' : ''}`;

/** Keeps a value as JSON for a year. A semicolon would end the cookie, so it is written as its escape. */
const setCookie = (name: string, value: unknown) => {
  const json = (JSON.stringify(value) ?? 'null').replaceAll(';', '\\u003b');
  const expires = DateTime.utc().plus({ days: 365 }).toHTTP();
  // biome-ignore lint/suspicious/noDocumentCookie: the cookie store API is missing in older web views
  document.cookie = `${name}=${json}; ${attributes()}; expires=${expires}`;
};

const deleteCookie = (name: string) => {
  // biome-ignore lint/suspicious/noDocumentCookie: the cookie store API is missing in older web views
  document.cookie = `${name}=; ${attributes()}; max-age=0`;
};

/** The crew's own page, which lies outside this app, learns from these cookies who has signed in. */
export const writeCrewCookies = (user: UserRecord) => {
  setCookie(settings.CREW_ROLES_COOKIE, user.roles);
  setCookie(settings.CREW_PRINCIPAL_COOKIE, user.principal);
  setCookie(settings.CREW_USER_COOKIE, user);
};

export const deleteCrewCookies = () => {
  [settings.CREW_ROLES_COOKIE, settings.CREW_PRINCIPAL_COOKIE, settings.CREW_USER_COOKIE].forEach(
    deleteCookie,
  );
};
