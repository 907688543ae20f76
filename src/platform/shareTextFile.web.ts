import { offerFile } from './offerFile';
import type * as phone from './shareTextFile';

export const shareTextFile: typeof phone.shareTextFile = ({ name, text, type }) =>
  offerFile(new File([text], name, { type }));
