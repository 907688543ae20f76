/*
 * Heads one category in the list with its title, an info button if the category has a description,
 * and a count of its markers. Pressing the button hands the whole section to the parent, which can
 * then show the description. The component is memoised, so it skips a render only if the parent
 * keeps the same section object and the same onInfoPress function.
 */
import { memo } from 'react';
import { View } from 'react-native';

import { Layout } from '@/constants/Layout';
import type { BiomarkerStatusFilter } from '@/data/labs/labRecords';
import { InfoButton } from '@/design-system/buttons/InfoButton';
import { BlurSectionHeader } from '@/design-system/lists/BlurSectionHeader';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Footnote } from '@/design-system/typography/Footnote';
import { Title3 } from '@/design-system/typography/Title3';
import { countOf } from '@/lib/plural';

import type { BiomarkerSection } from '../_data/getBiomarkerSections';

interface SectionHeaderProps {
  section: BiomarkerSection;
  activeFilter: BiomarkerStatusFilter;
  isSticky: boolean;
  onInfoPress: (section: BiomarkerSection) => void;
}

/**
 * Under a status filter the count is set against the results that match the search: 3 shown out of
 * 12 gives "3 of " followed by countOf's text for 12. Without such a filter the second number
 * would add nothing. A total of 0 falls back to the number shown.
 */
function countMarkers({ data, totalCount }: BiomarkerSection, filter: BiomarkerStatusFilter): string {
  const count = data.length;
  if (filter === 'all') return countOf(count, 'marker');
  const total = totalCount || count;
  return `${count} of ${countOf(total, 'marker')}`;
}

export const SectionHeader = memo(function SectionHeader({
  section,
  activeFilter,
  isSticky,
  onInfoPress,
}: SectionHeaderProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  // getBiomarkerSections gives an empty title to the section that belongs to no single category.
  // The return has to stay below the hooks, which React needs to run in the same order on each
  // render.
  if (!section.title) return null;
  return (
    <BlurSectionHeader contentStyle={styles.header} isSticky={isSticky}>
      <View style={styles.title}>
        <Title3 accessibilityRole="header" style={styles.text}>
          {section.title}
        </Title3>
        {!!section.categoryDescription && (
          <InfoButton
            accessibilityLabel={`About ${section.title}`}
            buttonId={`category-info-${section.key}`}
            iconProps={{ size: 20, style: { color: theme.colors.text.tertiary } }}
            onPress={() => onInfoPress(section)}
          />
        )}
      </View>
      <Footnote color="secondary">{countMarkers(section, activeFilter)}</Footnote>
    </BlurSectionHeader>
  );
});

const createStyles = stylesFromTheme(({ spacing }) => ({
  header: { paddingHorizontal: Layout.padding.screenHorizontal },
  title: { alignItems: 'center', flex: 1, flexDirection: 'row', gap: spacing.xs, marginRight: spacing.xs },
  text: { flexShrink: 1 },
}));
