import type { SoundItem } from '../mediaItems';
import { createRandom, hashToSeed } from '../draw/kit/random';
import { composeAmbientLoop, isAmbientLoop } from './ambience';
import { composeCardSound } from './cards';
import { composeHeroVoiceLine, composeOborishteOath } from './heroes';
import { masterLoop, masterSound } from './kit/mastering';
import { SAMPLE_RATE, createSilence, type AudioSamples } from './kit/samples';
import { encodeMp3, type Mp3Quality } from './mp3';
import {
  composeMythStampBase,
  composeMythStampSound,
  composeLegendMusic,
  LEGEND_MUSIC_SECONDS,
} from './myths';
import { composeRewardSound, rewardSounds } from './rewardSounds';
import { composePoemMusic } from './poemMusic';
import { composeSiteStampSound } from './stamps';

/** For short sounds of rewards. */
const SHORT_SOUND: Mp3Quality = { bitrate: 48, sampleRate: 32000 };
/** For music that lasts minutes. Its files stay small for slow connections. */
const LONG_MUSIC: Mp3Quality = { bitrate: 40, sampleRate: 24000 };

/** Sounds of the app's tables, by the key of an entry. */
const soundsByTable: Readonly<
  Partial<Record<SoundItem['table'], readonly [play: (key: string) => AudioSamples, quality: Mp3Quality]>>
> = {
  NTO_STAMP_SOUNDS: [(key) => composeSiteStampSound(Number(key)), SHORT_SOUND],
  CARD_SOUNDS: [composeCardSound, SHORT_SOUND],
  MYTH_PLACE_STAMP_SOUNDS: [composeMythStampSound, SHORT_SOUND],
  MYTH_STAMP_SOUND: [composeMythStampBase, SHORT_SOUND],
  HERO_VOICE_LINES: [composeHeroVoiceLine, SHORT_SOUND],
};

export async function makeSound({ table, key, name }: SoundItem): Promise<Buffer> {
  if (isAmbientLoop(name)) {
    const { sound, seconds } = composeAmbientLoop(name);
    return encodeMp3(masterLoop(sound, seconds), LONG_MUSIC);
  }
  if (table === 'MYTH_PLACE_NARRATION')
    return encodeMp3(masterLoop(composeLegendMusic(key), LEGEND_MUSIC_SECONDS), LONG_MUSIC);
  if (table === 'POEM_AUDIO') {
    // the file is exactly as long as the page says, even if the music fades out earlier
    const music = composePoemMusic(key);
    const padded = createSilence(music.length / SAMPLE_RATE);
    padded.set(masterSound(music));
    return encodeMp3(padded, LONG_MUSIC);
  }
  if (name === 'oborishte-kletva') return encodeMp3(masterSound(composeOborishteOath()), LONG_MUSIC);
  const [play, quality] = soundsByTable[table] ?? [
    () => rewardSounds[name]?.(createRandom(hashToSeed(name))) ?? composeRewardSound(name),
    SHORT_SOUND,
  ];
  return encodeMp3(masterSound(play(key)), quality);
}
