/*
 * Chooses the icon for an entry by its type and puts it into a box of the wanted size. Insights
 * leave early with an icon of their own, without the box. For the rest a glyph is looked up, and a
 * type that has none falls back to the logo, also without the box.
 */
import { Image } from 'react-native';

import { SvgIcon } from '@/design-system/icons/SvgIcon';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import heart from '@/images/heart.png';
import lifestyle from '@/images/lifestyle.png';
import mindful from '@/images/mindful.png';
import pencil from '@/images/pencil_icon.png';
import plate from '@/images/plate.png';
import flower from '@/images/reproductive_flower.png';
import sleep from '@/images/sleep_icon.png';
import water from '@/images/water.png';

import { EntryIconBox, type EntryIconSize } from './EntryIconBox';
import { ExerciseIcon } from './ExerciseIcon';

/**
 * Types with a fixed picture. Exercises and ignored glucose are handled in glyphOf before this map
 * is asked.
 */
const PICTURES = new Map([
  ['FOOD', plate],
  ['FOOD_WITH_MACROS', plate],
  ['NOTE', pencil],
  ['SLEEP', sleep],
  ['WATER_INTAKE', water],
  ['MINDFUL_TIME', mindful],
  ['LIFESTYLE', lifestyle],
  ['REPRODUCTIVE', flower],
]);

interface EntryIconProps {
  /** The type of a log, "INSIGHT" or "IGNORED_GLUCOSE". */
  type: string;
  /** An exercise's own glyph. */
  iconName?: string | null;
  /** Without the disc, as part of a zone. */
  zoneIcon?: boolean;
  size?: EntryIconSize;
  isReadInsight?: boolean;
  showHeartForExercise?: boolean;
}

export function EntryIcon({ zoneIcon = false, size = 'small', ...entry }: EntryIconProps) {
  if (entry.type === 'INSIGHT') {
    const Insight = entry.isReadInsight ? SvgIcon.InsightGrey : SvgIcon.Insight;
    // Medium and large insights are both 72.
    const side = size === 'small' ? 32 : 72;
    return <Insight height={side} width={side} />;
  }
  const glyph = glyphOf(entry, size);
  if (!glyph) return <SvgIcon.TideraLogo />;
  return (
    <EntryIconBox size={size} withoutDisc={zoneIcon}>
      {glyph}
    </EntryIconBox>
  );
}

function glyphOf({ iconName, showHeartForExercise, type }: EntryIconProps, size: EntryIconSize) {
  // Must come before the general exercise case, which would otherwise catch it. Only the heart has
  // a side of its own for medium, 34.
  if (type === 'EXERCISE' && showHeartForExercise)
    return <Picture source={heart} side={{ small: 20, medium: 34, large: 48 }[size]} />;
  if (type === 'EXERCISE') return <ExerciseIcon color="primary" name={iconName} size={size} />;
  if (type === 'IGNORED_GLUCOSE') return <TideraIcon name="do-not-disturb" style={{ left: 1, top: 0.5 }} />;
  const picture = PICTURES.get(type);
  // Medium shares the 48 of large here. Null tells EntryIcon to show the logo.
  return picture ? <Picture source={picture} side={size === 'small' ? 20 : 48} /> : null;
}

/**
 * React Native needs explicit sides to scale a bundled image, whose source is a number.
 */
const Picture = ({ side, source }: { side: number; source: number }) => (
  <Image source={source} style={{ height: side, width: side }} />
);
