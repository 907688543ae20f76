import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';

import { useHealthStatsStatus } from '@/data/weight/useHealthStatsStatus';
import { PressableCard } from '@/design-system/cards/PressableCard';
import { ChevronIcon } from '@/design-system/icons/ChevronIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Footnote } from '@/design-system/typography/Footnote';
import { Headline } from '@/design-system/typography/Headline';

import { createProgramCardStyles } from './createProgramCardStyles';

/** Asks for what recommended targets rest on, while it is missing or old. */
export function HealthStatsPrompt() {
  const styles = createStyles(useTheme());
  const navigation = useNavigation();
  const { activityLevel, currentWeight, isLoading, isLoadingError, isWeightStale } = useHealthStatsStatus();
  if (isLoading || isLoadingError || (currentWeight && !isWeightStale && activityLevel)) return null;
  return (
    <PressableCard
      cardId="habitSelection.healthStats"
      onPress={() => navigation.navigate('ProgramFlowModal', { screen: 'ProgramSettings' })}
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
