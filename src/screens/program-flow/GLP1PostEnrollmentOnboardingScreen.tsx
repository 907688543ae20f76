/*
 * Shows the closing page after enrolment and makes every handled way out count as one completion.
 * The footer button, the close button, the back press and a back action of the navigator all run
 * through the same function, which reports the way taken, ends the run and leaves for the program
 * details. A ref shared by these paths makes sure that this happens once.
 */
import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useRef } from 'react';
import { View } from 'react-native';

import { FlowFooter } from '@/components/programs/FlowFooter';
import { CloseButton } from '@/design-system/buttons/CloseButton';
import { TideraContentView } from '@/design-system/cards/TideraContentView';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { TideraScrollView } from '@/design-system/layout/TideraScrollView';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Title2 } from '@/design-system/typography/Title2';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import type { ScreenNavigation } from '@/navigation/core/routes';
import { useBackPress } from '@/navigation/core/useBackPress';

import { useProgramFlow } from './_data/programFlowContext';
import { GLP1PostEnrollmentSections } from './_post-enrollment/GLP1PostEnrollmentSections';

/** Closes the window of the set-up and shows the new program. */
function useExitProgramFlowToProgramDetails() {
  const navigation = useNavigation();
  return useCallback(() => {
    // The parent is fetched before anything closes, because the same handle is needed after goBack
    // to open the next screen. Without a parent both calls are skipped.
    const parent = navigation.getParent<ScreenNavigation>();
    parent?.goBack();
    // With initial set to false, ProgramDetails is put on top of the tab's first screen, so that
    // going back from it leads there.
    parent?.navigate('MainTabs', {
      screen: 'NowTab',
      params: { screen: 'ProgramDetails', initial: false },
    });
  }, [navigation]);
}

/** What the member can expect of the GLP-1 program that she has just begun. */
export function GLP1PostEnrollmentOnboardingScreen() {
  const styles = createStyles(useTheme());
  const navigation = useNavigation();
  const { endRun } = useProgramFlow();
  const exit = useExitProgramFlowToProgramDetails();
  // A ref rather than state, as the new value must be visible immediately to a listener that fires
  // within the same call, before any render.
  const isCompleted = useRef(false);
  const complete = useCallback(
    (method: 'cta' | 'close' | 'back') => {
      if (isCompleted.current) return;
      // Must come before exit. The goBack in there is itself a GO_BACK that reaches the
      // beforeRemove listener, which would hold it up if the flag were still false.
      isCompleted.current = true;
      posthogCapture('GLP-1 - Post Enrollment Onboarding - Completed', { method });
      endRun();
      exit();
    },
    [endRun, exit],
  );
  // The empty list ties the event to the opening of the screen, not to each render.
  useEffect(() => posthogCapture('GLP-1 - Post Enrollment Onboarding - Viewed'), []);
  useBackPress(() => {
    complete('back');
    return true;
  });
  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        // Lets the removal pass once complete has run, and leaves alone actions other than GO_BACK
        // and POP.
        if (isCompleted.current || !['GO_BACK', 'POP'].includes(event.data.action.type)) return;
        // The plain step back is stopped and replaced by complete, which closes the whole set-up
        // instead of returning to the screen before.
        event.preventDefault();
        complete('back');
      }),
    [complete, navigation],
  );

  // The swipe and the left header button are taken away so that leaving goes through complete. The
  // memo keeps the options the same object until complete changes.
  useNewScreenHeaderStyle(
    'Your GLP-1 Program',
    useMemo(
      () => ({
        gestureEnabled: false,
        headerLeft: () => null,
        headerRight: () => (
          <CloseButton buttonId="glp1PostEnrollment.closeButton" onPress={() => complete('close')} />
        ),
      }),
      [complete],
    ),
  );
  return (
    <View style={styles.screen} testID="glp1PostEnrollment.screen">
      <TideraScrollView flashScrollIndicatorsOnMount={false}>
        <TideraContentView style={styles.content}>
          <View style={styles.intro}>
            <Title2 accessibilityRole="header">Here's what to expect</Title2>
            <Body color="secondary">
              A quick look at how this companion supports your treatment — logging, insights, and the routines
              that keep you on track.
            </Body>
          </View>
          <GLP1PostEnrollmentSections />
        </TideraContentView>
      </TideraScrollView>
      <FlowFooter
        buttonId="glp1PostEnrollment.doneButton"
        onPress={() => complete('cta')}
        title="Go to my program"
      />
    </View>
  );
}

/**
 * The full height gives the scroll view the room that the footer leaves, so the footer stays in
 * place at the bottom.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  screen: { flex: 1 },
  content: { gap: spacing.xl, padding: spacing.l },
  intro: { gap: spacing.s },
}));
