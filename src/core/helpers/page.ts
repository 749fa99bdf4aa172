import { CREW_PAGE } from '../constants/routes';

/** Lets a screen reader start again at the title of the page. */
export const focusPageTitle = () => document.getElementById('pagetitle')?.focus();

/** True on a phone; false on a tablet and on a computer. */
export const isMobileOnlyDevice = () => /iPhone|iPod|Android.+Mobile|Windows Phone/.test(navigator.userAgent);

/** Also in a browser on one of them, whose guest could have the app. */
export const isPhoneOrTablet = () => /Android|iPad|iPhone|iPod/.test(navigator.userAgent);

/** Leaves the app for the crew's older web page, unless that is already open. */
export const openCrewPage = () => {
  if (!window.location.href.includes(CREW_PAGE)) window.location.assign(CREW_PAGE);
};
