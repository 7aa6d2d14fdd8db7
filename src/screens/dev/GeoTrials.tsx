import { router } from 'expo-router';

import type { GeoParams } from '@/rules/geoAR';

import { TestButton } from './TestButton';

/** Something to stand before, wherever one is: so many metres away, so high. */
const trial = (
  label: string,
  modelSlug: string,
  title: string,
  testDistance: string,
  testHeight: string,
) => ({
  label,
  params: { modelSlug, title, testMode: '1', testDistance, testHeight, lat: '0', lon: '0' },
});

const TRIALS: readonly { label: string; params: GeoParams }[] = [
  trial('Тест: 25м обект на 50м', 'salzata-na-rila', 'Тест обект', '50', '25'),
  trial('Тест: 10м обект на 20м', 'coin-tsar-ivan-asen', 'Тест обект', '20', '10'),
  trial('Тест: 2м обект на 5м', 'tsar-samuil-korona', 'Тест обект', '5', '2'),
  trial('Змей — 24м на 65м', 'zmey', 'Змей', '65', '24'),
  // These two stand on a spot of the earth: go there, or set the position of the emulator.
  {
    label: 'Змей — Anchor (42.1334)',
    params: { modelSlug: 'zmey', title: 'Змей (anchor)', lat: '42.1334', lon: '23.3402' },
  },
  {
    label: 'Змей — Запазена котва',
    // Anchors belong to an account with the AR service: put in one of yours.
    params: {
      modelSlug: 'zmey',
      title: 'Змей (студио)',
      lat: '42.1335',
      lon: '23.3407',
      anchorId: '5a1e07c3',
    },
  },
];

export const GeoTrials = () =>
  TRIALS.map(({ label, params }) => (
    <TestButton
      key={label}
      icon={params.testMode ? 'public' : params.anchorId ? 'view-in-ar' : 'place'}
      label={label}
      onPress={() => router.push({ pathname: '/geo-ar', params: { ...params } })}
    />
  ));
