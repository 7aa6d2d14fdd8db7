export { PlaceLayout as default } from '@/screens/place/PlaceLayout';
