/*
 * Requests the boarding passes of a booking and turns the reply into passes whose fields can be
 * rendered as text. The entries that are records are read field by field, stamped with the time of
 * arrival and sent out in the success action. An empty reply is a success without passes, not a
 * failure.
 */
import {
  getBoardingPassAction,
  getBoardingPassFailure,
  getBoardingPassSuccess,
} from '~/core/actions/bookings';
import { path } from '~/core/api/path';
import { asClient } from '~/core/api/requests';
import { createRequestEpic } from '~/core/epics/createRequestEpic';
import { recordsOf } from '~/core/helpers/records';
import { textOf } from '~/core/helpers/shape';
import { FLEET_CODE } from '~/settings';
import type { BoardingPass } from '~/state/types/booking';
import { CHECKIN_SERVICE } from '../servicePath';

const normalize = (code: string) => code.trim().toUpperCase();

/**
 * These keep their type, because the screens test them for truth: as text, "false" would count as
 * true. A new boolean field has to be added here, or `readPass` drops it.
 */
const FLAGS = [
  'charter',
  'checkinComplete',
  'cruiseTour',
  'diningConfirmed',
  'postCruiseTransferIncluded',
  'preCruiseTransferIncluded',
  'priorityBoarding',
];

/** Every field but the flags is rendered as text, so numbers become strings and any other type is dropped. */
const readPass = (pass: BoardingPass): BoardingPass =>
  Object.fromEntries(
    Object.entries(pass).flatMap(([name, value]) => {
      if (FLAGS.includes(name)) return [[name, value]];
      const text = textOf(value);
      return text === undefined ? [] : [[name, text]];
    }),
  );

/** While there are no passes yet, and after a failure, the stored ones stay. */
export const getBoardingPass = createRequestEpic({
  name: 'getBoardingPass',
  triggeringActions: [getBoardingPassAction],
  // An empty country falls back to US just like a missing one, hence `||`. A code such as " ab12 "
  // goes into the path as "AB12".
  apiPath: ({ bookingID, countryCode }) =>
    CHECKIN_SERVICE +
    path`/boardingPass/companyCode/${FLEET_CODE}/booking/${normalize(bookingID ?? '')}/country/${normalize(countryCode || 'US')}`,
  apiOptions: asClient('mobile'),
  emptyReply: null,
  successActionCreator: (passes: readonly BoardingPass[] | null) => {
    if (!passes) return getBoardingPassSuccess();
    // Read once, so all passes of a reply carry the same time. It is added after `readPass`, so it
    // stays a number and wins over a field of that name in the reply.
    const timeUpdated = Date.now();
    return getBoardingPassSuccess(recordsOf(passes).map(pass => ({ ...readPass(pass), timeUpdated })));
  },
  failureActionCreator: error => getBoardingPassFailure(error),
});
