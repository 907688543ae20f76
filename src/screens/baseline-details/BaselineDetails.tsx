/*
 * Loads the baseline status and shows it as a percentage and a list of requirements under a
 * transparent header. One query feeds everything: the outer component deals with loading, failure
 * and retry, and Content gets a status that is sure to exist. Beside the drawing, an effect
 * records the first time a completed baseline is seen, which other parts can read through the same
 * hook.
 */
import { Fragment, useEffect } from 'react';
import { View } from 'react-native';

import { BaselineProgressBar } from '@/components/programs/BaselineProgressBar';
import { createProgramCardStyles } from '@/components/programs/createProgramCardStyles';
import { type BaselineStatus, calculateBaselineProgress } from '@/data/programs/baselineStatus';
import { useBaselineCompletionSeen } from '@/data/programs/useBaselineCompletionSeen';
import { useBaselineStatus } from '@/data/programs/useBaselineStatus';
import { Card } from '@/design-system/cards/Card';
import { useTransparentHeader } from '@/design-system/headers/useTransparentHeader';
import { Loaded } from '@/design-system/layout/Loaded';
import { LoadFailure } from '@/design-system/layout/LoadFailure';
import { TideraScrollView } from '@/design-system/layout/TideraScrollView';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Headline } from '@/design-system/typography/Headline';

import { ProgressItem } from './_components/ProgressItem';
import { getRequirements } from './_utils/getRequirements';

/** What the member has to do before the first advice, and how far she is. */
export function BaselineDetails() {
  const query = useBaselineStatus();
  // Undefined until the query has data, hence the optional access below.
  const status = query.data;
  // The content scrolls beneath the header, so its height is given back as padding at the top.
  const { headerHeight, scrollViewProps, ScrollFadeGradient } = useTransparentHeader();
  const [{ seenTimestamp }, setSeen] = useBaselineCompletionSeen();
  // True only when the status is loaded and complete and no time of seeing is stored.
  const isNews = !!status?.complete && !seenTimestamp;
  // Storing the time makes isNews false, so the effect does not repeat itself. The updater looks
  // at the stored value again and keeps an earlier time if there is one.
  useEffect(() => {
    // While the member is not known yet, it may have been seen long ago.
    if (isNews) setSeen((known) => (known.seenTimestamp ? known : { seenTimestamp: Date.now() }));
  }, [isNews, setSeen]);

  // Shared by Loaded and by the LoadFailure for a query that ends without a status, so both cases
  // look and read the same. The margin keeps the notice clear of the header.
  const failure = {
    buttonId: 'baseline.retry',
    failure: 'Your baseline could not be loaded',
    style: { marginTop: headerHeight },
  };
  return (
    <Loaded {...failure} of={query}>
      {(known) =>
        known ? (
          <>
            <ScrollFadeGradient />
            <TideraScrollView
              {...scrollViewProps}
              contentContainerStyle={{ paddingBottom: 32, paddingTop: headerHeight }}>
              <Content status={known} />
            </TideraScrollView>
          </>
        ) : (
          <LoadFailure {...failure} refetch={query.refetch} />
        )
      }
    </Loaded>
  );
}

/**
 * Works from the status alone, so a refetch updates bar, card and rows together. The card about
 * the notes goes by the computed percentage and appears from 100 on. Rows are keyed by title, so
 * two requirements must not share one; a connector stands before each row but the first, which
 * makes three for four rows.
 */
function Content({ status }: { status: BaselineStatus }) {
  const styles = createStyles(useTheme());
  const progress = calculateBaselineProgress(status);
  return (
    <View style={styles.content}>
      <Body color="secondary">
        The baseline phase shows how your body naturally responds before any changes. It helps your clinician
        spot what&apos;s working, what could improve, and provides the context behind your personalized notes
        and next steps.
      </Body>
      <Headline accessibilityRole="header" style={styles.heading}>
        Progress
      </Headline>
      <BaselineProgressBar percentage={progress} />
      {progress >= 100 && (
        <Card defaultPadding style={styles.unlocked}>
          <Body color="secondary" fontWeight="500">
            You&apos;ve unlocked clinician notes! 🎉
          </Body>
          <Body color="secondary">
            Your clinician notes are now in progress. Once they&apos;ve been reviewed, you&apos;ll receive
            recommendations from the Tidera team based on the results.
          </Body>
        </Card>
      )}
      <Headline accessibilityRole="header" style={styles.heading}>
        Requirements
      </Headline>
      <View>
        {getRequirements(status).map((requirement, index) => (
          <Fragment key={requirement.title}>
            {index > 0 && <View style={styles.connector} />}
            <ProgressItem {...requirement} />
          </Fragment>
        ))}
      </View>
    </View>
  );
}

/**
 * The connector's margin follows from the icon's place: 16 to the card's edge plus half of 20 puts
 * the icon's centre at 26, and half the line's width of 2 taken off leaves 25. A change to the
 * icon size or the card's padding has to be carried over here.
 */
const createStyles = stylesFromTheme((theme) => ({
  content: { gap: theme.spacing.sm, padding: theme.spacing.m },
  heading: { marginTop: theme.spacing.sm },
  unlocked: { ...createProgramCardStyles(theme).card, gap: theme.spacing.s },
  // It runs from icon to icon, which stand 16 from the cards' edges and are 20 wide.
  connector: {
    backgroundColor: theme.colors.glassDivider,
    height: theme.spacing.m,
    marginLeft: 25,
    width: 2,
  },
}));
