/*
 * Shows the names of the enabled feature flags as a JSON list that a tap copies to the clipboard.
 * The shown and the copied text are the same string, worked out anew on each render from the flags
 * in context.
 */
import { setStringAsync } from 'expo-clipboard';
import { View } from 'react-native';

import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { ScrollingScreenContainer } from '@/design-system/layout/ScrollingScreenContainer';
import { PressableWithHighlight } from '@/design-system/press/PressableWithHighlight';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Subtitle } from '@/design-system/typography/older/Subtitle';
import { Title } from '@/design-system/typography/older/Title';
import { useFeatureFlags } from '@/lib/feature-flags/FeatureFlagsContext';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';

/** The flags that are on for this member, as text for a bug report. */
export function EnabledFeatureFlagsViewer() {
  useNewScreenHeaderStyle('Enabled Feature Flags');
  const styles = createStyles(useTheme());
  // Any truthy value counts as on, so a flag that holds a text is listed by name, without its
  // value. toSorted orders by character code, which puts capitals before small letters, and keeps
  // the list the same whatever order the flags come in.
  const enabled = Object.entries(useFeatureFlags())
    .filter(([, value]) => value)
    .map(([key]) => key)
    .toSorted();
  // The tab as third argument puts each name on a line of its own, which keeps a long list
  // readable.
  const text = JSON.stringify(enabled, null, '\t');
  // A failed copy is reported here and goes no further, which is why the press handler can drop
  // the promise. The screen shows the member no sign of either outcome.
  const copy = () =>
    setStringAsync(text).catch((error: unknown) => sendErrorReport(error, 'EnabledFeatureFlagsViewer'));

  return (
    <ScrollingScreenContainer defaultPadding>
      {enabled.length > 0 ? (
        <PressableWithHighlight
          onPress={() => void copy()}
          pressableId="EnabledFeatureFlagsViewer.copy"
          style={styles.block}>
          <View style={styles.texts}>
            <Subtitle>Tap to copy the data below to your clipboard.</Subtitle>
            <Title>{text}</Title>
          </View>
        </PressableWithHighlight>
      ) : (
        <Subtitle style={styles.centred}>No feature flags enabled for this user.</Subtitle>
      )}
    </ScrollingScreenContainer>
  );
}

/**
 * The negative margin cancels the padding: the text stays in line with the page while the press
 * highlight reaches beyond it on each side.
 */
const createStyles = stylesFromTheme(({ borderRadii, spacing }) => ({
  block: { borderRadius: borderRadii.mdxl, margin: -spacing.s, padding: spacing.s },
  texts: { gap: spacing.m },
  centred: { textAlign: 'center' },
}));
