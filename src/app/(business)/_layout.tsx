export { BusinessLayout as default } from '@/screens/partner/BusinessLayout';
