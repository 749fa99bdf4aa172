import type { FleetCode } from '~/settings';

/**
 * How the servers name each fleet. The app's own tables cannot be imported here, because they need a build's
 * settings.
 */
export const FLEETS = {
  QEL: { companyCode: 'Q', contentRoot: 'main' },
  VOQ: { companyCode: 'V', contentRoot: 'voquenne' },
  JEX: { companyCode: 'J', contentRoot: 'jex' },
} satisfies Record<FleetCode, object>;

/** Latitude and longitude. */
export type Position = readonly [number, number];

type Port = readonly [id: string, name: string];

const ship = (fleet: FleetCode, code: string, position: Position, celsius: number, from: Port, to: Port) => ({
  fleet,
  code,
  position,
  celsius,
  from,
  to,
});

/** The ships that no demo guest sails on. Each stays at one spot between two ports. */
export const SHIPS_AT_SEA = [
  ship('QEL', 'BM', [34.6, -67.9], 21, ['USBOS', 'Boston'], ['BMBDA', 'Bermuda']),
  ship('QEL', 'CO', [13.4, -71.2], 30, ['AWORJ', 'Oranjestad'], ['COCTG', 'Cartagena']),
  ship('QEL', 'DO', [41.2, 6.1], 22, ['ESBCN', 'Barcelona'], ['FRAJA', 'Ajaccio']),
  ship('QEL', 'FA', [64.6, 7.4], 8, ['NOAES', 'Ålesund'], ['NOTOS', 'Tromsø']),
  ship('QEL', 'GA', [32.6, 136.2], 19, ['JPOSA', 'Osaka'], ['JPYOK', 'Yokohama']),
  ship('QEL', 'HM', [21.4, -108.2], 27, ['MXCSL', 'Cabo San Lucas'], ['MXPVR', 'Puerto Vallarta']),
  ship('VOQ', 'VA', [36.1, 24.2], 25, ['GRNAF', 'Nafplion'], ['GRJTR', 'Santorini']),
  ship('VOQ', 'VC', [13.6, -60.3], 29, ['BBBGI', 'Bridgetown'], ['LCSEB', 'Soufrière']),
  ship('VOQ', 'VL', [-17, -150.8], 28, ['PFPPT', 'Papeete'], ['PFBOB', 'Bora Bora']),
  ship('VOQ', 'VM', [-54.2, -61.5], 0, ['FKPSY', 'Stanley'], ['ARUSH', 'Ushuaia']),
  ship('VOQ', 'VP', [75, 19.5], 2, ['NOHVG', 'Honningsvåg'], ['NOLYR', 'Longyearbyen']),
  ship('JEX', 'CW', [-19.6, 167.9], 27, ['NCLIF', 'Lifou'], ['VUVLI', 'Port Vila']),
  ship('JEX', 'SL', [-39.8, 150.2], 17, ['AUSYD', 'Sydney'], ['AUHBA', 'Hobart']),
  ship('JEX', 'TR', [-11.2, 122.4], 31, ['AUDRW', 'Darwin'], ['IDKOI', 'Komodo']),
];
