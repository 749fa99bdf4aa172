/**
 * Masks secrets. Everything that is logged or reported goes through `maskSecrets`, and everything that is persisted
 * through `omitSecrets`.
 */
export const MASK = '***';

const SECRET_NAMES = new Set([
  'password',
  'newPassword',
  'secret',
  'secretAnswer',
  'secretAnswer2',
  'answer',
  'resetCode',
  'confirmationResetCode',
  'ownIdData',
  'creditCardNumber',
  'mcToken',
  'token',
  'documentNumber',
  'confirmDocumentNumber',
  'creditCardInfo',
  'billingInfoValues',
  'currentSessionInfo',
  'masterCardSessionId',
  'sessionId',
  // The payment gateway's update holds its session as `session.id`, and the card as `sourceOfFunds`.
  'session',
  'sourceOfFunds',
  // If this tick were stored, the next guest's password could end up in this phone's keychain.
  'enableBiometrics',
]);

const isSecretName = (name: string) => SECRET_NAMES.has(name) || /(Token|Password)$/.test(name);

/**
 * Matches the requests that have the session token as a path segment. The listed words are other endpoints, not
 * tokens.
 */
const TOKEN_IN_PATH =
  /(\/authentication\/v[\d.]+\/(?:refresh|companyCode\/\w+)\/|\/token\/)(?!(?:keyCard|myCruiseRefresh|ownId|ssoLinkBooking)\b)[^/?#&"\s]+/g;
const NAMED_VALUE = /([\w-]+)=([^&#"\s]+)/g;

const maskPlainText = (text: string) =>
  text
    .replace(TOKEN_IN_PATH, `$1${MASK}`)
    .replace(NAMED_VALUE, (pair, name: string) => (isSecretName(name) ? `${name}=${MASK}` : pair));

const maskText = (text: string): string => {
  if (!/^\s*[{[]/.test(text)) return maskPlainText(text);
  try {
    return JSON.stringify(maskSecrets(JSON.parse(text)));
  } catch {
    return maskPlainText(text);
  }
};

type Fields = Record<string, unknown>;

const isPlainRecord = (value: unknown): value is Fields => {
  if (typeof value !== 'object' || value === null) return false;
  const prototype = Object.getPrototypeOf(value);
  return prototype === Object.prototype || prototype === null;
};

/** redux-form's change actions hold the typed text in the payload and the field's name in `meta`. */
const typesSecret = ({ meta }: Fields) =>
  isPlainRecord(meta) && typeof meta.field === 'string' && isSecretName(meta.field.split('.').at(-1) ?? '');

const maskValue = (value: unknown, seen: Map<unknown, unknown>): unknown => {
  if (typeof value === 'string') return maskText(value);
  if (seen.has(value)) return seen.get(value);
  if (Array.isArray(value)) {
    const copy: unknown[] = [];
    seen.set(value, copy);
    for (const item of value) copy.push(maskValue(item, seen));
    return copy;
  }
  const isError = value instanceof Error;
  if (!isError && !isPlainRecord(value)) return value;
  const copy = isError ? copyOfError(value) : {};
  seen.set(value, copy);
  const fields = value as Fields;
  const masked = Object.keys(fields).map(name => {
    const isSecret = isSecretName(name) || (name === 'payload' && typesSecret(fields));
    return [name, isSecret && fields[name] != null ? MASK : maskValue(fields[name], seen)];
  });
  return Object.assign(copy, Object.fromEntries(masked));
};

const copyOfError = (error: Error) =>
  Object.defineProperties(Object.create(Object.getPrototypeOf(error)), {
    // The inherited name of a DOMException throws for a copy.
    name: { value: error.name, writable: true },
    message: { value: maskText(error.message), writable: true },
    stack: { value: error.stack && maskPlainText(error.stack), writable: true },
  });

/** Returns a copy with every secret masked: in fields at any depth, and inside request paths, queries and bodies. */
export const maskSecrets = <T>(value: T): T => maskValue(value, new Map()) as T;

/**
 * Returns a copy without the secret fields. They are removed rather than masked, so that a mask is never restored
 * as a value.
 */
export const omitSecrets = <T>(value: T): T => {
  if (Array.isArray(value)) return value.map(omitSecrets) as T;
  if (!isPlainRecord(value)) return value;
  const kept = Object.entries(value).filter(([name]) => !isSecretName(name));
  return Object.fromEntries(kept.map(([name, field]) => [name, omitSecrets(field)])) as T;
};
