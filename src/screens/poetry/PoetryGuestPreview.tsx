import { GuestPreview, roundPreviewStyle } from '@/components/account/GuestPreview';
import { Picture } from '@/components/ui/Picture';
import { SCREEN_PICTURES } from '@/data/media';
import { cdnImage } from '@/services/media';
import { useLanguageStore } from '@/translations/useLanguageStore';

export function PoetryGuestPreview() {
  const t = useLanguageStore((state) => state.t.poetry);
  return (
    <GuestPreview name={t.title} subtitle={t.subtitle}>
      <Picture source={cdnImage(SCREEN_PICTURES.poetry, 720)} style={roundPreviewStyle} />
    </GuestPreview>
  );
}
