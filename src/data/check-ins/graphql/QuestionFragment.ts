/*
 * Selects a question with its text and its config.
 */
import { graphql } from '@/data/gql';

export const QuestionFragment = graphql(`
  fragment QuestionFragment on Question {
    id
    text
    config {
      ...QuestionConfigFragment
    }
  }
`);
