import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Picture } from '@/components/ui/Picture';
import type { PictureProps } from '@/components/ui/Picture.types';
import { Text } from '@/components/ui/Text';
import { pictureOf } from '@/services/server/avatar';
import { useAuthStore } from '@/stores/useAuthStore';
import { colors } from '@/theme';

type Props = {
  size: number;
  level: number;
  /** What stands there while the player has no picture of their own. */
  figure: PictureProps['source'];
  /** In place of the picture, while a new one is on its way. */
  children?: React.ReactNode;
};

/** The player in a gold ring, with the level on its edge. */
export function Portrait({ size, level, figure, children }: Props) {
  const address = useAuthStore((state) => state.user && pictureOf(state.user));
  const version = useAuthStore((state) => state.avatarVersion);
  const own = address ? `${address}?${version}` : null;
  const [missing, setMissing] = useState<string | null>(null);
  const disc = Math.round(size * 0.34);
  return (
    <View style={{ width: size, height: size }}>
      <View style={[styles.ring, { borderRadius: size / 2 }]}>
        {children || (
          <Picture
            source={own && own !== missing ? { uri: own } : figure}
            onError={() => setMissing(own)}
            style={styles.picture}
            testID={own ? 'avatar' : 'level-figure'}
          />
        )}
      </View>
      <View style={[styles.level, { minWidth: disc, height: disc, borderRadius: disc / 2 }]}>
        <Text kind="strong" fixed style={{ lineHeight: disc - 4 }}>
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
