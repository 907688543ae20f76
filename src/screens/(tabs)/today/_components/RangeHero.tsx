import { useGlucoseInRange } from '@/data/glucose/useGlucoseInRange';
import { Caption1 } from '@/design-system/typography/Caption1';
import { FootnoteStrong } from '@/design-system/typography/FootnoteStrong';
import { Headline } from '@/design-system/typography/Headline';
import { XLTitle } from '@/design-system/typography/XLTitle';
import { useTimeRangeForDay } from '@/lib/hooks/useTimeRangeForDay';

/** The lowest and the highest glucose of a "yyyy-MM-dd" day. */
export function RangeHero({ date }: { date: string }) {
  const { isLoading, value: readings } = useGlucoseInRange(...useTimeRangeForDay(date));
  if (isLoading) return <Headline>Loading ...</Headline>;
  if (!readings?.length) return <Headline>No Glucose Data</Headline>;
  const values = readings.map(({ value }) => value);
  return (
    <>
      <Caption1>Glucose range</Caption1>
      <XLTitle>{`${Math.round(Math.min(...values))}-${Math.round(Math.max(...values))}`}</XLTitle>
      <FootnoteStrong>mg/dL</FootnoteStrong>
    </>
  );
}
