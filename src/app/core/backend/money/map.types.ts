/** What a point of the map is. The names are those of the parameters with which the map is opened. */
export const PointType = {
  /** A machine that takes coins. */
  QUIB: 1,
  CORRESPONSAL_QUIB: 2,
  ALIADO_NATURAL: 3,
  ALIADO_PERSONA_NATURAL: 4,
  /** A machine that also serves the card. */
  QUIB_VISA: 5,
} as const;
export type PointType = (typeof PointType)[keyof typeof PointType];

export interface MapPoint {
  id: number | string;
  type: PointType;
  name: string;
  address: string;
  /** Decimal degrees. */
  latitude: number;
  longitude: number;
  /** From 1, Monday; the times are texts. */
  schedules?: { day_of_week: number; open_time: string; close_time: string }[] | null;
  quibs_quantity?: number;
  /** Pesos that can be withdrawn there. */
  withdrawal_limit?: number;
  /** In metres, where somebody has searched. */
  distance?: number;
}

/** The name of a type, as the backend calls it. */
export interface LocationType {
  id: PointType;
  description: string;
}

/** The area in which points are asked for: all of the Americas. The first corner closes the ring. */
export const MapEdges = [
  { latitude: -60.05163919874496, longitude: -152.31143827274872 },
  { latitude: 63.272896464509216, longitude: -152.31143827274872 },
  { latitude: 63.272896464509216, longitude: 4.090313272696449 },
  { latitude: -60.05163919874496, longitude: 4.090313272696449 },
  { latitude: -60.05163919874496, longitude: -152.31143827274872 },
] as const;
