/**
 * The readable version is the version and the build number joined by a dot; the three are separate
 * literals, so they have to change together.
 */
export const version = '1.0.0';
export const buildNumber = '1';
export const readableVersion = '1.0.0.1';
