import type { UIMessage } from 'ai';

import { isRecord } from '@/lib/isRecord';

/** What the assistant's service sends beside text and tool results. */
type DataParts = {
  /** Under this id the service can find how the reply came about. */
  traceId: { traceId?: string };
  /** Questions that the member may ask next. */
  suggestions: { suggestions?: string[] };
};

export type ChatMessage = UIMessage<unknown, DataParts>;
export type ChatMessagePart = ChatMessage['parts'][number];
export type ToolPart = Extract<ChatMessagePart, { type: `tool-${string}` }>;

/** A tool's own words about what it did. Its `data` is checked by whoever draws it. */
export interface ToolOutput {
  success?: boolean;
  title?: string;
  message?: string;
  data?: unknown;
  type?: string;
  action?: string;
  buttonText?: string;
  chartMetadata?: unknown;
}

export const isToolPart = (part: ChatMessagePart): part is ToolPart => part.type.startsWith('tool-');

/** Texts come from a model, and now and then something else stands in their place. */
export const textIn = (value: unknown): string => (typeof value === 'string' ? value : '');

const TEXTS = ['title', 'message', 'type', 'action', 'buttonText'] as const;

/** What a tool has given, with texts where texts belong. */
export function getToolOutput({ output }: ToolPart): ToolOutput {
  if (!isRecord(output)) return {};
  const texts = TEXTS.filter((name) => Object.hasOwn(output, name));
  return { ...output, ...Object.fromEntries(texts.map((name) => [name, textIn(output[name])])) };
}

/** The result of a tool that did its work; nothing while it runs and when it failed. */
export function getToolResult(part: ToolPart): ToolOutput | undefined {
  const output = getToolOutput(part);
  return part.state === 'output-available' && output.success ? output : undefined;
}

/** What a content search was asked for. */
export const getToolQuery = ({ input }: ToolPart): string | undefined =>
  isRecord(input) && typeof input.query === 'string' ? input.query : undefined;

export const getTextOfMessage = ({ parts }: ChatMessage): string =>
  parts.flatMap((part) => (part.type === 'text' ? [part.text] : [])).join('');

export const getTraceIdFromMessage = ({ parts }: ChatMessage): string | undefined =>
  textIn(parts.find((part) => part.type === 'data-traceId')?.data?.traceId) || undefined;

export function getSuggestionsFromMessage({ parts }: ChatMessage): string[] | undefined {
  const suggestions = parts.find((part) => part.type === 'data-suggestions')?.data?.suggestions;
  return Array.isArray(suggestions) ? suggestions.filter((text) => typeof text === 'string') : undefined;
}
