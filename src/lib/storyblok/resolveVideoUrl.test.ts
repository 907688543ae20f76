/*
 * Checks how film addresses are rewritten, with expected results built from the table of moved
 * films and the configuration.
 */
import { configuration } from '@/platform/configuration';

import { movedVideos } from './movedVideos';
import { resolveVideoUrl } from './resolveVideoUrl';

/**
 * Takes the first film of the table, whichever it is. An empty table would make this line throw
 * before a test runs.
 */
const [[id, { mp4Name, playbackId }]] = Object.entries(movedVideos) as [
  [string, { playbackId: string; mp4Name: string }],
];
const stream = `${configuration.VIDEO_URL}/${playbackId}`;
const player = `${configuration.VIDEO_PLAYER_URL}/${playbackId}`;

// The last two come back unchanged: film 1 is not in the table, and notvimeo.com is another host.
test.each([
  [`https://vimeo.com/${id}`, player],
  [
    `https://player.vimeo.com/video/${id}?autoplay=1&muted=1&loop=0&h=4`,
    `${player}?autoplay=true&muted=true`,
  ],
  [`https://player.vimeo.com/progressive_redirect/playback/${id}/rendition/720p`, `${stream}/${mp4Name}`],
  [`https://player.vimeo.com/external/${id}.hd.MP4?s=1`, `${stream}/${mp4Name}`],
  [`https://player.vimeo.com/external/${id}.m3u8`, `${stream}.m3u8`],
  ['https://vimeo.com/1', 'https://vimeo.com/1'],
  [`https://notvimeo.com/${id}`, `https://notvimeo.com/${id}`],
])('%s', (address, expected) => expect(resolveVideoUrl(address)).toBe(expected));
