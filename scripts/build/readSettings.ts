import { defaultSettings, type Settings } from '../../settings.defaults.ts';

type SettingName = keyof Settings;

interface Format {
  /** What a valid value looks like, for whoever has given another. */
  example: string;
  isValid(value: string): boolean;
}

const text = (pattern: RegExp, example: string): Format => ({
  example,
  isValid: value => pattern.test(value),
});

/** A host with its port, and the path below which a server may lie. */
const HOST = String.raw`([\p{L}\d._-]+|\[[\da-f:.]+\])(:\d+)?(/[^\s/?#]+)*`;

const server = (scheme: string, example: string) => text(new RegExp(`^${scheme}${HOST}$`, 'iu'), example);

const link = (example: string) => text(/^([a-z][a-z\d+.-]*:)?\/\/[^\s/]\S*$/i, example);

const cookieName = (example: string) => text(/^[^\s=;]+$/, example);

const jsonRecord = (example: string, isValidMember = (_member: unknown) => true): Format => ({
  example,
  isValid: value => {
    try {
      return /^\{/.test(value) && Object.values(JSON.parse(value)).every(isValidMember);
    } catch {
      return false;
    }
  },
});

/** The app adds paths to these addresses, so a slash at their end would be doubled. */
const SERVERS: Partial<Record<SettingName, Format>> = {
  SHIP_BASE: server('https?://', 'https://ship.qelmara.example'),
  SHIP_SERVER: server('(https?://)?', 'ship.qelmara.example'),
  CLOUD_SERVER: server('(https?://)?', 'cloud.qelmara.example'),
  WSS_BASE: server('wss?://', 'wss://ship.qelmara.example'),
  BARCLAY_SERVER: server('(https?:)?//', 'https://cards.example/apply'),
};

/** A setting without a format takes any text. */
const FORMATS: Partial<Record<SettingName, Format>> = {
  ...SERVERS,
  FLEET_CODE: text(/^(QEL|VOQ|JEX)$/, 'QEL, VOQ or JEX'),
  SMART_BANNER_APP_URL: link('https://www.qelmara.example/app'),
  HEALTH_QUESTIONNAIRE_URL: link('https://health.example/questionnaire'),
  PASSWORD_RESET: link('https://www.qelmara.example/password'),
  DISABLED_PROBE_URL: link('https://network-disabled.invalid/'),
  ADDITIONAL_HEADER: text(/^[^\s:]+:.*$/, 'Name:value'),
  ANALYTICS_WEB_CONFIG: jsonRecord('{"apiKey":"…","appId":"…"}'),
  SCRIPT_HOSTS: text(/^[^,;"]*$/, 'https://passkey.example https://tags.example'),
  PAYMENT_SCRIPT_DIGESTS: jsonRecord('{"72":"sha384-<64 characters of base64>"}', digest =>
    /^sha384-[a-z\d+/]{64}$/i.test(String(digest)),
  ),
  CREW_ROLES_COOKIE: cookieName('crewRoles'),
  CREW_PRINCIPAL_COOKIE: cookieName('crewPrincipal'),
  CREW_USER_COOKIE: cookieName('crewUser'),
};

const tidy = (name: SettingName, value: string) =>
  name in SERVERS
    ? value
        .trim()
        .replace(/[\s/]+$/, '')
        .replace(/^\w+:\/\//, scheme => scheme.toLowerCase())
    : value.trim();

/** Reads the settings from the environment over their defaults. Throws for the first one with a plain mistake. */
export const readSettings = (environment: Readonly<Record<string, string | undefined>>): Settings => {
  const names = Object.keys(defaultSettings) as SettingName[];
  const settings = Object.fromEntries(
    names.map(name => [name, tidy(name, environment[name] ?? defaultSettings[name])]),
  ) as Settings;
  for (const name of names) {
    const format = FORMATS[name];
    const isUnused = settings[name] === '' && defaultSettings[name] === '';
    if (format && !isUnused && !format.isValid(settings[name]))
      throw new Error(`The setting ${name} has to look like this: ${format.example}`);
  }
  return settings;
};

/** Ends the command when a setting is wrong. Vite would print the error with its stack trace. */
export const requireSettings = (): Settings => {
  try {
    return readSettings(process.env);
  } catch (error) {
    console.error((error as Error).message);
    process.exit(1);
  }
};
