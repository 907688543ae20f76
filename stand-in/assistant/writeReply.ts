import { randomUUID } from 'node:crypto';
import { setTimeout as wait } from 'node:timers/promises';

import type { Piece } from './topics';

const WORD_MS = 25;
const TOOL_MS = 500;

type Part = Record<string, unknown> & { type: string };

interface Reply {
  pieces: Piece[];
  next: string[];
  traceId: string;
}

const event = (chunk: object) => `data: ${JSON.stringify(chunk)}\n\n`;

/** The parts of a whole reply, as they are kept. */
export const toParts = ({ pieces, next, traceId }: Reply): Part[] => [
  ...pieces.map((piece) =>
    typeof piece === 'string'
      ? { type: 'text', text: piece, state: 'done' }
      : {
          type: `tool-${piece.tool}`,
          toolCallId: randomUUID(),
          state: piece.errorText ? 'output-error' : 'output-available',
          input: piece.input ?? {},
          ...(piece.errorText ? { errorText: piece.errorText } : { output: piece.output }),
        },
  ),
  { type: 'data-traceId', data: { traceId } },
  ...(next.length ? [{ type: 'data-suggestions', data: { suggestions: next } }] : []),
];

async function* writeText(text: string) {
  const id = randomUUID();
  yield event({ type: 'text-start', id });
  for (const delta of text.match(/\S*\s*/g) ?? []) {
    if (!delta) continue;
    await wait(WORD_MS);
    yield event({ type: 'text-delta', id, delta });
  }
  yield event({ type: 'text-end', id });
}

async function* callTool({ toolCallId, type, input, output, errorText }: Part) {
  const toolName = type.replace('tool-', '');
  yield event({ type: 'tool-input-available', toolCallId, toolName, input });
  await wait(TOOL_MS);
  yield event(
    errorText
      ? { type: 'tool-output-error', toolCallId, errorText }
      : { type: 'tool-output-available', toolCallId, output },
  );
}

/** Writes a reply word by word. `cutAfter` breaks the line after so many pieces; `onEnd` hears that all was written. */
export async function* writeReply(
  messageId: string,
  parts: Part[],
  { cutAfter = Infinity, onEnd }: { cutAfter?: number; onEnd: () => void },
) {
  async function* write() {
    yield event({ type: 'start', messageId });
    for (const part of parts) {
      if (part.type === 'text') yield* writeText(String(part.text));
      else if (part.type.startsWith('tool-')) yield* callTool(part);
      else yield event(part);
    }
    yield event({ type: 'finish' });
  }
  let written = 0;
  for await (const chunk of write()) {
    if (written++ >= cutAfter) throw new Error('The line is cut');
    yield chunk;
  }
  onEnd();
  yield 'data: [DONE]\n\n';
}
