import { askPlugin } from './askPlugin';
import type { CameraOptions } from './bridge';
import { plugin } from './device';

const CAMERA_UNAVAILABLE_ERROR = new Error('camera unavailable');

/** Resolves to a picture from the camera or the photo library. It rejects when the guest cancels. */
export const getPicture = (options: CameraOptions): Promise<string> =>
  askPlugin(plugin('camera'), CAMERA_UNAVAILABLE_ERROR, (camera, done, failed) =>
    camera.getPicture(options, done, failed),
  );
