import { router } from 'expo-router';

import { EntryRow } from '@/components/ui/EntryRow';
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
    <EntryRow
      sign={
        stamp && (
          <Picture source={cdnImage(stamp.image, 160)} fit="contain" style={{ width: 48, height: 48 }} />
        )
      }
      name={`${siteNumber} #${siteId} — ${viewHistory}`}
      wraps
      line={historicSite}
      onPress={() => router.push(`/nto/${siteId}`)}
      testID="site-link"
      style={{ marginTop: space.m }}
    />
  );
}
