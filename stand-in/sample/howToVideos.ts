/*
 * Turns a fixed list of guides into video records for a given host. The list decides the order of
 * the result, and the address of each film follows from the host and its id alone.
 */
import type { CoreHowToVideo } from '../types';

/**
 * The id serves twice, as `loomId` and as the end of `embedUrl`. The host is put in front as it
 * stands, so one that ends in a slash would give a double slash. The ratio is width to height: '9
 * / 16' is an upright film, '16 / 9' a wide one.
 */
const GUIDES: readonly (readonly [loomId: string, title: string, description: string, ratio: string])[] = [
  [
    '4b1f6c0d9a7e4f33b5d2c8e10f6a7b91',
    'A tour of the app',
    'Today, My Data, your program and More: what you find where, and how a day fits together.',
    '16 / 9',
  ],
  [
    'a03de58c714b4c0f9e26b7d1508fc342',
    'Log a meal in seconds',
    'Take a photo or describe what you eat. Tidera works out the foods and their macros.',
    '9 / 16',
  ],
  [
    'c92b70ef3d184a65801b4fe7a6d35c08',
    'Get more out of your program',
    'Change your targets, swap a habit loop for another, and see how far you have come.',
    '16 / 9',
  ],
  [
    '7e5ac1b84f9043d2a6f80b3c92d71e5f',
    'Read your glucose curve',
    'What spikes, zones and your stability score tell you, shown on a real day.',
    '16 / 9',
  ],
  [
    '1d86f3a92c5e4b7098ea5c04b7f2d36a',
    'Compare two meals',
    'Find meals you have logged before and see which one your body liked better.',
    '16 / 9',
  ],
  [
    '5f0e9d21b8c74a36bd17e4a3c60f8295',
    'Log water, sleep and notes',
    'Everything besides food that belongs to your day, and where to find it later.',
    '16 / 9',
  ],
];

/** Short films on the app. They lie at an outside host of videos. */
export const howToVideos = (host: string): CoreHowToVideo[] =>
  GUIDES.map(([loomId, title, description, aspectRatio]) => ({
    loomId,
    title,
    description,
    aspectRatio,
    embedUrl: `${host}/embed/${loomId}`,
  }));
