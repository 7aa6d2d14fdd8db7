import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/ui/Icon';
import { radialGlowStyle } from '@/components/ui/gradients';
import { Picture } from '@/components/ui/Picture';
import type { PictureProps } from '@/components/ui/Picture.types';
import { PressableOpacity } from '@/components/ui/PressableOpacity';
import { Text } from '@/components/ui/Text';
import type { CardRarity } from '@/data/cards/cardAttributes';
import { colors, withOpacity, getReadableBackground, radius, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

import { MYTH_COLORS, MYTH_RARITY_COLORS, getRarityName } from './mythColors';

/** Green is not used for a rarity here, because it marks discovered myths. */
const TILE_COLORS = { ...MYTH_RARITY_COLORS, uncommon: '#7B8DB8' };

type Props = {
  picture: PictureProps['source'];
  /** For creatures: shows the picture in a round frame that glows in this color. */
  glow?: string;
  isFound: boolean;
  name: string;
  line: string;
  /** Highlights `line`, because it says how to discover the myth. */
  invites?: boolean;
  rarity: CardRarity;
  place?: string;
  onPress: () => void;
  testID: string;
};

/** A myth in the list. It is dimmed until the player has discovered it. */
export function MythTile(props: Props) {
  const { picture, glow, isFound, name, line, invites, rarity, place, onPress, testID } = props;
  const rarityText = getRarityName(
    rarity,
    useLanguageStore((state) => state.t),
  );
  const color = TILE_COLORS[rarity];
  return (
    <PressableOpacity onPress={onPress} testID={testID} style={[styles.tile, isFound && styles.found]}>
      <View style={styles.pictureArea}>
        {isFound && glow ? (
          <>
            <View
              style={[
                StyleSheet.absoluteFill,
                radialGlowStyle({ color: glow, opacity: 0.8, width: 1.2, height: 1.2 }),
              ]}
            />
            <View style={[styles.ring, { borderColor: glow }]}>
              <Picture source={picture} style={styles.picture} />
            </View>
          </>
        ) : (
          <Picture
            source={picture}
            fit={isFound ? 'contain' : 'cover'}
            style={[styles.picture, !isFound && { opacity: 0.5 }]}
          />
        )}
        {isFound && (
          <View style={styles.check}>
            <Icon name="check-circle" size={22} color="#4CAF50" />
          </View>
        )}
      </View>
      <View style={styles.text}>
        <View style={[styles.rarity, { backgroundColor: getReadableBackground(color), borderColor: color }]}>
          <Text variant="labelStrong" fixedFontSize color={color}>
            {rarityText}
          </Text>
        </View>
        <Text
          variant="name"
          fixedFontSize
          color={isFound ? MYTH_COLORS.text : MYTH_COLORS.soft}
          numberOfLines={3}
        >
          {name}
        </Text>
        <Text
          variant="sub"
          fixedFontSize
          color={invites ? MYTH_COLORS.gold : MYTH_COLORS.soft}
          numberOfLines={2}
        >
          {line}
        </Text>
        {place && (
          <View style={styles.place}>
            <Icon name="place" size={15} color={MYTH_COLORS.lilac} />
            <Text
              variant="label"
              fixedFontSize
              color={MYTH_COLORS.soft}
              numberOfLines={2}
              style={{ flex: 1 }}
            >
              {place}
            </Text>
          </View>
        )}
      </View>
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  tile: {
    flex: 1,
    borderWidth: 1,
    borderColor: MYTH_COLORS.edge,
    borderRadius: radius.card,
    borderTopLeftRadius: 34,
    borderTopRightRadius: 34,
    backgroundColor: MYTH_COLORS.veiled,
    overflow: 'hidden',
  },
  found: { borderColor: colors.gold, boxShadow: `0 0 16px ${withOpacity(colors.gold, 0.4)}` },
  pictureArea: {
    width: '100%',
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: MYTH_COLORS.ground,
  },
  picture: { width: '100%', height: '100%' },
  ring: { width: '82%', aspectRatio: 1, borderRadius: radius.round, borderWidth: 3, overflow: 'hidden' },
  check: { position: 'absolute', top: 8, right: 8, borderRadius: 12, backgroundColor: colors.white },
  text: { padding: space.m, paddingTop: 0, gap: 2 },
  rarity: {
    alignSelf: 'flex-start',
    marginTop: -12,
    marginBottom: 4,
    paddingHorizontal: 9,
    paddingVertical: 2,
    borderWidth: 1,
    borderRadius: radius.round,
  },
  place: { flexDirection: 'row', gap: 3, marginTop: 2 },
});
