import { SplashScreen as Plugin } from '@capacitor/splash-screen';
import { port } from './port';

/** The picture that covers the application until its first screen stands. */
export const SplashScreen = port('splashScreen', Plugin);
