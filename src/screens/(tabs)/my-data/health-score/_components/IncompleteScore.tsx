/*
 * Tells the user that the score of an area is incomplete, shows the message that comes with the
 * area, and offers a button to order a lab test.
 */
import { View } from 'react-native';

import type { LabHealthCategoryScore } from '@/data/health-score/healthScoreRecords';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { TideraText } from '@/design-system/typography/TideraText';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import { useOrderLabs } from '../_data/useOrderLabs';

/** Which markers the area lacks, and the way to a test that has them. */
export function IncompleteScore({
  area: { area, incomplete, incompleteMessage },
}: {
  /**
   * Nothing here checks `incomplete`; the box is drawn for whatever area is passed, so the caller
   * decides when it belongs on the screen. The flag is only sent along with the event.
   */
  area: LabHealthCategoryScore;
}) {
  const styles = createStyles(useTheme());
  const orderLabs = useOrderLabs();
  const order = () => {
    // Captured before ordering starts, so the press is recorded even if `orderLabs` throws. The
    // area goes with it, which tells apart presses from different areas.
    posthogCapture('Health Score - Order Labs Pressed', { area, incomplete });
    orderLabs();
  };
  return (
    <View style={styles.box}>
      <TideraText fontSize={14} fontWeight="600">
        ⚠️ Incomplete Score
      </TideraText>
      <TideraText color="secondary" fontSize={12}>
        {incompleteMessage}
      </TideraText>
      <TideraButton
        buttonId="health-scores.incomplete.order-labs"
        onPress={order}
        size="small"
        style={styles.button}
        title="Get a Comprehensive Panel"
      />
    </View>
  );
}

/**
 * The dark theme tints the same yellow twice, with a weaker opacity for the fill than for the
 * border, so that the edge stays visible. The light theme uses ready-made theme colours instead.
 */
const createStyles = stylesFromTheme(
  ({ borderRadii, colors, dangerouslyUsePaletteColors, dark, spacing }) => {
    const { yellow } = dangerouslyUsePaletteColors;
    return {
      box: {
        backgroundColor: dark ? yellow[200] + HexOpacity.percent12 : colors.background.warning,
        borderColor: dark ? yellow[200] + HexOpacity.percent25 : colors.border,
        borderRadius: borderRadii.lg,
        borderWidth: 1,
        gap: spacing.xs,
        padding: spacing.m,
      },
      button: { marginTop: spacing.s },
    };
  },
);
