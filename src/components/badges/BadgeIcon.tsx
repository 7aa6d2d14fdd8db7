import { StyleSheet, View } from 'react-native';

import { Picture } from '@/components/ui/Picture';
import type { Badge } from '@/rules/badges';

import { BadgePortrait } from './BadgePortrait';
import { getBadgeImage, getBadgePortrait } from './badgeImages';

/** The picture of a badge. Hero badges share a few pictures, so they also show the portrait of the hero. */
export function BadgeIcon({ badge, size, faint }: { badge: Badge; size: number; faint?: boolean }) {
  const portrait = getBadgePortrait(badge, 160);
  return (
    <View style={[styles.medal, { width: size, height: size }, faint && { opacity: 0.35 }]}>
      <Picture source={getBadgeImage(badge, size > 80 ? 320 : 160)} fit="contain" style={styles.picture} />
      {portrait && <BadgePortrait source={portrait} badge={size} />}
    </View>
  );
}

const styles = StyleSheet.create({
  medal: { alignItems: 'center', justifyContent: 'center' },
  picture: { position: 'absolute', width: '100%', height: '100%' },
});
