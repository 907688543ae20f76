import { useNavigation } from '@react-navigation/native';

import { useGetAllDefaultCheckInConfigurations } from '@/data/check-ins/useCheckInConfigurations';
import type { GLP1BehaviorKind } from '@/data/glp1/GLP1AdherenceSummary';
import { isGLP1Medication } from '@/data/glp1/useGLP1SymptomContext';
import type { GLP1TodaySummaryData } from '@/data/glp1/useGLP1TodaySummary';
import { CheckInType } from '@/data/gql/enums';
import { getTimeOnDay } from '@/lib/dateHelper/getTimeOnDay';
import { useNavigateToLogging } from '@/navigation/core/useNavigateToLogging';

import { useDoseLogging } from './useDoseLogging';
import { useWeighIn } from './useWeighIn';

/** Leads to where the member logs a dose, a weigh-in or a meal, and to where she sets up doses and weigh-ins. */
export function useTreatmentLogging(today: string, onLogged: () => void) {
  const { navigate } = useNavigation();
  const navigateToLogging = useNavigateToLogging();
  const { data: checkInsOnOffer } = useGetAllDefaultCheckInConfigurations();
  const { logDose, sheet: doseSheet } = useDoseLogging(today, onLogged);
  const weighIn = useWeighIn(today, onLogged);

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
  return { log, logDose, setUp, takeNextStep, doseSheet, weighInSheet: weighIn.sheet };
}
