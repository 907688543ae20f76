/*
 * Two remembered yes-or-no answers about the health permissions, kept as getter and setter pairs
 * under separate keys.
 */
import { rememberedJsonAsync } from '@/lib/storage/rememberedValues';

export const [getHealthPermissionsShown, setHealthPermissionsShown] =
  rememberedJsonAsync<boolean>('HEALTH_PERMISSIONS_SHOWN');
export const [getHealthPermissionsGiven, setHealthPermissionsGiven] =
  rememberedJsonAsync<boolean>('HEALTH_PERMISSIONS_GIVEN');
