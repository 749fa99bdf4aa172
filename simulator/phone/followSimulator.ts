/** Under `npm start`, passes the changes of the control page on to the open app, through Vite's websocket. */
import { getNetworkApi } from '~/core/api/networkApi';
import type { DemoChange } from '../server/control';

const CONNECTIONS = { aboard: 'wifi', ashore: 'cellular', offline: 'none' } as const;

import.meta.hot?.on('simulator:change', (change: DemoChange) => {
  if (change.type === 'restart') location.reload();
  else if (window.simulatedPhone) window.simulatedPhone.connect(CONNECTIONS[change.place]);
  // A plain browser has no bridge to report a new network, so the client is told to look again.
  else void getNetworkApi().nowOnline();
});
