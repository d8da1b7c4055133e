import { Camera as Plugin } from '@capacitor/camera';
import { port } from './port';

export { CameraResultType, CameraSource } from '@capacitor/camera';

/** The camera and the photo library, with the permissions of both. */
export const Camera = port('camera', Plugin);
