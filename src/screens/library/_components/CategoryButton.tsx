/*
 * Draws a category as a pressable tile, just under half the screen wide, tinted with the colour of
 * its group.
 */
import { Layout } from '@/constants/Layout';
import { GlassBorder } from '@/design-system/cards/GlassBorder';
import { PressableWithHighlight } from '@/design-system/press/PressableWithHighlight';
import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Headline } from '@/design-system/typography/Headline';

interface CategoryButtonProps {
  /**
   * Serves as the visible text and as part of the pressable's id.
   */
  label: string;
  onPress: () => void;
  /** The colour of its group. */
  color: string;
}

/**
 * Computed once, when the module loads. On a screen 390 wide it gives 195 - 24 = 171, which leaves
 * 48 for margins and the gap between two tiles.
 */
const WIDTH = Layout.screen.width / 2 - 24;

/**
 * The opacity is appended to the colour as text, so color must be a hex value without an alpha
 * part of its own.
 */
export function CategoryButton({ color, label, onPress }: CategoryButtonProps) {
  const styles = createStyles(useTheme());
  return (
    <PressableWithHighlight onPress={onPress} pressableId={`library.category.${label}`} style={styles.tile}>
      <GlassBorder
        borderRadius={12}
        style={[styles.button, { backgroundColor: color + HexOpacity.percent25 }]}>
        <Headline maxFontSizeMultiplier={1} numberOfLines={2} style={styles.label}>
          {label}
        </Headline>
      </GlassBorder>
    </PressableWithHighlight>
  );
}

const createStyles = stylesFromTheme(() => ({
  // As high as its neighbour, whose name may take two lines.
  tile: { borderRadius: 12, flexGrow: 1, maxWidth: WIDTH, width: WIDTH },
  button: {
    flexGrow: 1,
    justifyContent: 'center',
    minHeight: 44,
    paddingHorizontal: 8,
    paddingVertical: 10,
  },
  label: { textAlign: 'center' },
}));
