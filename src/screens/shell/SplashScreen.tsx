import { router, useFocusEffect } from 'expo-router';
import { StatusBar } from 'expo-status-bar';
import { useCallback, useEffect, useState } from 'react';
import { Animated, Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { isOnboardingSeen } from '@/components/account/onboardingState';
import { ParchmentBackground } from '@/components/ui/ParchmentBackground';
import { ProgressBar } from '@/components/ui/ProgressBar';
import { Text } from '@/components/ui/Text';
import { useAuthStore } from '@/stores/useAuthStore';
import { colors, hasNativeDriver, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

import { useLanguageLoaded } from './useLanguageLoaded';

const STEP_TEXT_KEYS = [
  'loadingMap',
  'loadingSites',
  'loadingHeroes',
  'loadingGuide',
  'loadingReady',
] as const;

const FIRST_STEP_MS = 700;
const STEP_MS = 2800 / STEP_TEXT_KEYS.length;
const DURATION_MS = 3900;

/** Reads only one storage key, so that the splash screen never waits for the network. */
async function getNextRoute() {
  if (!(await isOnboardingSeen())) return '/onboarding';
  return useAuthStore.getState().isAuthenticated ? '/(tabs)/home' : '/(auth)/login';
}

export function SplashScreen() {
  const { bottom } = useSafeAreaInsets();
  const t = useLanguageStore((state) => state.t.layout);
  const textStyle = useLanguageLoaded() ? undefined : { opacity: 0 };
  const [steps, setSteps] = useState(0);
  const [values] = useState(() => ({
    scale: new Animated.Value(0.3),
    logo: new Animated.Value(0),
    title: new Animated.Value(0),
    footer: new Animated.Value(0),
  }));

  useEffect(() => {
    void useAuthStore.getState().initialize();
  }, []);

  useEffect(() => {
    const appear = (value: Animated.Value, duration: number, delay = 0) =>
      Animated.timing(value, { toValue: 1, duration, delay, useNativeDriver: hasNativeDriver });
    const entrance = Animated.parallel([
      Animated.spring(values.scale, {
        toValue: 1,
        friction: 6,
        tension: 40,
        useNativeDriver: hasNativeDriver,
      }),
      appear(values.logo, 600),
      appear(values.title, 500, 400),
      appear(values.footer, 400, FIRST_STEP_MS),
    ]);
    entrance.start();
    const timers = STEP_TEXT_KEYS.map((_, index) =>
      setTimeout(() => setSteps(index + 1), FIRST_STEP_MS + index * STEP_MS),
    );
    return () => {
      entrance.stop();
      timers.forEach(clearTimeout);
    };
  }, [values]);

  // While the page of a link covers this screen, `replace` would remove that page.
  useFocusEffect(
    useCallback(() => {
      let isFocused = true;
      const timer = setTimeout(
        () => void getNextRoute().then((route) => isFocused && router.replace(route)),
        DURATION_MS,
      );
      return () => {
        isFocused = false;
        clearTimeout(timer);
      };
    }, []),
  );

  const progress = steps / STEP_TEXT_KEYS.length;
  return (
    <View style={styles.page} testID="splash">
      <StatusBar style="dark" />
      <ParchmentBackground />
      <View style={styles.middle}>
        <Animated.View style={[styles.logo, { opacity: values.logo, transform: [{ scale: values.scale }] }]}>
          <Image source={require('../../../assets/images/rays.webp')} style={styles.rays} />
          <Image source={require('../../../assets/images/logo.webp')} style={styles.star} />
        </Animated.View>
        <Animated.View style={[styles.title, { opacity: values.title }]}>
          <Text variant="brand">Velmora</Text>
          <Text variant="heading" color={colors.madder} center style={textStyle}>
            {t.yourJourney}
          </Text>
          <Text color={colors.oak} center style={[{ maxWidth: 250 }, textStyle]}>
            {t.hiddenTreasures}
          </Text>
        </Animated.View>
      </View>
      <Animated.View style={[styles.footer, { opacity: values.footer, paddingBottom: bottom + 44 }]}>
        <View style={styles.progress}>
          <Text
            variant="sub"
            color={colors.oak}
            accessibilityLiveRegion="polite"
            style={[{ flexShrink: 1 }, textStyle]}
          >
            {t[STEP_TEXT_KEYS[Math.max(0, steps - 1)]!]}
          </Text>
          <Text variant="subStrong" color={colors.oak}>
            {Math.round(progress * 100)}%
          </Text>
        </View>
        <ProgressBar progress={progress} height={6} duration={0.8 * STEP_MS} delay={0} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.parchment },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: space.xxl },
  logo: { width: 160, height: 160, alignItems: 'center', justifyContent: 'center' },
  rays: { position: 'absolute', width: 390, height: 390 },
  star: { width: 160, height: 160 },
  title: { alignItems: 'center', gap: space.xs, marginTop: space.xl },
  footer: { width: '100%', maxWidth: 480, alignSelf: 'center', paddingHorizontal: 32 },
  progress: { flexDirection: 'row', justifyContent: 'space-between', gap: space.s, marginBottom: 10 },
});
