import { useCallback, useEffect, useState } from 'react';
import { View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';

import { CheckInResponseContextBottomModal } from '@/components/check-ins/CheckInResponseContextBottomModal';
import { GLP1DoseCheckInSheet } from '@/components/glp1/GLP1DoseCheckInSheet';
import { useGLP1DoseCheckInSheetState } from '@/components/glp1/useGLP1DoseCheckInSheetState';
import { useCheckInResponsesForClientDate } from '@/data/check-ins/useCheckInResponses';
import { useCheckInsDataForProgramsSupportedTypes } from '@/data/check-ins/useCheckInsDataForProgramsSupportedTypes';
import { useGLP1DoseSheetRequestStore } from '@/data/glp1/useGLP1DoseSheetRequestStore';
import { useDaySliderStore } from '@/data/selected-day/useDaySliderStore';
import { useMe } from '@/data/user/useMe';
import { createTodayCardStyles } from '@/design-system/cards/createTodayCardStyles';
import { GlassBorder } from '@/design-system/cards/GlassBorder';
import { GlassmorphicBackground } from '@/design-system/cards/GlassmorphicBackground';
import { LoadFailure } from '@/design-system/layout/LoadFailure';
import { LoadingMessageWithIndicator } from '@/design-system/layout/LoadingMessageWithIndicator';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { useTodaysDateStr } from '@/lib/hooks/useTodaysDateStr';

import { useBackendCompletionState } from '../../_data/check-ins/useBackendCompletionState';
import { useCheckInsCelebrationManager } from '../../_data/check-ins/useCheckInsCelebrationManager';
import { useCheckInsListWidgetStateHandler } from '../../_data/check-ins/useCheckInsListWidgetStateHandler';
import { useEnergyCheckInModalState } from '../../_data/check-ins/useEnergyCheckInModalState';
import { useGLP1DoseSheetRequests } from '../../_data/check-ins/useGLP1DoseSheetRequests';
import { CheckInItemRenderer } from './CheckInItemRenderer';
import { CheckInsCelebrationOverlay } from './CheckInsCelebrationOverlay';
import { CheckInsHeader } from './CheckInsHeader';

const GLP1_DOSE_SHEET = 'glp1Dose';

/** Today's check-ins, to be ticked off in passing. Other days show theirs on the timeline. */
export function CheckInsListWidget({ selectedDay }: { selectedDay: string }) {
  const today = useTodaysDateStr();
  // Who asks for today's dose is brought to today first.
  const isDoseWanted = useGLP1DoseSheetRequestStore((store) => store.pendingRequest);
  useEffect(() => {
    if (isDoseWanted && selectedDay !== today) useDaySliderStore.getState().setDateToNavigate(today);
  }, [isDoseWanted, selectedDay, today]);
  return selectedDay === today ? <TodaysCheckIns today={selectedDay} /> : null;
}

/** The names of the sheets that lie over the list. */
function useOpenSheets() {
  const [openSheets, setOpenSheets] = useState<readonly string[]>([]);
  const onModalStateChange = useCallback(
    (id: string, isOpen: boolean) =>
      setOpenSheets((ids) => {
        if (isOpen === ids.includes(id)) return ids;
        return isOpen ? [...ids, id] : ids.filter((other) => other !== id);
      }),
    [],
  );
  return { openSheets, onModalStateChange };
}

function TodaysCheckIns({ today }: { today: string }) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const card = createTodayCardStyles(theme);
  const firstName = useMe().me?.firstName;
  const { allCheckInsHidden, checkIns, hasCheckIns, isLoading, isLoadingError, now, refetch } =
    useCheckInsDataForProgramsSupportedTypes(today);
  const { data: todayResponses } = useCheckInResponsesForClientDate(today);
  const { dailyRegimenComplete, totalDueCount } = useBackendCompletionState(today, checkIns, now);

  const { onModalStateChange, openSheets } = useOpenSheets();
  const [isCelebrating, setIsCelebrating] = useState(false);
  const { isExpanded, onUserCheckedIn, onUserToggledStateChange } = useCheckInsListWidgetStateHandler(
    openSheets.length > 0 || isCelebrating,
  );
  const celebration = useCheckInsCelebrationManager({
    dailyRegimenComplete,
    selectedDate: today,
    isExpanded,
    isCovered: openSheets.length > 0,
    onChange: setIsCelebrating,
  });
  const energy = useEnergyCheckInModalState({
    openSheets,
    onModalStateChange,
    todayResponses,
    onUserCompletedCheckIn: celebration.onUserCompletedCheckIn,
    onWidgetCheckInEvent: onUserCheckedIn,
  });

  const dose = useGLP1DoseCheckInSheetState({ todayResponses, onWidgetCheckInEvent: onUserCheckedIn });
  useGLP1DoseSheetRequests({ checkIns, isLoading: isLoading || isLoadingError, onOpen: dose.openSheet });
  useEffect(
    () => onModalStateChange(GLP1_DOSE_SHEET, dose.isSheetVisible),
    [dose.isSheetVisible, onModalStateChange],
  );

  if (isLoadingError)
    return <LoadFailure failure="Your check-ins could not be loaded" isSmall refetch={refetch} />;
  if (!isLoading && !hasCheckIns) return null;
  return (
    <View style={[styles.margin, card.lightCardShadow]}>
      <GlassBorder style={[styles.card, card.lightCardSurface, isCelebrating && styles.celebrating]}>
        {theme.dark && (
          <View style={styles.light}>
            <GlassmorphicBackground />
          </View>
        )}
        <CheckInsHeader
          dueCount={totalDueCount}
          firstName={firstName}
          isExpanded={isExpanded}
          listedCount={checkIns.length}
          onPress={onUserToggledStateChange}
        />
        {isExpanded && (
          <Animated.View entering={FadeIn.duration(100)}>
            {isLoading && (
              <LoadingMessageWithIndicator
                message="Loading check-ins..."
                messageStyle={styles.loadingText}
                style={styles.loading}
              />
            )}
            {allCheckInsHidden && (
              <Callout color="secondary" style={styles.note}>
                Your check-ins will be available at their scheduled time
              </Callout>
            )}
            {checkIns.map((checkIn) => (
              <View key={checkIn.scheduledCheckInId} style={styles.row}>
                <CheckInItemRenderer
                  checkIn={checkIn}
                  isSaving={energy.savingIds.includes(checkIn.scheduledCheckInId)}
                  isUpcoming={checkIn.activeAt > now}
                  onCheckInCompleted={celebration.onUserCompletedCheckIn}
                  onModalStateChange={onModalStateChange}
                  onOpenEnergyModal={energy.openModal}
                  onOpenGLP1DoseSheet={dose.openSheet}
                  onWidgetCheckInEvent={onUserCheckedIn}
                  todayResponses={todayResponses}
                />
              </View>
            ))}
          </Animated.View>
        )}
        {isCelebrating && (
          <CheckInsCelebrationOverlay
            firstName={firstName}
            onAnimationComplete={celebration.onCelebrationComplete}
            onCollapse={onUserToggledStateChange}
          />
        )}
      </GlassBorder>
      <CheckInResponseContextBottomModal
        createMode={energy.isCreateMode}
        existingData={energy.existingDataForModal}
        isVisible={energy.isModalVisible}
        onDismiss={energy.closeModal}
        onSave={energy.handleSave}
      />
      <GLP1DoseCheckInSheet
        checkIn={dose.selectedCheckIn}
        isVisible={dose.isSheetVisible}
        onClosed={dose.onSheetClosed}
        onDismiss={dose.closeSheet}
        onWidgetCheckInEvent={dose.onWidgetCheckInEvent}
        todayResponses={dose.todayResponses}
      />
    </View>
  );
}

const createStyles = stylesFromTheme(({ borderRadii, colors, dark, spacing }) => ({
  margin: {
    borderRadius: borderRadii.lg,
    marginBottom: spacing.xs,
    marginHorizontal: spacing.s,
    marginTop: spacing.s,
  },
  card: { backgroundColor: dark ? colors.background.glass : undefined },
  // However short the list is, the praise has room.
  celebrating: { minHeight: 200 },
  light: { height: 700, left: 0, marginTop: -250, position: 'absolute', right: 0, top: '50%' },
  loading: { marginBottom: spacing.m },
  loadingText: { color: colors.text.secondary },
  note: { paddingBottom: spacing.m, paddingHorizontal: spacing.m },
  row: { borderTopColor: colors.glassDivider, borderTopWidth: 1 },
}));
