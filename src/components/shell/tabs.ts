import type { IconName } from '@/components/ui/Icon';
import type { Dictionary } from '@/translations/useLanguageStore';

type TabEntry =
  | { route: string; icon: IconName; label: (t: Dictionary) => string }
  | { route: string; icon?: undefined; label?: undefined };

/** The tab routes in the order of the tab bar. Routes without an icon are not on the bar. */
export const TAB_ENTRIES: readonly TabEntry[] = [
  { route: 'home/index', icon: 'home', label: (t) => t.tabs.home },
  { route: 'heroes/index' },
  { route: 'map/index', icon: 'map', label: (t) => t.tabs.map },
  { route: 'leaderboard/index', icon: 'emoji-events', label: (t) => t.leaderboard.title },
  { route: 'cards/index' },
  { route: 'shop/index', icon: 'storefront', label: (t) => t.home.shopLabel },
  { route: 'chat/index', icon: 'explore', label: (t) => t.tabs.aiGuide },
  { route: 'settings/index', icon: 'settings', label: (t) => t.settings.title },
  { route: 'profile/index' },
  { route: 'missions/index' },
  { route: 'badges/index' },
  { route: 'artifacts/index' },
  { route: 'poetry/index' },
  { route: 'rewards/index' },
  { route: 'myths/index' },
  { route: 'dev-test/index' },
];

export const TAB_BAR_COLORS = {
  active: '#3E2723',
  inactive: '#8D6E63',
  background: '#F5E6C8',
  border: '#C8A84E40',
} as const;
