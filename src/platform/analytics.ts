export type AnalyticsProperties = Record<string, unknown>;

export interface AnalyticsSender {
  capture(event: string, properties: AnalyticsProperties, options?: AnalyticsProperties): void;
}

let sender: AnalyticsSender | undefined;

/** Without a sender every event is dropped: a member who has not allowed analytics is not recorded. */
export const analytics = {
  capture: (...record: Parameters<AnalyticsSender['capture']>) => sender?.capture(...record),
  setSender: (next: AnalyticsSender | undefined) => void (sender = next),
};
