/*
 * Streams a prepared reply as server-sent events, slowed to the pace of typing, and hands its
 * finished parts to a callback. Streaming and finishing share one list of results, so a tool that
 * ran for the stream is not run again when the whole is kept. The stream calls finish on its way
 * out unless the service breaks down with it. A caller may also call finish itself: it then does
 * the pieces that the stream has not reached.
 */
import { setTimeout as wait } from 'node:timers/promises';

import type { Piece } from './Question';

const WORD_MS = 25;
const TOOL_MS = 500;

type Part = Record<string, unknown> & { type: string };

interface Reply {
  messageId: string;
  pieces: Piece[];
  next: string[];
  traceId: string;
  /** Hears all parts of the reply once it is whole. */
  keep: (parts: Part[]) => void;
}

const event = (chunk: object) => `data: ${JSON.stringify(chunk)}\n\n`;

async function* writeText(id: string, text: string) {
  yield event({ type: 'text-start', id });
  // Each match is a word with the space after it, so the deltas join up to the exact text: "Hi
  // you" gives "Hi ", "you" and an empty match at the end, which is skipped.
  for (const delta of text.match(/\S*\s*/g) ?? []) {
    if (!delta) continue;
    await wait(WORD_MS);
    yield event({ type: 'text-delta', id, delta });
  }
  yield event({ type: 'text-end', id });
}

/** A reply of which each piece is done once, whether or not anybody still listens. */
export function createReply({ messageId, pieces, next, traceId, keep }: Reply) {
  const done: Part[] = [];
  let isKept = false;
  const idOf = (index: number) => `${messageId}-${index}`;
  const data: Part[] = [
    { type: 'data-traceId', data: { traceId } },
    ...(next.length ? [{ type: 'data-suggestions', data: { suggestions: next } }] : []),
  ];

  function doPiece(piece: Piece, index: number): Part {
    if (typeof piece === 'string') return { type: 'text', text: piece, state: 'done' };
    const { tool, input = {}, output, run, errorText } = piece;
    return {
      type: `tool-${tool}`,
      toolCallId: idOf(index),
      input,
      ...(errorText
        ? { state: 'output-error', errorText }
        : { state: 'output-available', output: run ? run() : output }),
    };
  }
  // The first asker does the piece and later ones get the stored part, so a tool with side effects
  // runs once though both the stream and finish ask for it.
  const partOf = (piece: Piece, index: number): Part => (done[index] ??= doPiece(piece, index));

  async function* writePieces() {
    yield event({ type: 'start', messageId });
    for (const [index, piece] of pieces.entries()) {
      const toolCallId = idOf(index);
      if (typeof piece === 'string') {
        yield* writeText(toolCallId, piece);
        continue;
      }
      const { tool: toolName, input = {} } = piece;
      yield event({ type: 'tool-input-available', toolCallId, toolName, input });
      await wait(TOOL_MS);
      const { output, errorText } = partOf(piece, index);
      yield event(
        errorText
          ? { type: 'tool-output-error', toolCallId, errorText }
          : { type: 'tool-output-available', toolCallId, output },
      );
    }
    for (const part of data) yield event(part);
    yield event({ type: 'finish' });
  }

  /** Does what is left, and keeps the whole. */
  function finish() {
    if (isKept) return;
    isKept = true;
    keep([...pieces.map(partOf), ...data]);
  }

  /** Word by word. The line can be cut after so many chunks, and the service break down with it. */
  async function* write({ cutAfter = Infinity, breaksDown = false } = {}) {
    let isBroken = false;
    try {
      const chunks = writePieces();
      for (let written = 0; ; written++) {
        // Must be set before the throw, since the finally block reads it to decide whether to
        // finish. With cutAfter 2 two chunks go out and the third turn throws.
        isBroken = breaksDown && written >= cutAfter;
        if (written >= cutAfter) throw new Error('The line is cut');
        const { done: isOver, value } = await chunks.next();
        if (isOver) break;
        yield value;
      }
    } finally {
      // Also when the app has gone.
      if (!isBroken) finish();
    }
    // Reached only when the chunks ran out: a cut throws past it, and a reader who leaves ends the
    // generator in the finally block.
    yield 'data: [DONE]\n\n';
  }
  return { finish, write };
}
