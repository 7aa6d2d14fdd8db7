import { getArtifactModelUrl, getCardSound, getModelUrl } from './treasureMedia';

test.each([
  ['light model', getModelUrl('bust-sevt-iii'), '/assets/images/artifacts/low/svet-iii.glb?'],
  ['full model', getArtifactModelUrl('bust-sevt-iii'), '/assets/images/artifacts/high/svet-iii.glb?'],
  ['model without a light one', getModelUrl('batak-scene'), '/assets/images/artifacts/batak-scene.gltf?'],
  ['sound', getCardSound('sevt-iii')?.uri, '/assets/sounds/cards/card-4-hades.mp3?'],
])('the URL of the %s', (_, url, path) => {
  expect(url).toContain(path);
});

test('returns nothing for an unknown id, even for a property of every object', () => {
  for (const id of ['', 'zmey', 'myth-orpheus', 'constructor']) {
    expect([getModelUrl(id), getArtifactModelUrl(id), getCardSound(id)]).toEqual([
      undefined,
      undefined,
      null,
    ]);
  }
});
