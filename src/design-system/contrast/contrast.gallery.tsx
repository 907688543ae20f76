/*
 * Shows the text colours of the current theme on their grounds, each with its contrast, so that
 * weak pairs stand out. `getTextUses` lists the pairs, `getContrast` works out the figure, and
 * `Use` draws a row from them.
 */
import { StyleSheet, View } from 'react-native';

import { Sample } from '@/design-system/gallery/Sample';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Footnote } from '@/design-system/typography/Footnote';
import { FootnoteStrong } from '@/design-system/typography/FootnoteStrong';

import { getContrast } from './getContrast';
import { getTextUses, type TextUse } from './getTextUses';

function Use({ name, text, layers, needed }: TextUse) {
  const contrast = getContrast(text, layers);
  // The exact figure is compared, while the row shows one decimal: 4.46 falls short of 4.5 and
  // reads "4.5 of 4.5".
  const falls = contrast < needed;
  // The layers are stacked in the order of the list, the lowest first, so translucent ones blend
  // here as they do in `getContrast`.
  return (
    <View style={styles.use}>
      <View style={styles.ground}>
        {layers.map((backgroundColor, index) => (
          <View key={index} style={[StyleSheet.absoluteFill, { backgroundColor }]} />
        ))}
        <Body style={{ color: text }}>Aa</Body>
      </View>
      <Footnote style={styles.name}>{name}</Footnote>
      <FootnoteStrong color={falls ? 'warning' : 'secondary'} style={styles.figure}>
        {falls ? `${contrast.toFixed(1)} of ${needed}` : contrast.toFixed(1)}
      </FootnoteStrong>
    </View>
  );
}

export function ContrastGallery() {
  // Names serve as keys, so no two uses may share one.
  const uses = getTextUses(useTheme());
  return (
    <Sample name="4.5 is enough; 3 for large texts and glyphs. What falls short keeps its settled colour.">
      {uses.map((use) => (
        <Use {...use} key={use.name} />
      ))}
    </Sample>
  );
}

const styles = StyleSheet.create({
  use: { alignItems: 'center', flexDirection: 'row', gap: 12 },
  ground: {
    alignItems: 'center',
    borderRadius: 8,
    height: 36,
    justifyContent: 'center',
    overflow: 'hidden',
    width: 52,
  },
  name: { flex: 1 },
  figure: { fontVariant: ['tabular-nums'] },
});
