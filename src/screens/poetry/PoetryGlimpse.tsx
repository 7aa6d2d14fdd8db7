import { Glimpse, spyglass } from '@/components/account/Glimpse';
import { Picture } from '@/components/ui/Picture';
import { SCREEN_PICTURES } from '@/data/media';
import { cdnImage } from '@/services/media';
import { useLanguageStore } from '@/translations/useLanguageStore';

export function PoetryGlimpse() {
  const t = useLanguageStore((state) => state.t.poetry);
  return (
    <Glimpse name={t.title} line={t.subtitle}>
      <Picture source={cdnImage(SCREEN_PICTURES.poetry, 720)} style={spyglass} />
    </Glimpse>
  );
}
