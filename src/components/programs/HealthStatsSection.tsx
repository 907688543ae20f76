/*
 * Lists the member's weight, ideal weight and activity level as rows, and holds the three sheets
 * that edit them. One opened value says which sheet is visible, so two can't be open together. A
 * row sets it, a sheet hands its new value to a mutation, and save closes the sheet once the write
 * succeeds. The rows show what useHealthStatsStatus returns, not a local copy of what was entered.
 */
import { View } from 'react-native';

import { ProgramsWeightCheckInModal } from '@/components/weight/ProgramsWeightCheckInModal';
import { type ProgramType, WeightUnit } from '@/data/gql/enums';
import type { DemographicsParam } from '@/data/gql/graphql';
import { invalidateHabitRecommendations } from '@/data/habit-targets/cachedHabits';
import { getActivityLevelById } from '@/data/programs/activityLevels';
import { isWeightProgram } from '@/data/programs/programTypes';
import { useSetDemographicsMutation } from '@/data/user/useSetDemographicsMutation';
import { formatWeightForDisplay } from '@/data/weight/formatWeight';
import { useHealthStatsStatus } from '@/data/weight/useHealthStatsStatus';
import { useUpdateUserCurrentWeight } from '@/data/weight/useUpdateUserCurrentWeight';
import { CardGroup } from '@/design-system/layout/CardGroup';
import { LoadFailure } from '@/design-system/layout/LoadFailure';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Toast } from '@/design-system/toast/Toast';
import { Title3 } from '@/design-system/typography/Title3';
import { formatDateAgo } from '@/lib/dateHelper/dateTexts';
import { useOpening } from '@/lib/hooks/useOpening';

import { ActivityLevelBottomModal } from './ActivityLevelBottomModal';
import { createProgramCardStyles } from './createProgramCardStyles';
import { HealthStatRow } from './HealthStatRow';
import { IdealWeightBottomModal } from './IdealWeightBottomModal';

/**
 * Names the sheet that is open. Each name must match the one its row opens and the one its sheet
 * compares with in visible.
 */
type Stat = 'currentWeight' | 'idealWeight' | 'activityLevel';

const NOT_SAVED = { type: 'error', text1: 'That could not be saved. Please try again.' } as const;
/**
 * Compares with undefined rather than testing for truth, so a weight of 0 would still be formatted
 * as a number. The input is in pounds.
 */
const describeWeight = (pounds?: number) =>
  pounds === undefined ? 'Not set' : formatWeightForDisplay(pounds, 'lbs');

/** What programs rest on. A row opens the sheet in which its value is changed. */
export function HealthStatsSection({ programType }: { programType?: ProgramType }) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const { opened, open, close } = useOpening<Stat>();
  const stats = useHealthStatsStatus();
  // An activity level that is absent turns its row into an invitation, while an id that
  // getActivityLevelById doesn't find shows "Not set".
  const { currentWeight, weightDate, idealWeight, activityLevel } = stats;
  const { mutateAsync: saveWeight, isPending: isSavingWeight } = useUpdateUserCurrentWeight();
  // The ideal weight and the activity level share this mutation, so its pending flag drives the
  // save button of both sheets. The current weight has its own.
  const { mutateAsync: saveDemographics, isPending: isSavingDemographics } = useSetDemographicsMutation();
  // Both early returns stand below all the hooks, because React needs the same hooks to run in the
  // same order on every render.
  if (stats.isLoading) return null;
  if (stats.isLoadingError)
    return <LoadFailure failure="Your health stats could not be loaded" isSmall refetch={stats.refetch} />;

  // Takes a write that has already started and waits for it. On success the sheet closes; on
  // failure a toast appears and this function leaves the sheet as it is, so the member can try
  // again. It catches the rejection itself, which is why callers can drop its promise with void.
  async function save(write: Promise<unknown>) {
    try {
      await write;
      close();
    } catch {
      Toast.show(NOT_SAVED);
    }
  }
  // The recommendations are invalidated after the weight is stored, since a refetch before that
  // could still be based on the old weight. If saving throws, the invalidation is skipped and the
  // error reaches save.
  async function submitWeight(value: number) {
    await saveWeight({ timestamp: Date.now(), value });
    invalidateHabitRecommendations();
  }
  const saveStat = (input: DemographicsParam) => void save(saveDemographics(input));
  return (
    <View style={styles.section}>
      <Title3 accessibilityRole="header">Health Stats</Title3>
      <CardGroup style={createProgramCardStyles(theme).card}>
        <HealthStatRow
          label="Current Weight"
          onPress={() => open('currentWeight')}
          statId="currentWeight"
          subtitle={weightDate && `Last updated ${formatDateAgo(weightDate)}`}
          value={describeWeight(currentWeight)}
        />
        {isWeightProgram(programType) && (
          <HealthStatRow
            label="Ideal Weight"
            onPress={() => open('idealWeight')}
            statId="idealWeight"
            value={describeWeight(idealWeight)}
          />
        )}
        <HealthStatRow
          isMissing={!activityLevel}
          label="Activity Level"
          onPress={() => open('activityLevel')}
          statId="activityLevel"
          value={
            activityLevel
              ? (getActivityLevelById(activityLevel)?.title ?? 'Not set')
              : 'Tap to set your activity level'
          }
        />
      </CardGroup>
      <ProgramsWeightCheckInModal
        isSubmitting={isSavingWeight}
        onDismiss={close}
        onWeightSubmitted={(value) => void save(submitWeight(value))}
        visible={opened === 'currentWeight'}
      />
      <IdealWeightBottomModal
        currentIdealWeight={idealWeight}
        isSubmitting={isSavingDemographics}
        onDismiss={close}
        onSubmit={(targetWeight) =>
          saveStat({ goalValues: { targetWeight, targetWeightUnit: WeightUnit.Lb } })
        }
        visible={opened === 'idealWeight'}
      />
      <ActivityLevelBottomModal
        currentActivityLevel={activityLevel}
        isSubmitting={isSavingDemographics}
        onDismiss={close}
        onSubmit={(level) => saveStat({ activityLevel: level })}
        visible={opened === 'activityLevel'}
      />
    </View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({ section: { gap: spacing.sm } }));
