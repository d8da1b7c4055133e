import { Injectable } from '@angular/core';

type Handler = (...args: unknown[]) => unknown;

/** Messages between parts of the application that do not know each other, by topic. */
@Injectable({ providedIn: 'root' })
export class EventsProvider {
  private readonly topics = new Map<string, Handler[]>();

  subscribe(topic: string, ...handlers: Handler[]): void {
    this.topics.set(topic, [...(this.topics.get(topic) ?? []), ...handlers]);
  }

  /** Without a handler the whole topic; whether there was something to remove. */
  unsubscribe(topic: string, handler?: Handler): boolean {
    if (!handler) return this.topics.delete(topic);
    const handlers = this.topics.get(topic) ?? [];
    const index = handlers.indexOf(handler);
    if (index < 0) return false;
    const left = handlers.filter((_, place) => place !== index);
    if (left.length) this.topics.set(topic, left);
    else this.topics.delete(topic);
    return true;
  }

  /** What the handlers gave, null for one that failed; null when nobody listens. */
  publish(topic: string, ...args: unknown[]): unknown[] | null {
    const handlers = this.topics.get(topic);
    return (
      handlers?.map((handler) => {
        try {
          return handler(...args);
        } catch {
          return null;
        }
      }) ?? null
    );
  }
}
