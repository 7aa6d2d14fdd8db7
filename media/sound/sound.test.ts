import assert from 'node:assert/strict';
import { describe, it } from 'node:test';
import { HERO_CARDS } from '@/data/cards/catalogue';
import { NTO_100 } from '../../src/data/sites';
import { getMediaCatalogue } from '../catalogue';
import { createRandom } from '../draw/kit/random';
import type { SoundItem } from '../mediaItems';
import { composeAmbientLoop } from './ambience';
import { getCardTune } from './cards';
import { makeSound } from './index';
import { measureLoudness, masterLoop, masterSound } from './kit/mastering';
import { SAMPLE_RATE, createSilence } from './kit/samples';
import { readMp3Frame } from './mp3';
import { rewardSounds } from './rewardSounds';
import { composePoemMusic } from './poemMusic';
import { composeSiteStampSound, getSiteTune } from './stamps';

const sounds = [...getMediaCatalogue().values()].filter((item): item is SoundItem => item.kind === 'sound');

/** Adds up the seconds of all frames, as a player does. */
function secondsOf(file: Buffer): number {
  let seconds = 0;
  let at = 0;
  for (let frame; (frame = readMp3Frame(file, at)); at += frame.bytes)
    seconds += frame.samples / frame.sampleRate;
  assert.equal(at, file.length, 'the file ends with a whole frame');
  return seconds;
}

describe('sounds', () => {
  it('are created for every table with sounds, as complete and small files', async () => {
    const tables = new Map(sounds.map((item) => [item.table || item.name, item]));
    assert.ok(tables.size > 8);
    for (const item of tables.values()) {
      const file = await makeSound(item);
      const seconds = secondsOf(file);
      assert.ok(seconds > 0.5, `${item.name} lasts ${seconds} s`);
      assert.ok(file.length < seconds * 6500 + 500, `${item.name} has ${file.length} bytes`);
    }
  });

  it('start at once, have the same loudness and end without a click', () => {
    const played = [
      ...[1, 25, 64, 184].map((site) => composeSiteStampSound(site)),
      ...['achievement', 'badge-unlock', 'medal-gold', 'slot-reveal'].map((name) =>
        rewardSounds[name]!(createRandom(1)),
      ),
    ];
    for (const sound of played.map((sound) => masterSound(sound))) {
      assert.ok(sound.findIndex((value) => Math.abs(value) > 0.01) < 0.01 * SAMPLE_RATE);
      assert.ok(sound.every((value) => Math.abs(value) < 0.9));
      assert.ok(Math.abs(sound.at(-1)!) < 0.001);
      assert.ok(Math.abs(measureLoudness(sound) + 16.5) < 2.5, `${measureLoudness(sound)}`);
    }
  });

  it('last exactly as long as the page of a poem says, and are the same each time', () => {
    const [once, again] = [composePoemMusic('ot-batak-sam'), composePoemMusic('ot-batak-sam')];
    assert.ok(Math.abs(once.length / SAMPLE_RATE - 150) < 0.1);
    assert.deepEqual(once.subarray(0, SAMPLE_RATE), again.subarray(0, SAMPLE_RATE));
  });

  it('have a different tune for every site and every card', () => {
    const countDifferent = (tunes: unknown[]) => new Set(tunes.map((tune) => JSON.stringify(tune))).size;
    assert.equal(countDifferent(NTO_100.map(getSiteTune)), NTO_100.length);
    assert.equal(countDifferent(HERO_CARDS.map(({ id }) => getCardTune(id).notes)), HERO_CARDS.length);
  });

  it('loop without a jump between end and start', () => {
    const { sound, seconds } = composeAmbientLoop('salzata-na-rila');
    const loop = masterLoop(sound, seconds);
    const step = Math.abs(loop[0]! - loop.at(-1)!);
    const largestStep = Math.max(
      ...loop.subarray(1, SAMPLE_RATE).map((value, i) => Math.abs(value - loop[i]!)),
    );
    assert.ok(step <= largestStep);
  });

  it('can be mastered when they are silent', () => {
    assert.ok(masterSound(createSilence(0.1)).every(Number.isFinite));
  });
});
