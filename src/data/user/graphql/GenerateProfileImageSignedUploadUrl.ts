/*
 * Asks for the address to upload a photo to and the key to save afterwards.
 */
import { graphql } from '@/data/gql';

export const GenerateProfileImageSignedUploadUrl = graphql(`
  mutation GenerateProfileImageSignedUploadUrl {
    generateProfileImageSignedUploadUrlAndFileKey {
      fileKey
      signedUrl
    }
  }
`);
