/*
 * Says where each sleep stage lies in the timeline and in which colour. Both tables are keyed by
 * the type of the interval, so a stage added there does not compile until it has an offset and a
 * colour here.
 */
import type { SleepStageInterval } from '@/data/sleep/getSleepStageIntervals';
import type { Theme } from '@/design-system/theme/Theme';

type Stage = SleepStageInterval['type'];

/** Of the timeline's bars from its top: awake lies highest, deep sleep lowest. */
export const STAGE_OFFSETS: Record<Stage, number> = {
  awake: 0,
  rem: 22,
  core: 44,
  asleep: 44,
  inBed: 44,
  unknown: 44,
  deep: 66,
};

/**
 * Also the colour of core and plain asleep bars, so a change here reaches the timeline too.
 */
export const getSleepColor = ({ colors }: Theme): string => colors.ringColors.sleep_duration[1];

export function getStageColors(theme: Theme): Record<Stage, string> {
  const { colors, dangerouslyUsePaletteColors: palette } = theme;
  const sleep = getSleepColor(theme);
  // Shared by the two types that name no sleep stage; they lie on the row of core sleep and differ
  // from it by colour alone.
  const vague = colors.background.quaternary;
  return {
    awake: palette.orange[100],
    rem: palette.blue[75],
    core: sleep,
    asleep: sleep,
    inBed: vague,
    unknown: vague,
    deep: palette.purple[100],
  };
}
