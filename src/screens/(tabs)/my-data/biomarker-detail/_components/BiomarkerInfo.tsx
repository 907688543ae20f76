/*
 * Explains the biomarker with its description and categories and offers a button that opens its
 * guide in the browser. The texts come from the definition that the result carries, so nothing is
 * loaded here.
 */
import { View } from 'react-native';

import { buildBlogUrl, openBlogInBrowser } from '@/components/blog/openBlogInBrowser';
import type { EnrichedBiomarkerResult } from '@/data/labs/labRecords';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { TideraText } from '@/design-system/typography/TideraText';
import { Title3 } from '@/design-system/typography/Title3';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

export function BiomarkerInfo({ biomarker }: { biomarker: EnrichedBiomarkerResult }) {
  const styles = createStyles(useTheme());
  const { definition, displayName: biomarkerName, type: biomarkerType } = biomarker;
  // An empty description gets the general sentence, just like a missing one. Without categories
  // the whole line is left out, and the heading is singular for exactly one.
  const { categories, description } = definition;
  const handleViewGuide = () => {
    // The type becomes part of the guide's name: a type "ldl" would give "guide_to_ldl". A type
    // without a guide of that name has nothing to open, so the two have to match.
    const guide = `guide_to_${biomarkerType}`;
    // Captured before the browser opens, with the URL built from the same name that is opened
    // below.
    posthogCapture('Lab Results - Biomarker Guide Opened', {
      biomarkerType,
      biomarkerName,
      guideUrl: buildBlogUrl(guide),
    });
    // Nothing waits for the browser, so the press handler returns at once.
    void openBlogInBrowser(guide);
  };
  return (
    <View style={styles.info}>
      <Title3 accessibilityRole="header">About this biomarker</Title3>
      <Body color="secondary">
        {description || 'This biomarker provides insights into your metabolic health.'}
      </Body>
      {categories.length > 0 && (
        <Body color="secondary">
          {categories.length === 1 ? 'Category: ' : 'Categories: '}
          <TideraText color="primary" fontWeight="600">
            {categories.join(', ')}
          </TideraText>
        </Body>
      )}
      <TideraButton
        buttonId="biomarkerDetail.viewGuide"
        onPress={handleViewGuide}
        size="medium"
        style={styles.button}
        title="View Guide"
        type="tinted"
      />
    </View>
  );
}

const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  info: { borderTopColor: colors.glassDivider, borderTopWidth: 1, gap: spacing.s, paddingTop: spacing.m },
  button: { marginTop: spacing.s },
}));
