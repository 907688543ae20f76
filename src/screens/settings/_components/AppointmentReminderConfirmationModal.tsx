/*
 * Asks in a bottom sheet whether the member wants appointment reminders by text message, and
 * passes the answer to its owner. It keeps no state and stores nothing: the owner sets the
 * visibility and must change it in both callbacks for the sheet to close.
 */
import { StyleSheet, View } from 'react-native';

import { TideraButton } from '@/design-system/buttons/TideraButton';
import { BottomSheetModal } from '@/design-system/sheets/BottomSheetModal';
import { Body } from '@/design-system/typography/Body';
import { Title2 } from '@/design-system/typography/Title2';

interface AppointmentReminderConfirmationModalProps {
  isVisible: boolean;
  /**
   * Called from the confirm button and nowhere else.
   */
  onConfirm: () => void;
  /**
   * Called by 'Not now', a press on the backdrop and a swipe alike, so it must be fit to run
   * without a deliberate choice.
   */
  onCancel: () => void;
}

/** Text messages need the member's clear yes. */
export const AppointmentReminderConfirmationModal = ({
  isVisible,
  onConfirm,
  onCancel,
}: AppointmentReminderConfirmationModalProps) => (
  <BottomSheetModal
    defaultPadding
    isVisible={isVisible}
    onBackdropPress={onCancel}
    onSwipeComplete={onCancel}>
    <View style={styles.content}>
      <Title2 accessibilityRole="header">Appointment Reminders</Title2>
      <Body color="secondary">
        Tidera can text you reminders and information about upcoming appointments, including time, place, and
        anything else you need to be ready.
      </Body>
      <TideraButton
        buttonId="appointmentReminderConfirmationModal.enableButton"
        onPress={onConfirm}
        size="medium"
        title="Yes, send appointment reminders"
      />
      <TideraButton
        buttonId="appointmentReminderConfirmationModal.cancelButton"
        onPress={onCancel}
        size="medium"
        title="Not now"
        type="tinted"
      />
    </View>
  </BottomSheetModal>
);

const styles = StyleSheet.create({ content: { gap: 16, paddingTop: 8 } });
