export { PrivacyPolicyScreen as default } from '@/screens/account/PrivacyPolicyScreen';
