import {
  getBoardingPassAction,
  getBoardingPassFailure,
  getBoardingPassSuccess,
} from '~/core/actions/bookings';
import { path } from '~/core/api/path';
import { asClient } from '~/core/api/requests';
import { createRequestEpic } from '~/core/epics/createRequestEpic';
import { recordsOf } from '~/core/helpers/records';
import { FLEET_CODE } from '~/settings';
import type { BoardingPass } from '~/state/types/booking';
import { CHECKIN_SERVICE } from '../servicePath';

const normalize = (code: string) => code.trim().toUpperCase();

/** A reply that is not a list counts as a failure, so the stored passes stay. */
export const getBoardingPass = createRequestEpic({
  name: 'getBoardingPass',
  triggeringActions: [getBoardingPassAction],
  apiPath: ({ bookingID, countryCode }) =>
    CHECKIN_SERVICE +
    path`/boardingPass/companyCode/${FLEET_CODE}/booking/${normalize(bookingID ?? '')}/country/${normalize(countryCode || 'US')}`,
  apiOptions: asClient('mobile'),
  options: { throttle: { untilFailure: true } },
  successActionCreator: (passes: readonly BoardingPass[]) => {
    const timeUpdated = Date.now();
    return getBoardingPassSuccess(recordsOf(passes).map(pass => ({ ...pass, timeUpdated })));
  },
  failureActionCreator: error => getBoardingPassFailure(error),
});
