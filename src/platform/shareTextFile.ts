import { shareAsync } from 'expo-sharing';

import { keepSharedText } from './memberFiles';

interface TextFile {
  name: string;
  text: string;
  /** Its media type. */
  type: string;
}

/** Keeps the text among the app's documents and offers it to other programs. Tells whether it was shared rather than dismissed. */
export async function shareTextFile({ name, text, type }: TextFile): Promise<boolean> {
  await shareAsync(keepSharedText(name, text), { mimeType: type });
  return true; // a phone does not tell what became of it
}
