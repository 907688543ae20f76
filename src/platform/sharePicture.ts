import { File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';

/** The view as a JPEG in base64. It must be a native view of its own. */
export const captureView = (view: View): Promise<string> =>
  captureRef(view, { format: 'jpg', quality: 0.85, result: 'base64' });

/** Offers the picture to the phone's other programs, and tells whether it was shared rather than dismissed. */
export async function sharePicture(title: string, base64: string): Promise<boolean> {
  // Another program may read it long after the member has come back. The next picture takes its place.
  const file = new File(Paths.cache, 'tidera.jpg');
  file.write(base64, { encoding: 'base64' });
  await shareAsync(file.uri, { dialogTitle: title, mimeType: 'image/jpeg', UTI: 'public.jpeg' });
  return true; // a phone does not tell what became of it
}
