/**
 * All screens that use the game's data, in one bundle. Code that two lazy bundles share moves into the bundle that a
 * browser loads at the start, so a screen that reads sites, cards or badges belongs here. Its route uses `lazyScreen`.
 */
export { PlayerProgressSync } from '@/components/shell/PlayerProgressSync';

export { ARMonumentScreen } from '@/screens/ar/camera/ARMonumentScreen';
export { ARViewerScreen } from '@/screens/ar/camera/ARViewerScreen';
export { ArtifactARScreen } from '@/screens/ar/camera/ArtifactARScreen';
export { CreatureARScreen } from '@/screens/ar/camera/CreatureARScreen';
export { ItemARScreen } from '@/screens/ar/camera/ItemARScreen';
export { GeoARScreen } from '@/screens/ar/geo/GeoARScreen';
export { ARGalleryScreen } from '@/screens/ar/gallery/ARGalleryScreen';
export { BadgesScreen } from '@/screens/badges/BadgesScreen';
export { CardsScreen } from '@/screens/cards/CardsScreen';
export { ChatScreen } from '@/screens/chat/ChatScreen';
export { DevTestPage } from '@/screens/dev';
export { HeroDetailScreen } from '@/screens/hero/HeroDetailScreen';
export { HeroesScreen } from '@/screens/heroes/HeroesScreen';
export { HomeScreen } from '@/screens/home/HomeScreen';
export { MissionsScreen } from '@/screens/missions/MissionsScreen';
export { CreatureDetailScreen } from '@/screens/myths/CreatureDetailScreen';
export { ItemDetailScreen } from '@/screens/myths/ItemDetailScreen';
export { MysticalPlaceScreen } from '@/screens/myths/MysticalPlaceScreen';
export { MythsScreen } from '@/screens/myths/MythsScreen';
export { LeaderboardScreen } from '@/screens/leaderboard/LeaderboardScreen';
export { TripPlanner } from '@/screens/planner/TripPlannerScreen';
export { PoetryScreen } from '@/screens/poetry/PoetryScreen';
export { BusinessDashboard } from '@/screens/partner/BusinessDashboard';
export { BusinessLogin } from '@/screens/partner/BusinessLogin';
export { BusinessPolicy } from '@/screens/partner/BusinessPolicy';
export { BusinessRegister } from '@/screens/partner/BusinessRegister';
export { EditProfile } from '@/screens/partner/EditProfile';
export { RatingsScreen } from '@/screens/partner/RatingsScreen';
export { ARScreen } from '@/screens/place/ARScreen';
export { PlaceAchievementsScreen } from '@/screens/place/PlaceAchievementsScreen';
export { PlaceDetailScreen } from '@/screens/place/PlaceDetailScreen';
export { ProfileScreen } from '@/screens/profile/ProfileScreen';
export { RoutePage } from '@/screens/route/RoutePage';
export { SettingsScreen } from '@/screens/settings/SettingsScreen';
export { NTOSitePage } from '@/screens/site/NTOSitePage';
export { MapTab } from '@/screens/siteList/MapTab';
export { NTOMapScreen } from '@/screens/siteList/NTOMapScreen';
export { RestaurantListPage } from '@/screens/venues/RestaurantListPage';
export { ShopScreen, ShopTab } from '@/screens/shop/ShopScreen';
export { TransferHistoryScreen } from '@/screens/transfer/TransferHistoryScreen';
export { TransferScreen } from '@/screens/transfer/TransferScreen';
