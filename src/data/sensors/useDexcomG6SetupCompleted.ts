import { useLazyQuery } from '@apollo/client/react';
import { Image } from 'expo-image';
import { useEffect, useRef } from 'react';

import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';

import { ALL_IMAGES } from './dexcomSetupImages';
import { GetNeedsDexcomAuthorization } from './graphql/GetNeedsDexcomAuthorization';
import { useIsDexcomG6Sensor } from './useMatchCurrentSensorConfiguration';

/** Whether a member with a Dexcom G6 has set it up. It counts as done until the backend says otherwise. */
export function useDexcomG6SetupCompleted(autoFetch = true) {
  const isG6 = useIsDexcomG6Sensor();
  const [getDexcomSetupCompleted, { data, error, loading }] = useLazyQuery(GetNeedsDexcomAuthorization, {
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
  });
  useEffect(() => {
    if (autoFetch && isG6) void getDexcomSetupCompleted();
  }, [autoFetch, getDexcomSetupCompleted, isG6]);
  useEffect(() => {
    if (error) sendErrorReport(error, 'useDexcomG6SetupCompleted');
  }, [error]);

  const isDexcomSetupCompleted = !(isG6 && !error && data?.me?.showDexcomSetupPrompt);
  const hasPrefetched = useRef(false);
  useEffect(() => {
    if (isDexcomSetupCompleted || hasPrefetched.current) return;
    hasPrefetched.current = true;
    // A picture that does not come now is loaded with its page.
    Image.prefetch(Object.values(ALL_IMAGES)).catch(() => undefined);
  }, [isDexcomSetupCompleted]);
  return { getDexcomSetupCompleted, loading, isDexcomSetupCompleted };
}
