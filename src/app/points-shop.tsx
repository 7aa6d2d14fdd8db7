import { late } from '@/screens/shell/late';

export default late('ShopScreen');
