/*
 * Names the fields of one day's statistics. The sync code spreads them into the stored record, but
 * turns `clientDate` from a date string into milliseconds.
 */
import { graphql } from '@/data/gql';

export const DayStatFields = graphql(`
  fragment DayStatFields on DayStat {
    clientDate
    computationTrigger
    dayScore
    dayScoreVersion
    exerciseDurationMinutes
    glucoseAvg
    glucoseCvPercent
    glucoseMin
    glucoseStd
    hoursOfData
    mealScoreAvg
    percentTimeInTarget
    recoveryDuration
    sleepDurationMinutes
    spikeCount
    spikeDuration
    stepsSum
    wakingGlucoseAvg
    weightAvg
  }
`);
