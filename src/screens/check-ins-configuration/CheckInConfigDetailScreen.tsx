/*
 * Shows the form for the check-in named by the route's configId. The form's entry comes from the
 * shared check-in store, which the init hook fills, and the guard hook reports and saves unsaved
 * changes to that same store. Whether this screen offers saving itself depends on the screen below
 * it in the stack: above the list it leaves both the save bar and the leave question to that list.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';

import { CheckInConfigForm } from '@/components/check-ins/CheckInConfigForm';
import { useCheckInConfigInit } from '@/data/check-ins/useCheckInConfigInit';
import { useCheckInConfig } from '@/data/check-ins/useCheckInConfigStore';
import { TideraContentView } from '@/design-system/cards/TideraContentView';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { LoadingIndicator } from '@/design-system/layout/LoadingIndicator';
import { pagePadding } from '@/design-system/layout/pagePadding';
import { ScreenNotice } from '@/design-system/layout/ScreenNotice';
import { TideraScrollView } from '@/design-system/layout/TideraScrollView';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import type { ProgramFlowRoutes } from '@/navigation/core/routes';

import { SaveBar } from './_components/SaveBar';
import { useCheckInUnsavedChangesGuard } from './_data/useCheckInUnsavedChangesGuard';

/** One check-in. Above the list of all, its changes are saved there. */
export function CheckInConfigDetailScreen() {
  useNewScreenHeaderStyle('Configure Check-in');
  const styles = createStyles(useTheme());
  const navigation = useNavigation();
  const { configId } = useRoute<RouteProp<ProgramFlowRoutes, 'CheckInConfigDetail'>>().params;
  // Decided once, on the first render, so later changes to the stack do not turn the save bar on
  // or off. With the list at position 1 and this screen at index 2, routes[1] is
  // CheckInsConfiguration and the result is false. At index 0 there is no route before it, so the
  // lookup gives undefined and the screen counts as standalone.
  const [isStandalone] = useState(() => {
    const { index = 0, routes = [] } = navigation.getState() ?? {};
    return routes[index - 1]?.name !== 'CheckInsConfiguration';
  });
  const { hasError, isInitialized, retry } = useCheckInConfigInit();
  const entry = useCheckInConfig(configId);
  // The hook is called in both cases, as hooks must be; enabled only turns off the question on
  // leaving.
  const { isDirty, isSaving, saveAndLeave } = useCheckInUnsavedChangesGuard({
    analyticsPrefix: 'Check In Detail',
    enabled: isStandalone,
  });
  // An unknown configId shows up as a missing entry after loading has finished, and gets the same
  // notice as a failed load. Before that, a missing entry only means waiting.
  if (hasError || (isInitialized && !entry))
    return (
      <ScreenNotice
        button={{ buttonId: 'checkInConfigDetail.retry', title: 'Try again', onPress: retry }}
        message="Please try again."
        title="Failed to load this check-in"
      />
    );
  // Tests the entry and not isInitialized, so an entry that is already in the store is shown
  // without waiting. It also narrows the type for the form.
  if (!entry) return <LoadingIndicator />;
  return (
    <View style={styles.screen}>
      <TideraScrollView>
        <TideraContentView style={pagePadding}>
          <CheckInConfigForm entry={entry} />
        </TideraContentView>
      </TideraScrollView>
      {isStandalone && isDirty && (
        <SaveBar buttonId="save-checkin-detail" isSaving={isSaving} onPress={() => void saveAndLeave()} />
      )}
    </View>
  );
}

const createStyles = stylesFromTheme(({ colors }) => ({
  screen: { backgroundColor: colors.background.primary, flex: 1 },
}));
