/** The storage key that has a value once the player has seen the onboarding. */
export const ONBOARDING_KEY = 'hasSeenOnboarding';
