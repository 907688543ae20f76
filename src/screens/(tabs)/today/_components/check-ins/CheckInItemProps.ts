import type { CheckInResponse } from '@/data/check-ins/CheckInResponse';
import type { ConfiguredCheckIn } from '@/data/check-ins/ConfiguredCheckIn';

/** What each row of the day's check-ins gets. */
export interface CheckInItemProps {
  checkIn: ConfiguredCheckIn;
  /** It is not due yet, but can be answered already. */
  isUpcoming: boolean;
  /** Its answer is on its way. */
  isSaving: boolean;
  /** The member has changed something here. */
  onWidgetCheckInEvent: () => void;
  /** The member has answered something for the first time. */
  onCheckInCompleted: () => void;
  /** A sheet of the row has opened or closed. */
  onModalStateChange: (scheduledCheckInId: string, isOpen: boolean) => void;
  onOpenEnergyModal: (checkIn: ConfiguredCheckIn) => void;
  onOpenGLP1DoseSheet: (checkIn: ConfiguredCheckIn) => void;
  todayResponses: readonly CheckInResponse[];
}
