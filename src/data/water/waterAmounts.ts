export const DEFAULT_WATER_VOLUME_OZ = 8;
export const MAX_WATER_VOLUME_OZ = 256;

/** In fluid ounces. */
export const isValidWaterVolumeOz = (value?: number | null): value is number =>
  typeof value === 'number' && Number.isFinite(value) && value > 0 && value <= MAX_WATER_VOLUME_OZ;

/** What the amount begins with: that of the log to edit, else what the member drank last. */
export const getInitialWaterVolumeOz = (routeVolume?: number | null, lastVolume?: number | null): number =>
  routeVolume ?? (isValidWaterVolumeOz(lastVolume) ? lastVolume : DEFAULT_WATER_VOLUME_OZ);
