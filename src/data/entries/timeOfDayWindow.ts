/** Two moments, of which only the times of day count. It may run over midnight. */
export interface TimeOfDayWindow {
  startTime: number;
  endTime: number;
}

function minuteOfDay(timestamp: number): number {
  const date = new Date(timestamp);
  return date.getHours() * 60 + date.getMinutes();
}

/** The start belongs to the window, the end does not. */
export function isInTimeOfDayWindow(timestamp: number, { endTime, startTime }: TimeOfDayWindow): boolean {
  const [minute, start, end] = [timestamp, startTime, endTime].map(minuteOfDay) as [number, number, number];
  return end < start ? minute >= start || minute < end : minute >= start && minute < end;
}
