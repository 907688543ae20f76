import { TideraIcon } from '@/design-system/icons/TideraIcon';

import { GrainyAetherBackground } from './GrainyAetherBackground';

/** Stands for the assistant at the head of its windows. */
export const AssistantEmblem = ({ patternId }: { patternId: string }) => (
  <GrainyAetherBackground patternId={patternId} size={40}>
    <TideraIcon name="assistant" size={21} style={{ color: '#FFFFFF' }} />
  </GrainyAetherBackground>
);
