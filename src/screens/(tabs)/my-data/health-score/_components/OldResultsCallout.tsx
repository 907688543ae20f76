/*
 * Shows a card with the age of the latest lab results, a button to order a new test and one to
 * dismiss the card. Both buttons report to analytics first and then act. The card keeps no
 * visibility state: dismissing stores the visit and tells the parent, which has to stop rendering
 * it.
 */
import { formatDistanceToNow } from 'date-fns/formatDistanceToNow';
import { useMemo } from 'react';
import { View } from 'react-native';

import { IconOpacityButton } from '@/design-system/buttons/IconOpacityButton';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { RaisedCard } from '@/design-system/cards/RaisedCard';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import { dismissVisit } from '../_data/dismissedVisits';
import { useOrderLabs } from '../_data/useOrderLabs';

interface OldResultsCalloutProps {
  visitTimestamp: number;
  onDismiss: () => void;
}

/**
 * A month is taken as 30 days, or 2,592,000,000 ms, which is close enough for analytics but not
 * for calendar dates.
 */
const MONTH_MS = 30 * 86_400_000;

/** Says how old the results behind the score are. */
export function OldResultsCallout({ visitTimestamp, onDismiss }: OldResultsCalloutProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const orderLabs = useOrderLabs();
  // date-fns puts words such as "about" or "over" before some distances. Without them "over 1
  // year" becomes "1 year", which fits the title. The text is computed again only for another
  // timestamp, not as time passes.
  const age = useMemo(
    () => formatDistanceToNow(visitTimestamp).replace(/about |over |almost /, ''),
    [visitTimestamp],
  );
  // Completes the event name from its ending and adds the age in whole months, rounded down:
  // results from 200 days ago give 200 / 30 = 6.67, so 6.
  const report = (event: string) =>
    posthogCapture(`Health Score - Old Results ${event}`, {
      visitTimestamp,
      ageInMonths: Math.floor((Date.now() - visitTimestamp) / MONTH_MS),
    });
  const dismiss = () => {
    report('Callout Dismissed');
    // Stored by the timestamp of the visit and not as a general flag, so the dismissal belongs to
    // these results. It runs before `onDismiss`, so a parent that reads the stored value in its
    // callback comes after this call.
    dismissVisit(visitTimestamp);
    onDismiss();
  };
  // Ordering does not dismiss the card, so it is still there when the user returns without a new
  // test.
  const order = () => {
    report('Order Labs Pressed');
    orderLabs();
  };
  return (
    <RaisedCard style={styles.card}>
      <View style={styles.header}>
        <Callout fontWeight="600" style={styles.title}>
          Your latest lab results are {age} old
        </Callout>
        <IconOpacityButton
          accessibilityLabel="Dismiss"
          buttonId="health-scores.old-results.dismiss"
          iconProps={{ size: 20, style: { color: theme.colors.text.secondary } }}
          name="close"
          onPress={dismiss}
          style={styles.close}
        />
      </View>
      <Callout color="secondary">
        For the most accurate health scores, consider getting re-tested. New results will help track changes
        in your biomarkers over time.
      </Callout>
      <TideraButton
        buttonId="health-scores.old-results.order-labs"
        onPress={order}
        size="small"
        title="Get a Lab Retest"
        type="tinted"
      />
    </RaisedCard>
  );
}

/**
 * The close button is a circle because its radius of 14 is half of its size of 28; change them
 * together. `title` takes the remaining width, so a long title wraps instead of pushing the button
 * out.
 */
const createStyles = stylesFromTheme(({ borderRadii, colors, spacing }) => ({
  card: { borderRadius: borderRadii.lgxl, gap: spacing.s, padding: spacing.m },
  header: { flexDirection: 'row', gap: spacing.s },
  title: { flex: 1 },
  close: {
    alignItems: 'center',
    backgroundColor: colors.background.glassInverse,
    borderRadius: 14,
    height: 28,
    justifyContent: 'center',
    width: 28,
  },
}));
