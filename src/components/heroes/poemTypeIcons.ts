import type { IconName } from '@/components/ui/Icon';
import type { Poem } from '@/data/poems/catalogue';

export const POEM_TYPE_ICONS: Record<Poem['type'], IconName> = {
  prose: 'menu-book',
  song: 'music-note',
  poem: 'auto-stories',
};
