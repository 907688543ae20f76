/*
 * Renders a warning card that offers three ways on: close it, pick another connection or read a
 * help article. Whether it shows depends on an eligibility hook and on a dismissed flag in a store
 * that lives outside the component, so closing it writes to the store and the subscription here
 * makes the card vanish. Choosing a connection is left to the parent through an optional callback,
 * while the article opens in an in-app browser. Each of the three presses is logged under one
 * common event prefix.
 */
import { openBrowserAsync, WebBrowserPresentationStyle } from 'expo-web-browser';
import { View } from 'react-native';

import { FEEDBACK_EMAIL, HELP_CENTER_URL } from '@/constants/environment';
import { useCurrentSensorConfiguration } from '@/data/sensors/useCurrentSensorConfiguration';
import { useIrbNoticeStore, useShouldShowIrbQuickFix } from '@/data/sensors/useShouldShowIrbQuickFix';
import { CloseButton } from '@/design-system/buttons/CloseButton';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Footnote } from '@/design-system/typography/Footnote';
import { Headline } from '@/design-system/typography/Headline';
import { TideraText } from '@/design-system/typography/TideraText';
import { logger } from '@/lib/instrumentation/logger';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';

const ARTICLE = `${HELP_CENTER_URL}/article/684-why-is-my-dexcom-g7-data-not-syncing-in-real-time`;
const EVENT = 'IRB Study Sensor Quick Fix -';

/** Tells members of the research program that their readings no longer come, and what to do. */
export function IrbStudySensorQuickFixCallout({
  onSelectConnectionPress,
}: {
  onSelectConnectionPress?: () => void;
}) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const { background, text } = theme.colors;
  const configuration = useCurrentSensorConfiguration();
  // The selector picks out this one flag, so changes to other fields of the store do not render
  // the card again.
  const isDismissed = useIrbNoticeStore(({ isCalloutDismissed }) => isCalloutDismissed);
  // The hook stands first in the condition so that it runs on every render. With isDismissed in
  // front, a true value would short-circuit past the call and change the order of hooks between
  // renders.
  if (!useShouldShowIrbQuickFix() || isDismissed) return null;

  const dismiss = () => {
    // The configuration can be missing; the empty object then leaves both fields undefined in the
    // log instead of throwing, and the card still closes.
    const { connection, model } = configuration ?? {};
    useIrbNoticeStore.setState({ isCalloutDismissed: true });
    logger.info(`${EVENT} Dismissed`, { connection, model });
  };
  const openArticle = () => {
    logger.info(`${EVENT} Support Article pressed`);
    // Nothing awaits the browser, so the catch keeps a failed opening from becoming an unhandled
    // rejection. The press has been logged by then either way.
    openBrowserAsync(ARTICLE, {
      presentationStyle: WebBrowserPresentationStyle.AUTOMATIC,
      showTitle: true,
      toolbarColor: background.primary,
      controlsColor: text.primary,
      enableBarCollapsing: false,
      dismissButtonStyle: 'close',
    }).catch((error) => sendErrorReport(error, 'IrbStudySensorQuickFixCallout'));
  };
  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <View style={styles.badge}>
          <TideraIcon color="black" name="warning" />
        </View>
        <View style={styles.titles}>
          <Headline>Action Required</Headline>
          <Footnote color="secondary">Research Program Ended</Footnote>
        </View>
        <CloseButton
          buttonId="irbStudySensorQuickFix.dismiss"
          hitSlop={10}
          iconProps={{ size: 'small' }}
          onPress={dismiss}
        />
      </View>
      <Callout>
        The Tidera Research Program is complete and real-time glucose data has been disconnected for Dexcom G7
        devices. Please select a new connection method below to continue syncing your glucose data.
      </Callout>
      <TideraButton
        buttonId="irbStudySensorQuickFix.selectConnection"
        onPress={() => {
          logger.info(`${EVENT} Select Connection pressed`);
          // Without a handler from the parent, the press is logged and has no further effect.
          onSelectConnectionPress?.();
        }}
        size="medium"
        title="Choose a new connection"
      />
      <Footnote color="tertiary" style={styles.centred}>
        {'Questions? See more information '}
        <TideraText
          accessibilityRole="link"
          color="interactive"
          fontWeight="600"
          onPress={openArticle}
          style={styles.link}>
          here
        </TideraText>
        {` or contact ${FEEDBACK_EMAIL}.`}
      </Footnote>
    </View>
  );
}

/**
 * The border and the badge share one yellow. The badge's radius of 20 is half its side of 40,
 * which makes it a circle, so these numbers have to change together.
 */
const createStyles = stylesFromTheme(
  ({ borderRadii, colors, dangerouslyUsePaletteColors: palette, spacing }) => ({
    card: {
      backgroundColor: colors.background.warning,
      borderColor: palette.yellow[600],
      borderRadius: borderRadii.xl,
      borderWidth: 1,
      gap: spacing.m,
      padding: spacing.m,
    },
    header: { alignItems: 'center', flexDirection: 'row', gap: spacing.sm },
    badge: {
      alignItems: 'center',
      backgroundColor: palette.yellow[600],
      borderRadius: 20,
      height: 40,
      justifyContent: 'center',
      width: 40,
    },
    titles: { flex: 1 },
    centred: { textAlign: 'center' },
    link: { textDecorationLine: 'underline' },
  }),
);
