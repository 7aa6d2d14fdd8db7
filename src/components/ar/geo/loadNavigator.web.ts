export const loadNavigator = () => import('./GeoARNavigator');
