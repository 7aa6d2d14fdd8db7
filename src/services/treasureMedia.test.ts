import { getArtifactModelUrl, getCardSound, getModelUrl } from './treasureMedia';

test.each([
  ['light model', getModelUrl('bust-sevt-iii'), '/assets/images/artifacts/low/svet-iii.glb?'],
  ['full model', getArtifactModelUrl('bust-sevt-iii'), '/assets/images/artifacts/high/svet-iii.glb?'],
  ['model without a light one', getModelUrl('batak-scene'), '/assets/images/artifacts/batak-scene.gltf?'],
  ['sound', getCardSound('sevt-iii')?.uri, '/assets/sounds/cards/card-4-hades.mp3?'],
])('the %s lies where the media set has it', (_, url, path) => {
  expect(url).toContain(path);
});

test('an unknown id finds nothing, also one that every object knows', () => {
  for (const id of ['', 'zmey', 'myth-orpheus', 'constructor']) {
    expect([getModelUrl(id), getArtifactModelUrl(id), getCardSound(id)]).toEqual([
      undefined,
      undefined,
      null,
    ]);
  }
});
