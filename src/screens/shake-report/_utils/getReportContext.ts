/*
 * Gathers the technical facts that go with a shake report from the platform modules, the
 * environment setting and monitoring; the caller adds only the screen's name.
 */
import { TIDERA_ENV } from '@/constants/environment';
import { buildNumber, version } from '@/platform/appVersion';
import { deviceModel, systemVersion } from '@/platform/device';
import { monitoring } from '@/platform/monitoring';
import { scriptUpdates } from '@/platform/scriptUpdates';

/** What the team needs to know of a report beside its words. */
export interface ShakeReportContext {
  screenName: string | null;
  platform: string;
  osVersion: string;
  deviceModel: string;
  appVersion: string;
  buildNumber: string;
  updateId: string | null;
  environment: string | null;
  datadogSessionId: string | null;
}

/**
 * Whatever is missing becomes null, not undefined or empty text. An environment of 'staging' with
 * channel 'beta' gives 'staging / beta', without a channel 'staging', with neither null.
 */
export const getReportContext = async (screenName: string | null): Promise<ShakeReportContext> => ({
  screenName,
  platform: 'Android',
  osVersion: systemVersion,
  deviceModel,
  appVersion: version,
  buildNumber,
  updateId: (!scriptUpdates.isEmbedded && scriptUpdates.updateId) || null,
  environment: [TIDERA_ENV, scriptUpdates.channel].filter(Boolean).join(' / ') || null,
  datadogSessionId: monitoring.getSessionId() ?? null,
});
