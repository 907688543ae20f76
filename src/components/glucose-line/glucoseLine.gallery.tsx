import { useRef } from 'react';

import { TideraButton } from '@/design-system/buttons/TideraButton';
import { Sample } from '@/design-system/gallery/Sample';

import { InteractiveLine, type InteractiveLineHandle } from './InteractiveLine';

export function GlucoseLineGallery() {
  const line = useRef<InteractiveLineHandle>(null);
  return (
    <Sample name="a line that moves as it is told">
      <InteractiveLine ref={line} />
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
