/** A browser's way back is the browser's own. */
export const useBackButton: (onBack: () => void, isOn?: boolean) => void = () => undefined;
