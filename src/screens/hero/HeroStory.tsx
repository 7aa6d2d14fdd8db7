import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/ui/Icon';
import { gradientStyle } from '@/components/ui/gradients';
import { AsyncContent } from '@/components/ui/AsyncContent';
import { Text } from '@/components/ui/Text';
import { useAsyncData } from '@/components/ui/useAsyncData';
import { useHeroStore } from '@/stores/useHeroStore';
import { colors, withOpacity, space } from '@/theme';
import { loadHeroBiography } from '@/translations/loadContent';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';

import { HeroSection } from './HeroSection';

/** The hero's biography. While the hero is locked, only its first four lines show. */
export function HeroStory({ slug, isUnlocked }: { slug: string; isUnlocked: boolean }) {
  const t = useLanguageStore((state) => state.t.heroDetail);
  const tc = useTc();
  const life = useAsyncData(loadHeroBiography, slug);
  return (
    <HeroSection icon="menu-book" title={t.history} testID="story">
      <AsyncContent data={life}>
        {({ biographyBg }) =>
          isUnlocked ? (
            <FullStory slug={slug} text={tc(biographyBg)} />
          ) : (
            <View>
              <Text numberOfLines={4} style={{ opacity: 0.3 }}>
                {tc(biographyBg)}
              </Text>
              <View
                style={[
                  styles.fade,
                  gradientStyle(`linear-gradient(${withOpacity(colors.cream, 0)}, ${colors.cream})`),
                ]}
              />
              <View style={styles.lock}>
                <Icon name="lock" size={18} color={colors.goldDark} />
                <Text variant="subStrong" color={colors.text2} style={{ flexShrink: 1 }}>
                  {t.unlockToRead}
                </Text>
              </View>
            </View>
          )
        }
      </AsyncContent>
    </HeroSection>
  );
}

function FullStory({ slug, text }: { slug: string; text: string }) {
  useEffect(() => void useHeroStore.getState().markReached('read', slug), [slug]);
  const [firstParagraph, ...otherParagraphs] = text.split('\n\n');
  return (
    <View style={{ gap: space.m }}>
      <Text variant="name" style={{ lineHeight: 26 }}>
        {firstParagraph}
      </Text>
      {otherParagraphs.map((paragraph) => (
        <Text key={paragraph}>{paragraph}</Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  fade: { position: 'absolute', left: 0, right: 0, top: 46, height: 50 },
  lock: { flexDirection: 'row', alignItems: 'center', gap: space.s, marginTop: space.m },
});
