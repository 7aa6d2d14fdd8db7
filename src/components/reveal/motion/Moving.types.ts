import { createContext, type ComponentType, type ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import type { Film } from './film';

/** Plays an animation as soon as it is mounted. Another animation replaces it at once. */
export type Moving = ComponentType<{ film: Film; style?: StyleProp<ViewStyle>; children?: ReactNode }>;
export type MovingText = ComponentType<{ film: Film; style?: StyleProp<TextStyle>; children?: ReactNode }>;

/** True for players who prefer reduced motion: they see the end state at once. */
export const Still = createContext(false);
