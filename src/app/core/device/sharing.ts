import { Injectable } from '@angular/core';
import type { ShareOptions } from '@capacitor/share';
import { Directory, Filesystem } from '../native/filesystem';
import { Share } from '../native/share';

type Words = Pick<ShareOptions, 'title' | 'dialogTitle'>;

/** The share sheet of the phone. The answer tells whether the customer sent anything; closing it is no failure. */
@Injectable({ providedIn: 'root' })
export class Sharing {
  shareText = (text: string, options: Words & { url?: string } = {}): Promise<boolean> =>
    this.open({ text, ...options });

  /** A picture as a data URL, under the name that its receivers see, without ".png". */
  async sharePng(picture: string, name: string, words: Words = {}): Promise<boolean> {
    const { uri } = await Filesystem.writeFile({
      path: `${name}.png`,
      data: picture.slice(picture.indexOf(',') + 1),
      directory: Directory.Cache,
    });
    return this.open({ files: [uri], ...words });
  }

  private async open(options: ShareOptions): Promise<boolean> {
    try {
      // Older Androids show this title, and otherwise an English one.
      await Share.share({ dialogTitle: 'Compartir', ...options });
      return true;
    } catch (failure) {
      if (/cancel/i.test((failure as Error).message)) return false;
      throw failure;
    }
  }
}
