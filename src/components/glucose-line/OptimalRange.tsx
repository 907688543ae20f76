/*
 * Lays a band 120 high across its container, 20 above the lower edge, with a flexible track on the
 * left and the two-line label on the right. The track draws nothing itself. Its layout event tells
 * the caller how much room is left beside the label, whatever width the words take.
 */
import { type LayoutChangeEvent, View } from 'react-native';

import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';

/** Where glucose should stay. The line runs over the track and leaves the words free. */
export function OptimalRange({ onTrackLayout }: { onTrackLayout: (event: LayoutChangeEvent) => void }) {
  const styles = createStyles(useTheme());
  return (
    <View style={styles.band}>
      <View onLayout={onTrackLayout} style={styles.track} />
      <Callout color="secondary" fontWeight="600" maxFontSizeMultiplier={1.2} style={styles.label}>
        {'Optimal\nRange'}
      </Callout>
    </View>
  );
}

const createStyles = stylesFromTheme(({ colors }) => ({
  band: {
    alignItems: 'center',
    backgroundColor: colors.divider,
    bottom: 20,
    flexDirection: 'row',
    height: 120,
    position: 'absolute',
    width: '100%',
  },
  track: { flex: 1 },
  label: { marginHorizontal: 24, textAlign: 'right' },
}));
