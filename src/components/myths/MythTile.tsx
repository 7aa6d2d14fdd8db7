import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/ui/Icon';
import { lit } from '@/components/ui/light';
import { Picture } from '@/components/ui/Picture';
import type { PictureProps } from '@/components/ui/Picture.types';
import { Press } from '@/components/ui/Press';
import { Text } from '@/components/ui/Text';
import type { CardRarity } from '@/data/cards/vocabulary';
import { colors, fade, groundFor, radius, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

import { NIGHT, RARITY_COLORS, rarityName } from './night';

/** Green is not used for a rarity here, because it marks discovered myths. */
const TILE_COLORS = { ...RARITY_COLORS, uncommon: '#7B8DB8' };

type Props = {
  picture: PictureProps['source'];
  /** For creatures: shows the picture in a round frame that glows in this colour. */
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
  const rarityText = rarityName(
    rarity,
    useLanguageStore((state) => state.t),
  );
  const color = TILE_COLORS[rarity];
  return (
    <Press onPress={onPress} testID={testID} style={[styles.tile, isFound && styles.found]}>
      <View style={styles.pictureArea}>
        {isFound && glow ? (
          <>
            <View
              style={[StyleSheet.absoluteFill, lit({ color: glow, strength: 0.8, width: 1.2, height: 1.2 })]}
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
        <View style={[styles.rarity, { backgroundColor: groundFor(color), borderColor: color }]}>
          <Text kind="labelStrong" fixed color={color}>
            {rarityText}
          </Text>
        </View>
        <Text kind="name" fixed color={isFound ? NIGHT.text : NIGHT.soft} numberOfLines={3}>
          {name}
        </Text>
        <Text kind="sub" fixed color={invites ? NIGHT.gold : NIGHT.soft} numberOfLines={2}>
          {line}
        </Text>
        {place && (
          <View style={styles.place}>
            <Icon name="place" size={15} color={NIGHT.lilac} />
            <Text kind="label" fixed color={NIGHT.soft} numberOfLines={2} style={{ flex: 1 }}>
              {place}
            </Text>
          </View>
        )}
      </View>
    </Press>
  );
}

const styles = StyleSheet.create({
  tile: {
    flex: 1,
    borderWidth: 1,
    borderColor: NIGHT.edge,
    borderRadius: radius.card,
    borderTopLeftRadius: 34,
    borderTopRightRadius: 34,
    backgroundColor: NIGHT.veiled,
    overflow: 'hidden',
  },
  found: { borderColor: colors.gold, boxShadow: `0 0 16px ${fade(colors.gold, 0.4)}` },
  pictureArea: {
    width: '100%',
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: NIGHT.ground,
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
