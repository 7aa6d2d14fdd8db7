/*
 * Turns the slug of a creature into a picture. findCreature supplies a background name and a draw
 * function, whether the creature is a person with a bust or a beast, so the code that calls it
 * needs no distinction. drawCreature adds a colored ground and rays for the portrait, while
 * renderBanner sets the same figure in a wood. The random generator is seeded from the slug, which
 * ties the strokes to the creature and not to the moment of drawing.
 */
import type { MediaItemOf } from '../../mediaItems';
import {
  placeDrawing,
  drawCircle,
  fillPath,
  taperedStroke,
  addPaperGrain,
  paletteColors,
  rayStrokes,
  rectPath,
  renderSvg,
  createRandom,
  hashToSeed,
  createSvg,
  createArray,
  wobbleEdges,
  type Picture,
  type Random,
} from '../kit';
import { drawFir } from '../motifs/nature';
import {
  drawBust,
  portraitBackgrounds,
  renderPortrait,
  type PortraitBackground,
  type PortraitPerson,
} from '../people/person';
import { skinColors } from '../people/skinAndHairColors';
import { beastDrawings } from './beasts';
import { humanLikeCreatures } from './humanLikeCreatures';

const beastGrounds: Record<keyof typeof beastDrawings, PortraitBackground> = {
  zmey: 'gold',
  zmeyitsa: 'indigo',
  lamya: 'sea',
  'sura-lamia': 'ochre',
  hala: 'madder',
  karakondjul: 'sky',
  talasam: 'plum',
};

/**
 * The wider type allows a lookup with any string and makes the optional fields readable on entries
 * that do not set them.
 */
const creaturesWithHumanFace: Record<string, PortraitPerson | undefined> = humanLikeCreatures;

function findCreature(slug: string): { ground: PortraitBackground; draw: (random: Random) => string } {
  const person = creaturesWithHumanFace[slug];
  if (person) {
    const skin = skinColors[person.skin ?? 'tan'];
    return {
      ground: person.ground,
      // The order puts behind under the bust and held over it. Only the bust moves by shift; the
      // other two keep their own coordinates.
      draw: (random) =>
        (person.behind?.(skin, random) ?? '') +
        placeDrawing(person.shift ?? 0, 0, 1, drawBust(person, random)) +
        (person.held?.(skin, random) ?? ''),
    };
  }
  // The compiler does not check this cast: a slug that is not among the people has to be a key of
  // beastDrawings.
  const name = slug as keyof typeof beastDrawings;
  return { ground: beastGrounds[name], draw: beastDrawings[name] };
}

/** Draws a creature for use in other pictures, centred on the origin and some 800 wide. */
export const drawCreatureWithoutBackground = (slug: string): string =>
  findCreature(slug).draw(createRandom(hashToSeed(slug)));

/** Draws a creature on a colored background with rays, centred on the origin. */
export function drawCreature(slug: string): string {
  const { ground, draw } = findCreature(slug);
  const random = createRandom(hashToSeed(slug));
  const [color, cut] = portraitBackgrounds[ground];
  return (
    fillPath(rectPath(-420, -470, 840, 900), color) +
    fillPath(rayStrokes(0, -30, 140, 480, 70, 6.5, random), cut) +
    draw(random)
  );
}

/** The creature above a dark wood. The lower third stays dark, because pages lay text over it. */
function renderBanner(slug: string): Picture {
  const { ground, draw } = findCreature(slug);
  // The + 1 gives the banner another seed than the portrait.
  const random = createRandom(hashToSeed(slug) + 1);
  const [color, cut] = portraitBackgrounds[ground];
  const dark = '#17141C';
  const trees = (count: number, foot: number, low: number, high: number, leaf: string, light: string) =>
    createArray(count, (i) => {
      // Each tree keeps to its own slot, 56.25 wide for 16 trees, so chance cannot crowd them on
      // one side. The foot rises towards the edges: at x = 0 it lies 27 higher than in the middle.
      const x = (i + random()) * (900 / count);
      return placeDrawing(
        x,
        foot + Math.abs(x - 450) * -0.06,
        1,
        drawFir(low + random() * (high - low), leaf, light, random),
      );
    }).join('');
  const drawing =
    fillPath(rectPath(0, 0, 900, 1350), color) +
    fillPath(rayStrokes(450, 450, 200, 960, 96, 8, random), cut) +
    drawCircle(450, 450, 165, cut) +
    placeDrawing(450, 500, 1.42, draw(random)) +
    trees(16, 1030, 130, 230, '#2A2530', '#5A5060') +
    fillPath('M0 980Q240 940 450 960T900 970V1350H0Z', '#2A2530') +
    fillPath(
      createArray(60, () =>
        taperedStroke(random() * 860, 990 + random() * 160, (random() - 0.5) * 0.2, 60 + random() * 80, 3),
      ).join(''),
      '#463D50',
    ) +
    trees(9, 1230, 190, 330, dark, paletteColors.madderDark) +
    fillPath('M0 1170Q300 1150 450 1160T900 1166V1350H0Z', dark);
  return addPaperGrain(wobbleEdges(renderSvg(createSvg(900, 1350, drawing)), { scale: 6, frequency: 0.024 }));
}

export const renderCreature = ({ creature: slug, form }: MediaItemOf<'creature'>): Picture =>
  form === 'banner' ? renderBanner(slug) : renderPortrait(drawCreature(slug));
