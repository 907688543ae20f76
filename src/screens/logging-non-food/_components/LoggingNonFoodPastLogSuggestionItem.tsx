/*
 * Draws one earlier log as a row with its label, its date and its image. A press hands the label
 * and the image key to the shared `selectLogSuggestion` action, which fills the form. The row does
 * not save anything itself, so the member can still change the title before saving.
 */
import { memo } from 'react';
import { View } from 'react-native';

import { LogImage } from '@/components/entries/LogImage';
import type { UiEntry } from '@/data/entries/UiEntry';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { PressableWithHighlight } from '@/design-system/press/PressableWithHighlight';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Caption1 } from '@/design-system/typography/Caption1';
import { displayableRelativeDate } from '@/lib/dateHelper/dateTexts';
import { NATURAL_MONTH_DAY_FORMAT } from '@/lib/dateHelper/formatDate';

import { useLoggingNonFoodActions } from '../_data/LoggingNonFoodFormProvider';

interface LoggingNonFoodPastLogSuggestionItemProps {
  suggestion: UiEntry;
  /**
   * The text shown, read aloud and written into the title. It is handed in beside the entry, so
   * the list decides the wording and the row does not derive it.
   */
  label: string;
}

/** An earlier log. A press writes its words into the title. */
export const LoggingNonFoodPastLogSuggestionItem = memo(function LoggingNonFoodPastLogSuggestionItem({
  suggestion,
  label,
}: LoggingNonFoodPastLogSuggestionItemProps) {
  const styles = createStyles(useTheme());
  // The actions keep their identity for the life of the form. Reading them here does not make the
  // row draw anew with each letter typed, which would undo the use of `memo`.
  const { selectLogSuggestion } = useLoggingNonFoodActions();
  // Worked out once for both the visible caption and the accessibility label, so the two cannot
  // differ.
  const date = displayableRelativeDate(suggestion.timestamp, NATURAL_MONTH_DAY_FORMAT);
  // The image key goes along with the label, so an earlier photo can be used again. A photo picked
  // in this form wins over it: the title then changes and the photo stays.
  return (
    <PressableWithHighlight
      accessibilityLabel={`${label}, ${date}`}
      pressableId="loggingNonFood.suggestion"
      onPress={() => selectLogSuggestion(label, suggestion.imageKey)}>
      <View style={styles.row}>
        <View style={styles.texts}>
          <Body ellipsizeMode="middle" maxFontSizeMultiplier={1.2} numberOfLines={1}>
            {label}
          </Body>
          <View style={styles.date}>
            <TideraIcon color="tertiary" name="history" size={14} />
            <Caption1 color="tertiary">{date}</Caption1>
          </View>
        </View>
        <LogImage entry={suggestion} size="tiny" />
      </View>
    </PressableWithHighlight>
  );
});

/**
 * The texts take the width left by the image. A label too long for it is cut in the middle, which
 * keeps its beginning and end readable instead of pushing the image out of the row.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: spacing.m,
    minHeight: 60,
    paddingHorizontal: spacing.sm,
    paddingVertical: spacing.s,
  },
  texts: { flex: 1, gap: spacing.xxs },
  date: { alignItems: 'center', flexDirection: 'row', gap: spacing.xs },
}));
