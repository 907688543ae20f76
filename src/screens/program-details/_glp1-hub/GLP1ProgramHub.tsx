/*
 * Lays out the hub and joins the hooks that feed it. The profile and the adherence summary go into
 * useNextDose, whose result decides which of the two dose cards can show; useTreatmentLogging
 * supplies the handlers that log or set up something, together with the state of the dose and
 * weigh-in sheets mounted at the bottom. Changes to the treatment are followed by
 * refreshSummaries, which also runs whenever the screen gains focus. Two dates live side by side:
 * today drives the doses and the logging, while selectedDate reaches just the calendar button, the
 * habit loops and the check-ins.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useState } from 'react';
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
import { getDueGLP1DoseDate, getLatestMissedGLP1DoseDate } from '@/data/glp1/glp1OccurrenceTrack';
import { shouldShowGLP1MedicationDetails } from '@/data/glp1/treatmentStates';
import { useGLP1AdherenceSummary } from '@/data/glp1/useGLP1AdherenceSummary';
import { useGLP1ProgramProfile } from '@/data/glp1/useGLP1ProgramProfile';
import type { ActiveProgram } from '@/data/programs/useActiveProgram';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Title3 } from '@/design-system/typography/Title3';
import { useOpening } from '@/lib/hooks/useOpening';
import { useTodaysDateStr } from '@/lib/hooks/useTodaysDateStr';

import { ProgramMetricsSection } from '../_components/ProgramMetricsSection';
import { GLP1AdherenceCardContent } from './adherence/GLP1AdherenceCardContent';
import { GLP1CompactDoseRow } from './GLP1CompactDoseRow';
import { GLP1ProminentDoseCard } from './GLP1ProminentDoseCard';
import { GLP1StatusSection } from './GLP1StatusSection';
import { GLP1TodaySummary } from './GLP1TodaySummary';
import { JourneyHeader } from './JourneyHeader';
import { ThisWeekSection } from './ThisWeekSection';
import { useNextDose } from './useNextDose';
import { refreshSummaries, useReevaluation } from './useReevaluation';
import { useTreatmentLogging } from './useTreatmentLogging';

interface GLP1ProgramHubProps {
  activeProgram: ActiveProgram | null;
  isActiveProgramLoading: boolean;
  /** "yyyy-MM-dd" */
  selectedDate: string;
  /**
   * The hub doesn't store the picked day: the parent must pass it back as selectedDate for the
   * habit loops and check-ins to follow.
   */
  onDateSelected: (date: string) => void;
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
  // Only decides whether the today summary shows its link to the guide; useShowAssistant runs
  // either way, as a hook must.
  const isGuideAvailable = useTideraGuideButtonEnabled();
  useShowAssistant({ screen: 'glp1_program', title: 'GLP-1 Program' }, { showOnMount: false });
  // The rest object keeps the query's own fields, isLoading, isError and refetch. An error counts
  // for the header only while there is no profile, so a failed refetch doesn't hide one that is
  // still held.
  const { profile, setTreatmentState, ...profileQuery } = useGLP1ProgramProfile();
  // refetch is taken out because the adherence card wants it as onRetry; what remains in
  // summaryState is spread into that card.
  const { summary, refetch, ...summaryState } = useGLP1AdherenceSummary();
  const today = useTodaysDateStr();
  // isDoseDay adds 'medication_doses' to the kinds the adherence card may log; isProminent chooses
  // between the two dose cards. A missing nextDose shows neither.
  const { isDoseDay, isProminent, nextDose } = useNextDose(today, summary, profile);
  const reevaluation = useReevaluation();
  // Must come after useReevaluation, whose start it receives. The today summary gets
  // isReevaluating from the same object and swaps its text for placeholders meanwhile.
  const { doseSheet, weighInSheet, ...logging } = useTreatmentLogging(today, reevaluation.start);
  // Opened by pressing the stage in the header. GLP1StatusSection mounts a picker of its own, so
  // the two open independently.
  const [isChoosingStage, setIsChoosingStage] = useState(false);
  const symptomLog = useOpening();
  // Meals are logged on other screens.
  useFocusEffect(useCallback(refreshSummaries, []));

  // Shared by both dose cards, so Edit does the same in either.
  const editSchedule = () => logging.setUp('medication_doses');
  // Without a profile the doses count as relevant, so a dose card isn't held back while the
  // profile loads or after it fails. Once loaded, the treatment state decides: a state for which
  // shouldShowGLP1MedicationDetails returns false hides the card even when nextDose exists.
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
        onGuidePress={() => useAssistantStore.getState().openModal()}
        onNextStepPress={logging.takeNextStep}
        profile={profile}
      />
      {nextDose &&
        hasDoses &&
        (isProminent ? (
          <GLP1ProminentDoseCard
            nextDose={nextDose}
            onEditSchedule={editSchedule}
            onLogDose={() => logging.logDose(nextDose.scheduledDate)}
          />
        ) : (
          <GLP1CompactDoseRow nextDose={nextDose} onEditSchedule={editSchedule} />
        ))}
      <GLP1AdherenceCardContent
        {...summaryState}
        loggableKinds={
          isDoseDay ? ['food_logging', 'weigh_ins', 'medication_doses'] : ['food_logging', 'weigh_ins']
        }
        missedDoseDate={getLatestMissedGLP1DoseDate(summary?.behaviors ?? [])}
        onLogBehavior={(kind) => logging.log(kind, getDueGLP1DoseDate(summary?.behaviors ?? []) ?? today)}
        onLogMissedDose={logging.logDose}
        onLogSymptom={() => symptomLog.open()}
        onRetry={() => void refetch()}
        onSetUpBehavior={logging.setUp}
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
      <ProgramsWeightCheckInModal {...weighInSheet} />
      <GLP1SymptomLogSheet isVisible={symptomLog.isOpen} onDismiss={symptomLog.close} />
    </View>
  );
}

/**
 * The gap spaces the sections evenly; dailyHeader adds a little on top to set off the part that
 * follows the chosen date.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  hub: { gap: spacing.m },
  dailyHeader: { alignItems: 'center', flexDirection: 'row', gap: spacing.s, marginTop: spacing.s },
  dailyTitle: { flex: 1 },
}));
