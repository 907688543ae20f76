/*
 * Stores the key of a photo; null is sent to remove it.
 */
import { graphql } from '@/data/gql';

export const SetUserProfileImageKey = graphql(`
  mutation SetUserProfileImageKey($fileKey: String) {
    setUserProfileImageKey(fileKey: $fileKey)
  }
`);
