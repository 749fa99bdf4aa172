/*
 * Requests the guest's credits whenever fetchFcc is dispatched and hands the three lists to the
 * reducer in one success action. Without a corvelId in the state the filter holds the request
 * back.
 */
import { fetchFcc, fetchFccSuccess } from '~/core/actions/account';
import { path } from '~/core/api/path';
import { asClient } from '~/core/api/requests';
import { createRequestEpic } from '~/core/epics/createRequestEpic';
import { recordOf, recordsOf } from '~/core/helpers/records';
import { withTexts } from '~/core/helpers/shape';
import { FLEET_CODE } from '~/settings';
import { corvelId } from '~/state/account/guest';
import type { CruiseCredits } from '~/state/types/account';

export const fetchFCC = createRequestEpic({
  name: 'fetchFCC',
  triggeringActions: [fetchFcc],
  apiPath: (_action, state) =>
    path`/guest/v1.0.0/fcc/companyCode/${FLEET_CODE}/corvelId/${corvelId(state) ?? ''}`,
  apiOptions: asClient('mobile'),
  options: { filter: (_action, state) => Boolean(corvelId(state)) },
  emptyReply: {},
  successActionCreator: (reply: Partial<CruiseCredits>) => {
    // A list that the reply lacks is read as [], so a reply with only onboardCredits still yields
    // all three lists, as the selectors and the reducer's state expect.
    const listOf = (kind: keyof CruiseCredits) =>
      recordsOf(recordOf(reply)[kind] ?? []).map(credit =>
        withTexts(credit, ['number', 'currency', 'status', 'statusDescription']),
      );
    return fetchFccSuccess({
      futureCruiseCredits: listOf('futureCruiseCredits'),
      futureCruiseDeposits: listOf('futureCruiseDeposits'),
      onboardCredits: listOf('onboardCredits'),
    });
  },
});
