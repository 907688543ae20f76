import { View } from 'react-native';

import { CheckInTypeIcon } from '@/components/check-ins/CheckInTypeIcon';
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
import { PressableCard } from '@/design-system/cards/PressableCard';
import { ChevronIcon } from '@/design-system/icons/ChevronIcon';
import { Switch } from '@/design-system/inputs/Switch';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Caption1 } from '@/design-system/typography/Caption1';

function getSummary({ category, schedules, type }: CheckInConfigEntry): string {
  const notifications = `Notifications ${getNotificationSummary(schedules)}`;
  if (category === CheckInCategory.Subjective) return notifications;
  const day = DAY_OF_WEEK_LABELS[findSchedule(schedules, 'timetable')?.dayOfWeek ?? 0];
  const time =
    type === CheckInType.Weight ? (day ? `Every ${day}` : 'Daily') : getScheduleTimeSummary(schedules);
  return `${time} · ${notifications}`;
}

interface CheckInConfigItemProps {
  config: CheckInConfigEntry;
  onConfigurePress: (config: CheckInConfigEntry) => void;
}

/** One check-in on offer: the switch takes it, the card leads to its times. */
export function CheckInConfigItem({ config, onConfigurePress }: CheckInConfigItemProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const { description, enabled, id, name, type } = config;
  return (
    <PressableCard
      cardId={`checkInConfig.${id}`}
      glass={theme.dark}
      onPress={() => onConfigurePress(config)}
      style={[createProgramCardStyles(theme).card, styles.card]}>
      <View style={styles.row}>
        <CheckInTypeIcon type={type} />
        <View style={styles.texts}>
          <Body fontWeight="600">{name}</Body>
          {description && <Caption1 color="secondary">{description}</Caption1>}
          {enabled && <Caption1 color="interactive">{getSummary(config)}</Caption1>}
        </View>
        <Switch
          accessibilityLabel={name}
          onValueChange={() => toggleCheckInEnabled(config)}
          testID={`check-in-${id}`}
          value={enabled}
        />
        <ChevronIcon color="tertiary" />
      </View>
    </PressableCard>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  card: { paddingHorizontal: spacing.m, paddingVertical: spacing.sm },
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.sm },
  texts: { flex: 1, gap: spacing.xxs },
}));
