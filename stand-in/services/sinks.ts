import type { CreateService } from '../service';

const SINK = /^\/(analytics\/batch|monitoring)\//;

/** Takes whatever is sent to product analytics and monitoring. The list of requests shows it under the address. */
export const sinks: CreateService =
  () =>
  ({ method, path, body }) => {
    if (method !== 'POST' || !SINK.test(path)) return undefined;
    const text = body.toString();
    const variables = /^[[{]/.test(text) ? JSON.parse(text) : text;
    return { name: `POST ${path}`, variables, answer: () => ({ status: 202 }) };
  };
