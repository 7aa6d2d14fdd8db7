import { StyleSheet, View } from 'react-native';

import { Picture } from '@/components/ui/Picture';
import type { Badge } from '@/rules/badges';

import { BadgeFace } from './BadgeFace';
import { getBadgeImage, getBadgePortrait } from './pictures';

/** A badge as it is pinned on. A hero's bears the hero's face, like a coin: else twenty-four would look the same. */
export function Medal({ badge, size, faint }: { badge: Badge; size: number; faint?: boolean }) {
  const portrait = getBadgePortrait(badge, 160);
  return (
    <View style={[styles.medal, { width: size, height: size }, faint && { opacity: 0.35 }]}>
      <Picture source={getBadgeImage(badge, size > 80 ? 320 : 160)} fit="contain" style={styles.whole} />
      {portrait && <BadgeFace source={portrait} badge={size} />}
    </View>
  );
}

const styles = StyleSheet.create({
  medal: { alignItems: 'center', justifyContent: 'center' },
  whole: { position: 'absolute', width: '100%', height: '100%' },
});
