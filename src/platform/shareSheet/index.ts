/*
 * Hands the text to React Native's share sheet and drops its result, so a dismissal that resolves
 * there ends like a share.
 */
import { Share } from 'react-native';
import type { ShareSheet } from './types';

export const shareSheet: ShareSheet = {
  async share({ message }) {
    await Share.share({ message });
  },
};
