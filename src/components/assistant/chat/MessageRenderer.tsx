/*
 * Turns one message into a column: its parts in their order first, then the cards built from the
 * tool results. While the message is being written, only text and running health log tools show,
 * and `NO_TOOL_DATA` stands in for the results. Once it is finished, `parseToolDataFromMessage`
 * reads the whole message at once and its lists feed the cards, each in a `CardSlot` of its own.
 * Charts that could not be drawn come back as diagnostics, which are logged and may show a
 * fallback.
 */
import { type ReactNode, useEffect, useMemo, useRef } from 'react';
import { View } from 'react-native';

import { CardSlot } from '@/components/assistant/cards/CardSlot';
import { ChartFallback } from '@/components/assistant/cards/ChartFallback';
import { HealthLogCard } from '@/components/assistant/cards/HealthLogCard';
import { MealScoreList } from '@/components/assistant/cards/MealScoreList';
import { MessageActions, type RedirectHandlers } from '@/components/assistant/cards/MessageActions';
import { ProgramRingsCard } from '@/components/assistant/cards/ProgramRingsCard';
import { TimeseriesChart } from '@/components/assistant/cards/TimeseriesChart';
import { type ChatMessage, type ChatMessagePart, isToolPart } from '@/data/assistant/chatMessage';
import type { ChartDiagnostic } from '@/data/assistant/parseChartToolData';
import {
  type HealthLogCardData,
  NO_TOOL_DATA,
  parseToolDataFromMessage,
} from '@/data/assistant/parseToolDataFromMessage';
import { HEALTH_LOG_TOOL_NAMES } from '@/data/assistant/toolNames';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { useFeatureFlag } from '@/lib/feature-flags/useFeatureFlag';
import { logger } from '@/lib/instrumentation/logger';

import { MessageBubble } from './MessageBubble';
import { ToolPartRenderer, type ToolResponseState } from './ToolPartRenderer';

export interface MessageActionsState extends RedirectHandlers, ToolResponseState {
  /** Called once a meal has opened. */
  onClose: () => void;
  /**
   * A card can be pressed only if this is given and the card has a `logId`.
   */
  onPressHealthLogCard?: (card: HealthLogCardData) => void;
}

interface MessageRendererProps extends MessageActionsState {
  message: ChatMessage;
  /** It is still being written: its text stays plain, and its cards wait. */
  isBusy: boolean;
  /** Meals that have changed since are left out of the list of scores. */
  modifiedLogIds?: ReadonlySet<string>;
}

/**
 * True for a health log tool that has been called but has no output yet; both input states come
 * before the result.
 */
const isRunning = ({ type, state }: { type: string; state: string }) =>
  HEALTH_LOG_TOOL_NAMES.has(type) && (state === 'input-streaming' || state === 'input-available');

/** Each chart that is missing is logged once. */
function useLogDiagnostics(messageId: string, diagnostics: ChartDiagnostic[]) {
  // Kept in a ref so that it outlives renders without causing one: the effect runs again whenever
  // the message is parsed anew, and would otherwise repeat its warnings.
  const logged = useRef(new Set<string>());
  useEffect(() => {
    // `key` and `title` are taken out so that they do not end up in the log.
    for (const { key: _key, title: _title, ...details } of diagnostics) {
      // The reason is part of the key, so the same chart is logged again if it later fails for a
      // different reason.
      const key = `${messageId}-${details.toolType}-${details.partIndex}-${details.reason}`;
      if (logged.current.has(key)) continue;
      logged.current.add(key);
      logger.warn('[TideraGuide] Chart render skipped', { messageId, ...details });
    }
  }, [messageId, diagnostics]);
}

/** One message: its texts in their order, and under them what the assistant's tools have brought. */
export function MessageRenderer({
  message,
  isBusy,
  modifiedLogIds,
  onClose,
  onPressHealthLogCard,
  onNavigateToDayReview,
  onOpenSupport,
  ...toolState
}: MessageRendererProps) {
  const styles = createStyles(useTheme());
  const showsAllTools = Boolean(useFeatureFlag('mobile_assistant_show_tool_calls_debug_20251029'));
  // Parsing waits for the end of the writing, which spares a pass over all parts for each piece of
  // text that arrives. Afterwards it runs again only if `message` is a new object.
  const tools = useMemo(() => (isBusy ? NO_TOOL_DATA : parseToolDataFromMessage(message)), [isBusy, message]);
  useLogDiagnostics(message.id, tools.chartDiagnostics);
  // Without `modifiedLogIds`, as for messages not from the assistant, every meal stays in the
  // list.
  const meals = tools.mealScoreConfigs.filter(({ id }) => !modifiedLogIds?.has(id));

  const drawPart = (part: ChatMessagePart, index: number): ReactNode => {
    // The key rests on the position of the part and not on its text, so a bubble stays mounted
    // while its text grows.
    const key = `${message.id}-${index}`;
    if (part.type === 'text')
      return part.text ? (
        <MessageBubble content={part.text} isStreaming={isBusy} key={key} role={message.role} />
      ) : null;
    // With the debug flag off, a tool part shows only while its message is busy and the tool is
    // running. A part in the state `output-available` is therefore dropped here, and its result
    // appears through the cards below. With the flag on, every tool part is drawn, finished
    // messages included.
    if (!isToolPart(part) || !(showsAllTools || (isBusy && isRunning(part)))) return null;
    return <ToolPartRenderer {...toolState} key={key} messageId={message.id} part={part} partIndex={index} />;
  };
  // The index in the key of the log cards keeps two cards apart that share both `logId` and
  // `action`.
  return (
    <View style={styles.column}>
      {message.parts.map(drawPart)}
      {tools.chartConfigs.map(({ key, ...chart }) => (
        <CardSlot card="chart" key={key} messageId={message.id}>
          <TimeseriesChart {...chart} />
        </CardSlot>
      ))}
      {tools.chartDiagnostics
        .filter(({ showFallback }) => showFallback)
        .map(({ key, title }) => (
          <CardSlot card="chart fallback" key={key} messageId={message.id}>
            <ChartFallback title={title} />
          </CardSlot>
        ))}
      {meals.length > 0 && (
        <CardSlot card="meals" messageId={message.id}>
          <MealScoreList meals={meals} onClose={onClose} />
        </CardSlot>
      )}
      {tools.programDate && (
        <CardSlot card="program" messageId={message.id}>
          <ProgramRingsCard date={tools.programDate} />
        </CardSlot>
      )}
      {tools.healthLogCards.map((card, index) => (
        <CardSlot card="log" key={`health-log-${card.logId}-${card.action}-${index}`} messageId={message.id}>
          <HealthLogCard
            card={card}
            onPress={onPressHealthLogCard && card.logId ? () => onPressHealthLogCard(card) : undefined}
          />
        </CardSlot>
      ))}
      <CardSlot card="actions" isWide messageId={message.id}>
        <MessageActions
          articles={tools.articles}
          onNavigateToDayReview={onNavigateToDayReview}
          onOpenSupport={onOpenSupport}
          redirectAction={tools.redirectAction}
        />
      </CardSlot>
    </View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  column: { gap: spacing.sm },
}));
