/*
 * Flattens sectioned options into one list and draws it as a card inside a transparent
 * `BottomSheetModal`, with a second card for "Cancel" when `onClose` is given. A press on an entry
 * runs only that option's `action`, so the owner has to turn visibility off itself. The backdrop,
 * the swipe and "Cancel" share `onClose`. Sheet props from the caller are spread last and
 * therefore win over the defaults set here, those two handlers included.
 */
import { Fragment } from 'react';
import { View } from 'react-native';

import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { isValidMaterialIcon } from '@/design-system/icons/isValidMaterialIcon';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { SeparatorWithoutMargin } from '@/design-system/layout/SeparatorWithoutMargin';
import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Caption1 } from '@/design-system/typography/Caption1';
import { Headline } from '@/design-system/typography/Headline';

import { BottomSheetModal, type BottomSheetModalProps } from './BottomSheetModal';

/**
 * One row, or a header with its rows. `value` also serves as the React key and as the end of the
 * button's id, so a header must not share it with a row.
 */
interface MenuOption {
  /** Unique within the menu. */
  value: string;
  /** Stands in place of `value`. */
  title?: string;
  action?: () => void;
  /** A glyph of the Material Icons. */
  icon?: string;
  /**
   * Decides whether `options` is read at all: on a plain row a nested list is ignored.
   */
  isSectionHeader?: boolean;
  /** What stands under a header. */
  options?: MenuOption[];
}

/**
 * `isVisible` and the other sheet props pass straight through. `backgroundColor` does not: it
 * paints the cards, while the sheet behind them stays transparent.
 */
interface MenuModalProps extends BottomSheetModalProps {
  options: readonly MenuOption[];
  /** Adds a "Cancel" below the menu. */
  onClose?: () => void;
}

/**
 * Goes one level deep. A header A with rows a1 and a2, then a header B without rows, gives [A, a1,
 * a2]: B is dropped so that no title stands over nothing.
 */
const flatten = (options: readonly MenuOption[]): MenuOption[] =>
  options.flatMap((option) => {
    if (!option.isSectionHeader) return [option];
    return option.options?.length ? [option, ...option.options] : [];
  });

/** A menu at the bottom of the screen. It stays until `isVisible` turns false. */
export function MenuModal({ options, onClose, backgroundColor, ...sheet }: MenuModalProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const { colors, dark } = theme;
  const { quaternary, secondary } = colors.background;
  const ground = { backgroundColor: backgroundColor ?? (dark ? quaternary : secondary) };
  const entries = flatten(options);
  return (
    <BottomSheetModal
      backdropColor={colors.black + HexOpacity.percent50}
      backgroundColor={colors.transparent}
      onBackdropPress={onClose}
      onSwipeComplete={onClose}
      showTopSwipeBar={false}
      {...sheet}>
      <View style={[styles.card, ground]}>
        {entries.map(({ value, title = value, action, icon, isSectionHeader }, index) => {
          // Undefined for the last entry, which gets no line below it. For [A, a1, a2, B, b1] with
          // headers A and B, lines follow A, a1 and B. None follows a2, because the band above B
          // already parts them.
          const next = entries[index + 1];
          return (
            <Fragment key={value}>
              {isSectionHeader ? (
                <>
                  {index > 0 && <View style={styles.band} />}
                  <Caption1 color="tertiary" style={styles.header}>
                    {title}
                  </Caption1>
                </>
              ) : (
                <OpacityButton
                  activeOpacity={0.7}
                  buttonId={`menuModal.${value}`}
                  onPress={action}
                  style={styles.item}>
                  <Headline style={styles.label}>{title}</Headline>
                  {icon && isValidMaterialIcon(icon) && <TideraIcon color="primary" name={icon} />}
                </OpacityButton>
              )}
              {next && (isSectionHeader || !next.isSectionHeader) && <SeparatorWithoutMargin />}
            </Fragment>
          );
        })}
      </View>
      {onClose && (
        <View style={[styles.card, styles.cancel, ground]}>
          <OpacityButton
            activeOpacity={0.7}
            buttonId="menuModal.cancel"
            onPress={onClose}
            style={styles.item}>
            <Headline style={[styles.label, styles.centred]}>Cancel</Headline>
          </OpacityButton>
        </View>
      )}
    </BottomSheetModal>
  );
}

const createStyles = stylesFromTheme(({ borderRadii, colors, spacing }) => ({
  card: { borderRadius: borderRadii.lg, overflow: 'hidden' },
  cancel: { marginTop: spacing.m },
  band: { backgroundColor: colors.glassDivider, height: 8 },
  header: { paddingHorizontal: 18, paddingVertical: 12 },
  item: { alignItems: 'center', flexDirection: 'row', gap: 12, paddingHorizontal: 18 },
  label: { flex: 1, paddingVertical: 18 },
  centred: { textAlign: 'center' },
}));
