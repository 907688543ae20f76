import { useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { SupportedTargetMetricType } from '@/data/gql/enums';
import { getDisplayableMetricName } from '@/data/habit-targets/habitMetricTexts';
import { GlassCloseButton } from '@/design-system/buttons/GlassCloseButton';
import { Loaded, type Loading } from '@/design-system/layout/Loaded';
import { BottomSheetModal } from '@/design-system/sheets/BottomSheetModal';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Title3 } from '@/design-system/typography/Title3';

import { HabitConfigurationContent } from './HabitConfigurationContent';
import type { HabitConfigurationOperations } from './HabitConfigurationOperations';

const SPACE_ABOVE = 24;
const NOTHING: Loading<unknown> = {
  data: null,
  isPending: false,
  isLoadingError: false,
  refetch: () => undefined,
};

interface HabitConfigurationBottomSheetProps {
  isVisible: boolean;
  metricType?: SupportedTargetMetricType;
  operations: HabitConfigurationOperations;
  closeButtonId: string;
  allowRemove?: boolean;
  /** What the operations rest on, where that can still be on its way. */
  waitFor?: Loading<unknown>;
  onClose: () => void;
  /** The sheet has gone. */
  onDismiss: () => void;
}

/** The editor of a habit's target, in a sheet. */
export function HabitConfigurationBottomSheet({
  isVisible,
  metricType,
  operations,
  closeButtonId,
  allowRemove,
  waitFor = NOTHING,
  onClose,
  onDismiss,
}: HabitConfigurationBottomSheetProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const { top } = useSafeAreaInsets();
  const { height } = useWindowDimensions();
  if (!metricType) return null;
  return (
    <BottomSheetModal
      avoidBottomUnsafeArea={false}
      backgroundColor={theme.colors.background.secondary}
      contentContainerStyle={{ height: height - top - SPACE_ABOVE }}
      isVisible={isVisible}
      onBackdropPress={onClose}
      onClosed={onDismiss}
      onSwipeComplete={onClose}>
      <View style={styles.header}>
        <Title3 accessibilityRole="header" style={styles.title}>
          {getDisplayableMetricName(metricType)}
        </Title3>
        <GlassCloseButton buttonId={closeButtonId} onPress={onClose} style={styles.close} />
      </View>
      <Loaded failure="Your habits could not be loaded" of={waitFor}>
        {() => (
          <HabitConfigurationContent
            allowRemove={allowRemove}
            metricType={metricType}
            onNavigateBack={onClose}
            operations={operations}
          />
        )}
      </Loaded>
    </BottomSheetModal>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  header: { justifyContent: 'center', minHeight: 76, paddingHorizontal: 68 },
  title: { textAlign: 'center' },
  close: { position: 'absolute', right: spacing.m, top: spacing.m },
}));
