import { useCallback } from 'react';

import { queryClient } from '@/data/backend/queryClient';

import { ME_QUERY_KEY } from './getMe';

/** Asks for the member again wherever a screen shows them. */
export const useRefetchMe = () =>
  useCallback(() => queryClient.invalidateQueries({ queryKey: ME_QUERY_KEY }), []);
