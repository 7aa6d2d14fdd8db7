import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Only browsers need the `inert` attribute. On a phone `aria-hidden` is enough. */
export const useInert = (_view: RefObject<View | null>, _isInert: boolean): void => undefined;
