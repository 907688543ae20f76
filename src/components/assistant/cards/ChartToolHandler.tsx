import { useMemo } from 'react';
import { View } from 'react-native';

import type { ChatMessage } from '@/data/assistant/chatMessage';
import { extractCharts } from '@/data/assistant/extractCharts';

import { TimeseriesChart } from './TimeseriesChart';

/** The charts of a reply by themselves, as the service has described them. */
export function ChartToolHandler({ message: { parts }, isBusy }: { message: ChatMessage; isBusy: boolean }) {
  const charts = useMemo(() => extractCharts(parts), [parts]);
  if (isBusy) return null;
  return charts.map(({ key, ...chart }) => (
    <View key={key} style={{ width: '100%' }}>
      <TimeseriesChart {...chart} />
    </View>
  ));
}
