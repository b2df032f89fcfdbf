import * as Haptics from 'expo-haptics';

const feelings = {
  /** Something was chosen. */
  tick: () => Haptics.selectionAsync(),
  success: () => Haptics.notificationAsync(Haptics.NotificationFeedbackType.Success),
  failure: () => Haptics.notificationAsync(Haptics.NotificationFeedbackType.Error),
};

/** Lets the phone be felt for a moment; a tablet may have nothing to do it with. */
export function vibrate(feeling: keyof typeof feelings): void {
  feelings[feeling]().catch(() => undefined);
}
