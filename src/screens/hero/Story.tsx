import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/ui/Icon';
import { painted } from '@/components/ui/light';
import { Loaded } from '@/components/ui/Loaded';
import { Text } from '@/components/ui/Text';
import { useLoaded } from '@/components/ui/useLoaded';
import { useHeroStore } from '@/stores/useHeroStore';
import { colors, fade, space } from '@/theme';
import { loadHeroLife } from '@/translations/stories';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';

import { Chapter } from './Parts';

/** The hero's biography. While the hero is locked, only its first four lines show. */
export function Story({ slug, isUnlocked }: { slug: string; isUnlocked: boolean }) {
  const t = useLanguageStore((state) => state.t.heroDetail);
  const tc = useTc();
  const life = useLoaded(loadHeroLife, slug);
  return (
    <Chapter icon="menu-book" title={t.history} testID="story">
      <Loaded of={life}>
        {({ biographyBg }) =>
          isUnlocked ? (
            <FullStory slug={slug} text={tc(biographyBg)} />
          ) : (
            <View>
              <Text numberOfLines={4} style={{ opacity: 0.3 }}>
                {tc(biographyBg)}
              </Text>
              <View
                style={[styles.fade, painted(`linear-gradient(${fade(colors.cream, 0)}, ${colors.cream})`)]}
              />
              <View style={styles.lock}>
                <Icon name="lock" size={18} color={colors.goldDark} />
                <Text kind="subStrong" color={colors.text2} style={{ flexShrink: 1 }}>
                  {t.unlockToRead}
                </Text>
              </View>
            </View>
          )
        }
      </Loaded>
    </Chapter>
  );
}

function FullStory({ slug, text }: { slug: string; text: string }) {
  useEffect(() => void useHeroStore.getState().did('read', slug), [slug]);
  const [firstParagraph, ...otherParagraphs] = text.split('\n\n');
  return (
    <View style={{ gap: space.m }}>
      <Text kind="name" style={{ lineHeight: 26 }}>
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
