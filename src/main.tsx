/*
 * Starts the app, at once in a browser or when the device reports ready inside the bridge.
 */
import { startApp } from './app/start/startApp';
import { isInsideBridge, whenDeviceReady } from './core/phone/device';
import { registerNetworkHooks } from './devtools/networkHooks';

// Comes before both ways of starting, so the hooks are registered by the time `startApp` runs.
registerNetworkHooks();
if (isInsideBridge()) whenDeviceReady(startApp);
else void startApp();
