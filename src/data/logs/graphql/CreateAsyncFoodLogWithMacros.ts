import { graphql } from '@/data/gql';

export const CreateAsyncFoodLogWithMacros = graphql(`
  mutation CreateAsyncFoodLogWithMacros($input: AsyncNewHealthLog!) {
    asyncNewHealthLogFoodWithMacros(input: $input) {
      healthLogId
    }
  }
`);
