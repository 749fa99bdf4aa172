/**
 * Defaults of the build settings. Set a variable of the same name in the environment of
 * `npm run build` or `npm start` to override one. Every value is text.
 */
export const defaultSettings = {
  /** The fleet of this build: QEL, VOQ or JEX. */
  FLEET_CODE: 'QEL',
  /** Scheme and host of the ship's server. */
  SHIP_BASE: 'https://ship.qelmara.example',
  /** Host of the ship's server; reached over https unless it names a scheme itself. */
  SHIP_SERVER: 'ship.qelmara.example',
  /** Host of the cloud server; reached over https unless it names a scheme itself. */
  CLOUD_SERVER: 'cloud.qelmara.example',
  /** Scheme and host of the chat websocket. */
  WSS_BASE: 'wss://ship.qelmara.example',
  /** The key that the chat websocket expects in its first frame. */
  CHAT_SOCKET_COOKIE: 'IVGNPFHY',
  AEM_URL: '',
  SITE_LINKS: '',
  SMART_BANNER_APP_URL: '',
  HEALTH_QUESTIONNAIRE_URL: '',
  /** The card issuer's application page. Without it, the card offer posts nothing. */
  BARCLAY_SERVER: '',
  /** A web page for forgotten passwords. Without one, guests choose a new password in the app. */
  PASSWORD_RESET: '',
  /** "app" in the shipped build; "web" and "local" take the ship's network for granted. */
  PLATFORM: 'app',
  /** "1" development, "2" test, "5" staging, "7" production. */
  ENVIRONMENT_PRIORITY: '7',
  /** "true" makes a test build, which holds the test-hooks screen. */
  ENABLE_TEST_HOOKS: '',
  /**
   * Replaces the probe address of a network that a tester switches off. The probe carries the guest's token. Without it,
   * the probe asks a host that does not exist.
   */
  DISABLED_PROBE_URL: '',
  ENABLE_DEV_TOOLS: '',
  /** One more header for every request: "Name:value". */
  ADDITIONAL_HEADER: '',
  /** JSON record with which a browser reaches the analytics service: apiKey, appId, measurementId, … */
  ANALYTICS_WEB_CONFIG: '',
  /** What the passkey provider knows the app by: its id, the provider's environment, and the app's origin. */
  PASSKEY_APP_ID: '',
  PASSKEY_ENVIRONMENT: '',
  PASSKEY_ORIGIN: '',
  /** Where scripts may come from besides the page itself: the passkey provider and the analytics tags. */
  SCRIPT_HOSTS: 'https://passkey.example https://tags.example',
  /** JSON record from the payment gateway's API version to its script's digest: {"72":"sha384-<base64>"}. */
  PAYMENT_SCRIPT_DIGESTS: '',
  /** Cookies that tell the crew's own page who has signed in: the roles, the principal, the whole user. */
  CREW_ROLES_COOKIE: 'crewRoles',
  CREW_PRINCIPAL_COOKIE: 'crewPrincipal',
  CREW_USER_COOKIE: 'crewUser',
};

export type Settings = Record<keyof typeof defaultSettings, string>;
