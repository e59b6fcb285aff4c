import { Platform } from 'react-native';

/** Phones keep a header's buttons off the edges themselves. */
export const headerEdge = Platform.OS === 'web' && { marginHorizontal: 16 };
