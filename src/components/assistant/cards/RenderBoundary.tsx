import { Component, type ErrorInfo, type ReactNode } from 'react';

import { serializeTideraGuideError } from '@/data/assistant/serializeTideraGuideError';
import { logger } from '@/lib/instrumentation/logger';

export interface RenderBoundaryProps {
  /** Another one lets what has failed try again. */
  resetKey: string;
  fallback: ReactNode;
  logContext: Record<string, unknown>;
  /** Logged when something in it cannot be drawn. */
  warning: string;
  children: ReactNode;
}

/** What cannot be drawn does not take the chat around it away. */
export class RenderBoundary extends Component<RenderBoundaryProps, { failedKey?: string }> {
  state: { failedKey?: string } = {};

  componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
    const { logContext, resetKey, warning } = this.props;
    logger.warn(warning, { ...serializeTideraGuideError(error), ...logContext, componentStack });
    this.setState({ failedKey: resetKey });
  }

  render() {
    const { children, fallback, resetKey } = this.props;
    return this.state.failedKey === resetKey ? fallback : children;
  }
}
