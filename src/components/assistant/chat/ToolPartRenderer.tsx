/*
 * Draws one tool part of an assistant's message: nothing for redirect tools, an italic status line
 * while the tool's input is streaming or available, and a collapsible block with a title and a
 * sentence once the tool has ended. Which blocks are unfolded is decided by the sets in the props,
 * and a toggle is passed back out through `onToggleResponse`.
 */
import type { ToolPart } from '@/data/assistant/chatMessage';
import { REDIRECT_TOOL_NAMES } from '@/data/assistant/toolNames';
import { Callout } from '@/design-system/typography/Callout';
import { Caption1 } from '@/design-system/typography/Caption1';

import { CollapsibleToolResponse } from './CollapsibleToolResponse';
import { getToolSentence, getToolTitle, STATUS_LINES } from './toolTexts';

export interface ToolResponseState {
  expandedResponses: ReadonlySet<string>;
  interactedResponses: ReadonlySet<string>;
  onToggleResponse: (responseId: string) => void;
}

interface ToolPartRendererProps extends ToolResponseState {
  part: ToolPart;
  messageId: string;
  partIndex: number;
}

function ToolResponseRenderer({ part }: { part: ToolPart }) {
  const { text, color } = getToolSentence(part);
  return <Caption1 color={color}>{text}</Caption1>;
}

/** What the assistant does or has done, within its reply. */
export function ToolPartRenderer({
  part,
  messageId,
  partIndex,
  expandedResponses,
  interactedResponses,
  onToggleResponse,
}: ToolPartRendererProps) {
  const { state, type } = part;
  if (REDIRECT_TOOL_NAMES.has(type)) return null;
  if (state === 'input-streaming' || state === 'input-available') {
    const status = STATUS_LINES[type];
    // Tools without a status line, such as the recipe search, draw nothing until they have ended.
    if (!status) return null;
    return (
      <Callout color="secondary" style={{ fontStyle: 'italic', paddingHorizontal: 16 }}>
        {status}
      </Callout>
    );
  }
  if (state !== 'output-available' && state !== 'output-error') return null;
  // The id rests on the position: part 2 of message `m1` is `m1-2`. If a part moved to another
  // index, it would no longer match its entry in the two sets.
  const responseId = `${messageId}-${partIndex}`;
  return (
    <CollapsibleToolResponse
      isExpanded={interactedResponses.has(responseId) && expandedResponses.has(responseId)}
      onToggle={onToggleResponse}
      responseId={responseId}
      title={getToolTitle(part)}>
      <ToolResponseRenderer part={part} />
    </CollapsibleToolResponse>
  );
}
