/*
 * Shows a workout's report as titled cards, with a button to the glucose response when a zone is
 * known. The measurements come from useEntryMetrics and go, with the entry's own fields, into
 * getEntryDetailBodyConfig. The sections that come back are drawn by ExerciseDataCards.
 */
import { View } from 'react-native';

import { useNavigateToGlucoseResponse } from '@/components/zones/useNavigateToGlucoseResponse';
import { getEntryDetailBodyConfig } from '@/data/entries/getEntryDetailBodyConfig';
import type { UiEntry } from '@/data/entries/UiEntry';
import { InlineButtonWithChevron } from '@/design-system/buttons/InlineButtonWithChevron';
import { pagePadding } from '@/design-system/layout/pagePadding';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Subhead } from '@/design-system/typography/Subhead';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import { ExerciseDataCards } from './ExerciseDataCards';
import { useEntryMetrics } from './useEntryMetrics';

interface EntryDetailExerciseProps {
  entry: UiEntry;
  /** Around the exercise. */
  zoneId?: string;
}

/** The report of a workout, and the way to what it did to glucose. */
export function EntryDetailExercise({ entry, zoneId }: EntryDetailExerciseProps) {
  const styles = createStyles(useTheme());
  const navigateToGlucoseResponse = useNavigateToGlucoseResponse();
  const { endTimestamp, note, payload, timestamp, type } = entry;
  const metricsStats = useEntryMetrics(entry);
  // Built anew on each render, so the report follows when the hook returns other metrics. The
  // result can be undefined, hence the optional reads below: the title is then empty and the cards
  // get an empty list.
  const report = getEntryDetailBodyConfig({
    type,
    timestamp,
    endTimestamp,
    note,
    isStrenuous: payload?.isStrenuous,
    metricsStats,
  });
  return (
    <View style={styles.body}>
      <View style={styles.heading}>
        <Subhead accessibilityRole="header">{report?.title}</Subhead>
        {zoneId && (
          <InlineButtonWithChevron
            buttonId="entryDetailGlucoseChart.goToZoneAnalysisButton"
            label="Glucose response"
            onPress={() => {
              navigateToGlucoseResponse(zoneId);
              posthogCapture('Entry Detail - Go to Zone Analysis Button Pressed');
            }}
          />
        )}
      </View>
      <ExerciseDataCards data={report?.data ?? []} />
    </View>
  );
}

/**
 * The heading wraps, so a long title sends the button to the next line instead of squeezing it.
 * The minimum height holds with or without the button.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  body: { ...pagePadding, gap: spacing.m },
  heading: {
    alignItems: 'center',
    columnGap: spacing.m,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    minHeight: 44,
  },
}));
