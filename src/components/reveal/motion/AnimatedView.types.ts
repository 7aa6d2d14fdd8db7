import { createContext, type ComponentType, type ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import type { ViewAnimation } from './viewAnimation';

/** Plays an animation as soon as it is mounted. Another animation replaces it at once. */
export type AnimatedView = ComponentType<{
  animation: ViewAnimation;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}>;
export type AnimatedText = ComponentType<{
  animation: ViewAnimation;
  style?: StyleProp<TextStyle>;
  children?: ReactNode;
}>;

/** True for players who prefer reduced motion: they see the end state at once. */
export const ReducedMotionContext = createContext(false);
