/*
 * Narrows the sections of My Data to those that a search means. The query is trimmed and
 * lowercased once, and each section is then tested against it by title, by fixed keywords and by
 * the member's own data. Sections of type 'data' lose the rows that do not match; the others stay
 * whole or go. The hook only memoizes the plain filter, which can be run without React.
 */
import { useMemo } from 'react';

import { isAvailableTarget } from '@/data/habit-targets/habitMetrics';
import { METRIC_UNIT_NAME_MAPPING } from '@/data/habit-targets/habitMetricTexts';
import { isMacroMetric } from '@/data/trends/metricKeys';
import { getDisplayableMetricName } from '@/data/trends/metricNames';

import type { MetricTrendsItem } from './useMetricsData';
import type { MyDataSection } from './useMyDataSections';

/** What the sections stand for; the search looks into all of it. */
export interface SearchedData {
  allMetricData: readonly MetricTrendsItem[];
  recommendations?: readonly { metadata?: { metricType?: string | null } | null }[];
  labResultsScore?: {
    healthAreaScores: readonly { area: string }[] | null;
    individualScores: readonly { biomarkerName: string }[];
  } | null;
  labResults?: readonly { displayName: string }[];
  categories?: readonly { key: string; name: string }[];
}

const NUTRITION = ['nutrition', 'calories', 'protein', 'carbs', 'fat', 'fiber', 'sugar'];

/** A search that holds one of the first, or is part of one of the second, means the whole section. */
const KEYWORDS: Record<Exclude<MyDataSection['type'], 'data'>, [within: string[], around: string[]]> = {
  nutrition: [NUTRITION, NUTRITION],
  labResults: [
    ['lab', 'biomarker', 'blood', 'test', 'results'],
    ['labs', 'biomarkers', 'blood', 'test', 'results'],
  ],
  recommendations: [
    ['recommendation', 'suggestion', 'advice', 'tip', 'habit', 'loop'],
    ['recommendations', 'suggestions', 'advice', 'tips', 'habits', 'loops'],
  ],
  myHealth: [
    ['health', 'score', 'overall', 'lab', 'biomarker score', 'health score', 'lab score'],
    ['health', 'score', 'overall', 'labs'],
  ],
};

const wordsOf = (name: string) => name.toLowerCase().split(' ').filter(Boolean);

/**
 * Expects a query that is lowercase and not empty: only the names are lowercased here, and an
 * empty query would be found in every name.
 */
function createMatcher(query: string) {
  const within = (name: string) => name.toLowerCase().includes(query);
  /** Also a longer search finds the name that it holds; the "D" of a vitamin would be in half of all searches. */
  const bothWays = (name?: string | null) =>
    !!name && (within(name) || (name.length > 1 && query.includes(name.toLowerCase())));
  // Tries the full name and then each of its words. "Vitamin D" is tried as a whole, as "vitamin"
  // and as "d", so "vitamins" finds it through the second; the single letter matches only a search
  // for "d" itself.
  return { within, bothWays, anyWord: (name: string) => [name, ...wordsOf(name)].some(bothWays) };
}

type Matcher = ReturnType<typeof createMatcher>;

/**
 * The last resort after title and keywords: whether the data behind a section holds the searched
 * name. Lists that have not arrived count as empty.
 */
const FINDERS: Record<
  Exclude<MyDataSection['type'], 'data'>,
  (data: SearchedData, is: Matcher) => boolean
> = {
  // Only macro metrics that are among the summaries count, under the name that the member sees.
  nutrition: ({ allMetricData }, { within }) =>
    allMetricData.some(({ metric }) => isMacroMetric(metric) && within(getDisplayableMetricName(metric))),
  labResults: ({ categories = [], labResults = [] }, { anyWord, bothWays }) =>
    labResults.some(({ displayName }) => anyWord(displayName)) ||
    categories.some(({ key, name }) => bothWays(key) || bothWays(name)),
  // The type is a key such as "step_count". Its parts are tried first, so "steps" is found through
  // "step"; then the display name, if the type is an available target.
  recommendations: ({ recommendations = [] }, { anyWord, bothWays }) =>
    recommendations.some(({ metadata }) => {
      const type = metadata?.metricType;
      if (!type) return false;
      return (
        type.split('_').some(bothWays) || (isAvailableTarget(type) && anyWord(METRIC_UNIT_NAME_MAPPING[type]))
      );
    }),
  // A biomarker must contain the search, whereas areas and categories are also found when a longer
  // search contains them.
  myHealth: ({ categories = [], labResultsScore }, { bothWays, within }) =>
    !!labResultsScore?.healthAreaScores?.some(({ area }) => bothWays(area)) ||
    !!labResultsScore?.individualScores.some(({ biomarkerName }) => within(biomarkerName)) ||
    categories.some(({ key, name }) => bothWays(key) || bothWays(name)),
};

function searchSection(section: MyDataSection, query: string, data: SearchedData): MyDataSection | null {
  const is = createMatcher(query);
  const isTitled = is.within(section.title);
  if (section.type === 'data') {
    // A search such as "hab" or "habits" means the whole section, so it returns before the rows
    // are filtered and the subheaders stay. The test reads the title, so renaming My Habits can
    // switch this off.
    if (section.title.includes('Habit') && is.bothWays('habit')) return section;
    // Subheaders never pass, so the rows that are left stand without groups.
    const rows = section.data.filter(
      (row) => row.type === 'metricTrends' && is.within(getDisplayableMetricName(row.metric)),
    );
    // A section found by its title alone stays with no rows. The copy leaves the given section as
    // it was.
    return rows.length || isTitled ? { ...section, data: rows } : null;
  }
  // The two lists work in opposite directions: "blood test" holds the word "blood" of the first,
  // and "bio" is a part of "biomarkers" in the second.
  const [within, around] = KEYWORDS[section.type];
  const isFound =
    isTitled ||
    within.some((word) => query.includes(word)) ||
    around.some((word) => word.includes(query)) ||
    FINDERS[section.type](data, is);
  return isFound ? section : null;
}

/** The sections, and the metrics within them, that a search means. */
export function filterSections(sections: MyDataSection[], searchQuery: string, data: SearchedData) {
  const query = searchQuery.trim().toLowerCase();
  // Without a search the same array goes back, so nothing that depends on it has to change.
  if (!query) return sections;
  // A null becomes an empty list, which `flatMap` drops, and the order of the sections is kept.
  return sections.flatMap((section) => searchSection(section, query, data) ?? []);
}

export function useFilteredSections(sections: MyDataSection[], searchQuery: string, data: SearchedData) {
  // The fields are taken out because `useSearchedData` builds a new object at each render; with
  // `data` itself as a dependency the memo would never hold.
  const { allMetricData, categories, labResults, labResultsScore, recommendations } = data;
  return useMemo(
    () =>
      filterSections(sections, searchQuery, {
        allMetricData,
        categories,
        labResults,
        labResultsScore,
        recommendations,
      }),
    [sections, searchQuery, allMetricData, categories, labResults, labResultsScore, recommendations],
  );
}
