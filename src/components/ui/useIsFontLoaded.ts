/** Always true: the fonts are a part of the Android app. */
export const useIsFontLoaded = (_fontFamily?: string): boolean => true;
