/*
 * Renders pressable text in the tinted button colour, with the link role so that screen readers
 * announce it as a link.
 */
import { useTheme } from '@/design-system/theme/useTheme';
import { TideraText } from '@/design-system/typography/TideraText';

/** A link within a sentence. */
export function TextLink({ children, onPress }: { children: string; onPress: () => void }) {
  const { buttons } = useTheme().colors;
  return (
    <TideraText accessibilityRole="link" color={buttons.tinted.text} onPress={onPress}>
      {children}
    </TideraText>
  );
}
