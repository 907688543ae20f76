import { useEffect } from 'react';

import { useActiveProgram } from '@/data/programs/useActiveProgram';

import {
  useGetAllDefaultCheckInConfigurations,
  useGetDefaultCheckInConfiguration,
  useGetUserCheckInConfiguration,
} from './useCheckInConfigurations';
import { setCheckInData, useCheckInConfigStore } from './useCheckInConfigStore';

/** Fills the store with what the backend has, unless the member is changing it. */
export function useCheckInConfigInit() {
  const { data: program } = useActiveProgram();
  const ofProgram = useGetDefaultCheckInConfiguration(program?.programType);
  const defaults = useGetAllDefaultCheckInConfigurations();
  const ofMember = useGetUserCheckInConfiguration();
  const { isDirty, isInitialized } = useCheckInConfigStore();

  const { data: programList, isLoading: isProgramLoading } = ofProgram;
  const { data: defaultList } = defaults;
  const { data: memberList } = ofMember;
  useEffect(() => {
    // A store that lacks one of the lists would switch check-ins off when it is saved.
    if (isProgramLoading || !defaultList || !memberList || isDirty) return;
    setCheckInData(programList ?? [], defaultList, memberList);
  }, [defaultList, isDirty, isProgramLoading, memberList, programList]);

  return {
    isInitialized,
    hasError: !isInitialized && (defaults.isError || ofMember.isError),
    retry: () => void Promise.all([defaults.refetch(), ofMember.refetch()]),
  };
}
