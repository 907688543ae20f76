/**
 * Types an imported .wasm file as a number, like other bundled assets.
 */
declare module '*.wasm' {
  const source: number;
  export default source;
}
