/*
 * Puts the energy chart under its title. The time axis is worked out here from the day, the
 * check-in times and the sleep, and the chart gets the same check-ins and sleep, so that axis and
 * points rest on one set of data.
 */
import { EnergyCardContainer } from './EnergyCardContainer';
import { EnergyCardTitle } from './EnergyCardTitle';
import { EnergyGraphChart } from './EnergyGraphChart';
import { getChartWindow } from './getChartWindow';
import type { DayReviewEnergyData } from './useGetDayReviewEnergyData';

interface EnergyGraphCardProps {
  data: DayReviewEnergyData;
  /** "yyyy-MM-dd" */
  date: string;
}

/** How the member's energy went from waking to bedtime. */
export const EnergyGraphCard = ({ data: { checkIns, sleep }, date }: EnergyGraphCardProps) => (
  <EnergyCardContainer>
    <EnergyCardTitle title="Energy throughout the day" />
    <EnergyGraphChart
      checkIns={checkIns}
      sleepData={sleep}
      timeRange={getChartWindow(
        date,
        checkIns.map(({ timestamp }) => timestamp),
        sleep,
      )}
    />
  </EnergyCardContainer>
);
