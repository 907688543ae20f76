import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useFonts } from 'expo-font';

/** Whether a drawing can write glyphs as text. Without the fonts it would show boxes. */
export function useGlyphsAreLoaded(): boolean {
  const [areLoaded] = useFonts({ ...MaterialIcons.font, ...MaterialCommunityIcons.font });
  return areLoaded;
}
