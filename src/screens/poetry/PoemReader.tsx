import { useEffect, useState } from 'react';
import { Animated, Image, Modal, StyleSheet, useWindowDimensions, View } from 'react-native';

import { Card } from '@/components/ui/Card';
import { Disc } from '@/components/ui/Disc';
import { Icon } from '@/components/ui/Icon';
import { Loaded } from '@/components/ui/Loaded';
import { Page } from '@/components/ui/Page';
import { Picture } from '@/components/ui/Picture';
import type { PictureProps } from '@/components/ui/Picture.types';
import { Text } from '@/components/ui/Text';
import { useLoaded } from '@/components/ui/useLoaded';
import type { Poem } from '@/data/poems/catalogue';
import { colors, fade, motion, nativeDriver, space } from '@/theme';
import { loadPoemTexts } from '@/translations/stories';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';

import { Leaves } from './Leaves';
import { Player } from './Player';

type Props = {
  poem: Poem;
  /** The portrait of the author, when the player has unlocked it. */
  picture?: PictureProps['source'];
  /** Starts the recording at once, as for songs. */
  plays: boolean;
  onClose: () => void;
};

/** A full-screen modal with one poem or song. It slides in when it is mounted, so mount it only while it is open. */
export function PoemReader({ poem, picture, plays, onClose }: Props) {
  const tc = useTc();
  const { width } = useWindowDimensions();
  const [slide] = useState(() => new Animated.Value(0));
  const [isClosing, setClosing] = useState(false);
  useEffect(() => {
    const animation = Animated.timing(slide, {
      toValue: isClosing ? 0 : 1,
      duration: 250,
      easing: motion.ease,
      useNativeDriver: nativeDriver,
    });
    animation.start(({ finished }) => finished && isClosing && onClose());
    return () => animation.stop();
  }, [slide, isClosing, onClose]);
  const close = () => setClosing(true);
  const translateX = slide.interpolate({ inputRange: [0, 1], outputRange: [width, 0] });

  return (
    <Modal transparent animationType="none" onRequestClose={close} statusBarTranslucent>
      <Animated.View style={[styles.page, { transform: [{ translateX }] }]} testID="poem-reader">
        <Page title={tc(poem.authorBg)} back={close} contentStyle={styles.column}>
          <PoemHeader poem={poem} picture={picture} />
          <PoemContent poem={poem} plays={plays} isSilent={isClosing} />
        </Page>
      </Animated.View>
    </Modal>
  );
}

function PoemHeader({ poem, picture }: Pick<Props, 'poem' | 'picture'>) {
  const tc = useTc();
  const authorAndYear = [tc(poem.authorBg), poem.yearWritten].filter(Boolean).join(' · ');
  return (
    <View style={styles.header}>
      <Image source={require('../../../assets/images/rays.webp')} style={styles.rays} />
      {picture ? (
        <Picture source={picture} style={[styles.portrait, { borderColor: poem.color }]} />
      ) : (
        <Disc
          icon={poem.icon}
          color={poem.color}
          ground={fade(poem.color, 0.125)}
          size={PORTRAIT_SIZE}
          style={{ marginBottom: space.s }}
        />
      )}
      <Text kind="display" center>
        {tc(poem.titleBg)}
      </Text>
      {authorAndYear !== '' && (
        <Text kind="subStrong" center color={colors.text2}>
          {authorAndYear}
        </Text>
      )}
    </View>
  );
}

type PoemContentProps = { poem: Poem; plays: boolean; isSilent: boolean };

function PoemContent({ poem, plays, isSilent }: PoemContentProps) {
  const t = useLanguageStore((state) => state.t.poetry);
  const tc = useTc();
  const texts = useLoaded(loadPoemTexts, poem.heroSlug);
  const context = texts.value?.[poem.id]?.contextBg;
  return (
    <>
      {context && (
        <Card style={styles.context}>
          <Icon name="history-edu" size={24} color={colors.goldDark} />
          <Text kind="sub" color={colors.text2} style={{ flex: 1, fontStyle: 'italic' }}>
            {tc(context)}
          </Text>
        </Card>
      )}
      {poem.durationSec > 0 ? (
        <Player poem={poem} startsItself={plays} isSilent={isSilent} />
      ) : (
        <View style={styles.readingLabel}>
          <Icon name="menu-book" size={18} color={colors.goldDark} />
          <Text kind="subStrong" color={colors.text2}>
            {poem.type === 'prose' ? t.proseReading : t.poemReading}
          </Text>
        </View>
      )}
      <Loaded of={texts}>
        {(loadedTexts) => <Leaves text={tc(loadedTexts[poem.id]?.fullTextBg ?? '')} poem={poem} />}
      </Loaded>
    </>
  );
}

const PORTRAIT_SIZE = 96;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.parchment },
  column: { maxWidth: 520, padding: space.m, paddingBottom: 40, gap: space.m },
  header: { alignItems: 'center', gap: space.xs, paddingTop: space.xl, paddingBottom: space.s },
  rays: { position: 'absolute', top: -62, width: 260, height: 260 },
  portrait: {
    width: PORTRAIT_SIZE,
    height: PORTRAIT_SIZE,
    borderRadius: PORTRAIT_SIZE / 2,
    borderWidth: 4,
    marginBottom: space.s,
  },
  context: { flexDirection: 'row', gap: space.m },
  readingLabel: {
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    paddingVertical: space.xs,
  },
});
