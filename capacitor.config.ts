import type { CapacitorConfig } from '@capacitor/cli';
import { existsSync } from 'node:fs';
import project from './package.json' with { type: 'json' };

// Without the file of the messaging service this plugin ends the application at its start.
const hasPushMessages = existsSync('android/app/google-services.json');
const withoutPushMessages = Object.keys(project.dependencies).filter(
  (name) => name !== '@capacitor/push-notifications',
);

export default {
  appId: 'co.tavlo.app',
  appName: 'Tavlo',
  webDir: 'dist/browser',
  android: {
    // The oldest that the scripts are built for. Much older ones would also get the native bridge as an
    // inline script, which the policy in index.html forbids.
    minWebViewVersion: 119,
    includePlugins: hasPushMessages ? undefined : withoutPushMessages,
  },
  server: { errorPath: 'update-web-view.html' },
  plugins: {
    // The start-up sequence takes the launch screen away.
    SplashScreen: { launchAutoHide: false },
    // Dark icons also on a phone in dark mode: the pages stay light.
    SystemBars: { style: 'LIGHT' },
    StatusBar: { style: 'LIGHT' },
  },
} satisfies CapacitorConfig;
