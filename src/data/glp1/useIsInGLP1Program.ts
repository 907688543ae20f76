import { GLP1_PROGRAM_TYPE } from '@/data/programs/programTypes';
import { useActiveProgram } from '@/data/programs/useActiveProgram';
import { useFeatureFlag } from '@/lib/feature-flags/useFeatureFlag';

/** Whether the member follows the GLP-1 program and may see its own screens. */
export function useIsInGLP1Program(): boolean {
  const isEnabled = useFeatureFlag('glp1-program-enabled') === true;
  const programType = useActiveProgram().data?.programType;
  return isEnabled && programType === GLP1_PROGRAM_TYPE;
}
