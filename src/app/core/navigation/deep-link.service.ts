import { inject, Injectable, Injector, type Type } from '@angular/core';
import { BehaviorSubject } from 'rxjs';
import { OutsidePage } from '../browser/outside-page';
import { App } from '../native/app';
import { captureException } from '../native/error-tracking';
import { Busy } from '../overlays/busy';
import { Overlays } from '../overlays/overlays';
import { StorageKeys, StorageProvider } from '../session/storage.provider';
import { type AppLink, appLink } from './app-link';
import { Moves } from './moves';
import type { Page } from './page';

export interface DeepLinkStrategy {
  resolve(args: { params: Record<string, string> }): Promise<unknown>;
}

/** What a link opens: a page, or a strategy that finds out where to go. */
export type DeepLinkRoute = {
  path: string;
  /** Opens over the home, after a sign-in where needed. Any other link is for customers without a session. */
  withAuth?: boolean;
  /** Fixed; they win over those of the link, which a page never gets. */
  queryParams?: Record<string, string>;
} & ({ page: Page } | { strategy: () => Promise<Type<DeepLinkStrategy>> });

interface PendingLink {
  route: DeepLinkRoute;
  params: AppLink['params'];
  /** Of the customer who is known here when it comes. */
  phone: Promise<string | undefined>;
}

/** Keeps the last link "tavlo://…" until it can be served. */
@Injectable({ providedIn: 'root' })
export class DeepLinkService {
  private readonly injector = inject(Injector);
  private readonly moves = inject(Moves);
  private readonly busy = inject(Busy);
  private readonly overlays = inject(Overlays);
  private readonly storage = inject(StorageProvider);

  private routes: readonly DeepLinkRoute[] = [];
  private bufferEvents: string[] = [];
  private isRunning = false;
  private pending?: PendingLink;
  /** The sessions in which links wait, once for each who makes them. */
  private readonly holds = new Set<{ session: string | null }>();

  /** Speaks to every new listener at once, and after each link that waits for the home. */
  readonly strategyChange = new BehaviorSubject<null>(null);

  /** Collects the links that arrive while the application starts. */
  initialize(routes: readonly DeepLinkRoute[]): void {
    this.routes = routes;
    void App.addListener('appUrlOpen', ({ url }) => {
      if (this.isRunning) void this.open(appLink(url));
      else this.bufferEvents.push(url);
    });
  }

  /** From now on links are served. */
  async run(): Promise<void> {
    while (this.bufferEvents.length) await this.open(appLink(this.bufferEvents.shift()!));
    this.isRunning = true;
  }

  hasDeeplink = (): boolean => !!this.pending;

  /**
   * For what the customer has to read: links wait, and no lost read ends the session, as both would close it. Until
   * the returned function is called, or the session has ended.
   */
  hold(): () => void {
    const hold = { session: this.storage.token };
    this.holds.add(hold);
    return () => {
      this.holds.delete(hold);
      // Whoever held them may be on the way to another page.
      if (hold.session === this.storage.token) setTimeout(() => void this.serve());
    };
  }

  isHeld = (): boolean => [...this.holds].some(({ session }) => session === this.storage.token);

  /** A link of the application itself: "didit", with or without a query. Answers whether there is such a one. */
  exec(path: string, { queryParams }: { queryParams?: Record<string, string> } = {}): Promise<boolean> {
    const link = appLink(`tavlo://${path}`);
    return this.open(link && { ...link, params: { ...link.params, ...queryParams } });
  }

  async resolve(): Promise<void> {
    const { pending } = this;
    if (!pending) return;
    const open = await this.targetOf(pending);
    const phone = await pending.phone;
    // Otherwise somebody else has signed in instead.
    const isForHere = !phone || phone === (await this.knownPhone());
    if (isForHere && !(await this.makeWay(pending))) return;
    // On the way home the session may have ended: then it waits for the next one.
    if (pending.route.withAuth && !this.storage.token) return;
    // An older home may have asked as well, and taken it.
    if (pending !== this.pending) return;
    this.pending = undefined;
    if (!isForHere) return;
    try {
      await open();
    } catch (failure) {
      // What a strategy does not tell the customer ends here.
      captureException(`tavlo://${pending.route.path}`, failure);
    }
  }

  private async targetOf({ route, params }: PendingLink): Promise<() => Promise<unknown>> {
    if ('page' in route) return () => this.moves.open(route.page, route.queryParams);
    const strategy = this.injector.get(await route.strategy());
    return () => strategy.resolve({ params: { ...params, ...route.queryParams } });
  }

  private async open(link?: AppLink): Promise<boolean> {
    const route = this.routes.find(({ path }) => path === link?.path);
    if (!link || !route) return false;
    // Any web page can open a link: it must not end the session of a signed-in customer.
    if (!route.withAuth && (await this.storage.getToken())) return false;
    this.pending = { route, params: link.params, phone: this.knownPhone() };
    void this.serve();
    return true;
  }

  private knownPhone = () => this.storage.get(StorageKeys.Phone).catch(() => undefined);

  /** Closes what lies over the page. False for a link that waits longer, or whose place another has taken. */
  private async makeWay(link: PendingLink): Promise<boolean> {
    const session = this.storage.token;
    const isNext = () => link === this.pending && session === this.storage.token && !this.isHeld();
    // What was tapped before would open above its page, and a call of its own would be dropped as a second tap.
    if (link.route.withAuth && isNext() && (await this.busy.giveWay())) await OutsidePage.dropAll();
    if (isNext()) await this.overlays.uncover({ deeplink: true });
    return isNext();
  }

  private async serve(): Promise<void> {
    const { pending } = this;
    if (!pending?.route.withAuth) return this.resolve();
    if (!(await this.makeWay(pending))) return;
    await this.moves.goHome();
    this.strategyChange.next(null);
  }
}
