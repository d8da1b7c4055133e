/** How the entries of one kind look; most members name a field of the record, or hold a fixed text. */
export interface FeedTemplate {
  title?: string;
  description?: string;
  image?: string;
  /** `title` names the phone number of another customer. */
  user?: boolean;
  /** The field with a better name for that customer. */
  place?: string;
  /** The field with a percentage, and the one shown when it is empty. */
  porcent?: string;
  max?: number;
  /** What a tap asks for: the receipt, or the page `where`. */
  action?: 'popup' | 'page';
  where?: 'quib' | 'quib-custom' | 'goals' | 'maps';
  dontShowPts?: boolean;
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
  return set === 'missions' && type === 0 ? MISSION : undefined;
}
