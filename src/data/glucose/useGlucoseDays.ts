/*
 * Asks the backend for the count through Apollo, showing a cached answer first while a fresh one
 * is fetched.
 */
import { useQuery } from '@apollo/client/react';
import { useEffect } from 'react';

import { formatDate } from '@/lib/dateHelper/formatDate';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';

import { GetNumberOfDaysWithGlucoseDataForUser } from './graphql/GetNumberOfDaysWithGlucoseDataForUser';

/**
 * Cutting the time off keeps the variables equal for different moments of one day, so a new Date
 * does not cause a new request.
 */
const toDay = (date: Date) => formatDate(date, 'yyyy-MM-dd');

/** On how many days of the range the member has glucose data; 0 until that is known. */
export function useGlucoseDays(startDate: Date, endDate: Date): number {
  const { data, error } = useQuery(GetNumberOfDaysWithGlucoseDataForUser, {
    variables: { startDate: toDay(startDate), endDate: toDay(endDate) },
    fetchPolicy: 'cache-and-network',
  });
  // Reports once per error object, not on every render.
  useEffect(() => {
    if (error) sendErrorReport(error, 'useGlucoseDays');
  }, [error]);
  return data?.getNumberOfDaysWithGlucoseDataForUser ?? 0;
}
