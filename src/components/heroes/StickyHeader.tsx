import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FadeInView } from '@/components/ui/FadeInView';
import { EmbroideryStrip } from '@/components/ui/EmbroideryStrip';
import { BackButton, type ScreenHeaderProps } from '@/components/ui/ScreenHeader';
import { Picture } from '@/components/ui/Picture';
import type { PictureProps } from '@/components/ui/Picture.types';
import { Text } from '@/components/ui/Text';
import { colors, space } from '@/theme';

type Props = {
  title: string;
  picture?: PictureProps['source'];
  color?: string;
  back: ScreenHeaderProps['back'];
};

/** A compact header that stays at the top after the header of a long page has scrolled away. */
export function StickyHeader({ title, picture, color = colors.gold, back }: Props) {
  const { top } = useSafeAreaInsets();
  return (
    <FadeInView style={[styles.bar, { paddingTop: top }]}>
      <View style={styles.row}>
        <BackButton to={back} />
        {picture !== undefined && (
          <Picture source={picture} style={[styles.picture, { borderColor: color }]} />
        )}
        <Text variant="name" color={colors.cream} numberOfLines={1} style={{ flex: 1 }}>
          {title}
        </Text>
      </View>
      <EmbroideryStrip />
    </FadeInView>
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
