export { default } from '@/screens/site/NTOSitePage';
