import { Dimensions } from 'react-native';

const { width, height } = Dimensions.get('window');

/** The window's shorter and longer side as they were at the start; turning the phone does not change them. */
export const screenWidth = Math.min(width, height);
export const screenHeight = Math.max(width, height);
