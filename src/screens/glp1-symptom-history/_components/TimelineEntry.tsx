/*
 * Draws one entry of the timeline as a card on the rail of its day. The top row holds the time and
 * an edit button; below come either the symptoms as chips or a line saying that none were
 * reported, and then the note, if there is one. The component keeps no state and leaves editing to
 * the callback of its parent.
 */
import { StyleSheet, View } from 'react-native';

import {
  getGLP1SymptomEntryAccessibilityLabel,
  type GLP1SymptomTimelineEntry,
} from '@/data/glp1/glp1SymptomTimeline';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Caption1 } from '@/design-system/typography/Caption1';
import { Footnote } from '@/design-system/typography/Footnote';

import { TimelineRail } from './TimelineRail';

interface TimelineEntryProps {
  entry: GLP1SymptomTimelineEntry;
  /**
   * Not drawn here, as the section header already shows it. It goes into the accessibility labels,
   * so that a screen reader user hears which day a time or an edit button belongs to: "Today"
   * becomes "Edit today".
   */
  groupLabel: string;
  /**
   * Passed on negated as hasNext, so that the line does not run on below the last card of a day.
   */
  isLastInGroup: boolean;
  onEdit: () => void;
}

/** One answer: when, what, and what the member noted. */
export function TimelineEntry({ entry, groupLabel, isLastInGroup, onEdit }: TimelineEntryProps) {
  const styles = createStyles(useTheme());
  // The flag for none reported wins over the labels: when it is set, no chips are drawn. The
  // labels also serve as React keys, so they need to be unique within one entry. The note does not
  // depend on the flag and can follow either form.
  const { id, isNoneReported, note, symptomLabels, timeLabel } = entry;
  return (
    <TimelineRail hasNext={!isLastInGroup} testID={`glp1-symptom-entry-${id}`}>
      <View style={styles.meta}>
        <Caption1
          accessibilityLabel={getGLP1SymptomEntryAccessibilityLabel(groupLabel, entry)}
          color="tertiary">
          {timeLabel}
        </Caption1>
        <OpacityButton
          accessibilityLabel={`Edit ${groupLabel.toLowerCase()}`}
          buttonId="glp1SymptomHistory.editEntry"
          hitSlop={12}
          onPress={onEdit}
          style={styles.edit}>
          <TideraCommunityIcon color="interactiveTint" name="pencil-outline" size={14} />
          <Caption1 color="interactive">Edit</Caption1>
        </OpacityButton>
      </View>
      {isNoneReported ? (
        <Callout color="secondary">None reported</Callout>
      ) : (
        <View style={styles.chips}>
          {symptomLabels.map((label) => (
            <View key={label} style={styles.chip}>
              <Footnote>{label}</Footnote>
            </View>
          ))}
        </View>
      )}
      {note && (
        <View style={styles.note}>
          <Footnote color="secondary" style={styles.noteText}>
            {note}
          </Footnote>
        </View>
      )}
    </TimelineRail>
  );
}

/**
 * The chips wrap onto further lines when an entry has many symptoms. The hairline border is the
 * thinnest line the device can draw.
 */
const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  meta: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' },
  edit: { alignItems: 'center', flexDirection: 'row', gap: spacing.xs },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.s },
  chip: {
    backgroundColor: colors.background.primary,
    borderColor: colors.border,
    borderRadius: 14,
    borderWidth: StyleSheet.hairlineWidth,
    paddingHorizontal: 10,
    paddingVertical: 4,
  },
  note: { borderLeftColor: colors.border, borderLeftWidth: 2, paddingLeft: spacing.s },
  noteText: { lineHeight: 20 },
}));
