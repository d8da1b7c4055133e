import { Component, DestroyRef, inject, signal } from '@angular/core';
import { appVersion } from '@core/native/device';
import { LiveUpdate } from '@core/native/live-update';
import cloud from '@phosphor-icons/core/regular/cloud-check.svg' with { loader: 'text' };
import { IconComponent } from '../icon/icon.component';

/** The version that runs, and whether a newer one is on its way or waits for the next start. */
@Component({
  selector: 'app-bundle-version',
  imports: [IconComponent],
  template: `
    v{{ version() }}
    @if (downloading()) {
      <i
        role="status"
        aria-label="Descargando una versión nueva"
        class="size-3 animate-spin rounded-full border-2 border-current border-r-transparent"
      ></i>
    } @else if (nextBundleAvalaible()) {
      <app-icon [svg]="cloud" class="size-4" role="img" aria-label="Hay una versión nueva lista" />
    }
  `,
  host: { class: 'inline-flex items-center gap-1 text-caption text-ink-faint' },
})
export class BundleVersionComponent {
  protected readonly cloud = cloud;
  protected readonly version = signal('');
  protected readonly downloading = signal(false);
  protected readonly nextBundleAvalaible = signal(false);

  constructor() {
    void this.readVersions();
    const subscriptions = [
      LiveUpdate.addListener('download', ({ percent }) => this.downloading.set(percent !== 100)),
      LiveUpdate.addListener('downloadComplete', () => {
        this.downloading.set(false);
        this.nextBundleAvalaible.set(true);
      }),
    ].map((subscription) => subscription.catch(() => undefined));
    inject(DestroyRef).onDestroy(() => {
      for (const subscription of subscriptions) void subscription.then((handle) => handle?.remove());
    });
  }

  /** A phone without live updates runs what was installed. */
  private async readVersions(): Promise<void> {
    const running = await LiveUpdate.current().then(
      ({ bundle }) => bundle.version,
      () => 'builtin',
    );
    this.version.set(running === 'builtin' ? await appVersion() : running || '0.0.0');
    const next = await LiveUpdate.getNextBundle().catch(() => undefined);
    if (next?.bundle) this.nextBundleAvalaible.set(true);
  }
}
