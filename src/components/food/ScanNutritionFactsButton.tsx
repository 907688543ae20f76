/*
 * Stacks the picture of a label above a two-line caption inside one button, so a press on either
 * calls onPress. What happens next is left to the caller, as the button holds no state.
 */
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';

import { NutritionLabelPicture } from './NutritionLabelPicture';

/** Offers to read the nutrients from a package. */
export function ScanNutritionFactsButton({ onPress }: { onPress: () => void }) {
  const styles = createStyles(useTheme());
  return (
    <OpacityButton
      buttonId="ScanNutritionFactsButton"
      containerStyle={styles.button}
      onPress={onPress}
      style={styles.content}>
      <NutritionLabelPicture size={80} />
      <Body color="interactive" fontWeight="700" style={styles.label}>
        {'Scan Nutrition\nFacts Label'}
      </Body>
    </OpacityButton>
  );
}

/**
 * The outer container centres itself in its parent, while the content style centres picture and
 * caption within the button.
 */
const createStyles = stylesFromTheme(() => ({
  button: { alignSelf: 'center', marginTop: 8 },
  content: { alignItems: 'center', gap: 4 },
  label: { textAlign: 'center' },
}));
