/*
 * Lists the answers a member gave about themselves, or invites them to give some when there are
 * none. The answers come from one query, apart from the weight, which has its own and can load or
 * fail without holding up the other rows. Both the header's Edit button and the notice's button
 * send EDIT_DEMOGRAPHICS to the start-up machine, so editing happens in that flow and not here.
 */
import { useMemo } from 'react';
import { View } from 'react-native';

import { StartupMachineContext } from '@/data/start-up/StartupMachineContext';
import { useCompletedOnboarding } from '@/data/user/useCompletedOnboarding';
import { type PersonalizationParams, useGetPersonalizationData } from '@/data/user/useGetPersonalizationData';
import { formatWeightForDisplay } from '@/data/weight/formatWeight';
import { useLatestWeight } from '@/data/weight/useLatestWeight';
import { InlineTextButton } from '@/design-system/buttons/InlineTextButton';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { BackendErrorsContainer } from '@/design-system/layout/BackendErrorsContainer';
import { Loaded } from '@/design-system/layout/Loaded';
import { ScreenNotice } from '@/design-system/layout/ScreenNotice';
import { ScrollingScreenContainer } from '@/design-system/layout/ScrollingScreenContainer';
import { SpinnerContainer } from '@/design-system/layout/SpinnerContainer';
import { Skeleton } from '@/design-system/skeleton/Skeleton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Headline } from '@/design-system/typography/Headline';
import { Subhead } from '@/design-system/typography/Subhead';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import { getFieldInfo } from './_utils/getFieldInfo';

/**
 * Rows appear in this order. 'weight' is no answer from the query but a marker that the screen
 * swaps for CurrentWeight; the other fields go through getFieldInfo. The field is also the React
 * key, so it must not be repeated.
 */
const PERSONALIZATION_FIELDS: readonly [label: string, field: keyof PersonalizationParams | 'weight'][] = [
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

/**
 * Being its own component keeps the weight's skeleton and failure message inside one row. A load
 * that succeeds without finding a weight shows 'N/A'.
 */
const CurrentWeight = () => (
  <Loaded
    failure="Your weight could not be loaded"
    isSmall
    of={useLatestWeight()}
    wait={<Skeleton height={24} radius={4} width={100} />}>
    {(latest) => <Headline>{latest ? formatWeightForDisplay(latest.value, latest.unit) : 'N/A'}</Headline>}
  </Loaded>
);

/** What the member has told about themselves. */
export function Personalization() {
  const styles = createStyles(useTheme());
  const isComplete = useCompletedOnboarding();
  const { params, loading, error, refetch } = useGetPersonalizationData();
  const startUp = StartupMachineContext.useActorRef();
  // While loading, a member with completed onboarding is taken to have answers, so Edit is there
  // from the start. If the load then ends with null params, this turns false and Edit goes away.
  const hasAnswers = isComplete && (loading || params !== null);
  // The memo keeps the same header object between renders until hasAnswers or the actor changes.
  const header = useMemo(() => {
    const edit = () => {
      posthogCapture('Personalization - Edit responses pressed');
      startUp.send({ type: 'EDIT_DEMOGRAPHICS' });
    };
    const editButton = () => (
      <InlineTextButton
        allowFontScaling={false}
        buttonId="personalization.edit"
        label="Edit"
        onPress={edit}
      />
    );
    return { headerRight: hasAnswers ? editButton : undefined };
  }, [hasAnswers, startUp]);
  // This hook has to stay above the early returns below, since React needs the same hooks in the
  // same order on each render.
  useNewScreenHeaderStyle('Personalization', header);
  if (loading) return <SpinnerContainer style={styles.fill} />;
  // An error replaces the screen just when there is nothing to show; with params at hand the rows
  // stay. The empty catch keeps a failed retry from becoming an unhandled rejection.
  if (error && !params)
    return <BackendErrorsContainer backendErrors={error} onRetry={() => void refetch().catch(() => {})} />;
  return (
    <ScrollingScreenContainer defaultPadding testID="Personalization-screen">
      {params ? (
        PERSONALIZATION_FIELDS.map(([label, field]) => (
          <View key={field} style={styles.row}>
            <Subhead color="tertiary">{label}</Subhead>
            {field === 'weight' ? <CurrentWeight /> : <Headline>{getFieldInfo(params, field)}</Headline>}
          </View>
        ))
      ) : (
        <ScreenNotice
          button={{
            buttonId: 'personalization.editButton',
            title: 'Complete Profile',
            onPress() {
              // A separate event tells first answers apart from edits, although both send the same
              // machine event.
              posthogCapture('Personalization - Add responses pressed');
              startUp.send({ type: 'EDIT_DEMOGRAPHICS' });
            },
          }}
          message="Complete your profile information to help personalize your Tidera experience"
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
