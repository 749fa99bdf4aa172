/*
 * Requests the life-on-board content of the ship from the content server, on a change of the
 * active ship or when the screen asks. The reply is checked against the shapes below and its
 * chapters go to the reducer through the success action. The request waits until the ship code is
 * known.
 */
import { type LifeOnboardContent, lifeOnboardActions } from '~/core/actions/help';
import { updateActiveShip } from '~/core/actions/ship';
import { createContentRequestEpic } from '~/core/epics/createContentRequestEpic';
import { shipCodeIsKnown } from '~/core/epics/triggers';
import type { AppEpic } from '~/core/epics/types';
import { entriesOf, type SearchReply } from '~/core/helpers/contentRecords';
import { resultsWithShape, texts } from '~/core/helpers/shape';
import { shipCode } from '~/state/ship';

const { refreshLifeOnboard, refreshLifeOnboardSuccess } = lifeOnboardActions;

/**
 * The expected fields of a section with its topics; `CHAPTER` wraps it, so the nesting matches
 * that of the stored records.
 */
const SECTION = { ...texts('id', 'title'), topics: [texts('id', 'title', 'description')] } as const;
const CHAPTER = { ...texts('id', 'title'), sections: [SECTION] } as const;

const refreshLifeOnboardEpic = createContentRequestEpic({
  name: 'refreshLifeOnboard',
  triggeringActions: [updateActiveShip, refreshLifeOnboard],
  waitingIdentifier: refreshLifeOnboard.type,
  options: { delayWhen: shipCodeIsKnown },
  // The search names the ship by its code from the state, which is why the request has to wait for
  // that code.
  contentPath: (_action, state, { anchorSearch }) =>
    anchorSearch({ type: 'lifeonboard', query: `name:${shipCode(state)}` }),
  // Only the first matching record is used. Without one the error prevents the success action, so
  // content already stored is not replaced by an empty list.
  successActionCreator: (reply: SearchReply) => {
    const [record] = resultsWithShape(reply, { sections: [CHAPTER] });
    if (!record) throw new Error('The content server has no life-on-board record for this ship.');
    const { sections } = record.data as { sections?: readonly LifeOnboardContent[] };
    // `entriesOf` also takes missing sections, as the cast type allows.
    return refreshLifeOnboardSuccess(entriesOf(sections));
  },
});

export const lifeOnboardEpics: readonly AppEpic[] = [refreshLifeOnboardEpic];
