// The React Native preset puts its own fetch in the place of Node's; test/withStandIn.ts needs the real one.
globalThis.nodeFetch = globalThis.fetch;
