/*
 * Builds the labelled rows that tell a reader which app build, phone model and Android version are
 * in use.
 */
import { buildNumber, version } from '@/platform/appVersion';
import { deviceModel, systemVersion } from '@/platform/device';

export interface DeviceSummaryRow {
  label: string;
  value: string;
}

export const getDeviceSummary = (): DeviceSummaryRow[] => [
  { label: 'App', value: `${version} (${buildNumber})` },
  { label: 'Device', value: `${deviceModel} · Android ${systemVersion}` },
];
