import { comingSoon } from '@/components/shell/ComingSoon';

export default comingSoon((t) => t.tabs.map);
