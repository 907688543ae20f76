/** One moment of a day's timeline: a meal, a night, an insight or whatever its kind is. */
export interface TimelineItem<Kind extends object = object> {
  id: string;
  /** Milliseconds. */
  timestamp: number;
  item: Kind;
}
