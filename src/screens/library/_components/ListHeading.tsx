/*
 * Shows a list's title as small, muted text that screen readers announce as a header.
 */
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Subhead } from '@/design-system/typography/Subhead';

export function ListHeading({ title }: { title: string }) {
  const styles = createStyles(useTheme());
  return (
    <Subhead accessibilityRole="header" color="tertiary" style={styles.heading}>
      {title}
    </Subhead>
  );
}

/**
 * The horizontal padding comes from the theme's spacing, the vertical one is fixed.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  heading: { paddingHorizontal: spacing.m, paddingVertical: 8 },
}));
