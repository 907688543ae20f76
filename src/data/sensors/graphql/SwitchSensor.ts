/*
 * Answers with a bare value, which the caller compares with true.
 */
import { graphql } from '@/data/gql';

export const SwitchSensor = graphql(`
  mutation SwitchSensor($input: SwitchSensorInput!) {
    switchSensor(input: $input)
  }
`);
