export interface Sensor {
  manufacturer: string;
  market: string;
  model: string;
  connection: string;
}

/** A member's sensor and the account behind it, as the app has left them. */
export interface SensorChoice {
  sensor: Sensor | null;
  /** The maker whose account is linked. */
  linked: string | null;
  /** Since when none is. */
  unlinkedAt?: number;
}
