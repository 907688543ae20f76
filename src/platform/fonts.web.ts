import { Figtree_400Regular } from '@expo-google-fonts/figtree/400Regular';
import { Figtree_500Medium } from '@expo-google-fonts/figtree/500Medium';
import { Figtree_600SemiBold } from '@expo-google-fonts/figtree/600SemiBold';
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { Asset } from 'expo-asset';

import { EMOJI_FACES } from './emojiFaces.web';

const FACES = { 400: Figtree_400Regular, 500: Figtree_500Medium, 600: Figtree_600SemiBold };
const LONGEST_WAIT_MS = 1000;

const urlOf = (file: number) => `url(${Asset.fromModule(file).uri})`;

/** Registers the face's three weights under one name. Until it is there the page stays blank, a second at the most. */
export function loadFonts(family: string): void {
  const app = document.getElementById('root');
  const show = () => app?.style.removeProperty('visibility');
  app?.style.setProperty('visibility', 'hidden');
  // The windows that this layer draws take it from the page.
  document.documentElement.style.fontFamily = `"${family}"`;
  setTimeout(show, LONGEST_WAIT_MS);

  const faces = Object.entries(FACES).map(([weight, file]) => new FontFace(family, urlOf(file), { weight }));
  // Under the same name and weights, so that a text with emoji needs no other style. Asking for the emoji that the
  // system may have, local("…"), would cost the first frame more than all its other texts.
  const emoji = Object.keys(FACES).flatMap((weight) =>
    EMOJI_FACES.map(({ file, unicodeRange }) => new FontFace(family, urlOf(file), { unicodeRange, weight })),
  );
  [...faces, ...emoji].forEach((face) => document.fonts.add(face));
  Promise.all(faces.map((face) => face.load())).then(show, show);

  void MaterialIcons.loadFont();
  void MaterialCommunityIcons.loadFont();
}
