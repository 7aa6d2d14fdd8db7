/*
 * Turns a picture's name into a picture by trying one source after another: papers, banners, the
 * scenes below, venues, and last the routes. The first match wins, so the order of the tests
 * decides what a name means when two sources know it. Scenes are stored as ready arguments for one
 * shared drawing call, while papers are stored as functions that run on demand.
 */
import { banner, isBanner } from './banners';
import { seedOf, type Picture } from './kit';
import { drawScene, type Frame } from './landscapes';
import type { HourName } from './landscapes/hours';
import { open } from './landscapes/open';
import type { Scene } from './landscapes/view';
import { together, type Figure } from './motifs/figure';
import * as churches from './motifs/churches';
import * as plants from './motifs/plants';
import * as houses from './motifs/houses';
import * as monuments from './motifs/monuments';
import * as treasures from './motifs/treasures';
import { march } from './cards/crowds';
import { certificate, eraComplete, shareTemplate, songSheet } from './papers';
import { routeCrest, routeHeader } from './routes';
import { venues } from './venues';

/** 16:9, for videos. */
const videoFrame: Frame = [0, 150, 1200, 690];

/**
 * Each entry holds the scene, the figure set into it, the hour and the frame, in the order in
 * which drawNamed hands them to drawScene. The calls to open and to the motifs run once, when this
 * module loads, but drawScene runs only on request.
 */
const scenes: Readonly<Record<string, readonly [Scene, Figure, HourName, Frame]>> = {
  // lies behind the texts of the myth pages, so it is nearly empty
  'митове и легенди фон': [
    open({
      behind: 'peaks',
      trees: 'firs',
      ground: 'steppe',
      front: 'firs',
      size: 0.3,
      sky: { sun: [760, 60] },
      walker: [520, 800, 1],
    }),
    plants.bareTree(200),
    'legend',
    [260, -420, 700, 1330],
  ],
  'poetry-hero': [
    open({
      behind: 'peaks',
      trees: 'firs',
      ground: 'hill',
      front: 'grass',
      size: 0.8,
      sky: { sun: [600, 250], beams: true },
    }),
    together([treasures.book({ letter: 'Ж' }), 0]),
    'dusk',
    [0, 90, 1200, 790],
  ],
  'koga-zashumyat-shumite': [
    open({
      behind: 'ridge',
      trees: 'leaves',
      ground: 'meadow',
      front: 'leaves',
      near: [[plants.tree({ height: 330, width: 250 }), 200, 800, 1]],
      walker: [-200, 0, 1],
      sky: { sun: [860, 170], beams: true },
    }),
    march('rebel', { count: 11, flag: '#3F5A36' }),
    'autumn',
    videoFrame,
  ],
  'mila-moya-mayno-lyo': [
    open({
      behind: 'village',
      trees: 'firs',
      ground: 'lake',
      front: 'firs',
      size: 1.3,
      walker: [-200, 0, 1],
      sky: { sun: [300, 220] },
    }),
    together(
      [houses.house({ width: 150, floors: 1, lit: 1 }), -190, -10],
      [houses.house({ width: 160, floors: 1, lit: 0.7, gallery: true }), 190, 0],
      [monuments.bridge({ width: 240, arches: 1, hump: 26, height: 46 }), 0, 14],
    ),
    'dusk',
    videoFrame,
  ],
  'batak-scene': [
    open({
      behind: 'ridge',
      trees: 'firs',
      ground: 'meadow',
      front: 'none',
      near: [
        [plants.bareTree(330), 210, 800, 1],
        [plants.bareTree(300), 1010, 800, 1],
      ],
    }),
    churches.basilica({ width: 230, height: 70, gable: true }),
    'sunset',
    [150, 0, 900, 900],
  ],
};

/**
 * These are functions, so a paper is drawn only when its name is asked for, and again on each
 * request.
 */
const paperRenderers: Readonly<Record<string, () => Picture>> = {
  'certificate-bg': certificate,
  'fb-share-template': shareTemplate,
  'song-parchment-bg': songSheet,
  'era-complete': eraComplete,
};

/** Draws a picture that belongs to no single place. An unknown name is taken for the name of a route. */
export function drawNamed(name: string): Picture {
  const paper = paperRenderers[name];
  if (paper) return paper();
  if (isBanner(name)) return banner(name);
  // A name found in both tables gets the scene from this file, because venues is read only when
  // scenes has no entry.
  const scene = scenes[name] ?? venues[name];
  // The seed comes from the name itself, so renaming an entry can change the details that depend
  // on the seed, even if its scene stays the same.
  if (scene) return drawScene(scene[0], scene[1], scene[2], seedOf(name), scene[3]);
  // The suffix "-done" has five characters, so slice(0, -5) leaves the bare route name:
  // "rila-done" asks for the crest of "rila", while "rila" asks for the header.
  return name.endsWith('-done') ? routeCrest(name.slice(0, -5)) : routeHeader(name);
}
