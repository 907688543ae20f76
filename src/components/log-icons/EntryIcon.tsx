/*
 * Turns the type of an entry into its icon. An insight is drawn bare in a size of its own; for the
 * others glyphOf chooses a picture or a font glyph, which EntryIconBox then centres. A type
 * without a glyph ends as the app's logo, which takes neither the size nor the box.
 */
import { Image } from 'react-native';

import { SvgIcon } from '@/design-system/icons/SvgIcon';
import { TideraIcon } from '@/design-system/icons/TideraIcon';

import { EntryIconBox, type EntryIconSize } from './EntryIconBox';
import { ExerciseIcon } from './ExerciseIcon';
import { getImageIconSource } from './getImageIconSource';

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

/** The icon of a log, an insight or ignored glucose. */
export function EntryIcon({ zoneIcon = false, size = 'small', ...entry }: EntryIconProps) {
  if (entry.type === 'INSIGHT') {
    const Insight = entry.isReadInsight ? SvgIcon.InsightGrey : SvgIcon.Insight;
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

/**
 * The order matters: the heart is the picture listed for EXERCISE, so without the exercise checks
 * before the last line each exercise would get the heart instead of its own glyph.
 */
function glyphOf({ iconName, showHeartForExercise, type }: EntryIconProps, size: EntryIconSize) {
  if (type === 'EXERCISE' && showHeartForExercise)
    return <Picture type={type} side={{ small: 20, medium: 34, large: 48 }[size]} />;
  if (type === 'EXERCISE') return <ExerciseIcon color="primary" name={iconName} size={size} />;
  if (type === 'IGNORED_GLUCOSE') return <TideraIcon name="do-not-disturb" style={{ left: 1, top: 0.5 }} />;
  return getImageIconSource(type) ? <Picture side={size === 'small' ? 20 : 48} type={type} /> : null;
}

/**
 * The caller makes sure that the type has a picture, since a missing one would leave an empty
 * square here.
 */
const Picture = ({ side, type }: { side: number; type: string }) => (
  <Image source={getImageIconSource(type)} style={{ height: side, width: side }} />
);
