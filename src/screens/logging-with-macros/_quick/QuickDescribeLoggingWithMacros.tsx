/*
 * Draws the describe mode of the quick log: a scrolling text field with a save bar laid over the
 * bottom of the screen. Each change of the text goes to the quick logging store, and the field
 * shows what the store holds, so no copy of the text is kept here. Submitting from the field and
 * pressing the bar run the same save callback, which closes the screen when it succeeds. The
 * measured height of the bar flows back into the scroll view's bottom padding, so the last lines
 * can be scrolled clear of it.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { KeyboardVoiceDictationCallout } from '@/components/food/KeyboardVoiceDictationCallout';
import { LogDescribeMealTextInput } from '@/components/food/LogDescribeMealTextInput';
import { Layout } from '@/constants/Layout';
import { useQuickLoggingWithMacrosState } from '@/data/quick-logging/useQuickLoggingWithMacrosState';
import { useUserValue } from '@/data/user/useUserValue';
import { ScrollFadeHeaderOverlay } from '@/design-system/headers/ScrollFadeHeaderOverlay';
import { KeyboardShift } from '@/design-system/layout/KeyboardShift';
import { TideraScrollView } from '@/design-system/layout/TideraScrollView';
import { Footnote } from '@/design-system/typography/Footnote';

import { QuickLogNavigationContainer } from './QuickLogNavigationContainer';
import { SaveMealBar } from './SaveMealBar';
import { useSaveQuickMeal } from './useSaveQuickMeal';

/**
 * Stands outside the component so that each render hands over the same object.
 */
const NOT_DISMISSED = { dismissed: false };

/** Logs a meal in the member's own words, typed or spoken. */
export function QuickDescribeLoggingWithMacros() {
  // The content starts at the inset plus 40, and the preview adds a margin of 30: with an inset of
  // 47 the first element begins 117 down.
  const { top } = useSafeAreaInsets();
  const input = useRef<TextInput>(null);
  const mealDescription = useQuickLoggingWithMacrosState((state) => state.mealDescription);
  const setMealDescription = useQuickLoggingWithMacrosState((state) => state.setMealDescription);
  const [callout, setCallout] = useUserValue('keyboard_voice_dictation_callout_dismissed', NOT_DISMISSED);
  // Gives false when a save is already running or has failed. The result is not needed here, as
  // the screen then stays open with the text still in the store.
  const save = useSaveQuickMeal('QuickDescribeLoggingWithMacros', 'SAVE_QUICK_DESCRIBE_LOGGING_WITH_MACROS');
  // Runs once after mounting, when the ref has been filled. The parent mounts this component
  // afresh for each session, so a new log gets the focus again.
  useEffect(() => input.current?.focus(), []);
  // The bar is positioned absolutely and takes no room in the layout, so its height has to be
  // measured. It is 0 until the first onLayout; a bar 180 high then gives a bottom padding of 180.
  const [barHeight, setBarHeight] = useState(0);

  return (
    <KeyboardShift topOffset={0}>
      <QuickLogNavigationContainer>
        <TideraScrollView
          contentContainerStyle={[styles.content, { paddingBottom: barHeight, paddingTop: top + 40 }]}
          keyboardDismissMode="on-drag"
          keyboardShouldPersistTaps="handled">
          <View style={styles.preview}>
            {!callout.dismissed && (
              <KeyboardVoiceDictationCallout onDismiss={() => setCallout({ dismissed: true })} />
            )}
            <LogDescribeMealTextInput
              hideRestorePreviousDescriptionButton
              inputRef={input}
              mealDescription={mealDescription}
              onMealDescriptionChange={setMealDescription}
              onSubmit={save}
            />
          </View>
          <Footnote color="tertiary" style={styles.note}>
            Once it is saved, AI finds the food items in your description. You can review them later.
          </Footnote>
        </TideraScrollView>
        {/* The overlay lies over its siblings. In a view of its own it stays below the header's buttons. */}
        <View pointerEvents="none" style={StyleSheet.absoluteFill}>
          <ScrollFadeHeaderOverlay />
        </View>
        <View
          onLayout={({ nativeEvent }) => setBarHeight(nativeEvent.layout.height)}
          pointerEvents="box-none"
          style={styles.bar}>
          <SaveMealBar buttonId="QuickMealLog.Describe.SaveLog" onSave={save} />
        </View>
      </QuickLogNavigationContainer>
    </KeyboardShift>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, paddingHorizontal: Layout.padding.screenHorizontal },
  preview: { gap: 12, marginTop: 30 },
  note: { textAlign: 'center' },
  bar: { bottom: 0, left: 0, position: 'absolute', right: 0 },
});
