export { AuthCallback as default } from '@/screens/account/AuthCallback';
