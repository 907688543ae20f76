/*
 * Places a dot above its day label and makes the dot a button when the caller passes onPress. The
 * slot does not decide for itself whether it can be logged: it only picks the spoken text from the
 * status.
 */
import { View } from 'react-native';

import type { GLP1BehaviorKind } from '@/data/glp1/GLP1AdherenceSummary';
import { GLP1_ADHERENCE_LABELS } from '@/data/glp1/glp1AdherenceTexts';
import type { GLP1OccurrenceSlot } from '@/data/glp1/glp1OccurrenceTrack';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Caption2 } from '@/design-system/typography/Caption2';

import { OccurrenceDot } from './OccurrenceDot';

interface OccurrenceSlotProps {
  slot: GLP1OccurrenceSlot;
  kind: GLP1BehaviorKind;
  /** Logs what is due, or was missed. */
  onPress?: () => void;
}

/**
 * With the touch area below, a dot of 26 reacts to presses in an area 38 wide and 46 high.
 */
const SIZE = 26;
const TOUCH_AREA = { bottom: 10, left: 6, right: 6, top: 10 };

/** One occurrence in a track, with its day. */
export function OccurrenceSlot({ slot: { label, status }, kind, onPress }: OccurrenceSlotProps) {
  const styles = createStyles(useTheme());
  // Goes into the spoken label of the button. Any status but missed is announced as today’s, so
  // onPress should be passed only for due or missed slots, as StreakRow does.
  const noun = GLP1_ADHERENCE_LABELS[kind].restartNoun;
  const dot = <OccurrenceDot size={SIZE} status={status} />;
  return (
    <View style={styles.slot}>
      {onPress ? (
        <OpacityButton
          accessibilityLabel={
            status === 'missed' ? `Log missed ${noun} from ${label}` : `Log today’s ${noun}`
          }
          buttonId={`glp1Adherence.slot.${kind}`}
          hitSlop={TOUCH_AREA}
          onPress={onPress}>
          {dot}
        </OpacityButton>
      ) : (
        dot
      )}
      <Caption2
        aria-hidden
        color="tertiary"
        maxFontSizeMultiplier={1.2}
        numberOfLines={1}
        style={styles.label}>
        {label}
      </Caption2>
    </View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  slot: { alignItems: 'center', flex: 1, gap: spacing.xs },
  label: { fontSize: 9 },
}));
