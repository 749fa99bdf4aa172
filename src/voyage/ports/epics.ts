import { fetchPorts, portsDataSuccess } from '~/core/actions/ports';
import { createContentRequestEpic } from '~/core/epics/createContentRequestEpic';
import type { AppEpic } from '~/core/epics/types';
import { recordsOf } from '~/core/helpers/records';
import type { PortInfo } from '~/state/types/itinerary';

const queryOf = ({ payload: portCode }: ReturnType<typeof fetchPorts>) => `id:${portCode}`;

const fetchPortsEpic = createContentRequestEpic({
  name: 'fetchPorts',
  triggeringActions: [fetchPorts],
  // A date can have two ports, which are searched side by side.
  key: ({ payload: portCode }) => portCode,
  contentPath: (action, _state, { anchorSearch }) => anchorSearch({ type: 'ports', query: queryOf(action) }),
  successActionCreator: ({ results }: { results: readonly Partial<PortInfo>[] }, _state, action) =>
    portsDataSuccess({ query: queryOf(action), results: recordsOf(results) }),
});

export const portEpics: readonly AppEpic[] = [fetchPortsEpic];
