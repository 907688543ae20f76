import { useMutation } from '@apollo/client/react';

import { SendPhlebotomyVisitNotification } from './graphql/SendPhlebotomyVisitNotification';

/** Tells the backend which prompt about labs the member has put off. */
export const useSetPhlebotomyVisitNotification = () => useMutation(SendPhlebotomyVisitNotification)[0];
