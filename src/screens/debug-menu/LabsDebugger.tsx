/*
 * Offers buttons that bring up each labs prompt on demand, with made-up result counts in place of
 * a member's own. A press stores the wanted prompt together with a rising number, and that number
 * is the renderer's React key, so each press mounts it anew with the chosen type and progress.
 */
import { useState } from 'react';

import { LabsModalRenderer } from '@/components/labs/LabsModal';
import type { LabResultsProgress } from '@/data/labs/labRecords';
import type { LabsPromptType } from '@/data/labs/labsPrompt';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { ScrollingScreenContainer } from '@/design-system/layout/ScrollingScreenContainer';

import { ButtonColumn } from './_components/ButtonColumn';

/**
 * The counts have to add up as real ones would: 100 received and 0 pending make the 100 expected.
 */
const COMPLETE: LabResultsProgress = { receivedCount: 100, expectedCount: 100, pendingCount: 0 };
/**
 * Same sum for results that are partly in: 55 received and 45 pending make 100.
 */
const PARTIAL: LabResultsProgress = { receivedCount: 55, expectedCount: 100, pendingCount: 45 };

/**
 * Both fields are optional because an empty preview is what the reset button asks for.
 */
interface Preview {
  type?: LabsPromptType;
  resultsProgress?: LabResultsProgress;
}

/** Shows the prompts about lab tests, which a member meets when they are due. */
export function LabsDebugger() {
  useNewScreenHeaderStyle('Labs Debugger');
  // Each press replaces the preview as a whole and keeps only the count. After the partial results
  // with key 1, the discovery prompt gets key 2 and no progress, so the 55 of 100 does not linger.
  // At the start, key 0 comes with no type.
  const [{ key, type, resultsProgress }, setShown] = useState<Preview & { key: number }>({ key: 0 });
  // A prompt begins afresh with each press, also when it is the same one.
  const show = (next: Preview) => setShown((last) => ({ ...next, key: last.key + 1 }));

  // The renderer stands after the buttons and in debug mode takes its type and progress from the
  // state above.
  return (
    <ScrollingScreenContainer defaultPadding>
      <ButtonColumn>
        <TideraButton
          buttonId="labsDebugger.showDiscoveryButton"
          onPress={() => show({ type: 'discovery' })}
          title="Show Discovery modal"
        />
        <TideraButton
          buttonId="labsDebugger.showResultsAreInButton"
          onPress={() => show({ type: 'results_are_in', resultsProgress: COMPLETE })}
          title="Show Results Are In modal"
        />
        <TideraButton
          buttonId="labsDebugger.showPartialResultsAreInButton"
          onPress={() => show({ type: 'results_are_in', resultsProgress: PARTIAL })}
          title="Show Partial Results Are In modal"
        />
        <TideraButton
          buttonId="labsDebugger.showTimeForAnotherTestButton"
          onPress={() => show({ type: 'time_for_another_test' })}
          title="Show Time for Another Test modal"
        />
        <TideraButton
          buttonId="labsDebugger.showTestResultButton"
          onPress={() => show({})}
          title="Reset display"
          type="grey"
        />
      </ButtonColumn>
      <LabsModalRenderer debugMode debugResultsProgress={resultsProgress} debugType={type} key={key} />
    </ScrollingScreenContainer>
  );
}
