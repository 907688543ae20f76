import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { pipeline } from 'node:stream/promises';
import { setTimeout as wait } from 'node:timers/promises';

import { createBackend } from './backend';
import { createFaults, refusal } from './faults';
import { loadFolder } from './loadFolder';
import { createHistory } from './sample/history';
import { SAMPLE_MEMBERS, SAMPLE_PASSWORD } from './sample/members';
import type { Answer, CreateService } from './service';
import { createUserPool } from './userPool';
import { createWorld } from './world';

export interface StandInOptions {
  port?: number;
  /** The present, at which the sample days end. */
  now?: () => number;
  seed?: number;
  /** Keeps what the app writes over a restart. */
  file?: string;
  /** How long the access token of a sign-in lasts. One that was refreshed lasts an hour. */
  accessTokenSeconds?: number;
}

const OPEN_TO_ALL = {
  'access-control-allow-origin': '*',
  'access-control-allow-headers': '*, authorization',
  'access-control-allow-methods': '*',
  'access-control-expose-headers': '*',
};
const isStream = (body: unknown): body is AsyncIterable<string> =>
  typeof body === 'object' && body !== null && Symbol.asyncIterator in body && !Buffer.isBuffer(body);

const WELCOME = [
  'Sample members:',
  ...SAMPLE_MEMBERS.map(({ email, about }) => `  ${email}  ${about}`),
  `Their password: ${SAMPLE_PASSWORD}`,
].join('\n');

/** Plays the outside world on this machine. */
export async function startStandIn(options: StandInOptions = {}) {
  const { port = 0, now = Date.now, seed = 1, file, accessTokenSeconds = 3600 } = options;
  const world = createWorld(seed, now, file);
  const pool = createUserPool('us-east-2_standin', accessTokenSeconds, now);
  const faults = createFaults();
  const surroundings = { world, now, whoHas: pool.whoHas, historyAt: createHistory(world) };
  const services = [
    pool.service,
    createBackend(surroundings),
    ...loadFolder<CreateService>('services').map((create) => create(surroundings)),
  ];
  const requests: { name: string; variables?: unknown }[] = [];

  const server = createServer(async (request, response) => {
    const send = ({ location, status = location ? 303 : 200, type, headers, body = '' }: Answer) => {
      if (isStream(body)) {
        response.writeHead(status, { ...OPEN_TO_ALL, 'content-type': type, ...headers });
        // A browser asks again by itself when a line is cut before it has seen them.
        response.flushHeaders();
        return void pipeline(body, response).catch(() => {}); // the app has gone, or a fault cut the line
      }
      const raw = typeof body === 'string' || Buffer.isBuffer(body);
      const contentType = type ?? (raw ? 'text/plain' : 'application/json');
      response.writeHead(status, {
        ...OPEN_TO_ALL,
        'content-type': contentType,
        ...(location && { location }),
        ...headers,
      });
      response.end(raw ? body : JSON.stringify(body));
    };
    try {
      const { method = 'GET', headers, url = '/' } = request;
      const { pathname: path, searchParams: query } = new URL(url, 'http://stand-in');
      const call = { method, path, query, headers, body: Buffer.concat(await request.toArray()) };
      if (method === 'OPTIONS') return send({ status: 204 });
      if (path === '/') return send({ body: WELCOME });
      if (path === '/faults') {
        if (method === 'POST') faults.fail(JSON.parse(call.body.toString()));
        else faults.heal();
        return send({ status: 204 });
      }
      for (const service of services) {
        const asked = service(call);
        if (!asked) continue;
        const { name, variables } = asked;
        if (name) requests.push({ name, variables });
        const fault = name ? faults.take(name) : undefined;
        const early = fault?.afterWork ? await asked.answer(fault) : undefined;
        if (fault?.delayMs) await wait(fault.delayMs);
        if (fault?.offline) return request.socket.destroy();
        return send((fault && refusal(fault, asked)) ?? early ?? (await asked.answer(fault)));
      }
      send({ status: 404, body: `The stand-in has nothing at ${path}.` });
    } catch (error) {
      console.error(error);
      send({ status: 500, body: String(error) });
    }
  });
  // A busy machine would otherwise send a request just as the server ends the idle connection.
  server.keepAliveTimeout = 0;
  await new Promise<void>((ready) => server.listen(port, '127.0.0.1', ready));

  return {
    url: `http://localhost:${(server.address() as AddressInfo).port}`,
    /** All that was asked so far, oldest first. */
    requests,
    world,
    fail: faults.fail,
    heal: faults.heal,
    revokeAll: pool.revokeAll,
    async close() {
      server.closeAllConnections();
      await new Promise((closed) => server.close(closed));
    },
  };
}
