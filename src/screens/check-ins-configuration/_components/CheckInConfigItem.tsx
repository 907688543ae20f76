/*
 * Draws the card of one check-in, with a button that switches it on or off and, while it is on, a
 * summary of its schedule and notifications. The toggle writes to the shared check-in store, while
 * opening the settings is left to the parent through a callback. The card holds no state of its
 * own: it shows the entry it is given and changes when the parent passes a new one. With large
 * text the same controls move below the texts instead of beside them.
 */
import { View } from 'react-native';

import { CheckInTypeIcon } from '@/components/check-ins/CheckInTypeIcon';
import { SelectionButton } from '@/components/habits/SelectionButton';
import { createProgramCardStyles } from '@/components/programs/createProgramCardStyles';
import type { CheckInConfigEntry } from '@/data/check-ins/CheckInConfigEntry';
import {
  DAY_OF_WEEK_LABELS,
  getNotificationSummary,
  getScheduleTimeSummary,
} from '@/data/check-ins/checkInSchedules';
import { findSchedule } from '@/data/check-ins/scheduleChanges';
import { toggleCheckInEnabled } from '@/data/check-ins/useCheckInConfigStore';
import { CheckInCategory, CheckInType } from '@/data/gql/enums';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { PressableCard } from '@/design-system/cards/PressableCard';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { ControlFace } from '@/design-system/press/ControlFace';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Caption1 } from '@/design-system/typography/Caption1';
import { Caption1Strong } from '@/design-system/typography/Caption1Strong';
import { useIsTextLarge } from '@/design-system/typography/useIsTextLarge';

/** When the check-in is due. Ratings come over the day. */
function getDueTime({ category, schedules, type }: CheckInConfigEntry): [label: string, value: string] {
  // Weight is tested first, so it is described by its day whatever its category. A timetable for a
  // weekday reads "Every" and that day's label. No timetable, or one without a day, looks up label
  // 0, and if the lookup yields no label the text is "Daily".
  if (type === CheckInType.Weight) {
    const day = DAY_OF_WEEK_LABELS[findSchedule(schedules, 'timetable')?.dayOfWeek ?? 0];
    return ['Frequency', day ? `Every ${day}` : 'Daily'];
  }
  // Check-ins of the subjective category read "anytime", even if they have schedules. The others
  // show their time summary in lower case, to match.
  const isRating = category === CheckInCategory.Subjective;
  return ['Schedule', isRating ? 'anytime' : getScheduleTimeSummary(schedules).toLowerCase()];
}

interface CheckInConfigItemProps {
  config: CheckInConfigEntry;
  /**
   * Receives the whole entry, both from a press on the card and from the Configure button.
   */
  onConfigurePress: (config: CheckInConfigEntry) => void;
}

/** One check-in on offer: the button takes it, the card leads to its times. */
export function CheckInConfigItem({ config, onConfigurePress }: CheckInConfigItemProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  // Chooses the layout: the selection button sits in the row at normal size, and under the
  // description when text is large.
  const isTextLarge = useIsTextLarge();
  const { description, enabled, id, name, schedules, type } = config;
  // Shared by card and button, so both lead to the same place.
  const configure = () => onConfigurePress(config);
  // Pairs of label and value. The labels also serve as React keys below, so they must differ
  // within one card.
  const summary = [getDueTime(config), ['Notifications', getNotificationSummary(schedules)]] as const;
  // Built once and placed in one of two spots, which depend on opposite conditions, so the card
  // holds exactly one of these buttons.
  const selection = (
    <SelectionButton
      buttonId={`check-in-${id}`}
      isSelected={enabled}
      itemName={name}
      onPress={() => toggleCheckInEnabled(config)}
      selectedText="Enabled"
      unselectedText="Enable"
    />
  );
  // The summary and the Configure button are there only while the check-in is enabled, but the
  // card itself stays pressable when it is off, so its settings can still be opened.
  return (
    <PressableCard
      cardId={`checkInConfig.${id}`}
      glass={theme.dark}
      holdsControls
      onPress={configure}
      style={[createProgramCardStyles(theme).card, styles.card]}>
      <View style={styles.row}>
        <CheckInTypeIcon type={type} />
        <View style={styles.texts}>
          <ControlFace style={styles.face}>
            <Body fontWeight="600">{name}</Body>
            {description && <Caption1 color="secondary">{description}</Caption1>}
          </ControlFace>
          {isTextLarge && <View style={styles.below}>{selection}</View>}
        </View>
        {!isTextLarge && selection}
      </View>
      {enabled && (
        <View style={isTextLarge ? styles.below : styles.row}>
          <View style={!isTextLarge && styles.texts}>
            {summary.map(([label, value]) => (
              <Caption1 color="tertiary" key={label}>
                {label}: <Caption1Strong color="primary">{value}</Caption1Strong>
              </Caption1>
            ))}
          </View>
          <TideraButton
            accessibilityLabel={`Configure ${name}`}
            buttonId={`configure-${id}`}
            onPress={configure}
            renderRightComponent={({ style }) => <TideraIcon name="chevron-right" size={16} style={style} />}
            size="small"
            title="Configure"
            type="grey"
          />
        </View>
      )}
    </PressableCard>
  );
}

/**
 * In a row, the texts take the width left over by icon and button. The below style starts at the
 * left edge and lets its content keep its own width.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  card: { gap: spacing.sm, paddingHorizontal: spacing.m, paddingVertical: spacing.sm },
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.sm },
  texts: { flex: 1, gap: spacing.xxs },
  face: { gap: spacing.xxs },
  below: { alignItems: 'flex-start', gap: spacing.s, marginTop: spacing.xs },
}));
