import { Dimensions } from 'react-native';

/** The browser's window stands for the phone's screen. */
export const getScreenSize = () => Dimensions.get('window');
