import { Image, StyleSheet, View } from 'react-native';

import { Button } from '@/components/ui/Button';
import { Card } from '@/components/ui/Card';
import { Icon } from '@/components/ui/Icon';
import { Text } from '@/components/ui/Text';
import { useIsLargeText } from '@/components/ui/useIsLargeText';
import type { LevelSkin } from '@/data/levelSkins';
import { useLevelSkinStore } from '@/stores/useLevelSkinStore';
import { colors, radius, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';

/** The pictures of the skins, by skin id. */
const PREVIEWS: Readonly<Record<string, number>> = {
  warrior: require('../../../assets/images/level/skins/warrior/preview.webp'),
};

/** Switches another set of level pictures on or off. */
export function LevelSkinCard({ skin }: { skin: LevelSkin }) {
  const t = useLanguageStore((state) => state.t.shop);
  const tc = useTc();
  const isLargeText = useIsLargeText();
  const activate = useLevelSkinStore((state) => state.activateSkin);
  const isActive = useLevelSkinStore((state) => state.activeSkinId === skin.id);
  return (
    <Card
      goldFrame
      style={[styles.card, isLargeText && { width: '100%' }, isActive && styles.active]}
      testID={`skin-${skin.id}`}
    >
      <Image source={PREVIEWS[skin.id]} style={styles.preview} />
      <Text variant="heading" center>
        {tc(skin.nameBg)}
      </Text>
      <Text variant="sub" color={colors.text2} center>
        {tc(skin.descriptionBg)}
      </Text>
      <Button
        title={isActive ? t.deactivate : t.activate}
        variant={isActive ? 'secondary' : 'brown'}
        onPress={() => void activate(isActive ? null : skin.id).catch(() => undefined)}
        testID="switch-skin"
      />
      {isActive && (
        <View style={styles.activeLabel}>
          <Icon name="check" size={16} color={colors.white} />
          <Text variant="labelStrong" color={colors.white}>
            {t.active}
          </Text>
        </View>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { width: 220, alignSelf: 'center', gap: space.s },
  active: { borderWidth: 2, borderColor: colors.green, borderBottomColor: colors.green },
  preview: { width: 180, height: 180, alignSelf: 'center' },
  activeLabel: {
    position: 'absolute',
    top: space.s,
    right: space.s,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    paddingHorizontal: space.s,
    paddingVertical: 3,
    borderRadius: radius.round,
    backgroundColor: colors.green,
  },
});
