/*
 * Reads what the sensor order screens need from the GraphQL backend: subscription, requirements,
 * latest order, payment card and address. Each plain request function unwraps one field of the
 * answer, and a hook puts it in the query cache under a key of its own. A failed request rejects,
 * which makes it the query's error.
 */
import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { useQueryWithCallbacks } from '@/data/backend/useQueryWithCallbacks';
import type { GetCgmSubscriptionQuery, GetLatestCgmOrderQuery } from '@/data/gql/graphql';
import { GetAddressFromStripe } from '@/data/sensors/graphql/GetAddressFromStripe';
import { GetCgmRequirementsMet } from '@/data/sensors/graphql/GetCgmRequirementsMet';
import { GetCgmSubscription } from '@/data/sensors/graphql/GetCgmSubscription';
import { GetLatestCGMOrder } from '@/data/sensors/graphql/GetLatestCGMOrder';
import { RetrieveDefaultPaymentCard } from '@/data/sensors/graphql/RetrieveDefaultPaymentCard';
import { useSession } from '@/data/session/useSession';

/**
 * The null for a member without a record is stripped here, so code that takes these types has to
 * deal with its absence separately.
 */
export type CgmSubscription = NonNullable<GetCgmSubscriptionQuery['getCgmSubscription']>;
export type CgmOrder = NonNullable<GetLatestCgmOrderQuery['getLatestCGMOrder']>;

/**
 * A missing field becomes null because TanStack Query treats undefined from a query function as a
 * failure. Null is a valid answer that can be cached and means there is none.
 */
const getCgmSubscriptionQuery = async () =>
  (await graphqlRequestClient.request(GetCgmSubscription)).getCgmSubscription ?? null;
const getCgmRequirementsMetQuery = async () =>
  (await graphqlRequestClient.request(GetCgmRequirementsMet)).getCgmRequirementsMetV2 ?? null;
/**
 * Exported together with its request function, so that code outside the hook can read or refresh
 * the same cache entry. A key written out elsewhere could drift from this one.
 */
export const LATEST_ORDER_KEY = ['getLatestCGMOrder'];
export const getLatestCGMOrderQuery = async () =>
  (await graphqlRequestClient.request(GetLatestCGMOrder)).getLatestCGMOrder ?? null;
const getDefaultPaymentMethodQuery = async () =>
  (await graphqlRequestClient.request(RetrieveDefaultPaymentCard)).retrieveDefaultPaymentCard ?? null;
const getAddressFromStripeQuery = async () =>
  (await graphqlRequestClient.request(GetAddressFromStripe)).getAddressFromStripe ?? null;

/** The subscription that sends the member new sensors. */
export const useGetCGMSubscription = (onError?: () => void) =>
  useQueryWithCallbacks({
    queryKey: ['getCgmSubscription'],
    queryFn: getCgmSubscriptionQuery,
    enabled: useSession((session) => session.loggedIn),
    onError,
    source: 'useGetCGMSubscription',
  });

/**
 * Unlike the subscription hook, this one sets no login condition of its own.
 */
export const useGetCgmRequirementsMet = () =>
  useQueryWithCallbacks({
    queryKey: ['getCgmRequirementsMetV2'],
    queryFn: getCgmRequirementsMetQuery,
    source: 'useGetCgmRequirementsMet',
  });

export const useGetLatestCGMOrder = (onError?: () => void) =>
  useQueryWithCallbacks({
    queryKey: LATEST_ORDER_KEY,
    queryFn: getLatestCGMOrderQuery,
    onError,
    source: 'useGetLatestCGMOrder',
  });

export const useGetDefaultPaymentMethod = () =>
  useQueryWithCallbacks({
    queryKey: ['retrieveDefaultPaymentCard'],
    queryFn: getDefaultPaymentMethodQuery,
    source: 'useGetDefaultPaymentMethod',
  });

export const useGetUserAddressFromStripe = () =>
  useQueryWithCallbacks({
    queryKey: ['getAddressFromStripe'],
    queryFn: getAddressFromStripeQuery,
    source: 'useGetUserAddressFromStripe',
  });
