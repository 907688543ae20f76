/*
 * Lets the member pick a maximum heart rate on a wheel and shows the threshold that follows from
 * it. The number shown is the member's pick, else the stored value, else a default. Nothing is
 * stored while the wheel turns: only the Save button writes the value, and it then leaves the
 * screen.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { DevicePlatform } from '@/constants/DevicePlatform';
import { Layout } from '@/constants/Layout';
import { TELL_WHEN_REFUSED, useUserValue } from '@/data/user/useUserValue';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { Picker, PICKER_HEIGHT } from '@/design-system/inputs/Picker';
import { TideraScrollView } from '@/design-system/layout/TideraScrollView';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Toast } from '@/design-system/toast/Toast';
import { Body } from '@/design-system/typography/Body';
import { Callout } from '@/design-system/typography/Callout';
import { useIsTextLarge } from '@/design-system/typography/useIsTextLarge';
import { FADE_ABOVE_TAB_BAR, useFloatingTabBarHeight } from '@/navigation/core/floatingTabBar';

const DEFAULT_MAX_HEART_RATE = 182;
const LOWEST = 110;
const HIGHEST = 200;
/**
 * The `+ 1` takes in both ends, which gives 91 choices from "110" to "200". They are strings, so
 * the selected value is kept as a string too and turned into a number for sums and storage.
 */
const CHOICES = Array.from({ length: HIGHEST - LOWEST + 1 }, (_, index) => String(LOWEST + index));
/** Above this part of the greatest heart rate an exercise counts as strenuous. */
const LACTATE_THRESHOLD = 0.85;

/**
 * Off Android, a row is a seventh of the picker's height, so seven visible rows fill it and five
 * take up five sevenths.
 */
const ROW_HEIGHT = DevicePlatform.isAndroid ? 48 : PICKER_HEIGHT / 7;
/** The fewer the lower the phone is, so that the text below is on view too. */
const VISIBLE_ROWS = Layout.isSmallDeviceHeight ? 3 : Layout.isLargeDeviceHeight ? 7 : 5;
/**
 * Large text takes two rows off the wheel but leaves at least three: 7 becomes 5, while 5 and 3
 * both give 3.
 */
const ROWS_BELOW_LARGE_TEXT = Math.max(3, VISIBLE_ROWS - 2);

interface HeartRate {
  value?: number;
}

const TELL = {
  ...TELL_WHEN_REFUSED,
  // Stands after the spread so that it wins over a handler of the same name in
  // `TELL_WHEN_REFUSED`.
  onStored: ({ value }: HeartRate) =>
    Toast.show({ text1: `Successfully updated your target heart rate value to ${value}!` }),
};

/** The member's greatest heart rate, from which strenuous exercise is known. */
export function HeartRateSettings() {
  const styles = createStyles(useTheme());
  const { goBack } = useNavigation();
  const isTextLarge = useIsTextLarge();
  const { bottom } = useSafeAreaInsets();
  const tabBarHeight = useFloatingTabBarHeight();
  const [stored, setStored] = useUserValue<HeartRate>('custom_max_heart_rate', {}, TELL);
  const [chosen, setSelected] = useState<string>();
  // As long as nothing is chosen, this follows `stored`, so a value that arrives late still shows.
  // `||` gives the default for a stored 0 as well as for a missing value.
  const selected = chosen ?? String(stored.value || DEFAULT_MAX_HEART_RATE);
  useNewScreenHeaderStyle('Max Heart Rate Setting', HEADER);

  // For the default of 182 this is 154.7, shown as 155.
  const threshold = Math.round(Number(selected) * LACTATE_THRESHOLD);
  const save = () => {
    // Saves what the wheel shows, the default included if it was never turned. The screen closes
    // without waiting for the result, so success is told by the toast in `TELL`.
    setStored({ value: Number(selected) });
    goBack();
  };
  // The button sits outside the scroll view and so stays in view while the text scrolls. Its
  // margin clears the tab bar with its fade, or the safe area if that is larger.
  return (
    <View style={styles.screen}>
      <TideraScrollView contentContainerStyle={styles.content}>
        <Body color="secondary" style={styles.text}>
          We use your max heart rate to estimate your lactate threshold (85% of max HR) to automatically flag
          exercises that exceed this level as strenuous.
        </Body>
        <Picker
          accessibilityLabel="Max heart rate"
          allowFontScaling={false}
          itemHeight={ROW_HEIGHT}
          items={CHOICES}
          onValueChange={setSelected}
          selectedValue={selected}
          textSize={42}
          visibleItemsCount={isTextLarge ? ROWS_BELOW_LARGE_TEXT : VISIBLE_ROWS}
        />
        <Callout color="secondary" style={styles.text}>
          {`Based on a max heart rate of ${selected} we estimate your Lactate threshold to be ${threshold}.`}
        </Callout>
      </TideraScrollView>
      <View style={[styles.save, { marginBottom: Math.max(tabBarHeight + FADE_ABOVE_TAB_BAR, bottom) }]}>
        <TideraButton
          buttonId="changeTargetHeartRateModal.submitButton"
          onPress={save}
          size="medium"
          title="Save"
        />
      </View>
    </View>
  );
}

/**
 * Declared below the component but read only when it renders, by which time the module has loaded.
 * Being outside, it is the same object at each render.
 */
const HEADER = { shouldFallbackToCloseButton: true };

const createStyles = stylesFromTheme(({ spacing }) => ({
  screen: { flex: 1 },
  content: { gap: spacing.l, paddingHorizontal: spacing.l, paddingVertical: spacing.l },
  text: { textAlign: 'center' },
  save: { alignSelf: 'center', marginTop: spacing.m, width: '60%' },
}));
