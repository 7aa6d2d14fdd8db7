import { at, circle, clipped, disc, fill, fittingSize, gouge, line, rect, times, words } from '../../kit';
import { bust } from '../../people/person';
import { townsfolk } from '../../people/townsfolk';
import {
  brick,
  darkCut,
  glow,
  ink,
  iron,
  ironCut,
  lightCut,
  paleStone,
  shade,
  white,
  wood,
} from '../colours';
import { figure, type Figure } from '../figure';
import { edged } from '../parts';

/** Beasts with four tusks grazed below Tsepina long before there were walls. */
export const mastodon = (): Figure =>
  figure(430, 290, (random) => {
    const coat = '#7A5A46';
    const leg = (x: number, far = false) =>
      fill(
        `M${x - 22} -120L${x - 20} -8Q${x} 4 ${x + 22} -8L${x + 24} -120Z`,
        far ? darkCut(coat, 0.5) : coat,
        `stroke="${ink}" stroke-width="4"`,
      );
    return (
      leg(-70, true) +
      leg(70, true) +
      edged(
        'M-176 -70Q-196 -170 -140 -214Q-60 -250 20 -226Q50 -276 104 -272Q160 -262 168 -206Q174 -150 176 -100Q178 -40 200 -22Q190 -2 172 -14Q146 -40 146 -100Q140 -136 118 -140Q96 -120 72 -118L64 -92H-120L-130 -110Z',
        coat,
        5,
      ) +
      leg(-122) +
      leg(34) +
      edged('M20 -220Q60 -236 78 -196Q80 -150 48 -140Q16 -150 20 -220Z', darkCut(coat, 0.3), 4) +
      edged('M138 -140Q190 -130 248 -150Q200 -108 140 -118Z', white, 4) +
      edged('M130 -116Q170 -96 214 -104Q172 -78 128 -98Z', white, 4) +
      circle(128, -196, 5, white) +
      circle(129, -196, 2.6, ink) +
      line('M-178 -120Q-204 -90 -196 -50', ink, 7) +
      fill(
        times(46, () =>
          gouge(-160 + random() * 200, -214 + random() * 110, 1.4 + random() * 0.4, 24, 2.6),
        ).join(''),
        lightCut(coat, 0.3),
      )
    );
  });

/** From the walls of Zemen: a smith forges the nails of the cross. */
export const nailSmith = (): Figure =>
  figure(
    260,
    280,
    () =>
      edged(rect(-126, -276, 252, 276), brick, 5) +
      fill(rect(-112, -262, 224, 248), '#2C4F7A') +
      fill('M-112 -14V-60Q0 -80 112 -60V-14Z', '#C98F52') +
      edged('M18 -40H94L82 -66H100V-80H6V-66H30Z', iron, 4) +
      fill(rect(20, -88, 60, 7), glow) +
      fill(times(5, (i) => gouge(50, -88, -2.7 + i * 0.55, 26, 3)).join(''), glow) +
      edged('M-86 -26Q-94 -120 -62 -160H-14Q4 -120 -4 -26Z', '#8E2F26', 4) +
      edged('M-60 -26L-52 -118H-18L-12 -26Z', '#7A5A46', 3) +
      edged('M-18 -150L34 -190L44 -178L-4 -126Z', '#D9A070', 3) +
      edged('M26 -206L38 -222L66 -200L54 -184Z', iron, 4) +
      line('M30 -180L46 -204', wood, 8) +
      edged('M-40 -128L28 -92L22 -82L-48 -112Z', '#D9A070', 3) +
      circle(-38, -188, 25, '#D9A070', `stroke="${ink}" stroke-width="4"`) +
      fill(
        'M-64 -186Q-68 -220 -38 -220Q-8 -220 -12 -186Q-24 -204 -38 -204Q-54 -204 -64 -186ZM-58 -178Q-38 -150 -16 -178Q-22 -152 -38 -148Q-54 -152 -58 -178Z',
        ink,
      ) +
      fill(gouge(-46, -190, 0, 8, 3) + gouge(-32, -190, 0, 8, 3), ink) +
      [-78, -46, -14]
        .map((x) => at(x + 130, -30, 1, fill('M-8 -14H8V-8H3L0 14L-3 -8H-8Z', ironCut)))
        .join(''),
  );

/** A nun with a pot of geraniums. */
export const nun = (): Figure =>
  figure(
    150,
    300,
    (random) =>
      edged('M-66 0Q-64 -110 -50 -176Q0 -214 50 -176Q64 -110 66 0Z', '#2B2428', 5) +
      fill(
        gouge(-40, -150, 1.7, 130, 4) + gouge(-20, -90, 1.6, 76, 3.4) + gouge(40, -140, 1.4, 120, 3.4),
        '#6A5C60',
      ) +
      at(0, -214, 0.3, clipped('M-190 -320H190V250H-190Z', bust(townsfolk.sister, random))) +
      fill('M-24 -100H24L17 -60H-17Z', '#B9683F', `stroke="${ink}" stroke-width="3"`) +
      fill(
        times(5, (i) => disc(-20 + i * 10, -108 - (i % 2) * 11, 9)).join(''),
        '#C4261E',
        `stroke="${ink}" stroke-width="2"`,
      ) +
      fill(disc(-24, -84, 8) + disc(24, -84, 8), '#E8BE94'),
  );

/** A stone that stood by a Roman road, with the name of the place. */
export const roadStone = (name: string): Figure =>
  figure(190, 260, (random) => {
    const form = 'M-72 0L-66 -196Q0 -262 66 -196L72 0Z';
    return (
      edged(form, paleStone, 5) +
      clipped(
        form,
        fill('M44 0L40 -240H80V0Z', shade(paleStone)) +
          fill(
            times(16, () => gouge(-60 + random() * 90, -20 - random() * 200, 0.1, 16, 2.4)).join(''),
            shade(paleStone, 0.5),
          ),
      ) +
      words(-6, -128, name, { size: fittingSize(name, 92, 46), colour: ink, weight: 900 })
    );
  });

/** A column on which a khan had his thoughts cut: a man dies, however well he lives. */
export const writtenColumn = (name: string): Figure =>
  figure(190, 400, (random) => {
    const shaft = rect(-62, -340, 124, 316);
    return (
      edged(rect(-86, -26, 172, 26), paleStone, 4) +
      edged(shaft, white, 5) +
      clipped(
        shaft,
        fill(rect(26, -340, 40, 316), shade(white)) +
          fill(
            times(11, (row) =>
              times(9, (i) => rect(-54 + i * 9, -200 + row * 15, random() < 0.8 ? 5 : 0, 9)).join(''),
            ).join(''),
            shade(white, 0.6),
          ),
      ) +
      edged('M-66 -340L-92 -380H92L66 -340Z', paleStone, 4) +
      words(-4, -250, name, { size: fittingSize(name, 104, 40), colour: ink, weight: 900 })
    );
  });
