import { useWindowDimensions } from 'react-native';

import { LARGE } from '@/theme';

/** Whether the phone's text size is so large that columns should become rows. */
export const useLargeType = (): boolean => useWindowDimensions().fontScale > LARGE;
