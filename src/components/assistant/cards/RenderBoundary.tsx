import { Component, type ErrorInfo, type ReactNode } from 'react';

import { serializeTideraGuideError } from '@/data/assistant/serializeTideraGuideError';
import { logger } from '@/lib/instrumentation/logger';

interface Props {
  /** Another one lets a failed chart try again. */
  resetKey: string;
  fallback: ReactNode;
  logContext: Record<string, unknown>;
  children: ReactNode;
}

/** A chart that cannot be drawn does not take the reply around it away. */
export class ChartRenderBoundary extends Component<Props, { failedKey?: string }> {
  state: { failedKey?: string } = {};

  componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
    const context = { ...serializeTideraGuideError(error), ...this.props.logContext, componentStack };
    logger.warn('[TideraGuide] Timeseries chart render failed', context);
    this.setState({ failedKey: this.props.resetKey });
  }

  render() {
    const { children, fallback, resetKey } = this.props;
    return this.state.failedKey === resetKey ? fallback : children;
  }
}
