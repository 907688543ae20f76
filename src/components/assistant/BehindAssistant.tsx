import type { ViewProps } from 'react-native';

import { useAssistantStore } from '@/data/assistant/useAssistantStore';
import { Reachable } from '@/platform/Reachable';

/** Holds what the assistant's open window lies over. */
export function BehindAssistant(props: ViewProps) {
  const isOpen = useAssistantStore((store) => store.isModalVisible);
  return <Reachable {...props} when={!isOpen} />;
}
