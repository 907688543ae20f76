/*
 * Shows the position in a film as a slider, with the time passed and the full length written below
 * it. It keeps no position in state: onChange reports where the thumb was let go, and the owner
 * has to send the new position back as progress.
 */
import Slider from '@react-native-community/slider';
import { View } from 'react-native';

import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Caption1 } from '@/design-system/typography/Caption1';

import { formatSeconds } from './formatSeconds';

interface VideoProgressIndicatorProps {
  /** In seconds, as is the progress. */
  duration: number;
  /**
   * A position between 0 and the duration, not a fraction of it.
   */
  progress: number;
  /** What a screen reader calls it. */
  label?: string;
  /**
   * Called once when the thumb is let go, not during the drag.
   */
  onChange: (to: number) => void;
  /**
   * Comes before onChange, so the owner can pause the film and its progress does not pull at the
   * thumb while it is held.
   */
  onChangeStart?: () => void;
  /** Writes the times below. */
  hasTimes?: boolean;
}

/** How far a film has come. It can be dragged or pressed to go elsewhere. */
export function VideoProgressIndicator({
  duration,
  hasTimes = true,
  label = 'Position in the video',
  onChange,
  onChangeStart,
  progress,
}: VideoProgressIndicatorProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const { text } = theme.colors;
  // Screen readers get the times as text in place of a bare number of seconds: 65 of 142 is read
  // as "1:05 of 2:22".
  return (
    <View style={styles.frame}>
      <Slider
        accessibilityLabel={label}
        accessibilityValue={{ text: `${formatSeconds(progress)} of ${formatSeconds(duration)}` }}
        maximumTrackTintColor={text.tertiary}
        maximumValue={duration}
        minimumTrackTintColor={text.interactive}
        minimumValue={0}
        onSlidingComplete={onChange}
        onSlidingStart={onChangeStart}
        step={1}
        style={styles.slider}
        tapToSeek
        thumbTintColor={text.interactive}
        value={progress}
      />
      {hasTimes && (
        <View style={styles.times}>
          <Caption1 color="secondary">{formatSeconds(progress)}</Caption1>
          <Caption1 color="secondary">{formatSeconds(duration)}</Caption1>
        </View>
      )}
    </View>
  );
}

/**
 * Growing lets the slider take the width that the buttons beside it leave free.
 */
const createStyles = stylesFromTheme(() => ({
  frame: { flexGrow: 1 },
  slider: { height: 28 },
  times: { flexDirection: 'row', justifyContent: 'space-between' },
}));
