import { memo } from 'react';

import { Control } from '@/design-system/press/Control';
import { formatDate, parseDate } from '@/lib/dateHelper/formatDate';

import { type DayCellProps, DayScoreItem } from './DayScoreItem';
import { pressDay } from './pressDay';

/** A day of the strip or of the month. Choosing another one renders no cell. */
export const DayItem = memo(function DayItem(props: DayCellProps) {
  const { item, selectedDay } = props;
  const score = item.dayStat?.dayScore;
  const name = formatDate(parseDate(item.day), 'EEEE, MMMM d');
  return (
    <Control
      accessibilityLabel={typeof score === 'number' ? `${name}, score ${score}` : name}
      elementId="calendar.day"
      onPress={() => pressDay(item.day, selectedDay)}>
      <DayScoreItem {...props} />
    </Control>
  );
});
