/*
 * Draws the card in which an amount of water is typed or picked. It holds no state: typed text and
 * picked amounts go up through two callbacks, and the parent sends back the new text, its numeric
 * value and whether to show an error. Both ways of entering therefore end in the same field, and
 * the highlight on the quick amounts follows from the value alone.
 */
import { View } from 'react-native';

import { MAX_WATER_VOLUME_OZ } from '@/data/water/waterAmounts';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { Card } from '@/design-system/cards/Card';
import { BaseTideraTextInput } from '@/design-system/inputs/BaseTideraTextInput';
import { SeparatorWithoutMargin } from '@/design-system/layout/SeparatorWithoutMargin';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Footnote } from '@/design-system/typography/Footnote';
import { Headline } from '@/design-system/typography/Headline';

/**
 * In fluid ounces. Each number is also the label, the React key and part of the button's id, so
 * none may occur twice.
 */
const QUICK_AMOUNTS = [8, 12, 16, 24, 32];

interface WaterAmountCardProps {
  /** As the member wrote it. */
  amount: string;
  /** The same as a number. */
  volume: number;
  /**
   * Decided by the parent. It turns the border of the field to the negative colour and shows the
   * permitted range below it.
   */
  hasError: boolean;
  /**
   * Receives the text just as typed, possibly empty or with a comma. The field is controlled, so
   * the parent must return the text as amount or the typing is undone.
   */
  onChangeAmount: (amount: string) => void;
  /**
   * Receives a number and not text, unlike the callback for typing.
   */
  onChooseQuickAmount: (amount: number) => void;
}

/** How much it was: typed, or one of the usual amounts. */
export function WaterAmountCard({
  amount,
  volume,
  hasError,
  onChangeAmount,
  onChooseQuickAmount,
}: WaterAmountCardProps) {
  // The whole theme is kept, as the keyboard's appearance depends on it too and not only the
  // styles.
  const theme = useTheme();
  const styles = createStyles(theme);
  return (
    <Card style={styles.card}>
      <View style={styles.amount}>
        <BaseTideraTextInput
          accessibilityLabel="Water amount in fluid ounces"
          id="LoggingWater.amountInput"
          keyboardAppearance={theme.dark ? 'dark' : 'light'}
          keyboardType="decimal-pad"
          maxFontSizeMultiplier={1.2}
          maxLength={6}
          onChangeText={onChangeAmount}
          selectTextOnFocus
          style={[styles.digits, hasError && styles.wrongDigits]}
          value={amount}
        />
        <Headline color="secondary">fl oz</Headline>
      </View>
      {hasError && (
        <Footnote accessibilityLiveRegion="polite" color="negative" style={styles.problem}>
          {`Enter an amount greater than 0 and no more than ${MAX_WATER_VOLUME_OZ} fl oz.`}
        </Footnote>
      )}
      <SeparatorWithoutMargin />
      <Footnote color="secondary">Quick add</Footnote>
      <View style={styles.quickAmounts}>
        {QUICK_AMOUNTS.map((quickAmount) => {
          // The numeric value is compared, not the text, so "8", "8.0" and "8,0" all mark the
          // button for 8. An amount such as 10 marks none, and neither does NaN, which equals
          // nothing.
          const isSelected = quickAmount === volume;
          return (
            <OpacityButton
              accessibilityLabel={`${quickAmount} fluid ounces`}
              accessibilityState={{ selected: isSelected }}
              buttonId={`LoggingWater.quickAmount.${quickAmount}`}
              containerStyle={styles.quickAmountReach}
              key={quickAmount}
              onPress={() => onChooseQuickAmount(quickAmount)}
              style={[styles.quickAmount, isSelected && styles.selected]}>
              <Headline color={isSelected ? 'interactive' : 'primary'} maxFontSizeMultiplier={1.2}>
                {quickAmount}
              </Headline>
            </OpacityButton>
          );
        })}
      </View>
    </Card>
  );
}

/**
 * The field has a fixed size, which is why its text may grow by 1.2 at most: 40 becomes 48 and
 * still fits the height of 72. The buttons share the row equally through the flex of their
 * containers. "selected" has to follow "quickAmount" in the style array, because it replaces the
 * border colour.
 */
const createStyles = stylesFromTheme(({ borderRadii, colors, spacing }) => ({
  card: { gap: spacing.m, marginVertical: spacing.m, padding: spacing.m },
  amount: { alignItems: 'center', flexDirection: 'row', gap: spacing.s, justifyContent: 'center' },
  digits: {
    borderColor: colors.border,
    borderRadius: borderRadii.mdxl,
    borderWidth: 1,
    color: colors.text.primary,
    fontSize: 40,
    fontWeight: '600',
    height: 72,
    textAlign: 'center',
    width: 160,
  },
  wrongDigits: { borderColor: colors.text.negative },
  problem: { textAlign: 'center' },
  quickAmounts: { flexDirection: 'row', gap: spacing.s },
  quickAmountReach: { flex: 1 },
  quickAmount: {
    alignItems: 'center',
    borderColor: colors.border,
    borderRadius: borderRadii.mdxl,
    borderWidth: 1,
    height: 44,
    justifyContent: 'center',
  },
  selected: { backgroundColor: colors.buttons.tinted.background, borderColor: colors.text.interactive },
}));
