import { SHORT_LINK_URL } from '@/constants/environment';
import { posthogCaptureMacroTrackingEvent } from '@/data/foodItems/mealAnalytics';
import { rememberedText } from '@/lib/storage/rememberedValues';

/** A quick meal is told in words or shown in a photo. */
export const QUICK_LOGGING_INPUT_MODES = ['aiDescribe', 'imageDetect'] as const;

export type QuickLogMode = (typeof QUICK_LOGGING_INPUT_MODES)[number];

export const isValidQuickLogMode = (mode: unknown): mode is QuickLogMode =>
  QUICK_LOGGING_INPUT_MODES.some((quickMode) => quickMode === mode);

export const [
  getPersistedLastUsedQuickLoggingWithMacrosMode,
  setPersistedLastUsedQuickLoggingWithMacrosMode,
] = rememberedText('LAST_USED_QUICK_LOGGING_WITH_MACROS_MODE');

/** What the member used last; a photo at first. */
export function getLastUsedQuickLogMode(recordEvent = false): QuickLogMode {
  const mode = getPersistedLastUsedQuickLoggingWithMacrosMode();
  if (!isValidQuickLogMode(mode)) return 'imageDetect';
  if (recordEvent) posthogCaptureMacroTrackingEvent('Quick Log Mode Initialized', { mode });
  return mode;
}

const VIDEOS = {
  aiDescribe: {
    title: 'Learn about quick meal describe logging',
    url: `${SHORT_LINK_URL}/QuickDescribeLogTutorial`,
  },
  imageDetect: { title: 'Learn about quick photo logging', url: `${SHORT_LINK_URL}/QuickPhotoLogTutorial` },
};

/** The film that shows how it is done. */
export const getOnboardingVideoConfigForMode = (mode: QuickLogMode) => VIDEOS[mode];
