import { useAutoSignOut } from '@/data/session/useAutoSignOut';

/** What runs beside the screens, whoever is there. */
export function RootEffects() {
  useAutoSignOut();
  return null;
}
