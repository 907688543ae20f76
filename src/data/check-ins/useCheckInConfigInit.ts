import { useEffect } from 'react';

import { useActiveProgram } from '@/data/programs/useActiveProgram';

import {
  useGetAllDefaultCheckInConfigurations,
  useGetDefaultCheckInConfiguration,
  useGetUserCheckInConfiguration,
} from './useCheckInConfigurations';
import { setCheckInData, useCheckInConfigStore } from './useCheckInConfigStore';

/** Keeps the store at what the backend has, under what the member is changing. */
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
    if (isProgramLoading || !defaultList || !memberList) return;
    setCheckInData(programList ?? [], defaultList, memberList);
    // Changes that were given up go back.
  }, [defaultList, isDirty, isProgramLoading, memberList, programList]);

  return {
    isInitialized,
    hasError: !isInitialized && (defaults.isError || ofMember.isError),
    retry: () => void Promise.all([defaults.refetch(), ofMember.refetch()]),
  };
}
