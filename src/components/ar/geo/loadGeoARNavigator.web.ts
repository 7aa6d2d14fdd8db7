export const loadGeoARNavigator = () => import('./GeoARNavigator');
