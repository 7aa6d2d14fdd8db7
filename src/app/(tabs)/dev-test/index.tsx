export { DevTestScreen as default } from '@/screens/DevTestScreen';
