import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';

type Reset = () => unknown;

const resets = new Map<string, Reset>();

/** Whatever holds something of the member says here, beside its own code, how to forget it at sign-out. */
export function registerMemberData(name: string, reset: Reset): void {
  resets.set(name, reset);
}

/** Forgets all that is registered. One that fails is reported and keeps none of the others from it. */
export async function resetMemberData(): Promise<void> {
  const forget = async ([name, reset]: [string, Reset]) => {
    try {
      await reset();
    } catch (error) {
      sendErrorReport(error, `useSignOut - ${name}`);
    }
  };
  await Promise.all([...resets].map(forget));
}
