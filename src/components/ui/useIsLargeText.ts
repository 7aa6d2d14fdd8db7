import { useWindowDimensions } from 'react-native';

import { LARGE_FONT_SCALE } from '@/theme';

/** Whether the phone's text size is so large that columns should become rows. */
export const useIsLargeText = (): boolean => useWindowDimensions().fontScale > LARGE_FONT_SCALE;
