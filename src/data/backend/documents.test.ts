/*
 * These tests hold the documents and enums to what callers rely on: an unknown text is refused by
 * the type checker and gives an empty object at run time, a fragment's document lists its own
 * definition first and no fragment twice, and chosen exports and enum texts are present.
 */
import { graphql } from '@/data/gql';
import * as enums from '@/data/gql/enums';
import * as documents from '@/data/gql/graphql';

const GET_BASELINE_STATUS = `
  query GetBaselineStatus {
    getBaselineStatus {
      complete
`;

test('a text that is no backend document neither compiles nor becomes one', () => {
  // @ts-expect-error It differs from the document's text.
  expect(graphql(GET_BASELINE_STATUS)).toEqual({});
});

test('a document holds each fragment once, after those that the fragment uses', () => {
  const document = documents.UserCheckInConfigurationFragmentFragmentDoc;
  expect(document.definitions.map((definition) => 'name' in definition && definition.name?.value)).toEqual([
    'UserCheckInConfigurationFragment',
    'QuestionOptionFragment',
    'QuestionConfigFragment',
    'QuestionFragment',
    'CheckInV2Fragment',
    'UserCheckInScheduleFragment',
  ]);
});

test('documents and enum members have the names and texts that the app relies on', () => {
  // An empty object matches a document whatever it contains, but not undefined, so this checks
  // only that the exports exist.
  expect(documents).toMatchObject({
    GetGlp1AdherenceSummaryDocument: {},
    CheckInV2FragmentFragmentDoc: {},
    UpdateZoneEndTimeDocument: {},
  });
  expect([
    enums.CheckInSubType.Omega_3,
    enums.CheckInSubType.Glp1Medication,
    enums.SummaryMeasurementType.ApoB,
  ]).toEqual(['OMEGA_3', 'GLP1_MEDICATION', 'apo_b']);
});
