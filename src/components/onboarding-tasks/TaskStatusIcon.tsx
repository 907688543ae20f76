/*
 * Turns a task status into a badge in two steps: a table gives the glyph, its colour and the
 * spoken label, and conditional styles give the disc its fill and border. All measures follow from
 * one size. The component is memoised, so a list of tasks can render again without redrawing
 * badges whose props are the same.
 */
import { memo } from 'react';
import { View } from 'react-native';

import { OnboardingTaskStatus } from '@/data/gql/enums';
import { TideraIcon, type TideraIconProps } from '@/design-system/icons/TideraIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

interface TaskStatusIconProps {
  status: OnboardingTaskStatus;
  /**
   * Diameter of the badge. At the default of 28 the corner radius is 14, and the check of a
   * completed task is 28 × 0.7 = 19.6.
   */
  size?: number;
  /**
   * Recolours the border. Completed and locked badges have a border width of 0, so it makes no
   * visible difference on them.
   */
  isCurrent?: boolean;
}

interface Looks extends Pick<TideraIconProps, 'color' | 'name'> {
  label: string;
  /** The glyph's part of the badge. */
  share: number;
}

const READY: Looks = { name: 'arrow-forward', share: 0.5, color: 'secondary', label: 'Ready to start' };
/**
 * The mapped type demands an entry for each status, so a status added to the enum fails to compile
 * until it has a look here.
 */
const LOOKS: { [Status in OnboardingTaskStatus]: Looks } = {
  [OnboardingTaskStatus.Completed]: { name: 'check', share: 0.7, color: 'white', label: 'Completed' },
  [OnboardingTaskStatus.Skipped]: { name: 'snooze', share: 0.6, color: 'tertiary', label: 'Saved for later' },
  [OnboardingTaskStatus.InProgress]: {
    name: 'sync',
    share: 0.55,
    color: 'interactiveTint',
    label: 'In progress',
  },
  [OnboardingTaskStatus.NotAvailable]: {
    name: 'lock',
    share: 0.5,
    color: 'tertiary',
    label: 'Not yet available',
  },
  [OnboardingTaskStatus.Available]: READY,
};

/** A round badge that tells how a set-up task stands. */
export const TaskStatusIcon = memo(function TaskStatusIcon({
  isCurrent = false,
  size = 28,
  status,
}: TaskStatusIconProps) {
  const styles = createStyles(useTheme());
  // The fallback covers a status that arrives at run time but is not in the enum this build knows;
  // it then looks ready to start.
  const { color, label, name, share } = LOOKS[status] ?? READY;
  return (
    <View
      accessibilityLabel={label}
      accessibilityRole="image"
      accessible
      style={[
        styles.badge,
        { borderRadius: size / 2, height: size, width: size },
        status === OnboardingTaskStatus.Completed && styles.done,
        status === OnboardingTaskStatus.NotAvailable && styles.locked,
        (isCurrent || status === OnboardingTaskStatus.InProgress) && styles.current,
      ]}>
      <TideraIcon color={color} name={name} size={size * share} />
    </View>
  );
});

const createStyles = stylesFromTheme(({ colors, dangerouslyUsePaletteColors, dark }) => {
  // One accent serves both the fill of a completed badge and the border of a current one.
  const active = dark ? dangerouslyUsePaletteColors.green[600] : colors.text.interactive;
  return {
    badge: {
      alignItems: 'center',
      backgroundColor: dark ? colors.overlay : colors.background.secondary,
      borderColor: colors.text.tertiary,
      borderWidth: 2,
      justifyContent: 'center',
    },
    done: { backgroundColor: active, borderWidth: 0 },
    locked: { borderWidth: 0 },
    current: { borderColor: active },
  };
});
