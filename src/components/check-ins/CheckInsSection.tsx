/*
 * Shows a day's check-ins as rows in a card, joining the member's configured check-ins with the
 * completion states of the selected date. The configurations decide which rows can exist; the
 * states add the progress and, on a day other than today, also decide which rows stay. The two
 * load apart: the configurations hold back the whole card through `Loaded`, while waiting for the
 * states or failing to get them is handled inside the card. Only today's view leads on to the
 * settings.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';

import { createProgramCardStyles } from '@/components/programs/createProgramCardStyles';
import type { UserCheckInConfiguration } from '@/data/check-ins/CheckInConfigEntry';
import { DAY_OF_WEEK_LABELS, jsDayToOurDayOfWeek } from '@/data/check-ins/checkInSchedules';
import { refetchCheckInConfigurationData } from '@/data/check-ins/refetchCheckInsData';
import { findSchedule } from '@/data/check-ins/scheduleChanges';
import { useGetUserCheckInConfiguration } from '@/data/check-ins/useCheckInConfigurations';
import {
  type CheckInCompletionStatus,
  useCheckInsCompletionStatusForClientDate,
} from '@/data/check-ins/useCheckInsCompletionStatusForClientDate';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { CardGroup } from '@/design-system/layout/CardGroup';
import { Loaded } from '@/design-system/layout/Loaded';
import { LoadFailure } from '@/design-system/layout/LoadFailure';
import { LoadingIndicator } from '@/design-system/layout/LoadingIndicator';
import { ListItem } from '@/design-system/lists/ListItem';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Footnote } from '@/design-system/typography/Footnote';
import { Title3 } from '@/design-system/typography/Title3';
import { parseDate } from '@/lib/dateHelper/formatDate';
import { useTodaysDateStr } from '@/lib/hooks/useTodaysDateStr';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import { CheckInTypeIcon } from './CheckInTypeIcon';

interface Row {
  checkIn: UserCheckInConfiguration['checkIn'];
  /**
   * Missing when no state with this check-in's id was found, which is also the case while the
   * states are still loading.
   */
  completion?: CheckInCompletionStatus;
  /** The weekday of a check-in that is not due on the day. */
  otherDay?: string;
}

/**
 * Makes one row per configuration, with or without a state. Rows are sorted by the text of their
 * type, those without a type first; `toSorted` returns a new array and keeps the given order among
 * equal types.
 */
function buildRows(
  configurations: readonly UserCheckInConfiguration[],
  states: readonly CheckInCompletionStatus[],
  date: string,
): Row[] {
  // `getDay` counts from 0 for Sunday, so its result is converted before it is compared with the
  // `dayOfWeek` of a schedule.
  const weekday = jsDayToOurDayOfWeek(parseDate(date).getDay());
  return configurations
    .map(({ checkIn, schedules }) => {
      // Without a timetable the check-in gets 0, the value that `FrequencySelection` uses for
      // every day.
      const dayOfWeek = findSchedule(schedules, 'timetable')?.dayOfWeek ?? 0;
      // Set when the schedule's weekday differs from that of the date: on a Tuesday, a Friday
      // check-in gets the label for Friday. A `dayOfWeek` that has no label leaves it undefined,
      // and the row then shows progress as one that is due.
      const otherDay = dayOfWeek === weekday ? undefined : DAY_OF_WEEK_LABELS[dayOfWeek];
      return { checkIn, otherDay, completion: states.find(({ checkInId }) => checkInId === checkIn.id) };
    })
    .toSorted((one, other) => (one.checkIn.type ?? '').localeCompare(other.checkIn.type ?? ''));
}

/**
 * Without a state only the open circle is drawn, with no count.
 */
function Progress({ completion }: Pick<Row, 'completion'>) {
  const responded = completion?.amountResponded ?? 0;
  const required = completion?.amountRequired ?? 0;
  // 1 of 2 is not done and 2 of 2 is. With nothing required, one response is enough and the count
  // becomes "✓"; the check for more than 0 keeps 0 of 0 from passing as done.
  const isDone = responded > 0 && responded >= required;
  const count = required > 0 ? `${responded} of ${required}` : responded > 0 ? '✓' : '0';
  return (
    <>
      {completion && (
        <Footnote color="secondary" fontWeight="600">
          {count}
        </Footnote>
      )}
      <TideraCommunityIcon
        color={isDone ? 'interactiveTint' : 'tertiary'}
        name={isDone ? 'check-circle' : 'circle-outline'}
      />
    </>
  );
}

interface CheckInsSectionProps {
  /** "yyyy-MM-dd" */
  selectedDate: string;
  /** Stands under the heading. */
  description?: string;
}

/** The member's check-ins with what they answered on a day. Today's lead to their settings. */
export function CheckInsSection({ description, selectedDate }: CheckInsSectionProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const { navigate } = useNavigation();
  const isToday = selectedDate === useTodaysDateStr();
  const configured = useGetUserCheckInConfiguration();
  const states = useCheckInsCompletionStatusForClientDate(selectedDate);
  // After an error, states that are still at hand count as known, so a failed refetch does not
  // hide progress that can be shown.
  const areStatesUnknown = states.isLoading || (states.isError && !states.data.length);

  // What the member has chosen since says nothing about an earlier day.
  const rows = buildRows(configured.data ?? [], states.data, selectedDate).filter(
    ({ completion }) => isToday || completion,
  );
  // The refetch is started but not awaited, so the settings open without delay. `configure` below
  // does the same.
  const configureAll = () => {
    refetchCheckInConfigurationData();
    posthogCapture('Check In Config - Configure Check-ins Pressed');
    navigate('ProgramFlowModal', { screen: 'CheckInsConfiguration' });
  };
  // Gets the row's `checkIn.id` and passes it on as `configId`.
  const configure = (configId: string) => {
    refetchCheckInConfigurationData();
    navigate('ProgramFlowModal', { screen: 'CheckInConfigDetail', params: { configId } });
  };
  // Today's rows appear as soon as the configurations are there, with their progress hidden until
  // the states are known. On another day a row needs a state, so an empty list can have several
  // causes. Exactly one thing then stands in the card: the spinner while the states load, the
  // failure with its retry when they are unknown after that, or the text that nothing is
  // configured. For today an empty list shows that text at once, as it does not depend on the
  // states.
  return (
    <View style={styles.section}>
      <View style={styles.header}>
        <Title3 accessibilityRole="header">Check-ins</Title3>
        {isToday && (
          <TideraButton
            buttonId="checkIns.configure"
            onPress={configureAll}
            size="small"
            title="Configure"
            type="tinted"
          />
        )}
      </View>
      {description && <Body color="secondary">{description}</Body>}
      <Loaded failure="Your check-ins could not be loaded" isSmall of={configured}>
        {() => (
          <CardGroup style={createProgramCardStyles(theme).card}>
            {rows.map(({ checkIn, completion, otherDay }) => (
              <ListItem
                buttonId={`checkIns.row.${checkIn.id}`}
                contentStyle={styles.row}
                hideChevron={!isToday}
                key={checkIn.id}
                LeftComponent={<CheckInTypeIcon size={20} type={checkIn.type} />}
                onPress={isToday ? () => configure(checkIn.id) : undefined}>
                <Body color={otherDay ? 'tertiary' : 'primary'} style={styles.title}>
                  {checkIn.title}
                </Body>
                {otherDay ? (
                  <Footnote color="tertiary">Every {otherDay}</Footnote>
                ) : (
                  // An open circle would say that nothing is done yet.
                  <View style={[styles.progress, areStatesUnknown && styles.hidden]}>
                    <Progress completion={completion} />
                  </View>
                )}
              </ListItem>
            ))}
            {!rows.length && !isToday && states.isLoading && <LoadingIndicator style={styles.empty} />}
            {!rows.length && !isToday && areStatesUnknown && !states.isLoading && (
              <LoadFailure
                failure="The check-ins of this day could not be loaded"
                isSmall
                refetch={states.refetch}
              />
            )}
            {!rows.length && (isToday || !areStatesUnknown) && (
              <Body color="tertiary" style={styles.empty}>
                No check-ins configured
              </Body>
            )}
          </CardGroup>
        )}
      </Loaded>
    </View>
  );
}

/**
 * `hidden` only makes the progress transparent, so it still takes up its place in the row. The
 * `minHeight` of the header also holds on days without the Configure button.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  section: { gap: spacing.sm },
  header: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between', minHeight: 32 },
  row: { gap: spacing.sm, minHeight: 52, paddingHorizontal: spacing.m, paddingVertical: spacing.s },
  title: { flex: 1 },
  progress: { alignItems: 'center', flexDirection: 'row', gap: spacing.sm },
  hidden: { opacity: 0 },
  empty: { padding: spacing.m, textAlign: 'center' },
}));
