import { createContext, use } from 'react';

interface MemberGlucoseStatus {
  /** A reading came within the last two hours. */
  hasActiveGlucose: boolean;
  hadGlucose: boolean;
}

interface Question extends Partial<MemberGlucoseStatus> {
  /** False asks whether what is expected does not hold. */
  include?: boolean;
  mode?: 'every' | 'some';
}

export const MemberGlucoseStatusContext = createContext<MemberGlucoseStatus | null>(null);

function useStatus(hook: string): MemberGlucoseStatus {
  const status = use(MemberGlucoseStatusContext);
  if (!status) throw new Error(`${hook} must be used within a MemberGlucoseStatusProvider`);
  return status;
}

export const useMemberGlucoseStatusValues = () => useStatus('useMemberGlucoseStatusValues');

/** Whether what is expected holds: all of it, or some with mode "some". */
export function useMemberGlucoseStatus(question: Question): boolean {
  const status = useStatus('useMemberGlucoseStatus');
  const { include = true, mode = 'every' } = question;
  const answers = (['hasActiveGlucose', 'hadGlucose'] as const)
    .filter((fact) => question[fact] !== undefined)
    .map((fact) => (question[fact] === status[fact]) === include);
  return mode === 'every' ? answers.every(Boolean) : answers.some(Boolean);
}
