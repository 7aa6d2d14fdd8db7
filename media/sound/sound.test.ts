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
  it('are made for every table that names some, whole and small', async () => {
    const tables = new Map(sounds.map((item) => [item.table || item.name, item]));
    assert.ok(tables.size > 8);
    for (const item of tables.values()) {
      const file = await makeSound(item);
      const seconds = secondsOf(file);
      assert.ok(seconds > 0.5, `${item.name} lasts ${seconds} s`);
      assert.ok(file.length < seconds * 6500 + 500, `${item.name} has ${file.length} bytes`);
    }
  });

  it('begin at once, at one loudness, without a click at their end', () => {
    const played = [
      ...[1, 25, 64, 184].map((site) => siteStamp(site)),
      ...['achievement', 'badge-unlock', 'medal-gold', 'slot-reveal'].map((name) => prizes[name]!(seeded(1))),
    ];
    for (const sound of played.map((one) => mastered(one))) {
      assert.ok(sound.findIndex((value) => Math.abs(value) > 0.01) < 0.01 * RATE);
      assert.ok(sound.every((value) => Math.abs(value) < 0.9));
      assert.ok(Math.abs(sound.at(-1)!) < 0.001);
      assert.ok(Math.abs(loudness(sound) + 16.5) < 2.5, `${loudness(sound)}`);
    }
  });

  it('play a poem for as long as its page says, the same each time', () => {
    const [once, again] = [recording('ot-batak-sam'), recording('ot-batak-sam')];
    assert.ok(Math.abs(once.length / RATE - 150) < 0.1);
    assert.deepEqual(once.subarray(0, RATE), again.subarray(0, RATE));
  });

  it('give every site and every card a tune of its own', () => {
    const own = (tunes: unknown[]) => new Set(tunes.map((tune) => JSON.stringify(tune))).size;
    assert.equal(own(NTO_100.map(siteTune)), NTO_100.length);
    assert.equal(own(HERO_CARDS.map(({ id }) => cardTune(id).notes)), HERO_CARDS.length);
  });

  it('run on into their own beginning where they are looped', () => {
    const { sound, seconds } = ambience('salzata-na-rila');
    const loop = looped(sound, seconds);
    const step = Math.abs(loop[0]! - loop.at(-1)!);
    const usual = Math.max(...loop.subarray(1, RATE).map((value, i) => Math.abs(value - loop[i]!)));
    assert.ok(step <= usual);
  });

  it('do not break on silence', () => {
    assert.ok(mastered(silence(0.1)).every(Number.isFinite));
  });
});
