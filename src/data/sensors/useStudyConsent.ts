import { useQuery } from '@apollo/client/react';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';

import { logger } from '@/lib/instrumentation/logger';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';

import { GetConsent } from './graphql/GetConsent';

const STUDY = { identifier: 'QX-001' };

/** Whether the member takes part in the study through which readings come live. Without an answer nobody is held up. */
export function useStudyConsent(required: boolean): boolean {
  const { data, refetch } = useQuery(GetConsent, { variables: { input: STUDY } });
  useFocusEffect(
    useCallback(() => {
      refetch().catch((error: unknown) => sendErrorReport(error, 'OnboardingDexcomG6'));
    }, [refetch]),
  );
  const hasAnswer = Boolean(data);
  useEffect(() => {
    if (!hasAnswer)
      logger.warn('OnboardingDexcomG6 - GET_CONSENT_STATUS data undefined - assuming true', {
        ...STUDY,
        required,
      });
  }, [hasAnswer, required]);
  return data?.hasConsented?.hasConsented ?? true;
}
