/** A photo from the camera or the phone's library, before it belongs to a log. */
export interface LogImageInfo {
  /** A file on this phone. */
  uri: string;
  filename?: string | null;
  /** When it was taken, in epoch milliseconds. */
  timestamp: number;
}
