import * as Haptics from 'expo-haptics';

/** Does nothing on devices without haptics. */
export const playImpactHaptic = () =>
  void Haptics.impactAsync(Haptics.ImpactFeedbackStyle.Heavy).catch(() => undefined);
