/** Tests of pure logic run without the phone's modules; jest.config.js sets the values. */
export const configuration: Readonly<Record<string, string | undefined>> = process.env;
