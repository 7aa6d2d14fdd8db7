import { router } from 'expo-router';

import type { GeoARParams } from '@/rules/geoAR';

import { TestButton } from './TestButton';

/** A model in front of the phone, wherever it is. Distance and height are in metres. */
const testModel = (
  label: string,
  modelSlug: string,
  title: string,
  testDistance: string,
  testHeight: string,
) => ({
  label,
  params: { modelSlug, title, testMode: '1', testDistance, testHeight, lat: '0', lon: '0' },
});

const GEO_MODELS: readonly { label: string; params: GeoARParams }[] = [
  testModel('Тест: 25м обект на 50м', 'salzata-na-rila', 'Тест обект', '50', '25'),
  testModel('Тест: 10м обект на 20м', 'coin-tsar-ivan-asen', 'Тест обект', '20', '10'),
  testModel('Тест: 2м обект на 5м', 'tsar-samuil-korona', 'Тест обект', '5', '2'),
  testModel('Змей — 24м на 65м', 'zmey', 'Змей', '65', '24'),
  // These two have real coordinates: go there, or set the location of the emulator.
  {
    label: 'Змей — Anchor (42.1334)',
    params: { modelSlug: 'zmey', title: 'Змей (anchor)', lat: '42.1334', lon: '23.3402' },
  },
  {
    label: 'Змей — Запазена котва',
    // Anchors belong to an account of the AR service: replace this one with your own.
    params: {
      modelSlug: 'zmey',
      title: 'Змей (студио)',
      lat: '42.1335',
      lon: '23.3407',
      anchorId: '5a1e07c3',
    },
  },
];

export const GeoARTestButtons = () =>
  GEO_MODELS.map(({ label, params }) => (
    <TestButton
      key={label}
      icon={params.testMode ? 'public' : params.anchorId ? 'view-in-ar' : 'place'}
      label={label}
      onPress={() => router.push({ pathname: '/geo-ar', params: { ...params } })}
    />
  ));
