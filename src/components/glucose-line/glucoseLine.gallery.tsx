/*
 * Shows the interactive line as a gallery sample, with one button for the explainer and one for a
 * large rise that settles over 50 ticks. Both buttons act through the ref, so a press before the
 * line is mounted does nothing. The theme colour is wrapped in a derived value to serve as the
 * stroke.
 */
import { useRef } from 'react';
import { useDerivedValue } from 'react-native-reanimated';

import { TideraButton } from '@/design-system/buttons/TideraButton';
import { Sample } from '@/design-system/gallery/Sample';
import { useTheme } from '@/design-system/theme/useTheme';

import { InteractiveLine, type InteractiveLineHandle } from './InteractiveLine';

export function GlucoseLineGallery() {
  const line = useRef<InteractiveLineHandle>(null);
  const color = useTheme().colors.text.interactive;
  const stroke = useDerivedValue(() => color);
  return (
    <Sample name="a line that moves as it is told">
      <InteractiveLine ref={line} stroke={stroke} />
      <TideraButton
        buttonId="gallery.explainSpike"
        onPress={() => line.current?.showInitialExplainer(() => {})}
        size="small"
        title="Explain a spike"
      />
      <TideraButton
        buttonId="gallery.eatSweets"
        onPress={() => line.current?.triggerLogChange('🍭', { delta: 200, decay: 50 })}
        size="small"
        title="Eat sweets"
        type="tinted"
      />
    </Sample>
  );
}
