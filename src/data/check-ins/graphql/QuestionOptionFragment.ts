/*
 * Selects the label and the value of one answer option.
 */
import { graphql } from '@/data/gql';

export const QuestionOptionFragment = graphql(`
  fragment QuestionOptionFragment on QuestionOption {
    label
    value
  }
`);
