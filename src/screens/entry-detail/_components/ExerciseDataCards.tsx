/*
 * Draws names and values as rows on raised cards. ExerciseDataCards walks through the sections of
 * a report, gives each a heading with an optional info button, and passes its items on to
 * DataCard. DataCard also serves alone, for a plain list such as the times of a log.
 */
import { View } from 'react-native';

import type { EntryDetailBodyItem, EntryDetailBodySection } from '@/data/entries/getEntryDetailBodyConfig';
import { InfoButton } from '@/design-system/buttons/InfoButton';
import { RaisedCard } from '@/design-system/cards/RaisedCard';
import { Separated } from '@/design-system/layout/Separated';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Eyebrow } from '@/design-system/typography/Eyebrow';
import { Headline } from '@/design-system/typography/Headline';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import { alert } from '@/platform/alert';

/** Names and values, one below the other. */
export function DataCard({ items }: { items: readonly EntryDetailBodyItem[] }) {
  // The title is the key of its row, so two items on one card must not share a title. Each row is
  // marked accessible as a whole, so a screen reader takes name and value together.
  const styles = createStyles(useTheme());
  return (
    <RaisedCard style={styles.card}>
      <Separated>
        {items.map(({ showAsDimmed, title, value }) => (
          <View accessible key={title} style={styles.row}>
            <Body color={showAsDimmed ? 'tertiary' : 'primary'}>{title}</Body>
            <Headline color={showAsDimmed ? 'tertiary' : 'primary'} style={styles.value}>
              {value}
            </Headline>
          </View>
        ))}
      </Separated>
    </RaisedCard>
  );
}

/** The sections of a report, each on its card. */
export function ExerciseDataCards({ data }: { data: readonly EntryDetailBodySection[] }) {
  const styles = createStyles(useTheme());
  // The section title is the key and also goes into the button's id and label, so it must be
  // unique within a report. An empty report gives an empty array and draws nothing.
  return data.map(({ info, items, sectionTitle }) => (
    <View key={sectionTitle}>
      <View style={styles.heading}>
        <Eyebrow accessibilityRole="header" color="tertiary">
          {sectionTitle}
        </Eyebrow>
        {info && (
          <InfoButton
            accessibilityLabel={`About ${sectionTitle}`}
            buttonId={`${sectionTitle}-info-button`}
            iconProps={{ color: 'tertiary', size: 16 }}
            onPress={() => {
              // The event name travels with the section's info, next to the title and message, so
              // a section that has info needs all three.
              posthogCapture(info.event);
              alert(info.title, info.message);
            }}
          />
        )}
      </View>
      <DataCard items={items} />
    </View>
  ));
}

/**
 * A long value may shrink and wrap within its row, aligned to the right, instead of running past
 * the edge of the card.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  heading: { alignItems: 'center', flexDirection: 'row', gap: spacing.xs, minHeight: 32 },
  card: { paddingHorizontal: spacing.m },
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: spacing.m,
    justifyContent: 'space-between',
    minHeight: 48,
    paddingVertical: spacing.s,
  },
  value: { flexShrink: 1, textAlign: 'right' },
}));
