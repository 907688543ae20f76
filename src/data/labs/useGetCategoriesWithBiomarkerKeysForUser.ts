/*
 * Fetches the categories together with the biomarker keys that belong to them, through a traced
 * request kept under one fixed query key. useLabsResultsForUser looks up a category here by its
 * key and narrows the results with the biomarker keys it lists.
 */
import { useQuery } from '@tanstack/react-query';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { tracer } from '@/lib/instrumentation/tracer';

import { GetCategoriesWithBiomarkerKeysForUser } from './graphql/GetCategoriesWithBiomarkerKeysForUser';
import { labQueryOptions } from './labQueryOptions';

const getCategoriesWithBiomarkerKeysForUser = tracer.wrap(
  'getCategoriesWithBiomarkerKeysForUser',
  async () =>
    (await graphqlRequestClient.request(GetCategoriesWithBiomarkerKeysForUser))
      .getCategoriesWithBiomarkerKeysForUser,
);

export const useGetCategoriesWithBiomarkerKeysForUser = () =>
  useQuery(
    labQueryOptions(['categoriesWithBiomarkerKeysForUser'], getCategoriesWithBiomarkerKeysForUser, {
      hook: 'useGetCategoriesWithBiomarkerKeysForUser',
      what: 'categories with biomarker keys for user',
    }),
  );
