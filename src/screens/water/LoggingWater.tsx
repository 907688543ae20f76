/*
 * Lets the member enter or edit one water entry. The route decides the mode: with an id the entry
 * is edited, without one a new entry is made. The amount is kept as the text that was typed and
 * turned into a number on each render; that number drives the validity check, the highlighted
 * quick amount and what is saved. The time is held beside it and changed through a modal. Saving
 * goes through one mutation, which is told to go back on success.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { EditLogTimestampModal } from '@/components/entries/EditLogTimestampModal';
import { LogTimeButton } from '@/components/entries/LogTimeButton';
import { useAddOrEditLog } from '@/components/entries/useAddOrEditLog';
import { EntryIcon } from '@/components/log-icons/EntryIcon';
import { Layout } from '@/constants/Layout';
import { getInitialWaterVolumeOz, isValidWaterVolumeOz } from '@/data/water/waterAmounts';
import { GlassCircleButton } from '@/design-system/buttons/GlassCircleButton';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { KeyboardShift } from '@/design-system/layout/KeyboardShift';
import { pagePadding } from '@/design-system/layout/pagePadding';
import { ScrollingScreenContainer } from '@/design-system/layout/ScrollingScreenContainer';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Footnote } from '@/design-system/typography/Footnote';
import { Headline } from '@/design-system/typography/Headline';
import { Title2 } from '@/design-system/typography/Title2';
import { useIsKeyboardShown } from '@/lib/hooks/useIsKeyboardShown';
import { usePersistedNumber } from '@/lib/persisted-state/usePersistedNumber';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import type { RouteOf } from '@/navigation/core/routes';
import { useInputGuard } from '@/navigation/core/useInputGuard';

import { WaterAmountCard } from './_components/WaterAmountCard';

/**
 * The stored number is in fluid ounces. Under another key the amount remembered on a device would
 * no longer be found.
 */
const LAST_VOLUME_KEY = 'water-logging-last-selected-volume-oz';

/** Records how much the member drank, and when. */
export function LoggingWater() {
  const styles = createStyles(useTheme());
  const { bottom, top } = useSafeAreaInsets();
  const isKeyboardShown = useIsKeyboardShown();
  const { goBack } = useNavigation();
  // The route may be opened without any params; then all four values are undefined and the screen
  // logs a new entry.
  const { id, source, timestamp, volumeOz } = useRoute<RouteOf<'LoggingWater'>>().params ?? {};
  const isEditing = !!id;
  const [lastVolume, setLastVolume] = usePersistedNumber(LAST_VOLUME_KEY);
  // The initial value is worked out on the first render only. Later changes to lastVolume, which
  // this screen makes itself, therefore don't overwrite what is in the field.
  const [amount, setAmount] = useState(() => String(getInitialWaterVolumeOz(volumeOz, lastVolume)));
  // Without a timestamp the time is that of the first render, and it does not move on while the
  // screen stays open.
  const [time, setTime] = useState(() => timestamp ?? Date.now());
  const [isChoosingTime, setIsChoosingTime] = useState(false);
  const { isPending, isSuccess, mutate } = useAddOrEditLog({ shouldGoBackOnSuccess: true });
  // Success counts as saving too, because between the answer and the closing of the screen the
  // button would otherwise be enabled again and a second press could save twice.
  const isSaving = isPending || isSuccess; // until the screen has closed
  // Amount and time are joined into one string, so a change to either one changes the value that
  // is handed over.
  useInputGuard(`${amount} ${time}`, isSaving);
  // Some keypads have a comma in place of the point.
  const waterVolumeOz = Number(amount.replace(',', '.'));
  // "8,5" arrives here as 8.5 and an empty field as 0. Only the first comma is replaced, so
  // "1,2,3" becomes "1.2,3" and arrives as NaN.
  const isValid = isValidWaterVolumeOz(waterVolumeOz);

  // Sent when the screen mounts and again only if the source or the mode changes, not on each
  // keystroke.
  useEffect(() => {
    posthogCapture('Water Logging Screen Viewed', { source, isEditing });
  }, [source, isEditing]);

  // The number goes back to text because the field can still be edited afterwards. A quick amount
  // is remembered at once, even if the member leaves without saving. Correcting an old entry
  // leaves the remembered amount alone.
  const chooseQuickAmount = (quickAmount: number) => {
    setAmount(String(quickAmount));
    if (!isEditing) setLastVolume(quickAmount);
  };
  // The button that calls this is disabled while the amount is invalid or a save is running, so
  // there is no second check here. The amount is remembered before the mutation starts and does
  // not wait for its result. Title and waterVolumeOz come from the same number: "16,9" gives 16.9
  // and "Water - 16.9 fl oz".
  const save = () => {
    if (!isEditing) setLastVolume(waterVolumeOz);
    mutate({
      id,
      type: 'WATER_INTAKE',
      title: `Water - ${waterVolumeOz} fl oz`,
      timestamp: time,
      imageKey: null,
      source,
      waterVolumeOz,
    });
  };
  // The footer takes the bottom inset only while the keyboard is hidden, as the keyboard covers
  // that strip when shown. Handled taps persist so that a quick amount reacts to the first tap
  // instead of only closing the keyboard. An empty field shows no error, though it cannot be saved
  // either.
  return (
    <KeyboardShift style={[styles.screen, { paddingTop: top }]}>
      <View style={styles.header}>
        <GlassCircleButton
          accessibilityLabel="Close"
          buttonId="LoggingWater.closeButton"
          diameter={36}
          icon="close"
          onPress={goBack}
        />
        <Headline accessibilityRole="header">{isEditing ? 'Edit water' : 'Log water'}</Headline>
        <View style={styles.counterweight} />
      </View>
      <ScrollingScreenContainer
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
        style={styles.body}>
        <View style={styles.intro}>
          <EntryIcon size="large" type="WATER_INTAKE" />
          <Title2 style={styles.centered}>How much did you drink?</Title2>
        </View>
        <WaterAmountCard
          amount={amount}
          hasError={amount !== '' && !isValid}
          onChangeAmount={setAmount}
          onChooseQuickAmount={chooseQuickAmount}
          volume={waterVolumeOz}
        />
        <Footnote color="tertiary" style={styles.centered}>
          Health app imports count toward your daily total automatically.
        </Footnote>
      </ScrollingScreenContainer>
      <View style={[styles.footer, !isKeyboardShown && { marginBottom: bottom }]}>
        <LogTimeButton
          buttonId="LoggingWater.changeTimeButton"
          logTimestamp={time}
          onPress={() => setIsChoosingTime(true)}
          style={styles.time}
        />
        <TideraButton
          buttonId="LoggingWater.saveButton"
          disabled={!isValid || isSaving}
          onPress={save}
          size="medium"
          title={isSaving ? 'Saving…' : isEditing ? 'Save changes' : 'Log water'}
        />
      </View>
      <EditLogTimestampModal
        hide={() => setIsChoosingTime(false)}
        isLoading={false}
        isVisible={isChoosingTime}
        onUpdate={(times) => {
          // This changes only the state of the screen; the entry gets the new time when it is
          // saved.
          setTime(times.timestamp);
          setIsChoosingTime(false);
        }}
        timestamp={time}
        type="WATER_INTAKE"
      />
    </KeyboardShift>
  );
}

/**
 * The counterweight is as wide as the close button's diameter of 36, so that spacing the header's
 * three parts apart leaves the title in the middle.
 */
const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  screen: { backgroundColor: colors.background.primary },
  header: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    minHeight: 50,
    paddingHorizontal: Layout.padding.screenHorizontal,
  },
  counterweight: { width: 36 },
  body: { flex: 1 },
  content: pagePadding,
  intro: { alignItems: 'center', gap: spacing.s, paddingVertical: spacing.m },
  centered: { textAlign: 'center' },
  footer: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: spacing.s,
    justifyContent: 'space-between',
    // On a small phone both buttons need the room to stay on one line.
    paddingHorizontal: Layout.isSmallDevice ? spacing.m : Layout.padding.screenHorizontal,
    paddingVertical: spacing.m,
  },
  time: { flexShrink: 1 },
}));
