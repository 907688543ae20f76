/** Three numbers. One that is missing or cannot be read is none, and no number is greater or less than that. */
type VersionNumber = readonly [major: number, minor: number, patch: number];

export function parseVersionNumber(text: string): VersionNumber {
  const [major, minor, patch] = text.split('.').map(Number);
  return [major ?? NaN, minor ?? NaN, patch ?? NaN];
}

export function checkIsVersionSupported(current: VersionNumber, minimum: VersionNumber): boolean {
  if (current[0] !== minimum[0]) return current[0] > minimum[0];
  if (current[1] !== minimum[1]) return current[1] > minimum[1];
  return current[2] >= minimum[2];
}
