import assert from 'node:assert/strict';
import { describe, it } from 'node:test';
import { SIMILARITY_THRESHOLD, getSimilarity, getPictureFeatures } from './similarPictures';

/** The features of a picture with an object in a room. */
const featuresOf = (wall: string, thing: string) =>
  getPictureFeatures(
    Buffer.from(
      `<svg xmlns="http://www.w3.org/2000/svg" width="400" height="300"><rect width="400" height="300" fill="${wall}"/><rect y="220" width="400" height="80" fill="#5A3628"/><path d="${thing}" fill="#F1DDAE"/></svg>`,
    ),
  );

const jug = 'M150 220L140 120L170 90V60H210V90L240 120L230 220Z';
const jugFromBehind = 'M250 220L260 120L230 90V60H190V90L160 120L170 220Z';
const carpet = 'M40 60H360V130H40Z';

const cases = [
  ['itself', '#3D5A42', jug, true],
  ['itself in front of another color', '#8A2E26', jug, true],
  ['its mirror image', '#3D5A42', jugFromBehind, true],
  ['another object in the same room', '#3D5A42', carpet, false],
] as const;

describe('similar pictures', () => {
  for (const [name, wall, thing, twins] of cases)
    it(`a jug is ${twins ? '' : 'not '}similar to ${name}`, async () => {
      const value = getSimilarity(await featuresOf('#3D5A42', jug), await featuresOf(wall, thing));
      assert.equal(value >= SIMILARITY_THRESHOLD, twins, `likeness ${value}`);
    });
});
