/*
 * Small helpers for wording counts, lengths of time and days.
 */
import type { Facts } from './facts';

export const count = (number: number, name: string) => `${number} ${name}${number === 1 ? '' : 's'}`;

/** "7 h 5 min", "50 min" */
export function inHours(minutes: number): string {
  // Rounded before the split: 419.6 becomes 420, so "7 h 0 min" and not "6 h 60 min".
  const whole = Math.round(minutes);
  return `${whole < 60 ? '' : `${Math.floor(whole / 60)} h `}${whole % 60} min`;
}

/**
 * An empty list gives NaN, so callers check for values first.
 */
export const mean = (values: number[]) => values.reduce((sum, value) => sum + value, 0) / values.length;

/**
 * A bare date is read as midnight UTC. In a zone west of it the weekday would be one too early.
 */
export const weekdayOf = (date: string) =>
  new Date(date).toLocaleDateString('en-US', { timeZone: 'UTC', weekday: 'long' });

/** The day that a question is about. */
export const dayIn = (text: string, { today, yesterday }: Facts) =>
  /yesterday/i.test(text) ? { date: yesterday, name: 'Yesterday' } : { date: today, name: 'Today' };
