/*
 * Checks that a connection is matched by kind and exact name, and that a link survives its trip
 * inside Claude's address.
 */
import { getConnectableAssistant, getConnectableAssistantForConnection } from './connectableAssistants';

test('a connection belongs to an assistant only under its own name', () => {
  const nameFor = (kind: string, appName: string) =>
    getConnectableAssistantForConnection({ kind, appName })?.name;
  expect(nameFor('CLAUDE', 'Claude')).toBe('Claude');
  expect(nameFor('CLAUDE', 'claude')).toBeUndefined();
  expect(nameFor('OTHER', 'Another AI app')).toBeUndefined();
});

test('the link travels to Claude as one parameter', () => {
  const open = getConnectableAssistant('CLAUDE')?.buildOpenUrl;
  // The link has its own `?` and `&`. Unencoded, `c=2` would become a parameter of the outer
  // address.
  const url = new URL(open?.('https://mcp.tidera.test/a?b=1&c=2') ?? '');
  expect(url.searchParams.get('connectorUrl')).toBe('https://mcp.tidera.test/a?b=1&c=2');
});
