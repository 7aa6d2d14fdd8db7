import { router, useLocalSearchParams, type Href } from 'expo-router';
import { Fragment, useEffect, useEffectEvent, useState } from 'react';

import type { IconName } from '@/components/ui/Icon';
import { Page } from '@/components/ui/Page';
import { SectionTitle } from '@/components/ui/SectionTitle';
import { Text } from '@/components/ui/Text';
import { colors, space } from '@/theme';

import { AnimationStressTest } from './AnimationStressTest';
import { GeoARTestButtons } from './GeoARTestButtons';
import {
  type ChosenOptionBySample,
  INITIAL_OPTION_BY_SAMPLE,
  type CelebrationSample,
  type CelebrationSampleName,
  CELEBRATION_SAMPLES,
} from './samples';
import { ScreenOpeningTest } from './ScreenOpeningTest';
import { ChipRow, TestButton } from './TestButton';

const SHORTCUTS: readonly [label: string, icon: IconName, to: Href][] = [
  ['NTO #25 (Царевец)', 'place', '/nto/25'],
  ['Карта на обектите', 'map', '/nto-map'],
  ['Ресторант #25', 'restaurant', '/restaurant/25'],
  ['Маршрути', 'route', '/route/april-uprising'],
];

/** Plays every celebration, and measures frame rates and loading times. `?play=stamp` plays one at once. */
export function DevTestPage() {
  const [choices, setChoices] = useState(INITIAL_OPTION_BY_SAMPLE);
  const play = (name: CelebrationSampleName) => CELEBRATION_SAMPLES[name].play(choices);

  const { play: first } = useLocalSearchParams<{ play?: string }>();
  const playFirst = useEffectEvent(() => {
    if (first && Object.hasOwn(CELEBRATION_SAMPLES, first)) play(first as CelebrationSampleName);
  });
  useEffect(() => playFirst(), [first]);

  return (
    <Page title="Тестова страница" back="back" contentStyle={{ padding: space.l, gap: space.m }}>
      <Text center color={colors.text2}>
        Натисни бутон за да тестваш анимация
      </Text>
      <SectionTitle title="Анимации" />
      {(Object.entries(CELEBRATION_SAMPLES) as [CelebrationSampleName, CelebrationSample][]).map(
        ([name, { label, icon, options }]) => (
          <Fragment key={name}>
            <TestButton
              icon={icon}
              label={typeof label === 'string' ? label : label(choices)}
              onPress={() => play(name)}
              testID={`play-${name}`}
            />
            {options && (
              <ChipRow
                options={options}
                chosen={choices[name as keyof ChosenOptionBySample]}
                onChoose={(index) => setChoices({ ...choices, [name]: index })}
                testID={name}
              />
            )}
          </Fragment>
        ),
      )}

      <AnimationStressTest onTrigger={play} />
      <ScreenOpeningTest />

      <SectionTitle title="Навигация" />
      {SHORTCUTS.map(([label, icon, to]) => (
        <TestButton key={label} icon={icon} label={label} onPress={() => router.push(to)} />
      ))}

      <SectionTitle title="Geospatial AR" />
      <GeoARTestButtons />
    </Page>
  );
}
