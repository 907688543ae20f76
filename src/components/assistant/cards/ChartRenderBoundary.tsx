import { RenderBoundary, type RenderBoundaryProps } from './RenderBoundary';

/** A chart that cannot be drawn does not take the reply around it away. */
export const ChartRenderBoundary = (props: Omit<RenderBoundaryProps, 'warning'>) => (
  <RenderBoundary {...props} warning="[TideraGuide] Timeseries chart render failed" />
);
