import { App as Plugin } from '@capacitor/app';
import { port } from './port';

export const App = port('app', Plugin);
