// What the bundler hands out for a built-in picture or film: a number that every `source` takes.
declare module '*.png' {
  const source: number;
  export default source;
}
declare module '*.jpg' {
  const source: number;
  export default source;
}
declare module '*.mp4' {
  const source: number;
  export default source;
}
declare module '*.webp' {
  const source: number;
  export default source;
}
