/*
 * Draws one tab for each kind of log and marks the one that the parent names as active. It keeps
 * no selection of its own: a press only reports the type, and the mark moves once activeType
 * changes.
 */
import { View } from 'react-native';

import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { FootnoteStrong } from '@/design-system/typography/FootnoteStrong';
import type { StickyLogType } from '@/navigation/core/stickyLogging';

/**
 * The Record type makes the compiler ask for a title when StickyLogType grows. TYPES below has no
 * such check, and a kind missing there gets no tab.
 */
const TITLES: Record<StickyLogType, string> = {
  food: 'Food',
  exercise: 'Exercise',
  lifestyle: 'Lifestyle',
  note: 'Note',
};
/**
 * The order here is the order of the tabs on the screen.
 */
const TYPES = ['food', 'exercise', 'lifestyle', 'note'] as const;

interface LoggingLogTypeSelectorProps {
  activeType: StickyLogType;
  onSelectType: (type: StickyLogType) => void;
}

/** The kinds of log, as tabs at the top of the logging screens. */
export function LoggingLogTypeSelector({ activeType, onSelectType }: LoggingLogTypeSelectorProps) {
  const styles = createStyles(useTheme());
  return (
    <View accessibilityRole="tablist" style={styles.tabs}>
      {TYPES.map((type) => {
        const isActive = type === activeType;
        return (
          <OpacityButton
            accessibilityRole="tab"
            accessibilityState={{ selected: isActive }}
            buttonId={`LoggingLogTypeSelector.${type}Button`}
            key={type}
            onPress={() => onSelectType(type)}
            style={[styles.tab, isActive && styles.active]}>
            <FootnoteStrong color={isActive ? 'interactive' : 'tertiary'} maxFontSizeMultiplier={1.1}>
              {TITLES[type]}
            </FootnoteStrong>
          </OpacityButton>
        );
      })}
    </View>
  );
}

/**
 * The tabs that are not active have a transparent line of the same width, so nothing shifts in
 * height when the selection moves.
 */
const createStyles = stylesFromTheme(({ colors }) => ({
  tabs: { flexDirection: 'row', gap: 12, justifyContent: 'center' },
  tab: { borderBottomColor: colors.transparent, borderBottomWidth: 2, paddingVertical: 4 },
  active: { borderBottomColor: colors.text.interactive },
}));
