/*
 * Fills the settings store from four queries: the active program, that program's defaults, all
 * defaults and the member's own configuration. Once all have brought their data, an effect hands
 * them to setCheckInData, which leaves changed entries as they are. The caller gets a ready flag,
 * an error flag that counts only until the store is first filled, and a retry for the four
 * together.
 */
import { useEffect } from 'react';

import { useActiveProgram } from '@/data/programs/useActiveProgram';

import { setCheckInData, useCheckInConfigStore } from './useCheckInConfigStore';
import {
  useGetAllDefaultCheckInConfigurations,
  useGetDefaultCheckInConfiguration,
  useGetUserCheckInConfiguration,
} from './useCheckInConfigurations';

/** Keeps the store at what the backend has, under what the member is changing. */
export function useCheckInConfigInit() {
  const program = useActiveProgram();
  const ofProgram = useGetDefaultCheckInConfiguration(program.data?.programType);
  const defaults = useGetAllDefaultCheckInConfigurations();
  const ofMember = useGetUserCheckInConfiguration();
  const { isDirty, isInitialized } = useCheckInConfigStore();

  const { data: programList } = ofProgram;
  const isProgramKnown = program.isSuccess && ofProgram.isSuccess;
  const { data: defaultList } = defaults;
  const { data: memberList } = ofMember;
  useEffect(() => {
    // An empty list passes, so a member without check-ins gets an initialized store too.
    if (!isProgramKnown || !defaultList || !memberList) return;
    setCheckInData(programList ?? [], defaultList, memberList);
    // Changes that were given up go back.
  }, [defaultList, isDirty, isProgramKnown, memberList, programList]);

  return {
    isInitialized,
    hasError: !isInitialized && [program, ofProgram, defaults, ofMember].some(({ isError }) => isError),
    retry: () => void Promise.all([program, ofProgram, defaults, ofMember].map(({ refetch }) => refetch())),
  };
}
