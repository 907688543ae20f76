import { useRoute } from '@react-navigation/native';
import { memo, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTourGuide } from '@/components/tour/useTourGuide';
import { useShowAssistant } from '@/data/assistant/useShowAssistant';
import { useSensorGlucoseManager } from '@/data/sensors/useSensorGlucoseManager';
import { useIsDrawn } from '@/lib/hooks/useIsDrawn';
import { SampledViewProfiler } from '@/lib/instrumentation/SampledViewProfiler';
import type { RouteOf } from '@/navigation/core/routes';

import { NowRenderer } from './_components/NowRenderer';
import { useNowHeader } from './_components/useNowHeader';
import { WhatsNew } from './_components/WhatsNew';
import { useInAppReviewPrompt } from './_data/useInAppReviewPrompt';
import { useReportStartupPerformance } from './_data/useReportStartupPerformance';

const TOUR_DELAY_MS = 400;
const CONNECT_DELAY_MS = 500;

/** Without props, so that a change of the header leaves the day alone. */
const NowHome = memo(function NowHome() {
  return (
    <SampledViewProfiler id="NowHome" isViewReady samplePercentage={30}>
      <NowRenderer />
    </SampledViewProfiler>
  );
});

/** The first frame need not wait for the store. */
function ReviewPrompt() {
  useInAppReviewPrompt();
  return null;
}

/** A link can open Today to have the member link the sensor's account, once. */
function SensorConnection() {
  const isWanted = useRoute<RouteOf<'NowRoot'>>().params?.['connect-sensor'] === 'true';
  const connect = useSensorGlucoseManager()?.connect;
  const isDone = useRef(false);
  useEffect(() => {
    if (!isWanted || isDone.current) return;
    const timer = setTimeout(() => {
      connect?.();
      isDone.current = true;
    }, CONNECT_DELAY_MS);
    return () => clearTimeout(timer);
  }, [connect, isWanted]);
  return null;
}

/** A link can open Today for a tour. */
function useNamedTour() {
  const { params } = useRoute<RouteOf<'NowRoot'>>();
  const { start } = useTourGuide(params?.tourKey);
  useEffect(() => {
    const timer = setTimeout(start, TOUR_DELAY_MS);
    return () => clearTimeout(timer);
  }, [start]);
}

function NowRoot() {
  useNamedTour();
  const header = useNowHeader();
  useReportStartupPerformance();
  const isDrawn = useIsDrawn();
  useShowAssistant({ screen: 'today', title: 'Today Overview' });
  return (
    <View style={styles.screen} testID="Now-screen">
      {header}
      <NowHome />
      <WhatsNew />
      {isDrawn && <SensorConnection />}
      {isDrawn && <ReviewPrompt />}
    </View>
  );
}

/** The first screen of a signed-in member. */
export const NowRootContainer = () => <NowRoot />;

const styles = StyleSheet.create({ screen: { flex: 1 } });
