/*
 * Sends a new end time for a zone and supplies a second function that looks up whether the backend
 * already holds that end.
 */
import { subDays } from 'date-fns/subDays';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { writeOrFind } from '@/data/backend/writeOrFind';
import { SCHEMA_VERSION } from '@/data/dbConfig/tables';
import { LookupDirection } from '@/data/gql/enums';
import type { UpdateZoneEndTimeMutationVariables } from '@/data/gql/graphql';

import { syncZonesQuery } from './graphql/PaginatedZonesInRange';
import { UpdateZoneEndTime } from './graphql/UpdateZoneEndTime';

/**
 * True only if the zone is in the answer and its range ends exactly at the wanted time; an end
 * that differs at all gives false.
 */
async function endsAt({ endTime, zoneId }: UpdateZoneEndTimeMutationVariables): Promise<boolean> {
  const to = new Date(endTime);
  // It can have begun the evening before.
  const answer = await syncZonesQuery(subDays(to, 1), to, LookupDirection.Backwards, SCHEMA_VERSION);
  return answer.paginatedZonesInRange.zones.some(
    ({ pubId, range }) => pubId === zoneId && range[1] === endTime,
  );
}

export const updateZoneEndTime = (variables: UpdateZoneEndTimeMutationVariables) =>
  writeOrFind(
    () => graphqlRequestClient.request(UpdateZoneEndTime, variables),
    () => endsAt(variables),
  );
