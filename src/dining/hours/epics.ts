/*
 * Requests the opening hours under the ship's root when they are asked for, and hands the records
 * found to the success action.
 */
import { openingHoursActions } from '~/core/actions/dining';
import { createContentRequestEpic } from '~/core/epics/createContentRequestEpic';
import { shipCodeIsKnown } from '~/core/epics/triggers';
import { resultsOf, type SearchReply } from '~/core/helpers/contentRecords';
import { shipRoot } from '../content';

export const fetchOpeningHours = createContentRequestEpic({
  name: 'fetchOpeningHours',
  triggeringActions: [openingHoursActions.getOpeningHours],
  // The root is read from the state, so the request has to wait until the ship's code is known.
  contentPath: (_action, state, { anchorSearch }) => anchorSearch({ type: 'hours', root: shipRoot(state) }),
  options: { delayWhen: shipCodeIsKnown },
  successActionCreator: (reply: SearchReply) => openingHoursActions.getOpeningHoursSuccess(resultsOf(reply)),
});
