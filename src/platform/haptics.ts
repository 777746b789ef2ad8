import {
  ImpactFeedbackStyle,
  impactAsync,
  NotificationFeedbackType,
  notificationAsync,
  selectionAsync,
} from 'expo-haptics';

const haptics = {
  light: () => impactAsync(ImpactFeedbackStyle.Light),
  medium: () => impactAsync(ImpactFeedbackStyle.Medium),
  heavy: () => impactAsync(ImpactFeedbackStyle.Heavy),
  success: () => notificationAsync(NotificationFeedbackType.Success),
  warning: () => notificationAsync(NotificationFeedbackType.Warning),
  error: () => notificationAsync(NotificationFeedbackType.Error),
  selection: selectionAsync,
};

export type Haptic = keyof typeof haptics;

/** Resolves once the haptic has been issued. A device without haptics stays still. */
export async function playHaptic(kind: Haptic): Promise<void> {
  await haptics[kind]().catch(() => {});
}
