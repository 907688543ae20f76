/*
 * Builds the history of a member's symptom answers, grouped by day for display. Responses to the
 * symptom question are sorted newest first, decoded from their bitmask into labels, and added to
 * the group of their day. A separate function turns one entry into a sentence for screen readers.
 * The current time is passed in, so the day labels depend only on the arguments.
 */
import { isSameYear } from 'date-fns/isSameYear';

import type { CheckInResponse } from '@/data/check-ins/CheckInResponse';
import { DEVICE_TIME_FORMAT, formatDate, getClientDate } from '@/lib/dateHelper/formatDate';
import { shiftClientDate } from '@/lib/dateHelper/shiftClientDate';

import {
  decodeSideEffectBitmask,
  getOptions,
  getSymptomLabels,
  SIDE_EFFECT_NONE_VALUE,
} from './glp1DoseAnswers';
import type { GLP1SymptomContext } from './useGLP1SymptomContext';

/** One answer about symptoms. */
export interface GLP1SymptomTimelineEntry {
  id: string;
  timestamp: number;
  timeLabel: string;
  symptomLabels: string[];
  /**
   * An answer of none leaves symptomLabels empty, so this flag is what tells that none was
   * reported.
   */
  isNoneReported: boolean;
  note: string | null;
  response: CheckInResponse;
}

export interface GLP1SymptomDateGroup {
  /** "yyyy-MM-dd" */
  key: string;
  label: string;
  entries: GLP1SymptomTimelineEntry[];
}

/** The text without the space around it; null when nothing remains. */
export const normalizeNote = (text?: string | null): string | null => text?.trim() || null;

export function formatGLP1SymptomDateGroupLabel(timestamp: number, now: number): string {
  const day = getClientDate(timestamp);
  const today = getClientDate(now);
  if (day === today) return 'Today';
  // This goes by calendar day and not by 24 hours: an answer from 23:50 is already yesterday at
  // 00:10.
  if (day === shiftClientDate(today, -1)) return 'Yesterday';
  return formatDate(timestamp, isSameYear(timestamp, now) ? 'EEEE, MMM d' : 'EEEE, MMM d, yyyy');
}

interface TimelineOf {
  responses: readonly CheckInResponse[];
  context: GLP1SymptomContext | null;
  now: number;
}

/** The member's answers about symptoms by day, newest first. */
export function buildGLP1SymptomTimeline({ responses, context, now }: TimelineOf): GLP1SymptomDateGroup[] {
  // Without a context there is no question to match the responses against, so the timeline is
  // empty.
  if (!context) return [];
  const options = getOptions(context.symptomQuestion);
  const groups: GLP1SymptomDateGroup[] = [];
  // Sorting has to come before grouping, because each response is compared with the last group
  // only; unsorted input could open the same day twice. toSorted works on a copy and leaves the
  // caller's array as it is.
  for (const response of responses
    .filter(({ questionId }) => questionId === context.symptomQuestion.id)
    .toSorted((one, other) => other.timestamp - one.timestamp)) {
    const { answer, context: note, id, timestamp } = response;
    const entry: GLP1SymptomTimelineEntry = {
      id,
      timestamp,
      timeLabel: formatDate(timestamp, DEVICE_TIME_FORMAT),
      symptomLabels: getSymptomLabels(answer, options),
      isNoneReported: decodeSideEffectBitmask(answer, options).includes(SIDE_EFFECT_NONE_VALUE),
      note: normalizeNote(note),
      response,
    };
    const key = getClientDate(timestamp);
    const group = groups.at(-1);
    // On the first pass there is no group, so the key differs and a new one is opened.
    if (group?.key === key) group.entries.push(entry);
    else groups.push({ key, label: formatGLP1SymptomDateGroupLabel(timestamp, now), entries: [entry] });
  }
  return groups;
}

export function getGLP1SymptomEntryAccessibilityLabel(
  groupLabel: string,
  { isNoneReported, note, symptomLabels, timeLabel }: GLP1SymptomTimelineEntry,
): string {
  // The words "none reported" replace the labels, so that the sentence has no empty part between
  // its commas.
  const symptoms = isNoneReported ? 'none reported' : symptomLabels.join(', ');
  return `${[groupLabel, timeLabel, symptoms, ...(note ? [note] : [])].join(', ')}.`;
}
