import { hideAsync } from 'expo-splash-screen';
import { Component, type ErrorInfo, type ReactNode } from 'react';

import { logger } from '@/lib/instrumentation/logger';

import { ErrorScreen } from './ErrorScreen';

/** Replaces the whole app when a screen throws while it is drawn. */
export class ErrorBoundary extends Component<{ children: ReactNode }, { hasError: boolean }> {
  state = { hasError: false };

  static getDerivedStateFromError() {
    return { hasError: true };
  }

  componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
    void hideAsync(); // the app may have failed before its first screen
    logger.error(`[ErrorBoundary] error ${error.message} `, { error, componentStack });
  }

  render() {
    return this.state.hasError ? <ErrorScreen /> : this.props.children;
  }
}
