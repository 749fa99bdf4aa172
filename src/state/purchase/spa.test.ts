/*
 * Runs the spa selectors on small hand-made states, one for the slots of each voyage day and one
 * for the lookup by route parameters. Neither state stores an offer, so the treatments come
 * unchanged from the stored services.
 */
import { expect, test } from 'vitest';
import { stateWith } from '../testing';
import { cruiseGetTreatment, spaTreatmentDataSelector } from './spa';

test('lays the slots of a treatment over the days of the voyage', () => {
  // The repeated 2024-05-01 yields one day, so 2024-05-02 is day 2. A start time may be a number
  // without its leading zero: 930 is padded to "0930" and read as 09:30.
  const state = stateWith({
    cruise: {
      itinerary: [{ date: '2024-05-01' }, { date: '2024-05-01' }, { date: '2024-05-02' }],
      spa: {
        selectedAvailability: {
          '2024-05-02': {
            date: '2024-05-02T00:00:00Z',
            timeSlots: [
              { startTime: 930, price: '119.50' },
              { startTime: '1400', price: 80 },
            ],
          },
        },
      },
    },
  });
  expect(spaTreatmentDataSelector(state)).toMatchObject([
    { cruiseDay: 1, serviceDate: null, timeSlots: [] },
    {
      cruiseDay: 2,
      serviceDate: '2024-05-02',
      serviceDateTime: '2024-05-02T00:00:00Z',
      timeSlots: [
        { serviceTime: '09:30:00.000Z', price: 119.5 },
        { serviceTime: '14:00:00.000Z', price: 80 },
      ],
    },
  ]);
});

test('finds the treatment of the open screen within its group', () => {
  const massage = { id: 'm1', name: 'Massage', description: [] };
  const services = [{ title: 'Massages', serviceGroup: 'massages', treatments: [massage] }];
  const state = stateWith({ cruise: { spa: { services } } });
  const find = (serviceGroup: string, treatmentID?: string) =>
    cruiseGetTreatment(state, { params: { serviceGroup, treatmentID } });
  // Identity matters here: the selector hands out the stored treatment, not a copy.
  expect(find('massages', 'm1')).toBe(massage);
  expect([find('massages', 'm2'), find('nails', 'm1'), find('massages')]).toEqual([
    undefined,
    undefined,
    undefined,
  ]);
});
