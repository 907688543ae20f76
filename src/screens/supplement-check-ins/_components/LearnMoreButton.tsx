/*
 * Shows a small link to a supplement's guide and opens it in the browser. The address is looked up
 * from the supplement on each render, and without one the component draws nothing, so parents can
 * place it without checking first. A press is reported before the browser is asked to open.
 */
import { View } from 'react-native';

import { openWebUrlInBrowser } from '@/components/web-page/openWebUrlInBrowser';
import { GlassBorder } from '@/design-system/cards/GlassBorder';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { Control } from '@/design-system/press/Control';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Footnote } from '@/design-system/typography/Footnote';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import { getLearnMoreUrl } from '../_utils/supplementGuides';

interface LearnMoreButtonProps {
  buttonId?: string;
  /** By its kind, else by its name. */
  supplement: string | null;
  /**
   * The last part of the reported event name, which lets the card and the review item be told
   * apart.
   */
  event: string;
}

/** Opens the guide to a supplement, if there is one. */
export function LearnMoreButton({ buttonId, event, supplement }: LearnMoreButtonProps) {
  // Kept whole because the browser call needs it as well as the styles.
  const theme = useTheme();
  const styles = createStyles(theme);
  const url = getLearnMoreUrl(supplement);
  // Returning null also leaves out the outer view, so its top margin takes no room in the parent.
  if (!url) return null;
  const open = () => {
    posthogCapture(`Supplement Onboarding - ${event}`, { supplement });
    // Opening is asynchronous. A rejection goes to the error report and the member sees no message
    // from here.
    openWebUrlInBrowser(url, theme).catch((error) => sendErrorReport(error, 'LearnMoreButton'));
  };
  return (
    <View style={styles.place}>
      <GlassBorder borderRadius={16}>
        <Control accessibilityRole="link" elementId={buttonId} hitSlop={6} onPress={open}>
          <View style={styles.pill}>
            <Footnote color="secondary">Learn more</Footnote>
            <TideraIcon color="secondary" name="open-in-new" size={14} />
          </View>
        </Control>
      </GlassBorder>
    </View>
  );
}

/**
 * Aligning to the start keeps the pill as wide as its content instead of stretching it across the
 * parent.
 */
const createStyles = stylesFromTheme(({ colors, dark, spacing }) => ({
  place: { alignItems: 'flex-start', marginTop: spacing.xs },
  pill: {
    alignItems: 'center',
    backgroundColor: dark ? colors.background.glass : colors.background.tertiary,
    flexDirection: 'row',
    gap: spacing.xs,
    minHeight: 32,
    paddingHorizontal: spacing.sm,
  },
}));
