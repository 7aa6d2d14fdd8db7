import type MaterialIcons from '@expo/vector-icons/MaterialIcons';

/** The name of a MaterialIcons icon. */
export type IconName = keyof typeof MaterialIcons.glyphMap;
