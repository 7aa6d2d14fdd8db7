import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/ui/Icon';
import { Picture } from '@/components/ui/Picture';
import type { SeenPlayer } from '@/rules/ranking';
import { pictureOf } from '@/services/server/avatar';
import { useAuthStore } from '@/stores/useAuthStore';
import { colors } from '@/theme';

import { levelPicture } from './levelPicture';

type Props = {
  /** Somebody whose account is gone has none. */
  player?: SeenPlayer | null;
  size: number;
  ring?: string;
};

/** One has been all the figures up to one's level. Each player shows another of them, else whole lists would look alike. */
const figureOf = ({ id, level }: SeenPlayer): number => 1 + (parseInt(id.slice(-6), 16) % level);

/** A player's picture, or a figure. */
export function Avatar({ player, size, ring }: Props) {
  const address = player ? pictureOf(player) : null;
  const [missing, setMissing] = useState<string | null>(null);
  const isMe = useAuthStore((state) => state.session?.user.id === player?.id);
  const own = address && address !== missing ? { uri: address } : null;
  const border = ring ? { borderWidth: Math.max(2, Math.round(size / 22)), borderColor: ring } : undefined;
  return (
    <View style={[styles.disc, { width: size, height: size, borderRadius: size / 2 }, border]} aria-hidden>
      {player ? (
        <Picture
          source={own ?? levelPicture(isMe ? player.level : figureOf(player), null, size > 60 ? 320 : 160)}
          onError={() => setMissing(address)}
          style={styles.picture}
        />
      ) : (
        <Icon name="person" size={size * 0.62} color={colors.cream} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.oakLight,
    overflow: 'hidden',
  },
  picture: { width: '100%', height: '100%' },
});
