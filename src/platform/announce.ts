import { AccessibilityInfo } from 'react-native';

/** Lets a screen reader say what has happened elsewhere than where it reads. */
export const announce = (text: string): void => AccessibilityInfo.announceForAccessibility(text);
