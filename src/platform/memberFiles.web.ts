import type * as phone from './memberFiles';

/** A browser gives the app no folders, and keeps its own copies of pictures. */
export const dropMemberFiles: typeof phone.dropMemberFiles = async () => {};
