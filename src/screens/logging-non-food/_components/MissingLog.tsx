import { useNavigation } from '@react-navigation/native';

import { ScreenNotice } from '@/design-system/layout/ScreenNotice';

/** In the place of a log that was written elsewhere and has not reached the phone yet. */
export function MissingLog() {
  const { goBack } = useNavigation();
  return (
    <ScreenNotice
      button={{ buttonId: 'LoggingNonFood.leaveMissing', title: 'Close', onPress: goBack }}
      message="It opens as soon as it has arrived."
      style={{ flex: 1, justifyContent: 'center' }}
      title="This log is still on its way"
    />
  );
}
