/** Any text under this key means that the introduction has been seen. */
export const ONBOARDING_KEY = 'hasSeenOnboarding';
