/*
 * Answers questions about biomarkers, lab visits and their results. All that depends on the member
 * goes through visitsOf, and lists of results go through resultsOf, which holds back what is still
 * pending. The last visit in the list counts as the newest, and is the default where no visit is
 * named.
 */
import type { Asker } from '../backend';
import { BIOMARKER_CATEGORIES, BIOMARKERS } from '../sample/biomarkers';
import { healthScoreOf } from '../sample/healthScore';
import { labResults, labVisits } from '../sample/labVisits';
import type { Resolvers } from '../types';

/**
 * Compares timestamps as text, which needs them all in one ISO form.
 */
const newestFirst = (one: { timestamp: string }, other: { timestamp: string }) =>
  other.timestamp.localeCompare(one.timestamp);
const visitsOf = ({ member, world }: Asker) =>
  labVisits(member, world.written.begun, world.written.newLabResults?.at);
/** Of the newest visit, those that are still on their way are left out. */
function resultsOf(asker: Asker) {
  const all = labResults(visitsOf(asker));
  const pending = asker.world.written.newLabResults?.pending ?? 0;
  // The cut must come before the sorting, since the pending results are the last ones in the list.
  // Of 40 results with 5 pending the first 35 stay; after sorting, the cut would take the oldest.
  return all.slice(0, all.length - pending).toSorted(newestFirst);
}

export const labs: Resolvers = {
  Query: {
    // A range of [70, 99] becomes above 70 and below 99, the same for both sexes.
    getAllBiomarkers: () =>
      BIOMARKERS.map(({ key, name, about, categories, range: [above, below], shown: [from, to] }) => ({
        key,
        name,
        description: about,
        categories,
        optional: false,
        presentationRange: { from, to },
        referenceRange: { male: { above, below }, female: { above, below }, ageRanges: null },
      })),
    getCategoriesWithBiomarkerKeysForUser: () =>
      BIOMARKER_CATEGORIES.map((category) => ({
        ...category,
        biomarkerKeys: BIOMARKERS.filter(({ categories }) => categories.includes(category.key)).map(
          ({ key }) => key,
        ),
      })),
    // Fixed figures, told once there is a visit.
    calculateBiologicalAge: (_, _input, asker) =>
      visitsOf(asker).length ? { chronologicalAge: 42.6, biologicalAge: 40.2 } : null,
    getAllVisitsWithResultsAvailable: (_, _input, asker) => visitsOf(asker),
    phlebotomyVisitHistory: (_, _input, asker) => visitsOf(asker),
    getResultsForUser: (_, { visitId: wanted }, asker) =>
      resultsOf(asker).filter(({ visitId }) => !wanted || visitId === wanted),
    getAllResultsForBiomarker: (_, { biomarkerKey }, asker) =>
      resultsOf(asker).filter(({ type }) => type === biomarkerKey),
    getLabResultsScore(_, { visitId }, asker) {
      const visits = visitsOf(asker);
      return healthScoreOf(visits, visitId ?? visits.at(-1)?.id ?? '', asker.member.id);
    },
    getLabResultsProgress(_, { visitId: wanted }, asker) {
      const visit = wanted ?? visitsOf(asker).at(-1)?.id;
      const count = (results: { visitId: string }[]) =>
        results.filter(({ visitId }) => visitId === visit).length;
      // Expected counts all results of the visit, received those that resultsOf lets through: 40
      // and 35 leave 5 pending. A visit without results, or no visit at all, gives null.
      const [expectedCount, receivedCount] = [count(labResults(visitsOf(asker))), count(resultsOf(asker))];
      return expectedCount
        ? { receivedCount, expectedCount, pendingCount: expectedCount - receivedCount }
        : null;
    },
  },
  Mutation: { setPhlebotomyVisitNotification: () => true },
};
