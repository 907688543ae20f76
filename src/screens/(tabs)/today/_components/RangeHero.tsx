/*
 * Loads the readings of one day and shows their rounded lowest and highest value in mg/dL, with a
 * text in place of the figures while they load, when loading fails or when the day has none.
 */
import { useGlucoseInRange } from '@/data/glucose/useGlucoseInRange';
import { Loaded } from '@/design-system/layout/Loaded';
import { Caption1 } from '@/design-system/typography/Caption1';
import { FootnoteStrong } from '@/design-system/typography/FootnoteStrong';
import { Headline } from '@/design-system/typography/Headline';
import { XLTitle } from '@/design-system/typography/XLTitle';
import { useTimeRangeForDay } from '@/lib/hooks/useTimeRangeForDay';

/** The lowest and the highest glucose of a "yyyy-MM-dd" day. */
export function RangeHero({ date }: { date: string }) {
  const readings = useGlucoseInRange(...useTimeRangeForDay(date));
  return (
    <Loaded
      failure="Your glucose could not be loaded"
      isSmall
      of={readings}
      wait={<Headline>Loading ...</Headline>}>
      {(known) => <Range values={known.map(({ value }) => value)} />}
    </Loaded>
  );
}

function Range({ values }: { values: readonly number[] }) {
  // Must come before the figures, since Math.min of nothing is Infinity. Values of 71.6, 98 and
  // 140.2 give "72-140".
  if (!values.length) return <Headline>No Glucose Data</Headline>;
  return (
    <>
      <Caption1>Glucose range</Caption1>
      <XLTitle>{`${Math.round(Math.min(...values))}-${Math.round(Math.max(...values))}`}</XLTitle>
      <FootnoteStrong>mg/dL</FootnoteStrong>
    </>
  );
}
