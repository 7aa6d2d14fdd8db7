import { comingSoon } from '@/components/shell/ComingSoon';

export default comingSoon(() => 'AR');
