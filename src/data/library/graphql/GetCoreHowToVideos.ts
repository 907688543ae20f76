/*
 * Query for the how-to videos, with what is needed to embed them.
 */
import { graphql } from '@/data/gql';

export const GetCoreHowToVideos = graphql(`
  query GetCoreHowToVideos {
    coreHowToVideos {
      title
      description
      loomId
      aspectRatio
      embedUrl
    }
  }
`);
