// The preset puts React Native's fetch and streams in the place of Node's, which test/withStandIn.ts needs.
globalThis.nodeFetch = globalThis.fetch;
globalThis.nodeStreams = { ReadableStream, TextDecoderStream, TransformStream };
