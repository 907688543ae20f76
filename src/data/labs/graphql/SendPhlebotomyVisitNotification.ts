/*
 * Sets the phlebotomy visit notification to the given type.
 */
import { graphql } from '@/data/gql';

export const SendPhlebotomyVisitNotification = graphql(`
  mutation SendPhlebotomyVisitNotification($type: NotificationType!) {
    setPhlebotomyVisitNotification(type: $type)
  }
`);
