/*
 * Draws a section's title with an optional text button, inside a blurred header that may be
 * sticky. The title part is exported by itself, so that the header with the duration picker can
 * show the same title and button in its own layout.
 */
import { memo } from 'react';

import { Layout } from '@/constants/Layout';
import { InlineTextButton } from '@/design-system/buttons/InlineTextButton';
import { BlurSectionHeader } from '@/design-system/lists/BlurSectionHeader';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Headline } from '@/design-system/typography/Headline';

export interface MyDataSectionHeaderProps {
  title?: string;
  /**
   * Needs the action as well: a label without an action, or an action without a label, shows no
   * button.
   */
  rightComponentTitle?: string;
  /** Without it there is no button. */
  rightComponentAction?: () => void;
  isSticky?: boolean;
}

/**
 * Returns a fragment, so the parent must lay its children out in a row; only there does the
 * title's flex push the button to the far end. The font multiplier of 1 keeps both texts from
 * growing with the system's text size.
 */
export function SectionTitle({ title, rightComponentTitle, rightComponentAction }: MyDataSectionHeaderProps) {
  return (
    <>
      <Headline accessibilityRole="header" maxFontSizeMultiplier={1} style={{ flex: 1 }}>
        {title}
      </Headline>
      {rightComponentTitle && rightComponentAction && (
        <InlineTextButton
          buttonId="trendsHome.sectionHeader.actionButton"
          label={rightComponentTitle}
          maxFontSizeMultiplier={1}
          onPress={rightComponentAction}
        />
      )}
    </>
  );
}

/** Names a section of My Data, and leads to all of it. */
export const MyDataSectionHeader = memo(function MyDataSectionHeader({
  isSticky = false,
  ...title
}: MyDataSectionHeaderProps) {
  const styles = createStyles(useTheme());
  return (
    <BlurSectionHeader contentStyle={styles.content} isSticky={isSticky} style={styles.header}>
      <SectionTitle {...title} />
    </BlurSectionHeader>
  );
});

const createStyles = stylesFromTheme(({ colors }) => ({
  content: { paddingHorizontal: Layout.padding.screenHorizontal },
  // The header of the next section slides over it.
  header: { backgroundColor: colors.background.primary },
}));
