import { TestBed } from '@angular/core/testing';
import { UltrasoundPlayerComponent } from './ultrasound-player.component';

class Sound {
  static all: Sound[] = [];
  currentTime = 1;
  plays = 0;
  private isAsked = false;
  oncanplaythrough = () => undefined;
  onplay = () => undefined;
  onended = () => undefined;
  constructor(readonly src: string) {
    Sound.all.push(this);
  }
  load = () => (this.isAsked = true);
  /** As on an iPhone: only what was asked for ever says that it can play. */
  arrive = () => this.isAsked && this.oncanplaythrough();
  play = async () => {
    this.plays++;
    this.onplay();
  };
  pause = () => undefined;
}

beforeEach(() => {
  Sound.all = [];
  vi.stubGlobal('Audio', Sound);
});
afterEach(() => vi.unstubAllGlobals());

function open(source: () => Promise<string>, replays = 0) {
  const fixture = TestBed.createComponent(UltrasoundPlayerComponent);
  fixture.componentRef.setInput('source', source);
  fixture.componentRef.setInput('replays', replays);
  const events: string[] = [];
  fixture.componentInstance.failed.subscribe(() => events.push('failed'));
  fixture.detectChanges();
  const shown = async () => {
    await fixture.whenStable();
    fixture.detectChanges();
    return fixture.nativeElement as HTMLElement;
  };
  return { fixture, events, shown };
}

it.each([
  [0, 1],
  [1, 2],
])('plays the first sound again %i times, then waits for a new one', async (replays, plays) => {
  const { shown } = open(async () => `sound-${Sound.all.length}`, replays);
  expect((await shown()).textContent).toContain('CARGANDO SONIDO');
  const [first] = Sound.all as [Sound];
  first.arrive();
  (await shown()).querySelector<HTMLElement>('[aria-label="Reproducir el sonido"]')!.click();
  for (let play = 0; play < plays; play++) first.onended();
  expect((await shown()).textContent).toContain('CARGANDO SONIDO');
  expect(first.plays).toBe(plays);
  expect(Sound.all.map(({ src }) => src)).toEqual(['sound-0', 'sound-1']);
});

it.each(['resolve', 'reject'] as const)('forgets a sound that comes after closing: %s', async (outcome) => {
  let arrive!: Record<typeof outcome, (value: string) => void>;
  const { fixture, events } = open(() => new Promise((resolve, reject) => (arrive = { resolve, reject })));
  fixture.destroy();
  arrive[outcome]('late');
  await Promise.resolve();
  expect(events).toEqual([]);
});
