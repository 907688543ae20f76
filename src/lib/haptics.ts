import { impactAsync, ImpactFeedbackStyle, notificationAsync, NotificationFeedbackType } from 'expo-haptics';

const give = (type: NotificationFeedbackType) => (): void => void notificationAsync(type);

/** Something that the member did has worked. */
export const successHaptic = give(NotificationFeedbackType.Success);
/** The member is about to be asked something. */
export const warningHaptic = give(NotificationFeedbackType.Warning);
export const errorHaptic = give(NotificationFeedbackType.Error);
/** A press has been felt. */
export const lightHaptic = (): void => void impactAsync(ImpactFeedbackStyle.Light);
/** Something has been done by a tap. */
export const mediumHaptic = (): void => void impactAsync(ImpactFeedbackStyle.Medium);
