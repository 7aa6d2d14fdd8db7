import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Picture } from '@/components/ui/Picture';
import type { PictureProps } from '@/components/ui/Picture.types';
import { Text } from '@/components/ui/Text';
import { getAvatarUrl } from '@/services/server/avatar';
import { useAuthStore } from '@/stores/useAuthStore';
import { colors } from '@/theme';

type Props = {
  size: number;
  level: number;
  /** Shown while the player has no picture of their own. */
  defaultPicture: PictureProps['source'];
  /** Replaces the picture, for example with a spinner during an upload. */
  children?: React.ReactNode;
};

/** The player's own picture in a golden ring, with the level at its edge. */
export function OwnAvatar({ size, level, defaultPicture, children }: Props) {
  const url = useAuthStore((state) => state.user && getAvatarUrl(state.user));
  // A new picture has the same URL, so the version keeps the old one from coming out of the cache.
  const version = useAuthStore((state) => state.avatarVersion);
  const uri = url ? `${url}?${version}` : null;
  const [failedUri, setFailedUri] = useState<string | null>(null);
  const levelSize = Math.round(size * 0.34);
  return (
    <View style={{ width: size, height: size }}>
      <View style={[styles.ring, { borderRadius: size / 2 }]}>
        {children || (
          <Picture
            source={uri && uri !== failedUri ? { uri } : defaultPicture}
            onError={() => setFailedUri(uri)}
            style={styles.picture}
            testID={uri ? 'avatar' : 'level-figure'}
          />
        )}
      </View>
      <View style={[styles.level, { minWidth: levelSize, height: levelSize, borderRadius: levelSize / 2 }]}>
        <Text variant="strong" fixedFontSize style={{ lineHeight: levelSize - 4 }}>
          {level}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  ring: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 3,
    borderColor: colors.gold,
    backgroundColor: colors.oakLight,
    overflow: 'hidden',
  },
  picture: { width: '100%', height: '100%' },
  level: {
    position: 'absolute',
    right: -4,
    bottom: -2,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: colors.oak,
    backgroundColor: colors.gold,
  },
});
