import { useQuery } from '@tanstack/react-query';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import type { CalculatedAttributesForFoodInput } from '@/data/gql/graphql';
import { tracer } from '@/lib/instrumentation/tracer';

import { GetCalculatedAttributesForFood } from './graphql/GetCalculatedAttributesForFood';

const getCalculatedAttributesForFoodMutation = tracer.wrap(
  'getCalculatedAttributesForFoodMutation',
  (input: CalculatedAttributesForFoodInput) =>
    graphqlRequestClient.request(GetCalculatedAttributesForFood, { input }),
);

/** What the backend has to say of a food, such as that it is rich in fiber. */
export const useCalculatedAttributesForFood = (input: CalculatedAttributesForFoodInput) =>
  useQuery({
    queryKey: ['calculatedAttributesForFood', input],
    queryFn: () => getCalculatedAttributesForFoodMutation(input),
  });
