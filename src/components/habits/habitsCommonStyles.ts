import { StyleSheet } from 'react-native';

import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';

/** What all screens share on which members choose habits. */
export const habitsCommonStyles = stylesFromTheme(({ borderRadii, colors, dark, spacing }) => ({
  container: { backgroundColor: colors.background.primary, paddingHorizontal: spacing.l },
  selectContainer: { backgroundColor: colors.background.primary, flex: 1 },
  card: dark
    ? { borderColor: colors.transparent, borderWidth: 1, padding: spacing.m }
    : {
        backgroundColor: colors.background.secondary,
        borderColor: colors.border,
        borderRadius: borderRadii.lg,
        borderWidth: StyleSheet.hairlineWidth,
        padding: spacing.m,
      },
  cardSelected: dark
    ? { borderColor: colors.text.interactive + HexOpacity.percent50 }
    : { backgroundColor: colors.background.glass, borderColor: colors.selectedBorder, borderWidth: 1.5 },
  unavailableCard: { opacity: 0.6 },
  cardContent: { alignItems: 'center', flexDirection: 'row', gap: spacing.sm },
  cardLabelContainer: { flex: 1, gap: spacing.xxs },
  cardTexts: { gap: spacing.xxs },
  selectionBelow: { alignItems: 'flex-start', marginTop: spacing.xs },
  centred: { textAlign: 'center' },
  sectionHeaderContainer: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: spacing.l,
  },
  sectionHeader: { flexShrink: 1, marginBottom: spacing.s },
  labelHighlight: { color: colors.text.interactive, fontWeight: '600' },
  boldText: { fontWeight: '600' },
  bannerCard: { alignItems: 'center', gap: spacing.m, marginTop: spacing.m, padding: spacing.m },
  lightBanner: dark
    ? {}
    : {
        backgroundColor: colors.background.positive,
        borderColor: colors.divider,
        borderRadius: borderRadii.lg,
        borderWidth: StyleSheet.hairlineWidth,
      },
  detailsButtonsContainer: {
    borderTopColor: colors.glassDivider,
    borderTopWidth: 1,
    paddingHorizontal: spacing.l,
    paddingTop: spacing.m,
  },
}));
