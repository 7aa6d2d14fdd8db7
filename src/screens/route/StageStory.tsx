import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';

import { Icon, type IconName } from '@/components/ui/Icon';
import { PressableOpacity } from '@/components/ui/PressableOpacity';
import { Text } from '@/components/ui/Text';
import { ARTIFACT_AR_NAMES } from '@/data/artifacts/camera';
import type { RouteStage } from '@/data/routes/types';
import { getSiteById } from '@/data/sites';
import { fillPlaceholders } from '@/translations/fillPlaceholders';
import { colors, getContrast, radius, space, minTouchSize } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';

/** The stage at Oborishte has an AR scene of the assembly held there. */
const AR_SCENE = { siteId: 82, slug: 'oborishte-scene' } as const;

const openSite = (id: number) => router.push(`/nto/${id}`);

export function StageStory({ stage, color }: { stage: RouteStage; color: string }) {
  const t = useLanguageStore((state) => state.t.missions);
  const tc = useTc();
  const site = getSiteById(stage.siteId);
  return (
    <View style={styles.story}>
      <Text>{tc(stage.description)}</Text>
      <View style={{ gap: 6 }}>
        {stage.keyFacts.map((fact) => (
          <View key={fact} style={styles.fact}>
            <View style={[styles.bullet, { backgroundColor: color }]} />
            <Text style={{ flex: 1 }}>{tc(fact)}</Text>
          </View>
        ))}
      </View>
      {stage.siteId === AR_SCENE.siteId && (
        <StageLink
          icon="view-in-ar"
          color={colors.myth.icon}
          title={fillPlaceholders(t.arScene, { name: tc(ARTIFACT_AR_NAMES[AR_SCENE.slug]!) })}
          onPress={() => router.push(`/ar-viewer?slug=${AR_SCENE.slug}&theme=gold`)}
          testID="ar-scene"
        />
      )}
      {site && (
        <StageLink
          icon="place"
          color={color}
          title={tc(site.name)}
          line={tc(site.city)}
          onPress={() => openSite(site.id)}
          testID={`to-site-${site.id}`}
        />
      )}
      {!!stage.relatedSiteIds?.length && (
        <View>
          <Text variant="subStrong" color={colors.text2}>
            {t.relatedSites}
          </Text>
          {stage.relatedSiteIds.map((id) => (
            <PressableOpacity
              key={id}
              onPress={() => openSite(id)}
              accessibilityRole="link"
              style={styles.related}
            >
              <Icon name="link" size={20} />
              <Text variant="subStrong" color={colors.madder} style={{ flex: 1 }}>
                {tc(getSiteById(id)?.name)}
              </Text>
            </PressableOpacity>
          ))}
        </View>
      )}
    </View>
  );
}

type StageLinkProps = {
  icon: IconName;
  color: string;
  title: string;
  line?: string;
  onPress: () => void;
  testID: string;
};

function StageLink({ icon, color, title, line, onPress, testID }: StageLinkProps) {
  const textColor = getContrast(color, colors.white) > 4 ? colors.white : colors.ink;
  return (
    <PressableOpacity onPress={onPress} testID={testID} style={[styles.link, { backgroundColor: color }]}>
      <Icon name={icon} size={24} color={textColor} />
      <View style={{ flex: 1 }}>
        <Text variant="strong" color={textColor}>
          {title}
        </Text>
        {line && (
          <Text variant="sub" color={textColor}>
            {line}
          </Text>
        )}
      </View>
      <Icon name="chevron-right" size={24} color={textColor} />
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  story: { paddingHorizontal: space.l, paddingBottom: space.l, gap: space.m },
  fact: { flexDirection: 'row', gap: space.s },
  bullet: { width: 8, height: 8, marginTop: 8, transform: [{ rotate: '45deg' }] },
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    minHeight: 56,
    padding: space.m,
    borderRadius: radius.card,
  },
  related: { flexDirection: 'row', alignItems: 'center', gap: space.s, minHeight: minTouchSize },
});
