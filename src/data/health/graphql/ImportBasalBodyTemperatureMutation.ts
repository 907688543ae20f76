/*
 * Imports basal body temperature through a field and input type of its own.
 */
import { graphql } from '@/data/gql';

export const ImportBasalBodyTemperatureMutation = graphql(`
  mutation ImportBasalBodyTemperatureMutation($input: ImportBasalBodyTemperatureInput!) {
    importBasalBodyTemperature(input: $input)
  }
`);
