export { AuthCallback as default } from '@/screens/AuthCallback';
