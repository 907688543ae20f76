/*
 * Shows a centred title and message with a link to the onboarding video of the given mode. The
 * texts come from the panel that uses it, while the video is opened through the meal's store, so
 * the caller needs no handler.
 */
import { View } from 'react-native';

import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Headline } from '@/design-system/typography/Headline';
import type { LogInputMode } from '@/navigation/core/logInputModes';

import { ShowOnboardingButton } from './ShowOnboardingButton';

interface AddItemsNoticeProps {
  /**
   * Goes to the link and to the video it opens, so both concern the same way of adding items.
   */
  mode: LogInputMode;
  title: string;
  message: string;
}

/** Stands where a panel has nothing to list, and leads to how it works. */
export function AddItemsNotice({ message, mode, title }: AddItemsNoticeProps) {
  const styles = createStyles(useTheme());
  // Read once without subscribing. Only an action is needed, so changes to the meal do not redraw
  // the notice.
  const { showOnboardingVideo } = useLoggingWithMacrosState.getState();
  return (
    <View accessibilityLiveRegion="polite" style={styles.notice}>
      <Headline accessibilityRole="header" style={styles.text}>
        {title}
      </Headline>
      <Callout color="secondary" style={styles.text}>
        {message}
      </Callout>
      <ShowOnboardingButton
        mode={mode}
        onPress={() => showOnboardingVideo(mode)}
        style={styles.link}
        type="textButton"
      />
    </View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  notice: {
    alignItems: 'center',
    flexGrow: 1,
    gap: spacing.s,
    justifyContent: 'center',
    minHeight: 200,
    padding: spacing.l,
  },
  text: { textAlign: 'center' },
  link: { marginTop: spacing.s },
}));
