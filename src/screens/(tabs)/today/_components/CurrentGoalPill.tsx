import { useNavigation } from '@react-navigation/native';

import { getProgramIcon } from '@/data/programs/programTypes';
import { useActiveProgram } from '@/data/programs/useActiveProgram';
import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { Callout } from '@/design-system/typography/Callout';

import { TodayHeaderPill } from './TodayHeaderPill';

/** Leads to the program that the member follows. */
export function CurrentGoalPill() {
  const { navigate } = useNavigation();
  const { data: program } = useActiveProgram();
  return (
    <TodayHeaderPill onPress={() => navigate('ProgramDetails')} pillId="todayHeader.myProgram">
      <Callout allowFontScaling={false} fontWeight="600">
        My Program
      </Callout>
      <TideraCommunityIcon color="interactiveTint" name={getProgramIcon(program?.programType)} size={20} />
    </TodayHeaderPill>
  );
}
