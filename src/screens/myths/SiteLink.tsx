import { router } from 'expo-router';

import { ListItem } from '@/components/ui/ListItem';
import { Picture } from '@/components/ui/Picture';
import { NTO_STAMP_MAP } from '@/data/sites/media';
import { cdnImage } from '@/services/media';
import { space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

/** Opens the tourist site where the legend takes place. */
export function SiteLink({ siteId }: { siteId: number }) {
  const { historicSite, siteNumber, viewHistory } = useLanguageStore((state) => state.t.myths);
  const stamp = NTO_STAMP_MAP[siteId];
  return (
    <ListItem
      left={
        stamp && (
          <Picture source={cdnImage(stamp.image, 160)} fit="contain" style={{ width: 48, height: 48 }} />
        )
      }
      title={`${siteNumber} #${siteId} — ${viewHistory}`}
      multiline
      subtitle={historicSite}
      onPress={() => router.push(`/nto/${siteId}`)}
      testID="site-link"
      style={{ marginTop: space.m }}
    />
  );
}
