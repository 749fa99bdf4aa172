import { openingHoursActions } from '~/core/actions/dining';
import { createContentRequestEpic } from '~/core/epics/createContentRequestEpic';
import { resultsOf, type SearchReply } from '~/core/helpers/contentRecords';
import { hasShipCode, shipRoot } from '../content';

export const fetchOpeningHours = createContentRequestEpic({
  name: 'fetchOpeningHours',
  triggeringActions: [openingHoursActions.getOpeningHours],
  contentPath: (_action, state, { anchorSearch }) => anchorSearch({ type: 'hours', root: shipRoot(state) }),
  options: { delayWhen: hasShipCode },
  successActionCreator: (reply: SearchReply) => openingHoursActions.getOpeningHoursSuccess(resultsOf(reply)),
});
