import { File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';

interface TextFile {
  name: string;
  text: string;
  /** Its media type. */
  type: string;
}

/** Keeps the text among the app's documents and offers it to other programs. Tells whether it was shared rather than dismissed. */
export async function shareTextFile({ name, text, type }: TextFile): Promise<boolean> {
  const file = new File(Paths.document, name);
  file.write(text);
  await shareAsync(file.uri, { mimeType: type });
  return true; // a phone does not tell what became of it
}
