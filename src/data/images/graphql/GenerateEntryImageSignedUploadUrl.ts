import { graphql } from '@/data/gql';

export const GenerateEntryImageSignedUploadUrl = graphql(`
  mutation GenerateEntryImageSignedUploadUrl($defaultKey: String) {
    generateEntryImageSignedUploadUrlAndFileKey(defaultKey: $defaultKey) {
      fileKey
      signedUrl
    }
  }
`);
