import { circle, fill, gouge, n, rect, times, words } from '../kit';
import {
  copper,
  cream,
  ink,
  iron,
  ironCut,
  paleStone,
  red,
  rose,
  shade,
  white,
  wood,
  woodCut,
} from './colours';
import { figure, type Figure } from './figure';
import { openings } from './parts';

export const sailboat = (sail = white, second = rose): Figure =>
  figure(
    100,
    116,
    () =>
      `<g transform="translate(0 -20)">` +
      fill('M-46 0Q0 12 50 -4L38 16Q0 24 -36 16Z', ink) +
      fill('M-2 -4V-92L6 -92V-4Z', ink) +
      fill('M8 -88Q50 -52 42 -10L8 -10Z', sail) +
      fill('M-5 -82Q-34 -44 -34 -12L-5 -12Z', second) +
      fill(gouge(14, -70, 1.2, 52, 2) + gouge(24, -50, 1.35, 36, 1.6), shade(sail, 0.4)) +
      '</g>',
  );

/** A fishing boat, with its name painted on the bow. */
export const fishingBoat = (hull = red, name = ''): Figure =>
  figure(
    190,
    130,
    () =>
      fill('M-92 -46Q0 -24 94 -54L70 0H-66Z', hull) +
      fill('M-92 -46Q0 -24 94 -54L90 -44Q0 -14 -88 -38Z', white) +
      fill(rect(-44, -84, 48, 48), cream) +
      fill(rect(-10, -84, 14, 48), shade(cream)) +
      fill(rect(-38, -76, 18, 16), ink) +
      fill(rect(-50, -90, 60, 7), red) +
      fill(rect(26, -130, 4, 94), ink) +
      fill('M28 -126L72 -50H68L28 -118Z', iron) +
      (name
        ? words(8, -12, name, { size: 20, colour: white, weight: 900 })
        : fill(gouge(-60, -18, 0.02, 110, 2.4), '#E08E58')),
  );

/** The paddle steamer on which Hristo Botev and his two hundred men crossed the Danube. */
export const steamer = (): Figure =>
  figure(
    440,
    210,
    () =>
      fill('M-212 -56Q-110 -44 0 -44T214 -66L186 0H-186Z', '#2E3440') +
      fill('M-212 -56Q-110 -44 0 -44T214 -66L211 -57Q100 -36 0 -36T-208 -46Z', white) +
      fill(rect(-184, -12, 370, 6), red) +
      fill(rect(-150, -92, 290, 44), white) +
      fill(
        openings(13, -146, 136, (x) => rect(x - 7, -82, 12, 20)),
        ink,
      ) +
      fill(rect(-166, -98, 322, 7), wood) +
      fill(openings(19, -162, 152, (x) => rect(x - 1, -112, 2, 15)) + rect(-166, -114, 322, 3), ink) +
      fill(rect(60, -134, 62, 36), cream) +
      fill(
        openings(3, 64, 118, (x) => rect(x - 6, -126, 11, 14)),
        ink,
      ) +
      fill(rect(54, -140, 74, 6), wood) +
      fill('M-34 -98L-30 -196H-4L0 -98Z', ink) +
      fill(rect(-31, -176, 28, 16), red) +
      fill('M-34 -202H0V-194H-34Z', ink) +
      fill(rect(150, -186, 4, 132) + rect(-186, -170, 4, 120), wood) +
      fill('M-182 -172H-130V-162H-182Z', white) +
      fill('M-182 -162H-130V-152H-182Z', copper) +
      fill('M-182 -152H-130V-142H-182Z', red) +
      fill('M-76 -36a52 52 0 0 1 104 0Z', red) +
      `<path d="M-76 -36a52 52 0 0 1 104 0" fill="none" stroke="${ink}" stroke-width="6"/>` +
      fill(times(7, (i) => gouge(-24, -38, Math.PI + 0.2 + i * 0.457, 42, 3)).join(''), cream),
  );

/** The torpedo boat that is exhibited on land in Varna. */
export const torpedoBoat = (): Figure =>
  figure(
    420,
    180,
    () =>
      fill('M-206 -40L-196 -56Q0 -70 206 -78L176 -10H-180Z', '#7A8488') +
      fill('M-190 -24L-180 -10H176L182 -24Z', red) +
      fill(gouge(-180, -46, -0.04, 340, 3), white) +
      fill('M-100 -62L-96 -96H-40L-36 -66ZM40 -72L44 -104H96L104 -76Z', '#5E686E') +
      fill(rect(-84, -88, 12, 10) + rect(56, -96, 12, 10) + rect(76, -96, 12, 10), ink) +
      fill('M-14 -68L-10 -130H8L12 -70Z', '#7A8488') +
      fill(rect(-12, -122, 22, 10), ink) +
      fill(rect(118, -170, 4, 96) + rect(-140, -140, 3, 80), ink) +
      fill('M122 -168H160V-146H122Z', white) +
      fill(rect(122, -161, 38, 7), '#3F7A52') +
      fill(rect(122, -154, 38, 8), red) +
      fill('M-176 -72H-112V-62H-176Z', iron) +
      fill(gouge(-172, -69, 0, 54, 2), ironCut) +
      fill(rect(-130, -10, 16, 10) + rect(-20, -10, 16, 10) + rect(90, -10, 16, 10), wood),
  );

export const anchor = (): Figure =>
  figure(
    200,
    250,
    () =>
      `<circle cx="0" cy="-224" r="17" fill="none" stroke="${iron}" stroke-width="11"/>` +
      fill('M-9 -208H9V-30H-9ZM-52 -184H52V-168H-52Z', iron) +
      fill(
        'M-98 -92L-66 -100L-74 -72Q-52 -34 0 -26Q52 -34 74 -72L66 -100L98 -92L94 -58Q64 -4 0 0Q-64 -4 -94 -58Z',
        iron,
      ) +
      fill(
        gouge(-4, -202, Math.PI / 2, 160, 3) + gouge(-80, -66, 0.9, 60, 4) + gouge(-46, -179, 0, 80, 3),
        ironCut,
      ),
  );

const emptyCart =
  fill('M-82 -78H82L64 -28H-64Z', wood) +
  fill(times(4, (i) => gouge(-72 + i * 3, -68 + i * 11, 0, 138 - i * 8, 2)).join(''), woodCut) +
  [-42, 42]
    .map((x) => circle(x, -20, 20, iron) + circle(x, -20, 12, ironCut) + circle(x, -20, 5, iron))
    .join('');

export const cart = (load = white): Figure =>
  figure(
    180,
    120,
    (random) =>
      fill('M-70 -76Q-34 -118 4 -112Q40 -112 70 -76Z', load) +
      fill(
        times(12, () => gouge(-50 + random() * 84, -100 + random() * 22, 0.4, 14, 2)).join(''),
        shade(load, 0.3),
      ) +
      emptyCart,
  );

/** A cart that carries away the dressed stone of a ruin. */
export const cartOfStones = (): Figure => {
  const block = (x: number, y: number, width: number, height: number) =>
    fill(rect(x, y, width, height), paleStone, `stroke="${ink}" stroke-width="2.4"`) +
    fill(rect(x + width - 8, y + 1.5, 7, height - 3), shade(paleStone));
  return figure(
    180,
    136,
    () =>
      block(-66, -104, 46, 28) +
      block(-18, -104, 34, 28) +
      block(18, -104, 48, 28) +
      block(-48, -130, 42, 26) +
      block(-4, -130, 48, 26) +
      emptyCart,
  );
};

export const cannon = (): Figure =>
  figure(
    230,
    130,
    () =>
      fill('M-104 -60Q-112 -74 -98 -82L84 -116L92 -76L-90 -46Q-102 -46 -104 -60Z', '#7A4A2C') +
      [-70, -20, 30, 72]
        .map((x) =>
          fill(`M${x} ${n(-88 - (x + 70) * 0.17)}l10 -2L${x + 18} ${n(-46 - (x + 70) * 0.17)}l-10 2Z`, iron),
        )
        .join('') +
      fill(gouge(-84, -72, -0.18, 150, 3), '#D89A62') +
      fill('M82 -117L94 -119L104 -74L92 -72Z', iron) +
      fill('M-20 -60L-100 0H-76L10 -46Z', wood) +
      circle(6, -38, 38, wood) +
      circle(6, -38, 28, woodCut) +
      fill(times(8, (i) => gouge(6, -38, i * 0.785, 32, 4)).join(''), wood) +
      circle(6, -38, 8, ink),
  );

/** A wrecked ship: bare ribs, a leaning mast and a torn sail. */
export const wreck = (): Figure =>
  figure(
    260,
    190,
    () =>
      fill('M-120 -60Q-60 -24 40 -20L118 -70L90 0H-84Z', wood) +
      fill(times(6, (i) => gouge(-96 + i * 28, -44 + i * 3, 1.5, 40, 2.4)).join(''), woodCut) +
      fill('M-10 -20L34 -186L40 -184L2 -18Z', wood) +
      fill('M30 -168Q86 -150 92 -104L70 -112L64 -90L46 -108L18 -100Z', cream) +
      fill(rect(-96, -96, 6, 50) + rect(-66, -86, 6, 50) + rect(66, -84, 6, 48), wood),
  );
