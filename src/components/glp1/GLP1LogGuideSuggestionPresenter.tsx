/*
 * Takes a waiting suggestion, such as the one queued after a dose, and either opens the assistant
 * with it or drops it. It draws nothing itself.
 */
import { useEffect } from 'react';

import { useAssistantStore } from '@/data/assistant/useAssistantStore';
import { useTideraGuideButtonEnabled } from '@/data/assistant/useTideraGuideButtonEnabled';
import { useTideraGuideConsent } from '@/data/assistant/useTideraGuideConsent';
import {
  buildGLP1LogGuideSuggestion,
  glp1LogGuideScreenData,
} from '@/data/glp1/log-guide/buildGLP1LogGuideSuggestion';
import type { GLP1LogGuideSuggestion } from '@/data/glp1/log-guide/GLP1LogGuideSuggestion';
import { useGLP1LogGuideSuggestionStore } from '@/data/glp1/log-guide/useGLP1LogGuideSuggestionStore';
import { GLP1_PROGRAM_TYPE } from '@/data/programs/programTypes';
import { useActiveProgram } from '@/data/programs/useActiveProgram';

/** Lets the assistant say a word about what a member on a GLP-1 medication has just logged. */
export function GLP1LogGuideSuggestionPresenter() {
  const pending = useGLP1LogGuideSuggestionStore((store) => store.pending);
  // The hooks for consent and program sit in the inner component, so they run just while a
  // suggestion waits.
  return pending && <Presenter suggestion={pending} />;
}

function Presenter({ suggestion }: { suggestion: GLP1LogGuideSuggestion }) {
  const isEnabled = useTideraGuideButtonEnabled();
  const { hasConsented, isLoading } = useTideraGuideConsent();
  const { data: program, isFetched } = useActiveProgram();
  // An open conversation, or one that waits for the member to come back, is not replaced.
  const isTaken = useAssistantStore(
    ({ isModalVisible, pendingReopenConversationId }) => isModalVisible || !!pendingReopenConversationId,
  );
  const isInProgram = program?.programType === GLP1_PROGRAM_TYPE;
  useEffect(() => {
    // Until consent and program are known the suggestion stays in the store, and the effect runs
    // again when they change. If the assistant is taken there is no need to wait, as the
    // suggestion is dropped anyway.
    if (!isTaken && (isLoading || !isFetched)) return;
    if (!isTaken && isEnabled && hasConsented && isInProgram)
      useAssistantStore.getState().requestOpenWithAssistantMessage(buildGLP1LogGuideSuggestion(suggestion), {
        screen: 'glp1_log_suggestion',
        title: 'GLP-1 log',
        contextData: glp1LogGuideScreenData(suggestion),
      });
    // Consumed whether it was shown or not, so a suggestion that came at a bad moment does not
    // turn up later.
    useGLP1LogGuideSuggestionStore.getState().consume();
  }, [hasConsented, isEnabled, isFetched, isInProgram, isLoading, isTaken, suggestion]);
  return null;
}
