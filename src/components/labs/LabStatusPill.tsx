/*
 * A tinted button that shows a count next to the words for its status. The status alone decides
 * the colours, the words and the end of the button's id, so the caller passes no text.
 */
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { getLabStatusColors } from '@/design-system/theme/getLabStatusColors';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { TideraText } from '@/design-system/typography/TideraText';

interface LabStatusPillProps {
  /**
   * Also the key into the status colours, so a new status needs an entry there as well as its own
   * label below.
   */
  status: 'inRange' | 'outOfRange';
  count: number;
  onPress?: () => void;
}

export function LabStatusPill({ status, count, onPress }: LabStatusPillProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  // The soft fill goes behind and the strong colour on the text, both from the same status.
  const { fillSoft, textStrong } = getLabStatusColors(theme)[status];
  // Read out together with the count, such as "8 in range", because the two texts are drawn
  // separately.
  const label = status === 'inRange' ? 'in range' : 'out of range';
  return (
    <OpacityButton
      accessibilityLabel={`${count} ${label}`}
      buttonId={`labs.${status}`}
      onPress={onPress}
      style={[styles.pill, { backgroundColor: fillSoft }]}>
      <TideraText color={textStrong} fontWeight="700">
        {count}
      </TideraText>
      <TideraText color={textStrong} fontSize={14} fontWeight="500">
        {label}
      </TideraText>
    </OpacityButton>
  );
}

/**
 * The minimum height keeps the pill easy to tap when its text is small.
 */
const createStyles = stylesFromTheme(({ borderRadii, spacing }) => ({
  pill: {
    alignItems: 'baseline',
    borderRadius: borderRadii.lg,
    flexDirection: 'row',
    gap: spacing.xs,
    minHeight: 44,
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.s + spacing.xxs,
  },
}));
