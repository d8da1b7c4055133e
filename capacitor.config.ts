import type { CapacitorConfig } from '@capacitor/cli';

export default {
  appId: 'co.tavlo.app',
  appName: 'Tavlo',
  webDir: 'dist/browser',
  plugins: {
    // The start-up sequence takes the launch screen away.
    SplashScreen: { launchAutoHide: false },
  },
} satisfies CapacitorConfig;
