import { useMemo } from 'react';
import { View } from 'react-native';

import type { ChatMessage } from '@/data/assistant/chatMessage';
import { extractMealScoreConfigs } from '@/data/assistant/extractMealScoreConfigs';

import { MealScoreCard } from './MealScoreCard';
import { MealScoreTable } from './MealScoreTable';

const LEAST_FOR_TABLE = 3;

interface MealScoreToolHandlerProps {
  message: ChatMessage;
  /** The reply is still being written. */
  isBusy: boolean;
  onClose?: () => void;
}

/** The meals of a reply: one or two as cards, more as a table. */
export function MealScoreToolHandler({ message: { parts }, isBusy, onClose }: MealScoreToolHandlerProps) {
  const meals = useMemo(() => extractMealScoreConfigs(parts), [parts]);
  if (isBusy || !meals.length) return null;
  if (meals.length >= LEAST_FOR_TABLE) return <MealScoreTable meals={meals} onClose={onClose} />;
  return meals.map((meal, index) => (
    <View key={`${meal.id}-${index}`} style={{ width: '100%' }}>
      <MealScoreCard mealScoreConfig={meal} onClose={onClose} />
    </View>
  ));
}
