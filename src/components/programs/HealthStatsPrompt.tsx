/*
 * Shows a card that asks the member to complete their health stats, and renders nothing when there
 * is nothing to ask. A helper hook reads the active program and the stats and turns them into the
 * name of one screen, or undefined. The card appears when there is a name, and a press opens that
 * screen inside ProgramFlowModal.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';

import { isWeightProgram } from '@/data/programs/programTypes';
import { useActiveProgram } from '@/data/programs/useActiveProgram';
import { useHealthStatsStatus } from '@/data/weight/useHealthStatsStatus';
import { PressableCard } from '@/design-system/cards/PressableCard';
import { ChevronIcon } from '@/design-system/icons/ChevronIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Footnote } from '@/design-system/typography/Footnote';
import { Headline } from '@/design-system/typography/Headline';

import { createProgramCardStyles } from './createProgramCardStyles';

/** The screen of the first of them that is missing or old. */
function useScreenOfMissingStat() {
  const programType = useActiveProgram().data?.programType;
  const { activityLevel, currentWeight, idealWeight, ...status } = useHealthStatsStatus();
  // Until the stats are known, an absent value says nothing about the member. Without this check
  // the card could flash up while loading, or ask for values that merely failed to load.
  if (status.isLoading || status.isLoadingError) return undefined;
  // The order of the checks decides what is asked first. A member with an outdated weight and no
  // activity level is sent to the weight, and to the activity level once the weight is fresh.
  if (!currentWeight || status.isWeightStale) return 'EditCurrentWeight';
  if (!activityLevel) return 'EditActivityLevel';
  // An ideal weight is asked for in weight programs alone; in others its absence leaves the card
  // hidden.
  return !idealWeight && isWeightProgram(programType) ? 'EditIdealWeight' : undefined;
}

/** Asks for what recommended targets rest on. */
export function HealthStatsPrompt() {
  const styles = createStyles(useTheme());
  const navigation = useNavigation();
  const screen = useScreenOfMissingStat();
  if (!screen) return null;
  return (
    <PressableCard
      cardId="habitSelection.healthStats"
      onPress={() => navigation.navigate('ProgramFlowModal', { screen })}
      style={styles.card}>
      <View style={styles.texts}>
        <Headline>Update your health stats</Headline>
        <Footnote color="secondary">
          With your weight and activity level, we can recommend targets that fit you.
        </Footnote>
      </View>
      <ChevronIcon color="tertiary" />
    </PressableCard>
  );
}

const createStyles = stylesFromTheme((theme) => ({
  card: {
    ...createProgramCardStyles(theme).card,
    alignItems: 'center',
    flexDirection: 'row',
    gap: theme.spacing.s,
    marginTop: theme.spacing.m,
    padding: theme.spacing.m,
  },
  texts: { flex: 1, gap: theme.spacing.xxs },
}));
