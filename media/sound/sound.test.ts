import assert from 'node:assert/strict';
import { describe, it } from 'node:test';
import { HERO_CARDS } from '@/data/cards/catalogue';
import { NTO_100 } from '../../src/data/sites';
import { mediaCatalogue } from '../catalogue';
import { seeded } from '../draw/kit/random';
import type { SoundItem } from '../items';
import { ambience } from './ambience';
import { cardTune } from './cards';
import { makeSound } from './index';
import { loudness, looped, mastered } from './kit/master';
import { RATE, silence } from './kit/tape';
import { frameAt } from './mp3';
import { prizes } from './prizes';
import { recording } from './recordings';
import { siteStamp, siteTune } from './stamps';

const sounds = [...mediaCatalogue().values()].filter((item): item is SoundItem => item.kind === 'sound');

/** Adds up the seconds of all frames, as a player does. */
function secondsOf(file: Buffer): number {
  let seconds = 0;
  let at = 0;
  for (let frame; (frame = frameAt(file, at)); at += frame.bytes) seconds += frame.samples / frame.sampleRate;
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
      ...[1, 25, 64, 184].map((site) => siteStamp(site)),
      ...['achievement', 'badge-unlock', 'medal-gold', 'slot-reveal'].map((name) => prizes[name]!(seeded(1))),
    ];
    for (const sound of played.map((sound) => mastered(sound))) {
      assert.ok(sound.findIndex((value) => Math.abs(value) > 0.01) < 0.01 * RATE);
      assert.ok(sound.every((value) => Math.abs(value) < 0.9));
      assert.ok(Math.abs(sound.at(-1)!) < 0.001);
      assert.ok(Math.abs(loudness(sound) + 16.5) < 2.5, `${loudness(sound)}`);
    }
  });

  it('last exactly as long as the page of a poem says, and are the same each time', () => {
    const [once, again] = [recording('ot-batak-sam'), recording('ot-batak-sam')];
    assert.ok(Math.abs(once.length / RATE - 150) < 0.1);
    assert.deepEqual(once.subarray(0, RATE), again.subarray(0, RATE));
  });

  it('have a different tune for every site and every card', () => {
    const countDifferent = (tunes: unknown[]) => new Set(tunes.map((tune) => JSON.stringify(tune))).size;
    assert.equal(countDifferent(NTO_100.map(siteTune)), NTO_100.length);
    assert.equal(countDifferent(HERO_CARDS.map(({ id }) => cardTune(id).notes)), HERO_CARDS.length);
  });

  it('loop without a jump between end and start', () => {
    const { sound, seconds } = ambience('salzata-na-rila');
    const loop = looped(sound, seconds);
    const step = Math.abs(loop[0]! - loop.at(-1)!);
    const largestStep = Math.max(...loop.subarray(1, RATE).map((value, i) => Math.abs(value - loop[i]!)));
    assert.ok(step <= largestStep);
  });

  it('can be mastered when they are silent', () => {
    assert.ok(mastered(silence(0.1)).every(Number.isFinite));
  });
});
