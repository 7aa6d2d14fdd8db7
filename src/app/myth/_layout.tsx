export { MythLayout as default } from '@/screens/myths/MythLayout';
