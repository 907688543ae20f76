/*
 * Answers requests for pictures with SVG drawings made from the file name and size in the path,
 * whatever the extension.
 */
import { drawCmsPicture } from '../sample/cmsPictures';
import type { CreateService } from '../service';

const PICTURE = /^\/(cms-files|blog\/posts|images\/mobile)\/.*?([^/]+)\.(jpe?g|png)/;

/** The pictures of the CMS, the blog and the guides. */
export const cmsFiles: CreateService =
  () =>
  ({ method, path }) => {
    const name = path.match(PICTURE)?.[2];
    if (method !== 'GET' || !name) return undefined;
    // A path with /600x400/ gives 600x400, one without a size an empty string.
    const size = path.match(/\/(\d+x\d+)\//)?.[1] ?? '';
    return {
      name: 'GET picture of the CMS',
      answer: () => ({ type: 'image/svg+xml', body: drawCmsPicture(name, size) }),
    };
  };
