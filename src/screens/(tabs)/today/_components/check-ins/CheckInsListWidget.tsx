/*
 * Shows the check-ins card while the selected day is today, and nothing on other days. The outer
 * component compares the days and answers a pending dose request by steering the day slider to
 * today. The inner one loads the day's list and hands it to useCheckInsWidget, whose result then
 * drives the header, the rows, the celebration and the two sheets. Rows report back through the
 * callbacks of that same widget object, so the open state, the saving marks and the sheets are
 * shared by the whole card.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';

import { CheckInResponseContextBottomModal } from '@/components/check-ins/CheckInResponseContextBottomModal';
import { GLP1DoseCheckInSheet } from '@/components/glp1/GLP1DoseCheckInSheet';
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

import { useCheckInsWidget } from '../../_data/check-ins/useCheckInsWidget';
import { CheckInItemRenderer } from './CheckInItemRenderer';
import { CheckInsCelebrationOverlay } from './CheckInsCelebrationOverlay';
import { CheckInsHeader } from './CheckInsHeader';

/** Today's check-ins, to be ticked off in passing. Other days show theirs on the timeline. */
export function CheckInsListWidget({ selectedDay }: { selectedDay: string }) {
  // Compared as strings with selectedDay, so both must be written in the same format.
  const today = useTodaysDateStr();
  // Who asks for today's dose is brought to today first.
  const isDoseWanted = useGLP1DoseSheetRequestStore((store) => store.pendingRequest);
  // This stands in the outer component because the inner one is not mounted on other days, which
  // is when the jump is needed. The request is not cleared here: while it is pending, a move to
  // another day runs the effect again and leads back to today. The store is read through getState,
  // so the widget does not render again when the slider moves.
  useEffect(() => {
    if (isDoseWanted && selectedDay !== today) useDaySliderStore.getState().setDateToNavigate(today);
  }, [isDoseWanted, selectedDay, today]);
  // Keeping the hooks of the card in a component of its own means that they run on today alone.
  // Leaving today unmounts it, and its local state goes with it.
  return selectedDay === today ? <TodaysCheckIns today={selectedDay} /> : null;
}

/**
 * Both types are taken from what the hooks return, so a change in a hook shows up here as a type
 * error and not as a stale copy.
 */
interface Parts {
  list: ReturnType<typeof useCheckInsDataForProgramsSupportedTypes>;
  widget: ReturnType<typeof useCheckInsWidget>;
}

/**
 * Calls the data hooks once for the card and passes their results down; the parts below do not
 * load the list again.
 */
function TodaysCheckIns({ today }: { today: string }) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const card = createTodayCardStyles(theme);
  const firstName = useMe().me?.firstName;
  // The list comes first because the widget state is worked out from it. Both get the same day.
  const list = useCheckInsDataForProgramsSupportedTypes(today);
  const widget = useCheckInsWidget(today, list);

  // Asked before the check for an empty list, so a load that failed without any check-ins shows
  // the failure with its retry instead of an empty place.
  if (list.isLoadingError)
    return <LoadFailure failure="Your check-ins could not be loaded" isSmall refetch={list.refetch} />;
  // While loading, the card stays up with its header, and the rows show the loading message. Once
  // loading is over, a day without check-ins has no card at all.
  if (!list.isLoading && !list.hasCheckIns) return null;
  return (
    <View style={[styles.margin, card.lightCardShadow]}>
      <GlassBorder style={[styles.card, card.lightCardSurface, widget.isCelebrating && styles.celebrating]}>
        {theme.dark && (
          <View style={styles.light}>
            <GlassmorphicBackground />
          </View>
        )}
        <CheckInsHeader
          dueCount={widget.totalDueCount}
          firstName={firstName}
          isExpanded={widget.isExpanded}
          listedCount={list.checkIns.length}
          onPress={widget.onUserToggledStateChange}
        />
        {widget.isExpanded && <CheckInRows list={list} widget={widget} />}
        {widget.isCelebrating && (
          <CheckInsCelebrationOverlay
            firstName={firstName}
            onAnimationComplete={widget.onCelebrationComplete}
            onCollapse={widget.onUserToggledStateChange}
          />
        )}
      </GlassBorder>
      <CheckInSheets widget={widget} />
    </View>
  );
}

/**
 * Mounted while the card is expanded, so the short fade plays at each opening. A row whose
 * activeAt lies after list.now counts as upcoming; at exactly that moment it no longer does. The
 * saving mark is matched by scheduledCheckInId, the same id that serves as the key.
 */
function CheckInRows({ list, widget }: Parts) {
  const styles = createStyles(useTheme());
  return (
    <Animated.View entering={FadeIn.duration(100)}>
      {list.isLoading && (
        <LoadingMessageWithIndicator
          message="Loading check-ins..."
          messageStyle={styles.loadingText}
          style={styles.loading}
        />
      )}
      {list.allCheckInsHidden && (
        <Callout color="secondary" style={styles.note}>
          Your check-ins will be available at their scheduled time
        </Callout>
      )}
      {list.checkIns.map((checkIn) => (
        <View key={checkIn.scheduledCheckInId} style={styles.row}>
          <CheckInItemRenderer
            checkIn={checkIn}
            isSaving={widget.energy.savingIds.includes(checkIn.scheduledCheckInId)}
            isUpcoming={checkIn.activeAt > list.now}
            onCheckInCompleted={widget.onUserCompletedCheckIn}
            onModalStateChange={widget.onModalStateChange}
            onOpenEnergyModal={widget.energy.openModal}
            onOpenGLP1DoseSheet={widget.dose.openSheet}
            onWidgetCheckInEvent={widget.onUserCheckedIn}
            todayResponses={widget.todayResponses}
          />
        </View>
      ))}
    </Animated.View>
  );
}

/**
 * One energy modal and one dose sheet serve all the rows, which open them through the widget's
 * callbacks. They are mounted beside the card and not inside the rows, so collapsing the list does
 * not unmount them.
 */
const CheckInSheets = ({ widget: { dose, energy } }: Pick<Parts, 'widget'>) => (
  <>
    <CheckInResponseContextBottomModal
      createMode={energy.isCreateMode}
      existingData={energy.existingDataForModal}
      isVisible={energy.isModalVisible}
      onDismiss={energy.closeModal}
      onSave={energy.handleSave}
      unsaved={energy.unsaved}
    />
    <GLP1DoseCheckInSheet
      checkIn={dose.selectedCheckIn}
      isVisible={dose.isSheetVisible}
      onClosed={dose.onSheetClosed}
      onDismiss={dose.closeSheet}
      onWidgetCheckInEvent={dose.onWidgetCheckInEvent}
      todayResponses={dose.todayResponses}
    />
  </>
);

/**
 * The light is 700 high and begins 250 above the middle of the card. On a card 300 high, whose
 * middle is at 150, it runs from -100 to 600, so it covers the whole card and moves with its
 * height. Being absolute, it takes no part in the layout.
 */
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
