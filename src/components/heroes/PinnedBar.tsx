import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Appear } from '@/components/ui/Appear';
import { Band } from '@/components/ui/Band';
import { BackButton, type BeamProps } from '@/components/ui/Beam';
import { Picture } from '@/components/ui/Picture';
import type { PictureProps } from '@/components/ui/Picture.types';
import { Text } from '@/components/ui/Text';
import { colors, space } from '@/theme';

type Props = {
  title: string;
  picture?: PictureProps['source'];
  color?: string;
  back: BeamProps['back'];
};

/** A compact header that stays at the top after the header of a long page has scrolled away. */
export function PinnedBar({ title, picture, color = colors.gold, back }: Props) {
  const { top } = useSafeAreaInsets();
  return (
    <Appear style={[styles.bar, { paddingTop: top }]}>
      <View style={styles.row}>
        <BackButton to={back} />
        {picture !== undefined && (
          <Picture source={picture} style={[styles.picture, { borderColor: color }]} />
        )}
        <Text kind="name" color={colors.cream} numberOfLines={1} style={{ flex: 1 }}>
          {title}
        </Text>
      </View>
      <Band />
    </Appear>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: colors.oak },
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    paddingHorizontal: space.m,
  },
  picture: { width: 40, height: 40, borderRadius: 20, borderWidth: 2 },
});
