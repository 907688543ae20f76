import { isProdOrBeta } from '@/constants/environment';
import { answerInTime } from '@/lib/network/answerInTime';
import { fetchWhole } from '@/lib/network/fetchWhole';
import { configuration } from '@/platform/configuration';

import { parseCmsText } from './parseCmsText';

export type StoryParameters = Readonly<{ [name: string]: string | number }>;

const getVersion = () => (isProdOrBeta() ? 'published' : 'draft');
const getToken = () =>
  configuration[isProdOrBeta() ? 'STORYBLOK_PUBLIC_API_KEY' : 'STORYBLOK_PREVIEW_API_KEY'] ?? '';

/** Published content stays as it is for as long as the app runs. */
const published = new Map<string, unknown>();

async function read<Reply>(path: string, parameters: StoryParameters): Promise<Reply> {
  const all = { version: getVersion(), ...parameters };
  const query = new URLSearchParams(Object.entries(all).map(([name, value]) => [name, String(value)]));
  const address = `${configuration.STORYBLOK_URL ?? ''}/${path}?${query.toString()}`;
  const known = published.get(address);
  if (known) return known as Reply;
  const response = await answerInTime(fetchWhole(`${address}&token=${encodeURIComponent(getToken())}`));
  if (!response.ok) throw new Error(`The CMS answered ${response.status}`);
  const reply = parseCmsText<Reply>(await response.text());
  if (all.version === 'published') published.set(address, reply);
  return reply;
}

/** One story of the CMS by its full slug. */
export const getStory = async <Story>(fullSlug: string, parameters: StoryParameters = {}): Promise<Story> =>
  (
    await read<{ story: Story }>(
      `stories/${fullSlug.split('/').map(encodeURIComponent).join('/')}`,
      parameters,
    )
  ).story;

/** The stories of the CMS that fit, page by page; the first one unless another is asked for. */
export const getStories = async <Story>(parameters: StoryParameters): Promise<readonly Story[]> =>
  (await read<{ stories: readonly Story[] }>('stories', parameters)).stories;
