import { RoundButton } from '@/components/ui/RoundButton';
import { useLanguageStore } from '@/translations/useLanguageStore';

import { goBackOrHome } from './goBackOrHome';

/** The round arrow at the head of a page. */
export function BackButton({ onPress = goBackOrHome }: { onPress?: () => void }) {
  const label = useLanguageStore((state) => state.t.heroDetail.back);
  return <RoundButton icon="arrow-back" label={label} onPress={onPress} testID="back" />;
}
