/*
 * Types the store as its data, its actions and the derived values, along with the two functions
 * through which each group of actions changes and reads it.
 */
import type {
  LoggingWithMacrosActions,
  LoggingWithMacrosFormActions,
  LoggingWithMacrosInputActions,
} from './LoggingWithMacrosActions';
import type { LoggingWithMacrosData, LoggingWithMacrosDerived } from './LoggingWithMacrosState';

/** What `useLoggingWithMacrosState` holds. */
export type LoggingWithMacrosStore = LoggingWithMacrosData &
  LoggingWithMacrosActions &
  LoggingWithMacrosInputActions &
  LoggingWithMacrosFormActions & { readonly derived: LoggingWithMacrosDerived };

/**
 * Covers data only, so neither an action nor `derived` is written through it.
 */
type Change = Partial<LoggingWithMacrosData>;

/** Each group of actions is made with these two. */
export type SetLoggingState = (change: Change | ((state: LoggingWithMacrosStore) => Change)) => void;
export type GetLoggingState = () => LoggingWithMacrosStore;
