import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/ui/Button';
import { Card } from '@/components/ui/Card';
import { Page } from '@/components/ui/Page';
import { Star } from '@/components/ui/States';
import { Text } from '@/components/ui/Text';
import { colors, space } from '@/theme';
import { useLanguageStore, type Dictionary, type Locale } from '@/translations/useLanguageStore';

const texts: Record<Locale, [title: string, line: string]> = {
  bg: ['Очаквай скоро', 'Още сечем дървото за тази страница. Дотогава 219 места те чакат навън.'],
  en: ['Coming soon', 'We are still carving this page. Until then, 219 places are waiting outside.'],
  zh: ['即将推出', '这一页还在雕刻中。在此之前，219 个地方正在外面等你。'],
  es: ['Muy pronto', 'Todavía estamos tallando esta página. Mientras tanto, 219 lugares te esperan fuera.'],
  fr: ['Bientôt', 'Nous sculptons encore cette page. En attendant, 219 lieux vous attendent dehors.'],
  ro: ['În curând', 'Încă sculptăm această pagină. Până atunci, 219 locuri te așteaptă afară.'],
  el: ['Έρχεται σύντομα', 'Σκαλίζουμε ακόμα αυτή τη σελίδα. Ως τότε, 219 μέρη σε περιμένουν έξω.'],
  ru: ['Скоро', 'Мы ещё вырезаем эту страницу. А пока 219 мест ждут тебя снаружи.'],
};

function ComingSoon({ title, tab }: { title: string; tab?: boolean }) {
  const { locale, t } = useLanguageStore();
  const [heading, line] = texts[locale];
  return (
    <Page title={title} back={tab ? undefined : 'back'} contentStyle={styles.page}>
      <Card prize style={styles.card}>
        <View style={{ alignItems: 'center' }}>
          <Star size={64} still />
        </View>
        <Text kind="title" center>
          {heading}
        </Text>
        <Text center color={colors.text2}>
          {line}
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
