import { useEffect } from 'react';

import { useMe } from '@/data/user/useMe';
import { updateNutritionixUserId } from '@/lib/food-database/remoteUserId';

/** Tells the food database's client who asks. Without a member its requests wait. */
export function useFoodDatabaseUser(): void {
  const id = useMe().me?.id;
  useEffect(() => updateNutritionixUserId(id ?? 0), [id]);
}
