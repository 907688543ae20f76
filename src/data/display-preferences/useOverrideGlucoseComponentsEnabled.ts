import { usePersistedString } from '@/lib/persisted-state/usePersistedString';

/** When Today shows its glucose chart: "on" always, "auto" while there is measured glucose, anything else never. */
export const useOverrideGlucoseComponentsEnabled = () =>
  usePersistedString('control-glucose-display-mode', 'auto');
