/**
 * Everything that stands on the game's tables, in one piece. A browser loads at the start whatever two late pieces
 * share, so a screen that reads sites, cards or badges belongs here and is opened with `late`.
 */
export { PlayerProgress } from '@/components/shell/PlayerProgress';

export { DevTestScreen } from './DevTestScreen';
export { HomeScreen } from './home/HomeScreen';
export { ProfileScreen } from './profile/ProfileScreen';
export { SettingsScreen } from './settings/SettingsScreen';
export { NTOSitePage } from './site/NTOSitePage';
export { MapTab } from './sites/MapTab';
export { NTOMapScreen } from './sites/NTOMapScreen';
