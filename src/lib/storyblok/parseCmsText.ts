/** A field that an editor has cleared can be null. It is left out, like one that was never written. */
export const parseCmsText = <Content>(text: string): Content =>
  JSON.parse(text, (_key, value: unknown) => value ?? undefined) as Content;
