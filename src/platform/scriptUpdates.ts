/** What is known of updates that replace the app's script without its shop. */
interface ScriptUpdates {
  /** From where the installed app takes them: "production", "beta". */
  channel?: string;
  /** The script that came with the installed app runs. */
  isEmbedded: boolean;
  /** Of the update that runs in its place. */
  updateId?: string;
  /** Whether a newer one waits. */
  check: () => Promise<boolean>;
}

/** This build takes its updates from the shop only. */
export const scriptUpdates: ScriptUpdates = { isEmbedded: true, check: async () => false };
