import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { graphql } from '@/data/gql';
import type { GenerateEntryImageSignedUploadUrlMutationVariables } from '@/data/gql/graphql';

export const GenerateEntryImageSignedUploadUrl = graphql(`
  mutation GenerateEntryImageSignedUploadUrl($defaultKey: String) {
    generateEntryImageSignedUploadUrlAndFileKey(defaultKey: $defaultKey) {
      fileKey
      signedUrl
    }
  }
`);

/** Asks for an address to send a photo to, and for the key under which the backend will keep it. */
export async function generateUploadUrlMutation(
  variables: GenerateEntryImageSignedUploadUrlMutationVariables,
) {
  const answer = await graphqlRequestClient.request(GenerateEntryImageSignedUploadUrl, variables);
  const upload = answer.generateEntryImageSignedUploadUrlAndFileKey;
  if (!upload) throw new Error('[generateUploadUrlMutation] No address to upload to');
  return upload;
}
