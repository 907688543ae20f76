/*
 * Shows a pressable summary of the baseline requirements and opens their details on press. The
 * outer component gathers the status, the member's start and the moment completion was seen, and
 * lets shouldShowBaselineCard decide. The inner one gets a loaded status and turns it into a count
 * and a progress bar.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';

import { BaselineProgressBar } from '@/components/programs/BaselineProgressBar';
import { createProgramCardStyles } from '@/components/programs/createProgramCardStyles';
import {
  BASELINE_REQUIREMENTS_COUNT,
  type BaselineStatus,
  calculateBaselineProgress,
} from '@/data/programs/baselineStatus';
import { shouldShowBaselineCard } from '@/data/programs/shouldShowBaselineCard';
import { useBaselineCompletionSeen } from '@/data/programs/useBaselineCompletionSeen';
import { useBaselineStatus } from '@/data/programs/useBaselineStatus';
import { useMe } from '@/data/user/useMe';
import { PressableCard } from '@/design-system/cards/PressableCard';
import { ChevronIcon } from '@/design-system/icons/ChevronIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Footnote } from '@/design-system/typography/Footnote';
import { Headline } from '@/design-system/typography/Headline';

/** What is left to do before the first advice; hidden some days after all is done. */
export function BaselineCard() {
  const { data: status } = useBaselineStatus();
  const { me } = useMe();
  const [{ seenTimestamp }] = useBaselineCompletionSeen();
  // Stays falsy until the status has loaded, so nothing is drawn in the meantime. Because status
  // comes first in the condition, TypeScript also knows it is defined where isShown is true. The
  // start is passed as undefined while the member is not yet known.
  const isShown = status && shouldShowBaselineCard(status, { startedAt: me?.startedAt, seenTimestamp });
  return isShown ? <ContentView baselineData={status} /> : null;
}

function ContentView({ baselineData }: { baselineData: BaselineStatus }) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const { navigate } = useNavigation();
  const { complete, glucose, labs, logging } = baselineData;
  // A requirement may be absent, and then counts as not done: labs complete, logging incomplete
  // and glucose absent give 1. The total in the text comes from BASELINE_REQUIREMENTS_COUNT
  // instead of this list, so a requirement added here must be matched there.
  const done = [labs, logging, glucose].filter((requirement) => requirement?.complete).length;
  return (
    <PressableCard
      cardId="baselineCard"
      defaultPadding
      onPress={() => navigate('BaselineDetails')}
      style={[createProgramCardStyles(theme).card, styles.card]}
      testID="baseline-card">
      <View style={styles.header}>
        <Headline style={styles.title}>Baseline Phase Progress</Headline>
        <ChevronIcon color="secondary" size={24} />
      </View>
      <Body color="secondary">
        {done} of {BASELINE_REQUIREMENTS_COUNT} requirements completed{complete && ' 🎉'}
      </Body>
      <BaselineProgressBar percentage={calculateBaselineProgress(baselineData)} />
      <Footnote color="tertiary">Tap for details</Footnote>
    </PressableCard>
  );
}

/**
 * The title takes the free width, which pushes the chevron to the right edge.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  card: { gap: spacing.s },
  header: { alignItems: 'center', flexDirection: 'row' },
  title: { flex: 1 },
}));
