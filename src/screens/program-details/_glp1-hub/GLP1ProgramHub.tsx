import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { View } from 'react-native';

import { CalendarButton } from '@/components/calendar/CalendarButton';
import { CheckInsSection } from '@/components/check-ins/CheckInsSection';
import { GLP1DoseCheckInSheet } from '@/components/glp1/GLP1DoseCheckInSheet';
import { GLP1SymptomLogSheet } from '@/components/glp1/GLP1SymptomLogSheet';
import { GLP1TreatmentStatePicker } from '@/components/glp1/GLP1TreatmentStatePicker';
import { tellIfNotSaved } from '@/components/glp1/tellIfNotSaved';
import { HabitLoopsSection } from '@/components/programs/HabitLoopsSection';
import { ProgramsWeightCheckInModal } from '@/components/weight/ProgramsWeightCheckInModal';
import { useAssistantStore } from '@/data/assistant/useAssistantStore';
import { useShowAssistant } from '@/data/assistant/useShowAssistant';
import { useTideraGuideButtonEnabled } from '@/data/assistant/useTideraGuideButtonEnabled';
import { useGetAllDefaultCheckInConfigurations } from '@/data/check-ins/useCheckInConfigurations';
import type { GLP1BehaviorKind } from '@/data/glp1/GLP1AdherenceSummary';
import { getDueGLP1DoseDate, getLatestMissedGLP1DoseDate } from '@/data/glp1/glp1OccurrenceTrack';
import { shouldShowGLP1MedicationDetails } from '@/data/glp1/treatmentStates';
import { invalidateGLP1AdherenceSummary, useGLP1AdherenceSummary } from '@/data/glp1/useGLP1AdherenceSummary';
import { useGLP1ProgramProfile } from '@/data/glp1/useGLP1ProgramProfile';
import { isGLP1Medication } from '@/data/glp1/useGLP1SymptomContext';
import {
  type GLP1TodaySummaryData,
  invalidateGLP1TodaySummary,
  useGLP1TodaySummary,
} from '@/data/glp1/useGLP1TodaySummary';
import { CheckInType } from '@/data/gql/enums';
import type { ActiveProgram } from '@/data/programs/useActiveProgram';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Title3 } from '@/design-system/typography/Title3';
import { getTimeOnDay } from '@/lib/dateHelper/getTimeOnDay';
import { useOpening } from '@/lib/hooks/useOpening';
import { useTodaysDateStr } from '@/lib/hooks/useTodaysDateStr';
import { useNavigateToLogging } from '@/navigation/core/useNavigateToLogging';

import { ProgramMetricsSection } from '../_components/ProgramMetricsSection';
import { GLP1AdherenceCardContent } from './adherence/GLP1AdherenceCardContent';
import { GLP1CompactDoseRow } from './GLP1CompactDoseRow';
import { GLP1ProminentDoseCard } from './GLP1ProminentDoseCard';
import { GLP1StatusSection } from './GLP1StatusSection';
import { GLP1TodaySummary } from './GLP1TodaySummary';
import { JourneyHeader } from './JourneyHeader';
import { ThisWeekSection } from './ThisWeekSection';
import { useDoseLogging } from './useDoseLogging';
import { useNextDose } from './useNextDose';
import { useWeighIn } from './useWeighIn';

interface GLP1ProgramHubProps {
  activeProgram: ActiveProgram | null;
  isActiveProgramLoading: boolean;
  /** "yyyy-MM-dd" */
  selectedDate: string;
  onDateSelected: (date: string) => void;
}

/** Loads anew what the backend makes of the member's logs. */
function refreshSummaries() {
  invalidateGLP1TodaySummary();
  invalidateGLP1AdherenceSummary();
}

/** The day's summary is made anew from what the member has just logged. */
function useReevaluation() {
  const { isFetching } = useGLP1TodaySummary();
  const [isReevaluating, setIsReevaluating] = useState(false);
  const start = useCallback(() => {
    refreshSummaries();
    setIsReevaluating(true);
  }, []);
  useEffect(() => {
    if (!isFetching) setIsReevaluating(false);
  }, [isFetching]);
  // Without a network nothing is fetched, and nothing to wait for.
  return { isReevaluating: isReevaluating && isFetching, start };
}

/** The program of a member on a GLP-1 medication: today, her doses, her streaks and her treatment. */
export function GLP1ProgramHub({
  activeProgram,
  isActiveProgramLoading,
  selectedDate,
  onDateSelected,
}: GLP1ProgramHubProps) {
  const styles = createStyles(useTheme());
  const { navigate } = useNavigation();
  const navigateToLogging = useNavigateToLogging();
  const isGuideAvailable = useTideraGuideButtonEnabled();
  useShowAssistant({ screen: 'glp1_program', title: 'GLP-1 Program' }, { showOnMount: false });
  const { profile, setTreatmentState, ...profileQuery } = useGLP1ProgramProfile();
  const { summary, refetch, ...summaryState } = useGLP1AdherenceSummary();
  const { data: checkInsOnOffer } = useGetAllDefaultCheckInConfigurations();
  const today = useTodaysDateStr();
  const { isDoseDay, isProminent, nextDose } = useNextDose(today, summary, profile);
  const reevaluation = useReevaluation();
  const { logDose, sheet: doseSheet } = useDoseLogging(today, reevaluation.start);
  const weighIn = useWeighIn(today, reevaluation.start);
  const [isChoosingStage, setIsChoosingStage] = useState(false);
  const symptomLog = useOpening();
  // Meals are logged on other screens.
  useFocusEffect(useCallback(refreshSummaries, []));

  /** The dose is that of the day of which the member has read. Over midnight, or without a network, it may be over. */
  const log = (kind: GLP1BehaviorKind, doseDate: string) => {
    if (kind === 'medication_doses') logDose(doseDate);
    else if (kind === 'weigh_ins') weighIn.open();
    else navigateToLogging({ source: 'check_in_list_item', type: 'FOOD', timestamp: getTimeOnDay(today) });
  };
  const setUp = (kind: GLP1BehaviorKind) => {
    const configured = checkInsOnOffer?.find(({ checkIn }) =>
      kind === 'medication_doses' ? isGLP1Medication(checkIn) : checkIn.type === CheckInType.Weight,
    );
    if (configured)
      navigate('ProgramFlowModal', {
        screen: 'CheckInConfigDetail',
        params: { configId: configured.checkIn.id },
      });
    else navigate('ProgramFlowModal', { screen: 'CheckInsConfiguration' });
  };
  const takeNextStep = ({ actionId, date }: GLP1TodaySummaryData) => {
    if (actionId === 'log_glp1_dose') log('medication_doses', date);
    else log(actionId === 'weigh_in' ? 'weigh_ins' : 'food_logging', date);
  };
  const askGuide = () => useAssistantStore.getState().openModal();

  const doseCard = { nextDose, onEditSchedule: () => setUp('medication_doses') };
  const hasDoses = !profile || shouldShowGLP1MedicationDetails(profile.treatmentState);
  return (
    <View style={styles.hub}>
      <JourneyHeader
        activeProgram={activeProgram}
        isActiveProgramLoading={isActiveProgramLoading}
        isProfileError={profileQuery.isError && !profile}
        isProfileLoading={profileQuery.isLoading}
        onProfileRetry={() => void profileQuery.refetch()}
        onStagePress={() => setIsChoosingStage(true)}
        profile={profile}
      />
      <GLP1TodaySummary
        activeProgram={activeProgram}
        isGuideAvailable={isGuideAvailable}
        isReevaluating={reevaluation.isReevaluating}
        onGuidePress={askGuide}
        onNextStepPress={takeNextStep}
        profile={profile}
      />
      {nextDose &&
        hasDoses &&
        (isProminent ? (
          <GLP1ProminentDoseCard
            {...doseCard}
            nextDose={nextDose}
            onLogDose={() => logDose(nextDose.scheduledDate)}
          />
        ) : (
          <GLP1CompactDoseRow {...doseCard} nextDose={nextDose} />
        ))}
      <GLP1AdherenceCardContent
        {...summaryState}
        loggableKinds={
          isDoseDay ? ['food_logging', 'weigh_ins', 'medication_doses'] : ['food_logging', 'weigh_ins']
        }
        missedDoseDate={getLatestMissedGLP1DoseDate(summary?.behaviors ?? [])}
        onLogBehavior={(kind) => log(kind, getDueGLP1DoseDate(summary?.behaviors ?? []) ?? today)}
        onLogMissedDose={logDose}
        onLogSymptom={() => symptomLog.open()}
        onRetry={() => void refetch()}
        onSetUpBehavior={setUp}
        onViewSymptomHistory={() => navigate('GLP1SymptomHistory')}
        programId={activeProgram?.goal?.id ?? activeProgram?.definition.id ?? ''}
        summary={summary}
      />
      {activeProgram && <ProgramMetricsSection program={activeProgram} variant="glp1" />}
      <ThisWeekSection activeProgram={activeProgram} profile={profile} />
      <View style={styles.dailyHeader}>
        <Title3 accessibilityRole="header" style={styles.dailyTitle}>
          Daily Progress
        </Title3>
        <CalendarButton onDateChange={onDateSelected} selectedDate={selectedDate} />
      </View>
      <HabitLoopsSection selectedDate={selectedDate} />
      <CheckInsSection selectedDate={selectedDate} />
      <GLP1StatusSection onChanged={refreshSummaries} />

      <GLP1TreatmentStatePicker
        isVisible={isChoosingStage}
        onClose={() => setIsChoosingStage(false)}
        onSelectTreatmentState={(state) =>
          void tellIfNotSaved(setTreatmentState(state)).then(refreshSummaries)
        }
        profile={profile}
      />
      <GLP1DoseCheckInSheet
        checkIn={doseSheet.selectedCheckIn}
        isVisible={doseSheet.isSheetVisible}
        onClosed={doseSheet.onSheetClosed}
        onDismiss={doseSheet.closeSheet}
        onWidgetCheckInEvent={doseSheet.onWidgetCheckInEvent}
        responseTimestamp={doseSheet.responseTimestamp}
        retrospectiveDate={doseSheet.retrospectiveDate}
        todayResponses={doseSheet.todayResponses}
      />
      <ProgramsWeightCheckInModal {...weighIn.sheet} />
      <GLP1SymptomLogSheet isVisible={symptomLog.isOpen} onDismiss={symptomLog.close} />
    </View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  hub: { gap: spacing.m },
  dailyHeader: { alignItems: 'center', flexDirection: 'row', gap: spacing.s, marginTop: spacing.s },
  dailyTitle: { flex: 1 },
}));
