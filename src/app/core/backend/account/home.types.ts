export interface HomeBackground {
  /** The picture's address. */
  background_imagen: string;
  season: 'DAY' | 'NIGHT';
}

export interface HomeMission {
  /** Percent. */
  progress: number;
  title: string;
  goal_value: number;
}

/** Pesos saved this month, signed. */
export interface MonthlySaving {
  monthly_savings?: number;
}

export const InboxType = { request: 1, info: 2, deepLink: 3, link: 4 } as const;

/** What became of an entry. */
export const InboxStatus = { rejected: 2, read: 3, paid: 4 } as const;
export type InboxStatusId = (typeof InboxStatus)[keyof typeof InboxStatus];

export interface InboxItem {
  inbox_id: number;
  inbox_type_id: number;
  date: string;
  metadata: {
    request_id?: string;
    /** With the calling code. */
    phone_number?: string | number;
    user_name?: string;
    avatar_url?: string;
    title?: string;
    format_amount?: string;
    /** Whole pesos. */
    amount?: string;
    vault_name?: string;
    message?: string;
    url?: string;
  };
}
