/*
 * Shows the GLP-1 program strip on Today in one of two forms, picked by the dose state that its
 * parent passes in. On a dose day it pairs the dose detail with a status; on other days it shows
 * an icon and the program week, counted from the start that the profile and the active program
 * yield. While a dose is due, a press asks for the dose sheet through a shared store; otherwise it
 * opens the program details.
 */
import { useNavigation } from '@react-navigation/native';

import { getGLP1BannerDoseDetail, getGLP1DoseFrequencyFromSchedules } from '@/data/glp1/glp1DoseSchedule';
import { getGLP1ProgramWeek, getProgramStart } from '@/data/glp1/glp1ProgramWeek';
import { useGLP1DoseSheetRequestStore } from '@/data/glp1/useGLP1DoseSheetRequestStore';
import { useGLP1ProgramProfile } from '@/data/glp1/useGLP1ProgramProfile';
import type { useTodaysDose } from '@/data/glp1/useTodaysDose';
import { useActiveProgram } from '@/data/programs/useActiveProgram';
import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { Eyebrow } from '@/design-system/typography/Eyebrow';

import { StatusLines } from './StatusLines';
import { StatusStrip } from './StatusStrip';

interface GLP1ProgramStatusBannerProps {
  /**
   * Typed from the hook's return value, so a change to what useTodaysDose returns shows up here at
   * compile time. The hook is imported as a type and has to run in a parent.
   */
  dose: ReturnType<typeof useTodaysDose>;
  onDismiss: () => void;
}

/** Where the member is in the GLP-1 program. On a day with a dose a press asks for it. */
export function GLP1ProgramStatusBanner({ dose, onDismiss }: GLP1ProgramStatusBannerProps) {
  const { navigate } = useNavigation();
  const { profile } = useGLP1ProgramProfile();
  const { data: program } = useActiveProgram();
  const { isDoseDay, isLogged, schedules } = dose;
  // While this is true the strip gets no dismiss handler, so the prompt stays until the dose is
  // logged. After logging, the dose day text remains, but a press navigates and the strip can be
  // dismissed.
  const isDue = isDoseDay && !isLogged;
  return (
    <StatusStrip
      dismissLabel="Dismiss GLP-1 program banner"
      onDismiss={isDue ? undefined : onDismiss}
      onPress={() =>
        isDue ? useGLP1DoseSheetRequestStore.getState().requestOpen() : navigate('ProgramDetails')
      }
      stripId="glp1ProgramStatusBanner">
      {isDoseDay ? (
        <StatusLines
          detail={getGLP1BannerDoseDetail({
            ...profile,
            doseFrequency: getGLP1DoseFrequencyFromSchedules(schedules),
            schedules,
          })}
          status={isLogged ? 'Dose logged ✓' : 'Check in'}
          text="GLP-1 PROGRAM · DOSE DAY"
        />
      ) : (
        <>
          <TideraCommunityIcon color="tertiary" name="needle" size={14} />
          <Eyebrow color="secondary">
            {`GLP-1 PROGRAM · WEEK ${getGLP1ProgramWeek(getProgramStart(profile, program))}`}
          </Eyebrow>
        </>
      )}
    </StatusStrip>
  );
}
