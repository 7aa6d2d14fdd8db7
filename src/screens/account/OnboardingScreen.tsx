import { router } from 'expo-router';
import { useRef, useState } from 'react';
import { Dimensions, Image, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { markOnboardingSeen } from '@/components/account/onboardingState';
import { useIsStillFocused } from '@/components/shell/useIsStillFocused';
import { Button, TextButton } from '@/components/ui/Button';
import { Icon } from '@/components/ui/Icon';
import { ParchmentBackground } from '@/components/ui/ParchmentBackground';
import { Picture } from '@/components/ui/Picture';
import { Text } from '@/components/ui/Text';
import { ONBOARDING_STEPS } from '@/data/onboardingSteps';
import { cdnImage } from '@/services/media';
import { useAuthStore } from '@/stores/useAuthStore';
import { colors, maxContentWidth, withOpacity, space } from '@/theme';
import { fillPlaceholders } from '@/translations/fillPlaceholders';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';

const PAGE_COUNT = ONBOARDING_STEPS.length + 1;
const { width, height } = Dimensions.get('window');
/** On a short screen, pictures and spacing shrink so that the text fits. */
const IS_SHORT_SCREEN = height < 700;
const PICTURE_SIZE = Math.min(Math.min(width, maxContentWidth.narrow) / 2, 0.22 * height, 200);
const TOP_MARGIN = (IS_SHORT_SCREEN ? 0.02 : 0.05) * height;
const steps = ONBOARDING_STEPS.map((step) => ({ ...step, image: cdnImage(step.image) }));

/** The introduction: a welcome and five steps. */
export function OnboardingScreen() {
  const { common, layout } = useLanguageStore((state) => state.t);
  const [page, setPage] = useState(0);
  const scroll = useRef<ScrollView>(null);
  const { top, bottom } = useSafeAreaInsets();
  const isLastPage = page === PAGE_COUNT - 1;
  const step = steps[page - 1];

  const isScreenFocused = useIsStillFocused();
  const finishOnboarding = () => {
    // The second tap of a double tap would go back once more.
    if (!isScreenFocused()) return;
    void markOnboardingSeen();
    // Newcomers who opened a link see the introduction after the sign-in, and go on with the page of the link.
    if (router.canGoBack()) router.back();
    else router.replace(useAuthStore.getState().isAuthenticated ? '/(tabs)/home' : '/(auth)/login');
  };

  const showNextPage = () => {
    if (isLastPage) return finishOnboarding();
    setPage(page + 1);
    scroll.current?.scrollTo({ y: 0, animated: false });
  };

  return (
    <View style={[styles.screen, { paddingTop: top }]} testID="onboarding">
      <ParchmentBackground darkened />
      <View style={styles.skip}>
        {!isLastPage && <TextButton title={layout.skip} color={colors.cream2} onPress={finishOnboarding} />}
      </View>
      <ScrollView ref={scroll} contentContainerStyle={styles.content}>
        <Dots page={page} />
        {step ? <Step number={page} {...step} /> : <Welcome />}
      </ScrollView>
      <View style={[styles.bar, { paddingBottom: Math.max(bottom, 16) + 16 }]}>
        <Button
          title={page === 0 ? layout.begin : isLastPage ? layout.startAdventure : common.continue}
          icon={isLastPage ? 'celebration' : 'arrow-forward'}
          iconAfter
          onPress={showNextPage}
        />
      </View>
    </View>
  );
}

function Dots({ page }: { page: number }) {
  return (
    <View style={styles.dots} aria-hidden>
      {Array.from({ length: PAGE_COUNT }, (_, index) => (
        <View
          key={index}
          style={[styles.dot, index < page && styles.passed, index === page && styles.current]}
        />
      ))}
    </View>
  );
}

function Welcome() {
  const t = useLanguageStore((state) => state.t.layout);
  const size = PICTURE_SIZE * 1.55;
  return (
    <>
      <View style={[styles.picture, { width: size, height: size, marginTop: TOP_MARGIN }]}>
        <Image source={require('../../../assets/images/rays-dark.webp')} style={raysStyle(size)} />
        <Image
          source={require('../../../assets/images/onboarding-shield.webp')}
          style={{ width: size, height: size }}
        />
      </View>
      <Text variant="display" color={colors.cream} center style={{ marginTop: TOP_MARGIN }}>
        {t.welcome}
      </Text>
      <Text color={colors.cream2} center>
        {t.welcomeLine}
      </Text>
      <Text variant="sub" color={colors.gold} center style={{ marginTop: space.m }}>
        {t.howItWorks}
      </Text>
    </>
  );
}

type StepProps = (typeof steps)[number] & { number: number };

function Step({ number, image, title, subtitle, bullets }: StepProps) {
  const t = useLanguageStore((state) => state.t.layout);
  const tc = useTc();
  return (
    <>
      <View style={[styles.picture, { width: PICTURE_SIZE, height: PICTURE_SIZE, marginTop: TOP_MARGIN }]}>
        <Image source={require('../../../assets/images/rays-dark.webp')} style={raysStyle(PICTURE_SIZE)} />
        <View style={styles.disc}>
          <Picture source={image} style={{ width: '100%', height: '100%' }} />
        </View>
      </View>
      <View style={styles.badge}>
        <Text variant="labelStrong" color={colors.cream}>
          {fillPlaceholders(t.step, { number, all: steps.length })}
        </Text>
      </View>
      <Text
        variant={IS_SHORT_SCREEN ? 'title' : 'display'}
        color={colors.cream}
        center
        style={{ marginTop: space.s }}
      >
        {tc(title)}
      </Text>
      <Text color={colors.cream2} center>
        {tc(subtitle)}
      </Text>
      <View style={styles.bullets}>
        {bullets.map(({ icon, text }) => (
          <View key={text} style={styles.bullet}>
            <View style={styles.sign}>
              <Icon name={icon} size={24} color={colors.gold} />
            </View>
            <Text color={colors.cream} style={{ flex: 1 }}>
              {tc(text)}
            </Text>
          </View>
        ))}
      </View>
    </>
  );
}

const raysStyle = (size: number) =>
  ({ position: 'absolute', width: size * 1.5, height: size * 1.5 }) as const;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.ink },
  skip: { minHeight: 48, alignItems: 'flex-end', paddingHorizontal: space.s },
  content: {
    width: '100%',
    maxWidth: maxContentWidth.narrow,
    alignSelf: 'center',
    alignItems: 'center',
    gap: space.s,
    paddingHorizontal: IS_SHORT_SCREEN ? space.xl : space.xxl,
    paddingBottom: space.xl,
  },
  dots: { flexDirection: 'row', gap: 6 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: withOpacity(colors.cream, 0.25) },
  passed: { backgroundColor: withOpacity(colors.gold, 0.6) },
  current: { width: 26, backgroundColor: colors.gold },
  picture: { alignItems: 'center', justifyContent: 'center' },
  disc: {
    width: '100%',
    height: '100%',
    borderRadius: PICTURE_SIZE / 2,
    borderWidth: 4,
    borderColor: colors.gold,
    backgroundColor: colors.cream,
    overflow: 'hidden',
  },
  badge: {
    marginTop: -22,
    paddingHorizontal: 14,
    paddingVertical: 5,
    borderRadius: 14,
    backgroundColor: colors.madder,
  },
  bullets: {
    alignSelf: 'stretch',
    gap: IS_SHORT_SCREEN ? space.s : 14,
    marginTop: IS_SHORT_SCREEN ? space.s : space.l,
  },
  bullet: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  sign: {
    width: IS_SHORT_SCREEN ? 40 : 44,
    height: IS_SHORT_SCREEN ? 40 : 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: withOpacity(colors.gold, 0.15),
  },
  bar: {
    width: '100%',
    maxWidth: maxContentWidth.narrow,
    alignSelf: 'center',
    paddingHorizontal: 24,
    paddingTop: space.l,
  },
});
