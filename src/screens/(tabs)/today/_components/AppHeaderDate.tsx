import { isSameYear } from 'date-fns/isSameYear';
import { isToday } from 'date-fns/isToday';
import { isYesterday } from 'date-fns/isYesterday';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';

import { GlassBorder } from '@/design-system/cards/GlassBorder';
import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { Control } from '@/design-system/press/Control';
import { usePressAnimation } from '@/design-system/press/usePressAnimation';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import {
  ABBREV_MONTH_DAY_YEAR_FORMAT,
  ABBREV_WEEKDAY_MONTH_DAY_OF_MONTH_FORMAT,
  ABBREV_WEEKDAY_MONTH_DAY_OF_MONTH_YEAR_FORMAT,
  formatDate,
  MONTH_ABBREV_AND_DAY_OF_MONTH_FORMAT,
  parseDate,
} from '@/lib/dateHelper/formatDate';

function nameOfDay(date: Date): string {
  const isThisYear = isSameYear(date, Date.now());
  const near = isToday(date) ? 'Today, ' : isYesterday(date) ? 'Yesterday, ' : undefined;
  if (near) {
    const pattern = isThisYear ? MONTH_ABBREV_AND_DAY_OF_MONTH_FORMAT : ABBREV_MONTH_DAY_YEAR_FORMAT;
    return near + formatDate(date, pattern);
  }
  return formatDate(
    date,
    isThisYear ? ABBREV_WEEKDAY_MONTH_DAY_OF_MONTH_FORMAT : ABBREV_WEEKDAY_MONTH_DAY_OF_MONTH_YEAR_FORMAT,
  );
}

interface AppHeaderDateProps {
  /** "yyyy-MM-dd" */
  selectedDate: string;
  onTapDate: () => void;
}

/** Names the selected day; a tap opens the month. */
export function AppHeaderDate({ selectedDate, onTapDate }: AppHeaderDateProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const { scaleStyle, onActiveStateChange, HighlightOverlay } = usePressAnimation({
    borderGlow: true,
    borderRadius: theme.borderRadii.lgxl,
  });
  return (
    <Animated.View style={[styles.raised, scaleStyle]}>
      <GlassBorder borderRadius={theme.borderRadii.lgxl}>
        <Control
          accessibilityHint="Opens the month"
          elementId="todayHeader.date"
          onActiveStateChange={onActiveStateChange}
          onPress={onTapDate}>
          <View style={styles.pill}>
            <TideraCommunityIcon color="secondary" name="calendar-blank-outline" size={18} />
            <Callout allowFontScaling={false} fontWeight="600">
              {nameOfDay(parseDate(selectedDate))}
            </Callout>
            <HighlightOverlay />
          </View>
        </Control>
      </GlassBorder>
    </Animated.View>
  );
}

const createStyles = stylesFromTheme(({ borderRadii, colors, dark, spacing }) => ({
  raised: {
    borderRadius: borderRadii.lgxl,
    ...(!dark && {
      backgroundColor: colors.background.secondary,
      boxShadow: `0 2px 8px ${colors.divider}`,
    }),
  },
  pill: {
    alignItems: 'center',
    backgroundColor: colors.background.glass,
    flexDirection: 'row',
    gap: spacing.s,
    height: 40,
    paddingHorizontal: spacing.m,
  },
}));
