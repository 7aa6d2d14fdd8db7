import type { ItemOf } from '../../items';
import {
  at,
  circle,
  fill,
  gouge,
  grain,
  palette,
  rays,
  rect,
  render,
  seeded,
  seedOf,
  svg,
  times,
  tremble,
  type Picture,
  type Random,
} from '../kit';
import { fir } from '../motifs/nature';
import { bust, grounds, portrait, type Ground, type Person } from '../people/person';
import { skins } from '../people/tones';
import { beasts } from './beasts';
import { spirits } from './spirits';

const beastGrounds: Record<keyof typeof beasts, Ground> = {
  zmey: 'gold',
  zmeyitsa: 'indigo',
  lamya: 'sea',
  'sura-lamia': 'ochre',
  hala: 'madder',
  karakondjul: 'sky',
  talasam: 'plum',
};

const creaturesWithHumanFace: Record<string, Person | undefined> = spirits;

function findCreature(slug: string): { ground: Ground; draw: (random: Random) => string } {
  const person = creaturesWithHumanFace[slug];
  if (person) {
    const skin = skins[person.skin ?? 'tan'];
    return {
      ground: person.ground,
      draw: (random) =>
        (person.behind?.(skin, random) ?? '') +
        at(person.shift ?? 0, 0, 1, bust(person, random)) +
        (person.held?.(skin, random) ?? ''),
    };
  }
  const name = slug as keyof typeof beasts;
  return { ground: beastGrounds[name], draw: beasts[name] };
}

/** Draws a creature without its ground, centred on the origin and some 800 wide, as a part of other pictures. */
export const creatureAlone = (slug: string): string => findCreature(slug).draw(seeded(seedOf(slug)));

/** Draws a creature on its ground with rays, centred on the origin. */
export function creatureDrawing(slug: string): string {
  const { ground, draw } = findCreature(slug);
  const random = seeded(seedOf(slug));
  const [colour, cut] = grounds[ground];
  return (
    fill(rect(-420, -470, 840, 900), colour) +
    fill(rays(0, -30, 140, 480, 70, 6.5, random), cut) +
    draw(random)
  );
}

/** The creature above a dark wood. The lower third stays dark, because pages lay text over it. */
function renderBanner(slug: string): Picture {
  const { ground, draw } = findCreature(slug);
  const random = seeded(seedOf(slug) + 1);
  const [colour, cut] = grounds[ground];
  const dark = '#17141C';
  const trees = (count: number, foot: number, low: number, high: number, leaf: string, light: string) =>
    times(count, (i) => {
      const x = (i + random()) * (900 / count);
      return at(
        x,
        foot + Math.abs(x - 450) * -0.06,
        1,
        fir(low + random() * (high - low), leaf, light, random),
      );
    }).join('');
  const drawing =
    fill(rect(0, 0, 900, 1350), colour) +
    fill(rays(450, 450, 200, 960, 96, 8, random), cut) +
    circle(450, 450, 165, cut) +
    at(450, 500, 1.42, draw(random)) +
    trees(16, 1030, 130, 230, '#2A2530', '#5A5060') +
    fill('M0 980Q240 940 450 960T900 970V1350H0Z', '#2A2530') +
    fill(
      times(60, () =>
        gouge(random() * 860, 990 + random() * 160, (random() - 0.5) * 0.2, 60 + random() * 80, 3),
      ).join(''),
      '#463D50',
    ) +
    trees(9, 1230, 190, 330, dark, palette.madderDark) +
    fill('M0 1170Q300 1150 450 1160T900 1166V1350H0Z', dark);
  return grain(tremble(render(svg(900, 1350, drawing)), { scale: 6, frequency: 0.024 }));
}

export const creature = ({ creature: slug, form }: ItemOf<'creature'>): Picture =>
  form === 'banner' ? renderBanner(slug) : portrait(creatureDrawing(slug));
