/*
 * Finds the Material glyph for an SF Symbols name by exact match. A variant needs its own entry:
 * 'checkmark.circle.fill' has one, while 'trash.fill' gives undefined although 'trash' is known,
 * so callers must be ready for no glyph.
 */
import type MaterialIcons from '@expo/vector-icons/MaterialIcons';

/**
 * Checks only the right-hand names. A misspelt glyph does not compile, but a misspelt system name
 * is simply not found.
 */
type Glyph = keyof typeof MaterialIcons.glyphMap;

/**
 * In a Map, unlike a plain object, a name such as 'constructor' finds nothing inherited.
 */
const GLYPHS = new Map<string, Glyph>([
  ['archivebox', 'archive'],
  ['arrow.clockwise', 'refresh'],
  ['arrow.down.right.and.arrow.up.left', 'close-fullscreen'],
  ['arrow.forward', 'arrow-forward'],
  ['arrow.right.arrow.left', 'compare-arrows'],
  ['arrow.up.left.and.arrow.down.right', 'open-in-full'],
  ['arrow.up.right.circle', 'open-in-new'],
  ['checkmark.circle', 'check-circle'],
  ['checkmark.circle.fill', 'check-circle'],
  ['circle', 'radio-button-unchecked'],
  ['clock', 'schedule'],
  ['doc.on.clipboard', 'content-paste'],
  ['doc.on.doc', 'content-copy'],
  ['gearshape', 'settings'],
  ['hand.thumbsdown', 'thumb-down'],
  ['hand.thumbsup', 'thumb-up'],
  ['list.bullet', 'format-list-bulleted'],
  ['nosign', 'block'],
  ['pencil', 'edit'],
  ['person.crop.circle', 'person'],
  ['photo', 'photo'],
  ['questionmark.circle', 'help-outline'],
  ['rectangle.2.swap', 'swap-horiz'],
  ['rectangle.expand.vertical', 'height'],
  ['safari', 'open-in-browser'],
  ['slider.horizontal.3', 'tune'],
  ['testtube.2', 'science'],
  ['trash', 'delete'],
  ['xmark.circle', 'cancel'],
]);

/** Menus name their icons as iOS does. An unknown name has no glyph. */
export const glyphForSystemIcon = (systemIcon: string) => GLYPHS.get(systemIcon);
