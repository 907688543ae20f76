/*
 * A form for an issue report that turns into a thank-you view once the report has arrived. The
 * text and the choice about the screenshot are kept here, while the screen name and the picture
 * come from the route. useSubmitReport does the sending and returns the created issue, whose
 * presence switches the view. After a failure there is no issue, so the form stays with its text
 * for another try.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';

import { TideraButton } from '@/design-system/buttons/TideraButton';
import { useHeaderHeightPatched } from '@/design-system/headers/useHeaderHeightPatched';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { BaseTideraTextInput } from '@/design-system/inputs/BaseTideraTextInput';
import { KeyboardShift } from '@/design-system/layout/KeyboardShift';
import { ScreenNotice } from '@/design-system/layout/ScreenNotice';
import { ScrollingScreenContainer } from '@/design-system/layout/ScrollingScreenContainer';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Footnote } from '@/design-system/typography/Footnote';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import type { RouteOf } from '@/navigation/core/routes';
import { useInputGuard } from '@/navigation/core/useInputGuard';
import { openUrl } from '@/platform/openUrl';

import { ScreenshotPreview } from './_components/ScreenshotPreview';
import { useSubmitReport } from './_data/useSubmitReport';
import { getDeviceSummary } from './_utils/getDeviceSummary';

/** Where those who build the app tell what is wrong with it. */
export function ShakeReport() {
  useNewScreenHeaderStyle('Report an Issue');
  const theme = useTheme();
  const styles = createStyles(theme);
  const topOffset = useHeaderHeightPatched();
  const { goBack } = useNavigation();
  const { screenName, screenshotUri } = useRoute<RouteOf<'ShakeReport'>>().params;
  // Kept exactly as typed. It is trimmed for the button's check and for sending, so the field does
  // not change while the member types a space.
  const [description, setDescription] = useState('');
  // The screenshot goes along unless it is switched off. This has no effect when the route brings
  // no picture.
  const [isScreenshotWanted, setIsScreenshotWanted] = useState(true);
  const { isSending, issue, submit } = useSubmitReport();
  // The flag is true during sending and once the issue exists, the times when the text is not
  // waiting to be sent.
  useInputGuard(description, isSending || !!issue);
  // These rows are for display; submit receives the screen name and not this list. The labels
  // serve as React keys, so the device summary must not use 'Screen' or repeat a label.
  const details = [...getDeviceSummary(), ...(screenName ? [{ label: 'Screen', value: screenName }] : [])];

  // Has to stay below the hooks, which React needs in the same order on each render. The issue is
  // never cleared, so this view remains until the member leaves.
  if (issue)
    return (
      <ScrollingScreenContainer>
        <ScreenNotice
          button={{ buttonId: 'shakeReport.done', title: 'Done', onPress: goBack }}
          message={`The team has it as ${issue.issueIdentifier}.`}
          title="Thank you for the report"
        />
        <TideraButton
          buttonId="shakeReport.openIssue"
          containerStyle={styles.openIssue}
          onPress={() => void openUrl(issue.issueUrl).catch((error) => sendErrorReport(error, 'ShakeReport'))}
          size="medium"
          title={`Open ${issue.issueIdentifier}`}
          type="grey"
        />
      </ScrollingScreenContainer>
    );
  // Text of spaces alone keeps the button disabled, and ' Crash ' is sent as 'Crash'. A screenshot
  // that is switched off is passed as null, so it is never encoded. "handled" lets a tap on the
  // button work while the keyboard is open, where the default would use up that tap to close it.
  return (
    <KeyboardShift topOffset={topOffset}>
      <ScrollingScreenContainer contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
        <View style={styles.content}>
          <BaseTideraTextInput
            accessibilityLabel="What went wrong?"
            autoFocus
            multiline
            onChangeText={setDescription}
            placeholder="What went wrong, and what did you expect?"
            placeholderTextColor={theme.colors.text.tertiary}
            style={styles.description}
            testID="shakeReport.description"
            value={description}
          />
          {screenshotUri && (
            <ScreenshotPreview
              isWanted={isScreenshotWanted}
              onChange={setIsScreenshotWanted}
              uri={screenshotUri}
            />
          )}
          <View style={styles.details}>
            {details.map(({ label, value }) => (
              <View key={label} style={styles.detail}>
                <Footnote color="tertiary">{label}</Footnote>
                <Callout color="secondary" style={styles.value}>
                  {value}
                </Callout>
              </View>
            ))}
          </View>
          <TideraButton
            buttonId="shakeReport.send"
            disabled={isSending || !description.trim()}
            onPress={() =>
              void submit({
                description: description.trim(),
                screenName,
                screenshotUri: isScreenshotWanted ? screenshotUri : null,
              })
            }
            title={isSending ? 'Sending…' : 'Send report'}
          />
        </View>
      </ScrollingScreenContainer>
    </KeyboardShift>
  );
}

/**
 * `value` fills the rest of its row, so a long value wraps at the right instead of pushing its
 * label away. `description` has a minimum height and can grow with its text; textAlignVertical
 * keeps that text at the top on Android.
 */
const createStyles = stylesFromTheme(({ borderRadii, colors, spacing }) => ({
  page: { padding: spacing.m },
  content: { gap: spacing.l },
  description: {
    backgroundColor: colors.background.secondary,
    borderRadius: borderRadii.lg,
    color: colors.text.primary,
    minHeight: 140,
    padding: spacing.m,
    textAlignVertical: 'top',
  },
  details: { gap: spacing.s },
  detail: { alignItems: 'baseline', flexDirection: 'row', gap: spacing.m },
  value: { flex: 1, textAlign: 'right' },
  openIssue: { alignSelf: 'center' },
}));
