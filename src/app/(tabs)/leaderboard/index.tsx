import { comingSoon } from '@/components/shell/ComingSoon';

export default comingSoon((t) => t.leaderboard.title, { tab: true });
