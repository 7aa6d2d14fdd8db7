import { useEffect, useRef } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { Appear } from '@/components/ui/Appear';
import { Button } from '@/components/ui/Button';
import { Icon, type IconName } from '@/components/ui/Icon';
import { Picture } from '@/components/ui/Picture';
import { RoundButton } from '@/components/ui/RoundButton';
import { Text } from '@/components/ui/Text';
import { entry } from '@/data/entry';
import type { Poem } from '@/data/poems/catalogue';
import { POEM_AUDIO } from '@/data/poems/media';
import { RARITY_CONFIG, type Rarity, type RarityStyle } from '@/data/rarity';
import type { RewardSummaryData } from '@/rules/checkinRewards';
import { formatDuration } from '@/rules/poems';
import { cdnImage, cdnUrl } from '@/services/media';
import { playOnce } from '@/services/sound';
import { colors, groundFor, radius, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';

import type { RewardKey } from './rewardSlots';

type Props = { reward: RewardKey; rewards: RewardSummaryData; pictureSize: number; onClose: () => void };

/** One treasure from near, over the whole card. */
export function RewardDetail({ reward, rewards, pictureSize, onClose }: Props) {
  const back = useLanguageStore((state) => state.t.heroDetail.back);
  return (
    <Appear duration={250} style={styles.panel}>
      <Image source={require('../../../assets/images/panel.webp')} style={styles.wood} resizeMode="cover" />
      <View style={styles.head}>
        <RoundButton icon="arrow-back" label={back} onPress={onClose} testID="reward-back" />
      </View>
      <ScrollView contentContainerStyle={{ flexGrow: 1 }}>
        <Pressable style={styles.content} onPress={onClose} accessible={false}>
          <Details reward={reward} rewards={rewards} size={pictureSize} />
        </Pressable>
      </ScrollView>
    </Appear>
  );
}

const BADGE_KINDS: Readonly<Record<string, string>> = {
  hero: 'Героична значка',
  visit: 'Значка за посещение',
  region: 'Регионална значка',
  points: 'Значка за точки',
  secret: 'Тайна значка',
};

function Details({ reward, rewards, size }: { reward: RewardKey; rewards: RewardSummaryData; size: number }) {
  const { artifact, hero, card, badge, poem, song, mission } = rewards;
  if (reward === 'artifact' && artifact) {
    return (
      <>
        <Sight image={artifact.image} icon="diamond" color="#FF9800" size={size} />
        <Name text={artifact.name} />
        <RarityPill rarity={artifact.rarity} otherwise="rare" />
        {artifact.xp > 0 && <Text kind="number" color={colors.gold}>{`+${artifact.xp} XP`}</Text>}
      </>
    );
  }
  if (reward === 'hero' && hero) {
    return (
      <>
        <Sight image={hero.image} icon="person" color={hero.color} size={size} />
        <Name text={hero.name} />
        <Line text="Нов герой отключен!" />
      </>
    );
  }
  if (reward === 'card' && card) {
    return (
      <>
        <Image
          source={require('../../../assets/images/card-back.webp')}
          style={{ width: size * 0.8, height: size * 1.2 }}
          resizeMode="contain"
        />
        <Name text={card.name} />
        <RarityPill rarity={card.rarity} otherwise="common" />
      </>
    );
  }
  if (reward === 'badge' && badge) {
    return (
      <>
        <Sight image={badge.image} icon="military-tech" color="#4CAF50" size={size} />
        <Name text={badge.name} />
        <RarityPill rarity={badge.rarity} otherwise="common" />
        <Line text={BADGE_KINDS[badge.type] ?? 'Значка'} />
      </>
    );
  }
  if (reward === 'poem' && poem) return <Piece poem={poem} icon="menu-book" color="#9C27B0" />;
  if (reward === 'song' && song) return <Piece poem={song} icon="music-note" color="#E91E63" />;
  if (reward === 'mission' && mission) {
    return (
      <>
        <Sight icon={mission.routeIcon as IconName} color={mission.routeColor} size={size} />
        <Name text={mission.routeName} />
        <Line text="Обект от мисия" />
      </>
    );
  }
  return null;
}

/** The picture of a treasure. Without one its sign stands on a ground where its colour shows. */
function Sight({
  image,
  icon,
  color,
  size,
}: {
  image?: string;
  icon: IconName;
  color: string;
  size: number;
}) {
  if (image) return <Picture source={cdnImage(image)} fit="contain" style={{ width: size, height: size }} />;
  const round = { width: size * 0.7, height: size * 0.7, borderRadius: size };
  return (
    <View style={[styles.sign, round, { backgroundColor: groundFor(color), borderColor: color }]}>
      <Icon name={icon} size={size * 0.42} color={color} />
    </View>
  );
}

const Name = ({ text }: { text: string }) => (
  <Text kind="title" center color={colors.cream}>
    {text}
  </Text>
);

const Line = ({ text }: { text: string }) => (
  <Text center color={colors.cream2}>
    {text}
  </Text>
);

function RarityPill({ rarity, otherwise }: { rarity: string; otherwise: Rarity }) {
  const { labelBg, color, bgColor } = entry<RarityStyle>(RARITY_CONFIG, rarity) ?? RARITY_CONFIG[otherwise];
  return (
    <View style={[styles.pill, { borderColor: color, backgroundColor: bgColor }]}>
      <Text kind="subStrong" color={color}>
        {labelBg}
      </Text>
    </View>
  );
}

/** A poem or a song, with its recording when there is one. */
function Piece({ poem, icon, color }: { poem: Poem; icon: IconName; color: string }) {
  const play = useLanguageStore((state) => state.t.common.play);
  const tc = useTc();
  const recording = entry(POEM_AUDIO, poem.id);
  const stop = useRef(() => undefined as void);
  useEffect(() => () => stop.current(), []);
  const start = () => {
    stop.current();
    if (recording) stop.current = playOnce({ uri: cdnUrl(recording) });
  };
  return (
    <>
      <Sight icon={icon} color={color} size={120} />
      <Name text={tc(poem.titleBg)} />
      <Line text={[tc(poem.authorBg), poem.yearWritten].filter(Boolean).join(', ')} />
      {poem.durationSec > 0 && <Line text={formatDuration(poem.durationSec)} />}
      {recording && <Button title={play} icon="play-arrow" look="onOak" onPress={start} testID="play" />}
    </>
  );
}

const styles = StyleSheet.create({
  panel: { ...StyleSheet.absoluteFill, bottom: 76, backgroundColor: colors.ink },
  wood: { ...StyleSheet.absoluteFill, width: '100%', height: '100%', opacity: 0.6 },
  head: { alignItems: 'flex-start', padding: space.m },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.m,
    paddingHorizontal: space.l,
    paddingBottom: space.l,
  },
  sign: { alignItems: 'center', justifyContent: 'center', borderWidth: 2 },
  pill: { paddingHorizontal: space.m, paddingVertical: space.xs, borderWidth: 1, borderRadius: radius.round },
});
