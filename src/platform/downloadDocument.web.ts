import type * as phone from './downloadDocument';

/** The browser keeps it with its own downloads, and says so itself. */
export const downloadDocument: typeof phone.downloadDocument = async (address, name) => {
  const answer = await fetch(address);
  if (!answer.ok) throw new Error(`The server answered ${answer.status}`);
  const link = document.createElement('a');
  link.href = URL.createObjectURL(await answer.blob());
  link.download = name;
  link.click();
  URL.revokeObjectURL(link.href);
  return false;
};
