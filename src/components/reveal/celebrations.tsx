import { Pressable, StyleSheet } from 'react-native';

import { Picture } from '@/components/ui/Picture';
import { Text } from '@/components/ui/Text';
import { LEVEL_IMAGES } from '@/data/levelImages';
import { cdnImage } from '@/services/media';
import { colors, fade, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

import type {
  ArtifactRevealProps,
  CardDropProps,
  HeroUnlockRevealProps,
  LevelUpRevealProps,
  MissionCompleteProps,
  PictureSource,
  RewardSummaryProps,
} from './types';
import { useReveal } from './useReveal';

type StageProps = {
  visible: boolean;
  image?: PictureSource | null;
  lines: (string | undefined)[];
  doneAfter: number;
  onDone?: () => void;
};

/** The quiet form of every celebration: what was won, its words, and a tap to go on. */
function Stage({ visible, image, lines, doneAfter, onDone }: StageProps) {
  const hint = useLanguageStore((state) => state.t.common.tapToClose);
  const { shown, done, close } = useReveal({ visible, doneAfter, onDone });
  if (!shown) return null;
  return (
    <Pressable style={styles.stage} onPress={close} accessibilityRole="button">
      {image && <Picture source={image} fit="contain" style={styles.picture} />}
      {lines.filter(Boolean).map((line, index) => (
        <Text key={index} kind={index ? 'body' : 'display'} color={colors.cream} center>
          {line}
        </Text>
      ))}
      {done && (
        <Text kind="label" color={fade(colors.goldLight, 0.5)}>
          {hint}
        </Text>
      )}
    </Pressable>
  );
}

export { BadgeDrop } from './BadgeDrop';
export { StampDrop } from './StampDrop';
export { XPSlotMachine } from './XPSlotMachine';

export function LevelUpReveal({ level, onComplete }: LevelUpRevealProps) {
  const image = cdnImage((LEVEL_IMAGES[level.level] ?? LEVEL_IMAGES[1])!);
  const name = useLanguageStore((state) => (state.locale === 'bg' ? level.titleBg : level.titleEn));
  return <Stage visible image={image} lines={[name]} doneAfter={1500} onDone={onComplete} />;
}

export const ArtifactReveal = ({
  artifactName,
  artifactImage,
  lore,
  showFireworks = true,
  ...rest
}: ArtifactRevealProps) => (
  <Stage
    visible={rest.visible}
    image={artifactImage ?? cdnImage('assets/images/artifacts/unlock-artifact.webp')}
    lines={[artifactName, lore]}
    doneAfter={showFireworks ? 3200 : 1200}
    onDone={rest.onClose}
  />
);

export const HeroUnlockReveal = ({ visible, image, heroName, onComplete }: HeroUnlockRevealProps) => (
  <Stage visible={visible} image={image} lines={[heroName]} doneAfter={1800} onDone={onComplete} />
);

export const MissionComplete = ({ missionName, missionYear, heroImage, ...rest }: MissionCompleteProps) => (
  <Stage
    visible={rest.visible}
    image={heroImage}
    lines={[missionName, missionYear]}
    doneAfter={3500}
    onDone={rest.onClose}
  />
);

export const CardDrop = ({ cardName, cardTitle, seriesName, ...rest }: CardDropProps) => (
  <Stage {...rest} lines={[cardName, cardTitle, seriesName]} doneAfter={7500} onDone={rest.onComplete} />
);

export function RewardSummary({ visible, siteName, rewards, onClose }: RewardSummaryProps) {
  if (!visible) return null;
  return (
    <Pressable style={styles.stage} onPress={onClose} accessibilityRole="button">
      {[siteName, ...rewards.map(({ label }) => label)].map((line, index) => (
        <Text key={index} color={colors.cream}>
          {line}
        </Text>
      ))}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  stage: {
    ...StyleSheet.absoluteFill,
    zIndex: 999,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.m,
    padding: space.l,
    backgroundColor: fade(colors.ink, 0.95),
  },
  picture: { width: 280, height: 280 },
});
