import { DEBUG_NAMESPACES } from './constants/debug';
import { maskSecrets } from './mask';

/** Prints a line on its channel, without secrets, while the channel is switched on. */
export type Logger = (message: string, ...values: unknown[]) => void;

export const readDebugChannels = (): readonly string[] => {
  try {
    return (localStorage.getItem('debug') ?? '')
      .split(',')
      .map(channel => channel.trim())
      .filter(Boolean);
  } catch {
    return [];
  }
};

/** The comma-separated names under the local storage key `debug`, as they were when the page loaded. */
const printedChannels = readDebugChannels();

const createLogger = (channel: string): Logger =>
  printedChannels.includes(channel)
    ? (message, ...values) => console.log(`${channel} ${maskSecrets(message)}`, ...maskSecrets(values))
    : () => {};

export const logApp = createLogger(DEBUG_NAMESPACES['APP:APP']);
export const logEpic = createLogger(DEBUG_NAMESPACES['APP:EPIC']);
export const logFcm = createLogger(DEBUG_NAMESPACES['APP:FCM']);
export const logFeatureState = createLogger(DEBUG_NAMESPACES['APP:FEATURE_STATE']);
export const logNetwork = createLogger(DEBUG_NAMESPACES['APP:NETWORK']);
export const logNotifications = createLogger(DEBUG_NAMESPACES['APP:NOTIFICATIONS']);
export const logResponsys = createLogger(DEBUG_NAMESPACES['APP:RESPONSYS']);
export const logStore = createLogger(DEBUG_NAMESPACES['APP:STORE']);
export const logTelemetry = createLogger(DEBUG_NAMESPACES['APP:TELEMETRY']);
