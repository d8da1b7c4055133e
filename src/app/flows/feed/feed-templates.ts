import { HOME, NEWS } from './older/account-entries';

/** How the entries of one kind look; most members name a field of the record, or hold a text with placeholders. */
export interface FeedTemplate {
  title?: string;
  description?: string;
  /** A field, or the address of a picture. */
  image?: string;
  /** `title` names the phone number of another customer. */
  user?: boolean;
  /** The field with a better name for that customer. */
  place?: string;
  /** The field with a percentage, and the one shown without it. */
  porcent?: string;
  max?: number;
  /** What a tap asks for: the receipt, or the page `where`. */
  action?: 'popup' | 'page';
  where?: 'quib' | 'quib-custom' | 'goals' | 'maps';
  dontShowPts?: boolean;
  /** The note of the movement has no line of its own. */
  no_subject?: boolean;
}

export type FeedSet = 'home' | 'missions' | 'news';

const MISSION: FeedTemplate = {
  title: 'description',
  description: 'subtitle',
  image: 'hach_url',
  porcent: 'progress',
};

/** The template of a kind of entry; one that is not known has none. */
export function templateOf(set: FeedSet, type: number): FeedTemplate | undefined {
  if (set === 'missions') return type === 0 ? MISSION : undefined;
  const row = (set === 'news' ? NEWS : HOME).find(([types]) => types.includes(type));
  if (!row) return undefined;
  const [, title, description, image, more] = row;
  return { title, description, image, ...more };
}
