import { StyleSheet, View } from 'react-native';

import { Appear } from '@/components/ui/Appear';
import { Card } from '@/components/ui/Card';
import { Text } from '@/components/ui/Text';
import type { NTOSite } from '@/data/sites';
import { colors, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';

import { CardTitle } from './CardTitle';
import { GroupCard } from './GroupCard';
import { MythCard } from './MythCard';
import { RoutesCard } from './RoutesCard';
import type { SiteTexts } from './siteTexts';
import { VisitorCard } from './VisitorCard';

type Props = {
  site: NTOSite;
  texts?: SiteTexts;
  isGroupOpen: boolean;
  onToggleGroup: () => void;
};

/** Everything a traveller wants to know before going there. */
export function OverviewPanel({ site, texts, isGroupOpen, onToggleGroup }: Props) {
  const t = useLanguageStore((state) => state.t.nto);
  const tc = useTc();
  const funFact = texts?.content?.funFact;
  const description = texts?.content?.fullDescription || texts?.detail?.description;
  return (
    <View style={styles.panel}>
      {texts && (
        <Appear style={styles.panel}>
          <Card style={styles.card}>
            <CardTitle text={t.description} />
            <Text>{description ? tc(description) : t.descriptionPlaceholder}</Text>
          </Card>
          {funFact && (
            <Card look="fact" style={styles.card}>
              <CardTitle text={t.didYouKnow} icon="lightbulb" iconColor={colors.goldDark} />
              <Text>{tc(funFact)}</Text>
            </Card>
          )}
        </Appear>
      )}
      <MythCard siteId={site.id} />
      <GroupCard siteId={site.id} isOpen={isGroupOpen} onToggle={onToggleGroup} />
      <RoutesCard siteId={site.id} />
      <VisitorCard site={site} detail={texts?.detail} />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { gap: space.m },
  card: { padding: space.l, gap: 6 },
});
