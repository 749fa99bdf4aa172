import type { DateTime } from 'luxon';
import { getShipName } from '~/data/ships';
import { isoDate } from './clock';
import { itinerary, type Voyage, type Voyages } from './voyages';

const positions = { AV: [18.9, -66.4], EL: [47.6, -122.3] } as const;

const value = (amount: number | string) => ({ Value: String(amount) });

const shipStatus = (code: keyof typeof positions, voyage: Voyage, now: DateTime) => {
  const [latitude, longitude] = positions[code];
  const ports = itinerary(voyage).filter(day => !day.atSea);
  const next = Math.max(
    1,
    ports.findIndex(day => day.date >= isoDate(now)),
  );
  const [last, ahead] = [ports[next - 1], ports[next]];
  return {
    CompanyCode: 'Q',
    FidelioCode: code,
    ShipName: getShipName(code),
    NauticalInfo: {
      Position: { Latitude: value(latitude), Longitude: value(longitude) },
      Speed: value(14.2),
    },
    CruiseInfo: {
      Ports: [
        {
          Id: last?.portCode,
          Name: last?.portDescription,
          DepartureTimeLT: `${last?.date}T${last?.departureTime}`,
        },
        {
          Id: ahead?.portCode,
          Name: ahead?.portDescription,
          ArrivalTimeLT: `${ahead?.date}T${ahead?.arrivalTime}`,
        },
      ],
    },
    MeteoInfo: {
      WindSpeed: value(11),
      WindDirection: value(95),
      Temperature: { Value: '27.4', Unit: 'Celsius' },
    },
  };
};

/** Where the ships are, and the weather there. */
export const fleetStatus = ({ current, next }: Voyages, now: DateTime) => ({
  Content: [shipStatus('AV', current, now), shipStatus('EL', next, now)],
});
