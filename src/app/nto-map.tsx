export { NTOMapScreen as default } from '@/screens/sites/NTOMapScreen';
