/*
 * Puts the shared disclaimer message in a scrolling screen with its own header title; the text
 * itself lives in that component.
 */
import { DisclaimerMessage } from '@/components/legal/DisclaimerMessage';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { ScrollingScreenContainer } from '@/design-system/layout/ScrollingScreenContainer';

export function Disclaimer() {
  useNewScreenHeaderStyle('Disclaimer');
  return (
    <ScrollingScreenContainer defaultPadding touchesEdges="bottom">
      <DisclaimerMessage />
    </ScrollingScreenContainer>
  );
}
