import { CREW_PAGE } from '../constants/routes';

/** Moves the focus to the page title, so that a screen reader starts from there. */
export const focusPageTitle = () => document.getElementById('pagetitle')?.focus();

/** True on a phone; false on a tablet and on a computer. */
export const isMobileOnlyDevice = () => /iPhone|iPod|Android.+Mobile|Windows Phone/.test(navigator.userAgent);

/** True on a phone or a tablet, in the app and in a browser. */
export const isPhoneOrTablet = () => /Android|iPad|iPhone|iPod/.test(navigator.userAgent);

/** Leaves the app for the crew's older web page, unless that is already open. */
export const openCrewPage = () => {
  if (!window.location.href.includes(CREW_PAGE)) window.location.assign(CREW_PAGE);
};
