import { useMemo } from 'react';
import { View } from 'react-native';

import { EntryIcon } from '@/components/entries/EntryIcon';
import { LogContextMenuPressable } from '@/components/entries/LogContextMenuPressable';
import { RaisedCard } from '@/design-system/cards/RaisedCard';
import { useNavigateToGlucoseResponse } from '@/components/zones/useNavigateToGlucoseResponse';
import type { UiEntry } from '@/data/entries/UiEntry';
import type { UiZone } from '@/data/zones/UiZone';
import { InlineButtonWithChevron } from '@/design-system/buttons/InlineButtonWithChevron';
import { HeaderActions } from '@/design-system/headers/HeaderActions';
import { transparentHeaderOptions } from '@/design-system/headers/navigatorOptions';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { useTransparentHeader } from '@/design-system/headers/useTransparentHeader';
import { Separated } from '@/design-system/layout/Separated';
import { TideraScrollView } from '@/design-system/layout/TideraScrollView';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Headline } from '@/design-system/typography/Headline';
import { Title1 } from '@/design-system/typography/Title1';
import { getYearAwareWeekdayMonthDayFormat } from '@/lib/dateHelper/dateTexts';
import { formatDate } from '@/lib/dateHelper/formatDate';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import { getEntryFacts } from './getEntryFacts';

const WITH_MENU = new Set(['EXERCISE', 'FEELING', 'LIFESTYLE', 'NOTE', 'WATER_INTAKE']);

/** A log that is no meal: what it was, when, and what the phone measured meanwhile. */
export function EntryDetailContent({ entry, zone }: { entry: UiEntry; zone: UiZone | null }) {
  const styles = createStyles(useTheme());
  const { headerHeight, ScrollFadeGradient, scrollViewProps } = useTransparentHeader();
  const navigateToGlucoseResponse = useNavigateToGlucoseResponse();
  const { note, payload, timestamp, title, type } = entry;
  const header = useMemo(
    () => ({
      ...transparentHeaderOptions,
      headerRight: () =>
        WITH_MENU.has(entry.type) && (
          <HeaderActions>
            <LogContextMenuPressable entry={entry} isOnEntryDetailsScreen />
          </HeaderActions>
        ),
    }),
    [entry],
  );
  useNewScreenHeaderStyle(formatDate(timestamp, getYearAwareWeekdayMonthDayFormat(timestamp)), header);
  return (
    <>
      <ScrollFadeGradient />
      <TideraScrollView
        {...scrollViewProps}
        contentContainerStyle={[styles.content, { paddingTop: headerHeight }]}>
        <View style={styles.title}>
          <EntryIcon iconName={payload?.icon} size="medium" type={type} />
          {title && <Title1 style={styles.name}>{title}</Title1>}
        </View>
        {note && note !== title && <Body color="secondary">{`“${note}”`}</Body>}
        <RaisedCard style={styles.card}>
          <Separated>
            {getEntryFacts(entry).map(([name, value]) => (
              <View accessible key={name} style={styles.row}>
                <Body>{name}</Body>
                <Headline>{value}</Headline>
              </View>
            ))}
          </Separated>
        </RaisedCard>
        {zone && type === 'EXERCISE' && (
          <InlineButtonWithChevron
            buttonId="entryDetailGlucoseChart.goToZoneAnalysisButton"
            label="Glucose response"
            onPress={() => {
              navigateToGlucoseResponse(zone.id);
              posthogCapture('Entry Detail - Go to Zone Analysis Button Pressed');
            }}
            style={styles.link}
          />
        )}
      </TideraScrollView>
    </>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  content: { gap: spacing.m, paddingHorizontal: spacing.m },
  title: { alignItems: 'center', flexDirection: 'row', gap: spacing.sm, paddingTop: spacing.m },
  name: { flex: 1 },
  card: { paddingHorizontal: spacing.m },
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: spacing.m,
    justifyContent: 'space-between',
    minHeight: 48,
  },
  link: { alignSelf: 'flex-start' },
}));
