/*
 * Draws a card that leads to the review of one day. The date stays a "yyyy-MM-dd" string for the
 * navigation and is parsed just for the label, while isOnToday picks both the second line and the
 * variant passed to the navigation.
 */
import { isYesterday } from 'date-fns/isYesterday';

import { GenericCard } from '@/components/entries/GenericCard';
import { useNavigateToDayReview } from '@/components/glucose/useNavigateToDayReview';
import { SvgIcon } from '@/design-system/icons/SvgIcon';
import { formatDate, MONTH_ABBREV_AND_DAY_OF_MONTH_FORMAT, parseDate } from '@/lib/dateHelper/formatDate';

interface DayReviewCardProps {
  /** Of the timeline's row. */
  id: string;
  /** The day to look back on, as "yyyy-MM-dd". */
  date: string;
  /** On today's timeline, where it leads to yesterday. */
  isOnToday: boolean;
}

export function DayReviewCard({ id, date, isOnToday }: DayReviewCardProps) {
  const navigateToDayReview = useNavigateToDayReview('vertical_timeline');
  const day = parseDate(date);
  // Compared with the device's clock at render time, so the same date reads "yesterday" on one day
  // and as month and day from the next day on. This does not depend on isOnToday.
  const name = isYesterday(day) ? 'yesterday' : formatDate(day, MONTH_ABBREV_AND_DAY_OF_MONTH_FORMAT);
  return (
    <GenericCard
      icon={<SvgIcon.DayReview height={28} width={28} />}
      onPress={() => navigateToDayReview(date, isOnToday ? 'yesterday-on-today' : 'past')}
      pressableId={`entryCard.insights.${id}`}
      primaryText={`Day Review for ${name}`}
      secondaryText={isOnToday ? 'Your recap is ready to review!' : 'A recap of your day'}
    />
  );
}
