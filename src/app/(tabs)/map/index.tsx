export { MapTab as default } from '@/screens/sites/MapTab';
