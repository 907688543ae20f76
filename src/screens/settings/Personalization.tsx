import { View } from 'react-native';

import { useCompletedOnboarding } from '@/data/user/useCompletedOnboarding';
import { type PersonalizationParams, useGetPersonalizationData } from '@/data/user/useGetPersonalizationData';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { BackendErrorsContainer } from '@/design-system/layout/BackendErrorsContainer';
import { ScreenNotice } from '@/design-system/layout/ScreenNotice';
import { ScrollingScreenContainer } from '@/design-system/layout/ScrollingScreenContainer';
import { SpinnerContainer } from '@/design-system/layout/SpinnerContainer';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Headline } from '@/design-system/typography/Headline';
import { Subhead } from '@/design-system/typography/Subhead';

import { getFieldInfo } from './_utils/getFieldInfo';

const PERSONALIZATION_FIELDS: readonly [label: string, field: keyof PersonalizationParams][] = [
  ['Sex', 'sex'],
  ['Date of Birth', 'dob'],
  ['Primary interest', 'primaryInterest'],
  ['Secondary interests', 'secondaryInterests'],
  ['Current Weight', 'weight'],
  ['Weight management goal', 'weightManagementGoal'],
  ['Target weight', 'goalValues'],
  ['Height', 'height'],
  ['Goal obstacles', 'goalObstacles'],
];

/** What the member has told about themselves. */
export function Personalization() {
  const styles = createStyles(useTheme());
  const isComplete = useCompletedOnboarding();
  const { params, loading, error, refetch } = useGetPersonalizationData();
  useNewScreenHeaderStyle('Personalization');
  if (loading) return <SpinnerContainer style={styles.fill} />;
  if (error && !params)
    return <BackendErrorsContainer backendErrors={error} onRetry={() => void refetch().catch(() => {})} />;
  return (
    <ScrollingScreenContainer defaultPadding testID="Personalization-screen">
      {params ? (
        PERSONALIZATION_FIELDS.map(([label, field]) => (
          <View key={field} style={styles.row}>
            <Subhead color="tertiary">{label}</Subhead>
            <Headline>{getFieldInfo(params, field)}</Headline>
          </View>
        ))
      ) : (
        <ScreenNotice
          message={
            isComplete
              ? 'What you tell Tidera about yourself appears here.'
              : 'They appear here once you have finished your set-up.'
          }
          title="No answers yet"
        />
      )}
    </ScrollingScreenContainer>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  fill: { flex: 1 },
  row: { gap: spacing.xs, marginBottom: spacing.l },
}));
