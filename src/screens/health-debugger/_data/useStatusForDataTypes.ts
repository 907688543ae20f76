import { useAnswer } from '@/lib/hooks/useAnswer';

import type { HealthDebuggerItem } from './healthDebuggerItems';

export type HealthStatus = 'loading' | 'ok' | 'warn';

async function getStatus({ kind }: HealthDebuggerItem): Promise<HealthStatus> {
  try {
    const isRequested = await kind.permissionsFn();
    const records = await kind.dataFn();
    return isRequested && records.length > 0 ? 'ok' : 'warn';
  } catch {
    return 'warn'; // the readers report what went wrong
  }
}

/** Asks for one kind after the other, so that the health store is never flooded. */
async function getStatusForDataTypes(items: readonly HealthDebuggerItem[]): Promise<HealthStatus[]> {
  const states: HealthStatus[] = [];
  for (const item of items) states.push(await getStatus(item));
  return states;
}

/** Whether each kind of data was asked for and has records. All are told at once, when the last one is known. */
export function useStatusForDataTypes(items: readonly HealthDebuggerItem[]) {
  const states = useAnswer(getStatusForDataTypes, items);
  return { isLoading: !states, getState: (index: number) => states?.[index] ?? 'loading' };
}
