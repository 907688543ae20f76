/*
 * Both clean-ups resolve at once and remove nothing.
 */
import type * as phone from '../src/platform/memberFiles';

export const dropMemberFiles: typeof phone.dropMemberFiles = async () => {};
export const dropWebData: typeof phone.dropWebData = async () => {};
