/** The debug channels. One prints only when the local storage key `debug` lists it. */
export const DEBUG_NAMESPACES = {
  'APP:APP': 'app:app',
  'APP:EPIC': 'app:epic',
  'APP:FCM': 'app:notifications:fcm',
  'APP:FEATURE_STATE': 'app:featureState',
  'APP:FILE': 'app:file',
  'APP:NETWORK': 'app:network',
  'APP:NOTIFICATIONS': 'app:notifications',
  'APP:RESPONSYS': 'app:notifications:responsys',
  'APP:STORE': 'app:store',
  'APP:TELEMETRY': 'app:telemetry',
} as const;
