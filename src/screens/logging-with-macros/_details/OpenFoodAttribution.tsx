/*
 * Renders a sentence that credits the source of a food's record, with two links whose addresses
 * come from the configuration.
 */
import { StyleSheet } from 'react-native';

import { Footnote } from '@/design-system/typography/Footnote';
import { TideraText } from '@/design-system/typography/TideraText';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import { configuration } from '@/platform/configuration';
import { openUrl } from '@/platform/openUrl';

/**
 * Where the setting is missing, the words still appear as a link, but the check in open ends the
 * press early.
 */
const WEBSITE = configuration.OPEN_FOOD_FACTS_URL ?? '';
const LICENSE = configuration.OPEN_DATABASE_LICENSE_URL ?? '';

/** "world.example.org" to "example.org". */
const domainOf = (url: string) => new URL(url).hostname.replace(/^(?:world|www|[a-z]{2})\./, '');

/**
 * Gives back the press handler. The event name is passed as a function because domainOf parses the
 * address, and new URL throws on one it can't read; this way it runs only on a press and after the
 * check, never while rendering. The event is captured without waiting for the link to open.
 */
function open(url: string, event: () => string) {
  return () => {
    if (!url) return;
    openUrl(url).catch((error: unknown) => sendErrorReport(error, 'OpenFoodAttribution'));
    posthogCapture(event());
  };
}

/** Credits a food's record to those who have collected it. */
export const OpenFoodAttribution = () => (
  <Footnote color="tertiary">
    This record contains information from{' '}
    <TideraText
      color="secondary"
      onPress={open(WEBSITE, () => `Opened ${domainOf(WEBSITE)} Link`)}
      style={styles.link}>
      Open Food Facts
    </TideraText>
    , which is made available here under the{' '}
    <TideraText
      color="secondary"
      onPress={open(LICENSE, () => 'Opened Open Database Project Link')}
      style={styles.link}>
      Open Database Project.
    </TideraText>
  </Footnote>
);

const styles = StyleSheet.create({ link: { textDecorationLine: 'underline' } });
