import { startApp } from './app/start/startApp';
import { isInsideBridge, whenDeviceReady } from './core/phone/device';

if (isInsideBridge()) whenDeviceReady(startApp);
else void startApp();
