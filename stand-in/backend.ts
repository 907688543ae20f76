import { type DocumentNode, execute, getOperationAST, graphql, Kind, parse } from 'graphql';

import type { Fault } from './Fault';
import { loadSchema } from './loadSchema';
import type { History } from './sample/history';
import type { SampleMember } from './sample/members';
import type { Service, Surroundings } from './service';
import type { World } from './world';

/** Who asks, and what every resolver may use. */
export interface Asker {
  member: SampleMember;
  world: World;
  now: () => number;
  /** All that is known of the member at this moment. */
  history: () => History;
  /** The address under which the asker reaches the stand-in: an emulator uses another than a browser. */
  address: string;
  /** What a test wants to go wrong with this operation. */
  fault?: Fault;
}

const NOT_SIGNED_IN = { errors: [{ message: 'Not signed in', extensions: { code: 'UNAUTHENTICATED' } }] };

/** An error names the field that it belongs to. */
function firstField(source: string): string | undefined {
  const [field] = getOperationAST(parse(source))?.selectionSet.selections ?? [];
  return field?.kind === Kind.FIELD ? (field.alias ?? field.name).value : undefined;
}

/** What is summed up of the logs knows those that have not changed since. */
const withLateSums = (history: History, until: number): History => ({
  ...history,
  activeLogs: () => history.activeLogs().filter(({ updatedAt }) => updatedAt <= until),
});

const schema = loadSchema();
/** The app has few operations and sends them again and again: to check a text takes longer than to answer it. */
const checked = new Map<string, DocumentNode>();

export function createBackend({ whoHas, historyAt, world, now }: Surroundings): Service {
  return ({ path, headers, body }) => {
    if (path !== '/graphql') return undefined;
    const { query: source, variables: variableValues, operationName } = JSON.parse(body.toString());
    return {
      name: operationName,
      variables: variableValues,
      async answer(fault) {
        const member = whoHas(headers.authorization?.replace('Bearer ', '') ?? '');
        if (!member) return { body: NOT_SIGNED_IN };
        // Several fields of one request see the same moment.
        const moment = now();
        const contextValue: Asker = {
          member,
          world,
          now: () => moment,
          history: () => withLateSums(historyAt(member, moment), moment - (fault?.sumsMs ?? 0)),
          address: `http://${headers.host}`,
          fault,
        };
        const request = { schema, variableValues, operationName, contextValue };
        const document = checked.get(source);
        if (document) return { body: await execute({ ...request, document }) };
        const answer = await graphql({ ...request, source });
        if ('data' in answer) checked.set(source, parse(source));
        return { body: answer };
      },
      refuse: (code) => ({
        body: { data: null, errors: [{ message: code, path: [firstField(source)], extensions: { code } }] },
      }),
    };
  };
}
