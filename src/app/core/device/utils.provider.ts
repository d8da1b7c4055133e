import { inject, Injectable } from '@angular/core';
import type { AbstractControl, FormGroup } from '@angular/forms';
import { Platform } from '@ionic/angular/platform';
import { numberFormat } from '../format/money';
import { getCardType, luhnCheck } from '../forms/card-number';
import { confirm, ValidatorSame } from '../forms/confirmation';
import { isSameNumber } from '../forms/pin-rules';
import { SystemBrowser } from '../native/in-app-browser';
import { platformName } from '../native/platform';

type Attributes = Record<string, string | number>;

interface CardData {
  card_number: string;
  expedition_date: string;
  csv: string;
}

interface ShownCard<Number> {
  card_number: Number;
  expedition_date: string;
  cvv: string;
}

interface Dismissible {
  dismiss(): Promise<unknown>;
}

function withAttributes<Of extends Element>(element: Of, attributes: Attributes): Of {
  for (const [name, value] of Object.entries(attributes)) element.setAttribute(name, String(value));
  return element;
}

/** Small operations that many pages share. */
@Injectable({ providedIn: 'root' })
export class UtilsProvider {
  static readonly sameNumber = ({ value }: Pick<AbstractControl, 'value'>) =>
    isSameNumber(String(value ?? '')) ? { sameNumber: true } : null;
  static readonly sameWord = (group: FormGroup, keys: string[]) => confirm('sameWord', group, keys);
  static readonly sameInput = (group: FormGroup, keys: string[]) => confirm('sameInput', group, keys);
  static readonly ValidatorSame = ValidatorSame;
  static readonly luhnCheck = luhnCheck;
  static readonly getCardType = getCardType;

  private readonly platform = inject(Platform);
  private readonly modals = new Map<string, Dismissible | false>();

  readonly Window = window;
  readonly Document = document;
  readonly Navigator = navigator;

  /** How much longer than wide the screen is, however it is held. */
  get Ratio(): number {
    const ratio = this.platform.height() / this.platform.width();
    return Math.max(ratio, 1 / ratio);
  }

  get OS(): 'ios' | 'android' | 'WEB' {
    const name = platformName();
    return name === 'web' ? 'WEB' : name;
  }

  numberFormat = numberFormat;

  /** A whole number in digits, below 2 to the 32nd. */
  isNumber = (value: unknown): boolean => /^\d+$/.test(String(value)) && Number(value) < 2 ** 32;

  /** The number in groups of four: a text, or their list. */
  formatDataCard(card: CardData, groupsOnly: true): ShownCard<string[]>;
  formatDataCard(card: CardData, groupsOnly?: false): ShownCard<string>;
  formatDataCard(card: CardData, groupsOnly = false): ShownCard<string | string[]> {
    const groups = card.card_number.match(/.{1,4}/g) ?? [];
    return {
      card_number: groupsOnly ? groups : groups.join(' '),
      expedition_date: card.expedition_date,
      cvv: card.csv,
    };
  }

  /** A loaded picture; with a colour every fill of an SVG takes it. */
  async getImage(url: string, colour?: string, attributes: Attributes = {}): Promise<HTMLImageElement> {
    const image = withAttributes(new Image(), attributes);
    image.crossOrigin = 'anonymous';
    image.src = colour ? await this.tinted(url, colour) : url;
    await image.decode();
    return image;
  }

  /** The picture as a data address, `width` by `height`, on a background colour when there is one. */
  async transparentTo(
    url: string,
    background?: string,
    size: { width: number; height: number; imgWidth?: number; imgHeight?: number } = {
      width: 300,
      height: 150,
    },
    type = 'image/png',
  ): Promise<string> {
    const { width, height, imgWidth = width, imgHeight = height } = size;
    const canvas = withAttributes(document.createElement('canvas'), { width, height });
    const context = canvas.getContext('2d')!;
    context.drawImage(await this.getImage(url), 0, 0, imgWidth, imgHeight, 0, 0, width, height);
    if (background) {
      context.globalCompositeOperation = 'destination-over';
      context.fillStyle = background;
      context.fillRect(0, 0, width, height);
    }
    return canvas.toDataURL(type);
  }

  /** Keeps an open modal under a name; without one the modal counts as closed, or is closed. */
  async modal(name: string, handle?: Dismissible, dismiss = false): Promise<unknown> {
    const open = this.modals.get(name);
    if (!handle && dismiss && open) return open.dismiss();
    this.modals.set(name, handle ?? false);
    return undefined;
  }

  async removeModals(): Promise<void> {
    for (const name of this.modals.keys()) await this.modal(name, undefined, true);
  }

  /** The element of that id with the attributes set; nothing when there is none. */
  setAttr(id: string, attributes: Attributes = {}): HTMLElement | undefined {
    const element = document.getElementById(id);
    return element ? withAttributes(element, attributes) : undefined;
  }

  /** Outside the application. */
  openBrowser = (url: string): Promise<void> => SystemBrowser.open(url);

  private async tinted(url: string, colour: string): Promise<string> {
    const picture = await (await fetch(url)).text();
    const tinted = picture.replace(/fill=(["'])#[\da-f]{3,6}\1/gi, `fill="${colour}"`);
    return `data:image/svg+xml,${encodeURIComponent(tinted)}`;
  }
}
