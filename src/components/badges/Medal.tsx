import { StyleSheet, View } from 'react-native';

import { Picture } from '@/components/ui/Picture';
import { HERO_PORTRAITS } from '@/data/heroes/media';
import { entry } from '@/data/entry';
import type { Badge } from '@/rules/badges';
import { heroOfBadge } from '@/rules/badgeWays';
import { cdnImage } from '@/services/media';
import { colors } from '@/theme';

import { getBadgeImage } from './pictures';

/** A badge as it is pinned on. A hero's bears the hero's face, like a coin: else twenty-four would look the same. */
export function Medal({ badge, size }: { badge: Badge; size: number }) {
  const portrait = entry(HERO_PORTRAITS, heroOfBadge(badge) ?? '');
  const face = Math.round(size * 0.58);
  return (
    <View style={[styles.medal, { width: size, height: size }]}>
      <Picture source={getBadgeImage(badge, size > 80 ? 320 : 160)} fit="contain" style={styles.whole} />
      {portrait && (
        <Picture
          source={cdnImage(portrait, 160)}
          style={[styles.face, { width: face, height: face, borderRadius: face / 2 }]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  medal: { alignItems: 'center', justifyContent: 'center' },
  whole: { position: 'absolute', width: '100%', height: '100%' },
  face: { borderWidth: 1, borderColor: colors.ink },
});
