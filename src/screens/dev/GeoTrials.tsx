import { router } from 'expo-router';

import { Button } from '@/components/ui/Button';

/** Things to stand before, wherever one is: name, model, metres away, metres high. */
const TRIALS = [
  ['Тест: 25м обект на 50м', 'salzata-na-rila', 50, 25],
  ['Тест: 10м обект на 20м', 'coin-tsar-ivan-asen', 20, 10],
  ['Тест: 2м обект на 5м', 'tsar-samuil-korona', 5, 2],
  ['Змей — 24м на 65м', 'zmey', 65, 24],
] as const;

export const GeoTrials = () =>
  TRIALS.map(([title, modelSlug, testDistance, testHeight]) => (
    <Button
      key={title}
      look="secondary"
      icon="public"
      title={title}
      onPress={() =>
        router.push({
          pathname: '/geo-ar',
          params: {
            modelSlug,
            title: modelSlug === 'zmey' ? 'Змей' : 'Тест обект',
            testMode: '1',
            testDistance,
            testHeight,
          },
        })
      }
    />
  ));
