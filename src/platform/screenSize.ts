import { Dimensions } from 'react-native';

/** The whole screen, in points. */
export const getScreenSize = () => Dimensions.get('screen');
