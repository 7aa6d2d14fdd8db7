import { RoundButton } from '@/components/ui/RoundButton';
import { colors, fade } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

import { goBackOrHome } from './goBackOrHome';

/** The round arrow at the head of a page; `onPaper` where there is no oak behind it. */
export function BackButton({ onPaper }: { onPaper?: boolean }) {
  const label = useLanguageStore((state) => state.t.heroDetail.back);
  const look = onPaper ? { color: colors.oak, ground: fade(colors.oak, 0.1) } : {};
  return <RoundButton icon="arrow-back" label={label} onPress={goBackOrHome} testID="back" {...look} />;
}
