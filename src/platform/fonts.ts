import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import MaterialIcons from '@expo/vector-icons/MaterialIcons';

/** The app's face is built into the phone's app; the glyphs are loaded at the start, for charts draw them as text. */
export function loadFonts(_family: string): void {
  void MaterialIcons.loadFont();
  void MaterialCommunityIcons.loadFont();
}
