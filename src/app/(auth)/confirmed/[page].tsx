export { ConfirmedScreen as default } from '@/screens/account/ConfirmedScreen';
