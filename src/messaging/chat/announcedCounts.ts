import { filter, ignoreElements, map, merge, tap } from 'rxjs';
import { type UnreadFrame, updateUnreadMessageCount } from '~/core/actions/chatSocket';
import type { AppEpic, SendRequest } from '~/core/epics/types';
import { isRecord } from '~/core/helpers/records';

type Counts = Readonly<Record<string, number>>;

/** A frame has the counts of all conversations, and names the one that has changed. */
const withFrame = (announced: Counts, { conversationId, unreadMap = {} }: UnreadFrame): Counts => {
  const counts = Object.entries(unreadMap);
  if (counts.length === 0) return announced;
  return Object.fromEntries(
    counts.filter(([id]) => !conversationId || id === conversationId || Object.hasOwn(announced, id)),
  );
};

/**
 * For an epic that reads the list of conversations. The list may be older than a message that arrives while it loads,
 * so the count that the websocket has announced replaces the list's.
 */
export const withAnnouncedCounts =
  (epic: AppEpic): AppEpic =>
  (action$, state$, dependencies) => {
    let announced: Counts = {};
    const frames$ = action$.pipe(
      filter(updateUnreadMessageCount.match),
      tap(({ payload }) => {
        announced = withFrame(announced, payload);
      }),
      ignoreElements(),
    );
    const getJson: SendRequest = <Reply>(...request: Parameters<SendRequest>) => {
      announced = {};
      return dependencies
        .getJson<Reply>(...request)
        .pipe(
          map(list =>
            isRecord(list)
              ? { ...list, unreadCountMap: { ...(list.unreadCountMap as Counts), ...announced } }
              : list,
          ),
        );
    };
    return merge(frames$, epic(action$, state$, { ...dependencies, getJson }));
  };
