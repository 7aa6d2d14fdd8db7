import * as Haptics from 'expo-haptics';

/** Something heavy lands in the player's hand. Phones that cannot tell stay still. */
export const thud = () => void Haptics.impactAsync(Haptics.ImpactFeedbackStyle.Heavy).catch(() => undefined);
