import { useEffect, useState } from 'react';
import { Animated, Image, Modal, StyleSheet, useWindowDimensions, View } from 'react-native';

import { Card } from '@/components/ui/Card';
import { IconWithBackground } from '@/components/ui/IconWithBackground';
import { Icon } from '@/components/ui/Icon';
import { AsyncContent } from '@/components/ui/AsyncContent';
import { Page } from '@/components/ui/Page';
import { Picture } from '@/components/ui/Picture';
import type { PictureProps } from '@/components/ui/Picture.types';
import { Text } from '@/components/ui/Text';
import { useAsyncData } from '@/components/ui/useAsyncData';
import type { Poem } from '@/data/poems/catalogue';
import { colors, withOpacity, motion, hasNativeDriver, space } from '@/theme';
import { loadPoemTexts } from '@/translations/loadContent';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';

import { PoemTextCards } from './PoemTextCards';
import { PoemAudioPlayer } from './PoemAudioPlayer';

type Props = {
  poem: Poem;
  /** The portrait of the author, when the player has unlocked it. */
  picture?: PictureProps['source'];
  /** Starts the recording at once, as for songs. */
  autoPlay: boolean;
  onClose: () => void;
};

/** A full-screen modal with one poem or song. It slides in when it is mounted, so mount it only while it is open. */
export function PoemReader({ poem, picture, autoPlay, onClose }: Props) {
  const tc = useTc();
  const { width } = useWindowDimensions();
  const [slide] = useState(() => new Animated.Value(0));
  const [isClosing, setClosing] = useState(false);
  useEffect(() => {
    const animation = Animated.timing(slide, {
      toValue: isClosing ? 0 : 1,
      duration: 250,
      easing: motion.ease,
      useNativeDriver: hasNativeDriver,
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
          <PoemContent poem={poem} autoPlay={autoPlay} isStopped={isClosing} />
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
        <IconWithBackground
          icon={poem.icon}
          color={poem.color}
          backgroundColor={withOpacity(poem.color, 0.125)}
          size={PORTRAIT_SIZE}
          style={{ marginBottom: space.s }}
        />
      )}
      <Text variant="display" center>
        {tc(poem.titleBg)}
      </Text>
      {authorAndYear !== '' && (
        <Text variant="subStrong" center color={colors.text2}>
          {authorAndYear}
        </Text>
      )}
    </View>
  );
}

type PoemContentProps = { poem: Poem; autoPlay: boolean; isStopped: boolean };

function PoemContent({ poem, autoPlay, isStopped }: PoemContentProps) {
  const t = useLanguageStore((state) => state.t.poetry);
  const tc = useTc();
  const texts = useAsyncData(loadPoemTexts, poem.heroSlug);
  const context = texts.value?.[poem.id]?.contextBg;
  return (
    <>
      {context && (
        <Card style={styles.context}>
          <Icon name="history-edu" size={24} color={colors.goldDark} />
          <Text variant="sub" color={colors.text2} style={{ flex: 1, fontStyle: 'italic' }}>
            {tc(context)}
          </Text>
        </Card>
      )}
      {poem.durationSec > 0 ? (
        <PoemAudioPlayer poem={poem} autoPlay={autoPlay} isStopped={isStopped} />
      ) : (
        <View style={styles.readingLabel}>
          <Icon name="menu-book" size={18} color={colors.goldDark} />
          <Text variant="subStrong" color={colors.text2}>
            {poem.type === 'prose' ? t.proseReading : t.poemReading}
          </Text>
        </View>
      )}
      <AsyncContent data={texts}>
        {(loadedTexts) => <PoemTextCards text={tc(loadedTexts[poem.id]?.fullTextBg ?? '')} poem={poem} />}
      </AsyncContent>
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
