import { StyleSheet, type ViewStyle } from 'react-native';

/** What darkens the screen beneath a dialog. */
export const dialogGround: ViewStyle = { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.5)' };
