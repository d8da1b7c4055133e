import type { CapacitorConfig } from '@capacitor/cli';

export default {
  appId: 'co.tavlo.app',
  appName: 'Tavlo',
  webDir: 'dist/browser',
  // The oldest that the scripts are built for. Much older ones would also get the native bridge as an
  // inline script, which the policy in index.html forbids.
  android: { minWebViewVersion: 119 },
  server: { errorPath: 'update-web-view.html' },
  plugins: {
    // The start-up sequence takes the launch screen away.
    SplashScreen: { launchAutoHide: false },
  },
} satisfies CapacitorConfig;
