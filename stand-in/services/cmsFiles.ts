import { drawCmsPicture } from '../sample/cmsPictures';
import type { CreateService } from '../service';

/** The pictures of the CMS and of the blog. */
export const cmsFiles: CreateService =
  () =>
  ({ method, path }) => {
    if (method !== 'GET' || !/^\/(cms-files|blog\/posts)\/.+\.(jpg|png)/.test(path)) return undefined;
    const name = path.match(/([^/]+)\.(jpg|png)/)?.[1] ?? '';
    const size = path.match(/\/(\d+x\d+)\//)?.[1] ?? '';
    return {
      name: 'GET picture of the CMS',
      answer: () => ({ type: 'image/svg+xml', body: drawCmsPicture(name, size) }),
    };
  };
