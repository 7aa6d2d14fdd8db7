import { useLocalSearchParams } from 'expo-router';

import { createModelViewState } from '@/components/model/modelViewState';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';

import { CreatureCamera } from './CreatureCamera';
import { resolveName } from './arModels';

const view = createModelViewState();

export function CreatureARScreen() {
  const { slug } = useLocalSearchParams<{ slug: string }>();
  const t = useLanguageStore((state) => state.t.ar);
  const tc = useTc();
  return <CreatureCamera slug={slug} name={tc(resolveName(slug, 'purple', t))} view={view} />;
}
