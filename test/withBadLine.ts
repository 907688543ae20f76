/**
 * Over a bad line some of the test's requests fail: they are refused, or cut before or after the backend has done its
 * work. The line is good until the test says otherwise.
 */
export function withBadLine(failures: number, random: () => number): { isGood: boolean } {
  const line = { isGood: true };
  beforeAll(() => {
    const send = globalThis.fetch;
    globalThis.fetch = async (...request) => {
      if (line.isGood || random() > failures) return send(...request);
      const how = Math.floor(random() * 3);
      if (how === 0) return new Response('', { status: 500 });
      if (how === 1) await send(...request);
      throw new TypeError('Network request failed');
    };
  });
  return line;
}
