import type { VaultId } from './pocket.types';

export interface QuibUserInfo {
  avatar_url: string;
  level: number;
  points: number;
  /** Percent. */
  level_progress: number;
}

export interface QuibCategory {
  category_id: number;
  category_hash: string;
  category_order: number;
}

/** One layer of the picture; higher ones are drawn later. */
export interface QuibAccessory {
  accessory_id: number;
  category_id: number;
  accessory_hash: string;
  ordering: number;
  base_color?: string;
  enabled?: boolean;
}

/** Its texts name further fields between percent signs. */
export interface MissionRecord {
  mission_id: number | string;
  description: string;
  subtitle: string;
  hach_url: string;
  progress: number;
  can_change?: boolean;
  [placeholder: string]: unknown;
}

export interface RedemptionRecord {
  redemption_id: number | string;
  redemption_type: number | string;
  value: number;
  description: string;
  hach_icon: string;
  blocked: boolean;
  block_to_level: number;
  /** When there are any, also none, they are read before the PIN is asked. */
  detail?: string[];
  imageurl?: string;
}

export interface AvatarQuery {
  user_ids?: string[];
  phone_numbers?: string[];
  isFeed?: boolean;
  pocket_id?: VaultId | null;
}

export interface AvatarInfo {
  id: string;
  phone_number: string;
  avatar_url: string;
  names: string;
  last_names: string;
}
