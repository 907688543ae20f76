/*
 * Reads the amount of water from a log and gives it in fluid ounces. The payload is checked and
 * its unit brought to one of two spellings before it is converted; a volume found in the title
 * takes the same path. What cannot be read is undefined, and only the total counts it as zero.
 */
import type { UiEntry } from '@/data/entries/UiEntry';
import type { HealthLogPayload } from '@/data/logs/HealthLogPayload';

export interface PersistedWaterVolume {
  volume: number;
  unit: 'fl_oz' | 'mL';
}

const FLUID_OUNCES_PER_ML = 0.034;
const VOLUME_IN_TITLE = /(\d+\.\d+|\d+)\s*(mL|fl_oz|fl oz|floz)/;

/**
 * A missing or empty unit means fluid ounces, while an unknown one such as `cups` makes the volume
 * unreadable.
 */
function readUnit(unit?: string | null): PersistedWaterVolume['unit'] | undefined {
  if (!unit) return 'fl_oz';
  const name = unit.toLowerCase();
  if (name === 'ml') return 'mL';
  return ['fl_oz', 'fl oz', 'oz'].includes(name) ? 'fl_oz' : undefined;
}

export function getPersistedWaterVolume(
  payload?: Pick<HealthLogPayload, 'volume' | 'unit'> | null,
): PersistedWaterVolume | undefined {
  const unit = readUnit(payload?.unit);
  const volume = payload?.volume;
  if (!unit || typeof volume !== 'number' || !Number.isFinite(volume) || volume <= 0) return undefined;
  return { volume, unit };
}

export function getWaterVolumeInFluidOunces(
  payload?: Pick<HealthLogPayload, 'volume' | 'unit'> | null,
): number | undefined {
  const water = getPersistedWaterVolume(payload);
  return water && water.volume * (water.unit === 'mL' ? FLUID_OUNCES_PER_ML : 1);
}

/** Older and imported logs name their volume only in the title: "Water - 12.5 fl oz". */
export function getWaterEntryVolumeInFluidOunces({ payload, title }: UiEntry): number | undefined {
  // A payload volume that is missing, zero or negative gives undefined here, so the title gets its
  // turn.
  const stored = getWaterVolumeInFluidOunces(payload);
  if (stored !== undefined) return stored;
  const [, volume, unit] = title?.match(VOLUME_IN_TITLE) ?? [];
  return volume ? getWaterVolumeInFluidOunces({ volume: Number(volume), unit }) : undefined;
}

export const getTotalWaterVolumeInFluidOunces = (entries: readonly UiEntry[]): number =>
  entries.reduce((total, entry) => total + (getWaterEntryVolumeInFluidOunces(entry) ?? 0), 0);
