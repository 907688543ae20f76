import { createContext, type ReactNode, use, useReducer, useState } from 'react';

import type { UiEntry } from '@/data/entries/UiEntry';

import {
  createLoggingNonFoodActions,
  getDefaultFormValues,
  type LoggingNonFoodActions,
  type LoggingNonFoodFormState,
  type LoggingNonFoodParams,
  loggingNonFoodReducer,
} from './formState';

const StateContext = createContext<LoggingNonFoodFormState | null>(null);
StateContext.displayName = 'LoggingNonFoodFormStateContext';
const ActionsContext = createContext<LoggingNonFoodActions | null>(null);
ActionsContext.displayName = 'LoggingNonFoodActionsContext';

interface LoggingNonFoodFormProviderProps {
  params: LoggingNonFoodParams;
  /** The log to edit. Only the one of the first render counts: what is synced later changes no form. */
  valueFromCache: UiEntry | null;
  children: ReactNode;
}

/** Holds the log that is being written. */
export function LoggingNonFoodFormProvider({
  params,
  valueFromCache,
  children,
}: LoggingNonFoodFormProviderProps) {
  const [state, dispatch] = useReducer(loggingNonFoodReducer, null, () => ({
    formValues: getDefaultFormValues(params, valueFromCache),
    uiState: { timeModalShown: false, cameraViewShown: false },
  }));
  const [actions] = useState(() => createLoggingNonFoodActions(dispatch));
  return (
    <ActionsContext value={actions}>
      <StateContext value={state}>{children}</StateContext>
    </ActionsContext>
  );
}

export function useLoggingNonFoodFormState(): LoggingNonFoodFormState {
  const state = use(StateContext);
  if (!state)
    throw new Error('useLoggingNonFoodFormState must be used within a LoggingNonFoodFormStateProvider');
  return state;
}

/** Always the same actions, so whoever only acts is not drawn anew with each letter. */
export function useLoggingNonFoodActions(): LoggingNonFoodActions {
  const actions = use(ActionsContext);
  if (!actions)
    throw new Error('useLoggingNonFoodFormActions must be used within a LoggingNonFoodFormActionsProvider');
  return actions;
}
