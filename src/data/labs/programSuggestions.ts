import { ProgramType } from '@/data/gql/enums';
import { plural } from '@/lib/plural';

import type { BiomarkerResult, EnrichedBiomarkerResult } from './labRecords';

interface SuggestionTexts {
  title: string;
  /** Stands before the value. */
  leadIn: string;
  /** Goes on after the lab's range. */
  followUp: string;
  closing: string;
  button: string;
  event: string;
}

export interface ProgramSuggestionConfig extends SuggestionTexts {
  programType: ProgramType;
  /** For a member who already follows the program. */
  enrolledState: SuggestionTexts;
}

const SEE_PROGRESS = {
  closing: 'Tap below to view your progress and continue your journey.',
  button: 'View Progress',
};

function suggest(
  programType: ProgramType,
  program: string,
  goal: string,
  leadIn: string,
  followUp: string,
): ProgramSuggestionConfig {
  const purpose = `personalizes nutrition and lifestyle strategies designed to support ${goal}.`;
  return {
    programType,
    leadIn,
    title: `${program} Program Available`,
    followUp,
    closing: `The Tidera ${program} program ${purpose}`,
    button: 'Explore Programs',
    event: `Lab Results - ${program} Program - CTA Tapped`,
    enrolledState: {
      ...SEE_PROGRESS,
      leadIn,
      title: `${program} Program`,
      followUp: `You're currently enrolled in our ${program} program that ${purpose}`,
      event: `Lab Results - ${program} Program Progress - CTA Tapped`,
    },
  };
}

const forGlucose = (leadIn: string, cause: string) =>
  suggest(
    ProgramType.GlucoseHealth,
    'Glucose Health',
    'metabolic health',
    leadIn,
    `Elevated ${cause} is associated with an increased risk of insulin resistance and related metabolic health issues.`,
  );

/** Which program addresses which biomarker, the most important first. */
const BIOMARKER_PROGRAM_SUGGESTIONS: Readonly<Record<string, ProgramSuggestionConfig | undefined>> = {
  apo_b: suggest(
    ProgramType.HeartHealth,
    'Heart Health',
    'heart health',
    'Your ApoB level is',
    'Elevated ApoB is associated with higher cardiovascular risk.',
  ),
  fasting_insulin: forGlucose('Your fasting insulin level is', 'insulin'),
  a1c: forGlucose('Your HbA1c level is', 'A1c'),
};

const PRIORITIES = Object.keys(BIOMARKER_PROGRAM_SUGGESTIONS);

export interface ProgramSuggestion {
  biomarker: EnrichedBiomarkerResult;
  config: ProgramSuggestionConfig;
  isEnrolled: boolean;
}

type Measured = Pick<BiomarkerResult, 'id' | 'timestamp' | 'type'>;
const timeOf = ({ timestamp }: Measured) => Date.parse(timestamp);

/**
 * The programs that the results speak for, the most important first. Of each biomarker only the newest result that the
 * member has counts: what has come back into its range, or lies below it, needs no program that lowers it.
 */
export function getProgramSuggestions(
  results: readonly EnrichedBiomarkerResult[],
  all: readonly Measured[],
  activeProgram?: ProgramType | null,
): ProgramSuggestion[] {
  return PRIORITIES.flatMap((key) => {
    const config = BIOMARKER_PROGRAM_SUGGESTIONS[key];
    const [newest] = all
      .filter(({ type }) => type === key)
      .toSorted((one, other) => timeOf(other) - timeOf(one));
    const biomarker = results.find(({ id }) => id === newest?.id);
    if (!config || !biomarker?.hasNumericValue || biomarker.isInRange !== false) return [];
    if (biomarker.labLowerBound !== null && biomarker.value < biomarker.labLowerBound) return [];
    return { biomarker, config, isEnrolled: activeProgram === config.programType };
  });
}

/** "A", "A and B", "A, B, and C" */
function listNames(names: readonly string[]): string {
  const last = names.at(-1) ?? '';
  if (names.length < 3) return names.join(' and ');
  return `${names.slice(0, -1).join(', ')}, and ${last}`;
}

/** One line for the card of a category; empty when no program fits it. */
export function describeProgramSuggestions(suggestions: readonly ProgramSuggestion[]): string {
  const enrolled = suggestions.find(({ isEnrolled }) => isEnrolled);
  if (enrolled) return `Currently enrolled in ${enrolled.config.enrolledState.title}.`;
  const names = suggestions.map(({ biomarker }) => biomarker.displayName);
  if (names.length === 0) return '';
  return `Program available based on your ${listNames(names)} ${plural(names.length, 'result')}.`;
}
