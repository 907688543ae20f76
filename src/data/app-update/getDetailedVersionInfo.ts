import { buildNumber, version } from '@/platform/appVersion';
import { scriptUpdates } from '@/platform/scriptUpdates';

const SHOP_CHANNELS = ['production', 'release'];
const SHORT_ID_LENGTH = 8;

interface DetailedVersionInfo {
  version: string;
  buildNumber: string;
  /** Where this version comes from, in words. */
  updateInfo: string;
  /** Of a running update that is not meant for everybody. */
  channel?: string;
}

/** Tells the installed app, a trial version and a running update apart. */
export async function getDetailedVersionInfo(): Promise<DetailedVersionInfo> {
  const { channel, isEmbedded, updateId } = scriptUpdates;
  const build = { version, buildNumber };
  if (isEmbedded || !updateId) {
    const isBeta = channel && !SHOP_CHANNELS.includes(channel.toLowerCase());
    return { ...build, updateInfo: isBeta ? 'Beta Version' : 'Play Store Version' };
  }
  const updateInfo = `Installed Update: ${updateId.slice(0, SHORT_ID_LENGTH)}`;
  if (!channel || channel === 'production') return { ...build, updateInfo };
  return { ...build, updateInfo: `${updateInfo} (${channel})`, channel };
}
