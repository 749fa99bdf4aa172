/**
 * Labels for details about the app, its clocks and its data providers; `{brand}` is a placeholder
 * that is filled when the message is formatted.
 */
export const about = {
  aboutTheApp: 'About the app',
  privacyPolicy: '{brand} Privacy Policy',
  ship: 'Ship',
  version: 'Version',
  browserTime: 'Browser time',
  serverTime: 'Server time',
  network: 'Network',
  weatherDataProvidedBy: 'Weather data provided by',
  mapsDataProvidedBy: 'Maps data provided by',
  weatherLogoAlt: 'Logo of the weather data provider',
  mapsLogoAlt: 'Logo of the maps data provider',
};
