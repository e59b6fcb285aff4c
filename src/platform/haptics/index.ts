import {
  ImpactFeedbackStyle,
  impactAsync,
  NotificationFeedbackType,
  notificationAsync,
  selectionAsync,
} from 'expo-haptics';
import type { HapticKind, Haptics } from './types';

const patterns: Record<HapticKind, () => Promise<void>> = {
  selection: selectionAsync,
  impactLight: () => impactAsync(ImpactFeedbackStyle.Light),
  impactMedium: () => impactAsync(ImpactFeedbackStyle.Medium),
  impactHeavy: () => impactAsync(ImpactFeedbackStyle.Heavy),
  notificationError: () => notificationAsync(NotificationFeedbackType.Error),
};

export const haptics: Haptics = {
  trigger: kind => void patterns[kind]().catch(() => undefined),
};
