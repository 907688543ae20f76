/*
 * Selects the options that a question offers as answers.
 */
import { graphql } from '@/data/gql';

export const QuestionConfigFragment = graphql(`
  fragment QuestionConfigFragment on QuestionConfig {
    options {
      ...QuestionOptionFragment
    }
  }
`);
