export { SplashScreen as default } from '@/screens/shell/SplashScreen';
