import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/ui/Button';
import { Card } from '@/components/ui/Card';
import { Page } from '@/components/ui/Page';
import { Star } from '@/components/ui/States';
import { Text } from '@/components/ui/Text';
import { colors, space } from '@/theme';
import { useLanguageStore, type Dictionary } from '@/translations/useLanguageStore';

function ComingSoon({ title, tab }: { title: string; tab?: boolean }) {
  const t = useLanguageStore((state) => state.t);
  return (
    <Page title={title} back={tab ? undefined : 'back'} contentStyle={styles.page}>
      <Card prize style={styles.card}>
        <View style={{ alignItems: 'center' }}>
          <Star size={64} still />
        </View>
        <Text kind="title" center>
          {t.cards.mythicComingSoon}
        </Text>
        <Text center color={colors.text2}>
          {t.common.comingSoon}
        </Text>
        <Button title={t.tabs.map} icon="map" onPress={() => router.navigate('/(tabs)/map')} />
      </Card>
    </Page>
  );
}

/** An honest page for a part of the app that is still being built. */
export function comingSoon(title: (t: Dictionary) => string, options: { tab?: boolean } = {}) {
  return function ComingSoonScreen() {
    return <ComingSoon title={title(useLanguageStore((state) => state.t))} {...options} />;
  };
}

const styles = StyleSheet.create({
  page: { justifyContent: 'center', padding: space.l },
  card: { gap: space.m, paddingVertical: space.xxl, paddingHorizontal: space.xl },
});
