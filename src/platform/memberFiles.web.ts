import type * as phone from './memberFiles';

/** A browser gives the app no folders, and keeps its own copies of pictures. */
export const dropMemberFiles: typeof phone.dropMemberFiles = async () => {};

/** Pages of other hosts keep their own, which no page can reach. */
export const dropWebData: typeof phone.dropWebData = async () => {};
