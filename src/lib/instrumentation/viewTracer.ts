/*
 * Sets marks named after a view and an event, such as "Home.view_ready", and measures between two
 * of them. The same id must be used for marking and measuring, since the names are built anew each
 * time.
 */
import { logger } from './logger';
import { performanceMark } from './performanceHelper';
import { sendErrorReport } from './sendErrorReport';

export const ViewEvent = {
  NAVIGATION_START: 'navigation_start',
  VIEW_MOUNTED: 'view_mounted',
  VIEW_READY: 'view_ready',
} as const;
type ViewEventName = (typeof ViewEvent)[keyof typeof ViewEvent];

/** Times how long a screen takes from the press that opens it until it shows its data. */
export const viewTracer = {
  markViewEvent: (viewId: string, event: ViewEventName): void => performanceMark(`${viewId}.${event}`),

  // Removes the marks of this view only. Measures already taken stay on the timeline.
  clearMarksForView: (viewId: string): void =>
    Object.values(ViewEvent).forEach((event) => performance.clearMarks(`${viewId}.${event}`)),

  measureViewTiming(
    viewName: string,
    measure: string,
    startEvent: ViewEventName,
    endEvent: ViewEventName,
  ): void {
    // A mark that was never set, or is already cleared, makes measure throw. The screen goes on,
    // and the log names the two events.
    try {
      performance.measure(`${viewName}.${measure}`, {
        start: `${viewName}.${startEvent}`,
        end: `${viewName}.${endEvent}`,
        detail: { logType: 'view-tracer', viewName, measure },
      });
    } catch (error) {
      const context = { viewName, startEvent, endEvent };
      logger.warn(
        '[measureViewTiming] Error measuring timing: Did you forget to call markViewEvent?',
        context,
      );
      sendErrorReport(error, 'performanceMeasure');
    }
  },
};
