import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/ui/Icon';
import { Picture } from '@/components/ui/Picture';
import type { PublicPlayer } from '@/rules/ranking';
import { getAvatarUrl } from '@/services/server/avatar';
import { useAuthStore } from '@/stores/useAuthStore';
import { colors } from '@/theme';

import { getLevelPicture } from './getLevelPicture';

type Props = {
  /** Missing when the player has deleted the account. */
  player?: PublicPlayer | null;
  size: number;
  /** The color of the border. Without it there is none. */
  borderColor?: string;
};

/**
 * Players without a picture of their own show the picture of a level that they have reached. The player id chooses the
 * level, so that lists of players with the same level do not show the same picture everywhere.
 */
const getDefaultLevel = ({ id, level }: PublicPlayer): number => 1 + (parseInt(id.slice(-6), 16) % level);

/** The round picture of a player. */
export function PlayerAvatar({ player, size, borderColor }: Props) {
  const uri = player ? getAvatarUrl(player) : null;
  const [failedUri, setFailedUri] = useState<string | null>(null);
  const isMe = useAuthStore((state) => state.session?.user.id === player?.id);
  const ownPicture = uri && uri !== failedUri ? { uri } : null;
  const border = borderColor ? { borderWidth: Math.max(2, Math.round(size / 22)), borderColor } : undefined;
  return (
    <View style={[styles.circle, { width: size, height: size, borderRadius: size / 2 }, border]} aria-hidden>
      {player ? (
        <Picture
          source={
            ownPicture ??
            getLevelPicture(isMe ? player.level : getDefaultLevel(player), null, size > 60 ? 320 : 160)
          }
          onError={() => setFailedUri(uri)}
          style={styles.picture}
        />
      ) : (
        <Icon name="person" size={size * 0.62} color={colors.cream} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.oakLight,
    overflow: 'hidden',
  },
  picture: { width: '100%', height: '100%' },
});
