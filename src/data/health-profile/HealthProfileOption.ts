/** One answer to a question of the health profile. */
export interface HealthProfileOption {
  /** What is stored. */
  id: string;
  label: string;
}
