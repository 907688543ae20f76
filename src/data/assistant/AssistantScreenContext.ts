/** What a screen can offer a generated insight about. */
export type AssistantContextType = 'meal_review' | 'zone_review' | 'day_review';

/** What a screen tells the assistant about itself. It goes with every question. */
export interface AssistantScreenContext {
  screen?: string;
  /** What the screen shows: a log's id, a date. */
  id?: string;
  title?: string;
  data?: Record<string, unknown>;
  contextType?: AssistantContextType;
  contextData?: Record<string, unknown>;
  /** The kind and the id of the object that a conversation can be about. */
  referenceType?: string;
  referenceId?: string;
}
