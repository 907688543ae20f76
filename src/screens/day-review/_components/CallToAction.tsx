/*
 * Draws a chevron button whose label is shown in capitals but read aloud as it was given, so "Log
 * meal" appears as "LOG MEAL"; `buttonId` and `onPress` pass straight through.
 */
import { InlineButtonWithChevron } from '@/design-system/buttons/InlineButtonWithChevron';
import { FigmaFontWeight } from '@/design-system/typography/FigmaFontWeight';

interface CallToActionProps {
  buttonId: string;
  label: string;
  onPress: () => void;
}

/** What a card of the review leads to. */
export const CallToAction = ({ label, ...props }: CallToActionProps) => (
  <InlineButtonWithChevron
    {...props}
    accessibilityLabel={label}
    label={label.toUpperCase()}
    maxFontSizeMultiplier={1.1}
    numberOfLines={1}
    textStyle={{ fontSize: 13, fontWeight: FigmaFontWeight.demiBold, lineHeight: 20 }}
  />
);
