import { Injectable } from '@angular/core';
import { Haptics, ImpactStyle, NotificationType } from '../native/haptics';
import { platformName } from '../native/platform';

const LEVELS: Record<string, ImpactStyle> = {
  light: ImpactStyle.Light,
  medium: ImpactStyle.Medium,
  heavy: ImpactStyle.Heavy,
};

/** What the customer feels; Android stays still. */
@Injectable({ providedIn: 'root' })
export class TapticEngine {
  success = () => this.feel(() => Haptics.notification({ type: NotificationType.Success }));
  error = () => this.feel(() => Haptics.notification({ type: NotificationType.Error }));
  warning = () => this.feel(() => Haptics.notification({ type: NotificationType.Warning }));
  selection = () => this.impact('light');
  impact = (level: string) =>
    this.feel(() => Haptics.impact(level in LEVELS ? { style: LEVELS[level] } : undefined));

  private async feel(haptic: () => Promise<void>): Promise<void> {
    if (platformName() !== 'android') await haptic().catch(() => undefined);
  }
}
