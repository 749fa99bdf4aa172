import { fetchPorts, portsDataSuccess } from '~/core/actions/ports';
import { createContentRequestEpic } from '~/core/epics/createContentRequestEpic';
import { networkIsChecked } from '~/core/epics/triggers';
import type { AppEpic } from '~/core/epics/types';
import type { SearchReply } from '~/core/helpers/contentRecords';
import { resultsWithShape, texts } from '~/core/helpers/shape';
import type { PortInfo } from '~/state/types/itinerary';

const PORT = texts('name', 'notes', 'imageUrl', 'longDescription');

const queryOf = ({ payload: portCode }: ReturnType<typeof fetchPorts>) => `id:${portCode}`;

const fetchPortsEpic = createContentRequestEpic({
  name: 'fetchPorts',
  triggeringActions: [fetchPorts],
  // A date can have two ports, which are searched side by side.
  key: ({ payload: portCode }) => portCode,
  // Screens are covered while a port is searched, and during a check of the network no search can end.
  options: { delayWhen: networkIsChecked },
  contentPath: (action, _state, { anchorSearch }) => anchorSearch({ type: 'ports', query: queryOf(action) }),
  successActionCreator: (reply: SearchReply, _state, action) =>
    portsDataSuccess({
      query: queryOf(action),
      results: resultsWithShape(reply, PORT) as readonly PortInfo[],
    }),
});

export const portEpics: readonly AppEpic[] = [fetchPortsEpic];
