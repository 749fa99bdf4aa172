/*
 * Gathers facts about the app, the device and the guest, and writes them as a text report with one
 * section for each. Facts travel as plain name and value pairs, so adding a property is enough to
 * add a line. The overlay also shows the environment facts on their own, which is why they are
 * exported separately.
 */
import { DateTime } from 'luxon';
import { getBuildVersion } from '~/core/helpers/buildVersion';
import { formatTime, parseIsoUtc } from '~/core/helpers/dates';
import { getEnvironment } from '~/core/helpers/environment';
import { MASK } from '~/core/mask';
import { settings } from '~/settings';
import { userContactInfo, userInfoDetails, userInfoPrincipal } from '~/state/account/account';
import { network } from '~/state/app';
import { userFeatureState } from '~/state/featureState';
import { shipDateTime } from '~/state/ship';
import type { RootState } from '~/state/types/root';
import { formatMoment } from '../formatMoment';
import { detectDevice } from '../userAgent';
import { isUserNameSecret } from './maskState';

/**
 * A value may be missing; section then prints the name with nothing after it, so the report keeps
 * the same lines for every guest.
 */
type Facts = Readonly<Record<string, string | null | undefined>>;

/**
 * Passes null on for a missing moment, as with a ship time that is not known yet.
 */
const reportTime = (moment: DateTime | null) =>
  moment && `${formatMoment(moment, DateTime.DATE_MED)} - ${formatTime(moment)}`;

export const environmentFacts = (state: RootState) => ({
  'Build/Version': getBuildVersion(),
  'Feature State': userFeatureState(state),
  Network: network(state),
  Platform: settings.PLATFORM,
  Environment: getEnvironment(),
  'Server Time': reportTime(shipDateTime(state)),
  'Local Time': reportTime(DateTime.local()),
});

const deviceFacts = (): Facts => {
  // Called without an argument, so it reads the browser's own navigator.
  const device = detectDevice();
  return {
    OS: `${device.osName} (v${device.osVersion})`,
    Browser: `${device.browserName} (v${device.fullBrowserVersion})`,
    Mobile: `${device.mobileVendor} (${device.mobileModel})`,
  };
};

const guestFacts = (state: RootState): Facts => {
  // Without user details every field is undefined, so a signed-out guest gets a section of blank
  // lines instead of an error.
  const { firstName, lastName, userName, corvelId, birthDate } = userInfoDetails(state) ?? {};
  // The user name gives way to the mask when isUserNameSecret holds. A missing birth date is
  // passed through before any parsing.
  return {
    'User First Name': firstName,
    'User Last Name': lastName,
    'Username/Email': isUserNameSecret(state) ? MASK : userName,
    'Principal/Fidelio ID': userInfoPrincipal(state),
    'Corvel#': corvelId,
    DOB: birthDate && `${birthDate} (${formatMoment(parseIsoUtc(birthDate), DateTime.DATE_MED)})`,
    Zipcode: userContactInfo(state)?.zip,
  };
};

/**
 * Joins a title and its facts with line breaks. The title "A" with a Network of null gives "*A*"
 * and below it "* *Network*: ".
 */
const section = (title: string, facts: Facts) =>
  [`*${title}*`, ...Object.entries(facts).map(([name, value]) => `* *${name}*: ${value ?? ''}`)].join('\n');

/** The report that support pastes into an issue. */
export const buildEnvironmentReport = (state: RootState): string =>
  [
    section('ENVIRONMENT', environmentFacts(state)),
    section('DEVICE INFO', deviceFacts()),
    section('LOGGED IN', guestFacts(state)),
    'Copied from app debugging widget.',
  ].join('\n\n');
