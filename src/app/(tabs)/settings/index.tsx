import { late } from '@/screens/late';

export default late('SettingsScreen');
