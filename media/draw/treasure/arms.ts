import {
  placeDrawing,
  drawCircle,
  circlePath,
  fillPath,
  taperedStroke,
  strokePath,
  formatSvgNumber,
  paletteColors,
  polygonPath,
  rectPath,
  createArray,
} from '../kit';
import { crusaderHelmet } from '../people/knights';
import { drawOutlinedShape, drawStrands } from '../people/strands';
import { drawLionEmblem } from '../people/weapons';
import { drawJewel, type ArtifactDrawing } from './metalwork';

const { ink, gold, goldDark, goldLight, madder, madderDark, madderLight, parchmentLight, forest } =
  paletteColors;
const wood = '#6B4630';
const woodCut = '#B58452';
const steel = '#BFC6C8';
const steelDark = '#6F797E';

export const lionShield: ArtifactDrawing = () =>
  drawOutlinedShape(circlePath(0, 0, 208), wood, ink, 9) +
  drawCircle(0, 0, 182, madder, `stroke="${ink}" stroke-width="6"`) +
  fillPath(
    createArray(
      4,
      (i) =>
        `M0 0L${formatSvgNumber(Math.cos(i * 1.571) * 180)} ${formatSvgNumber(Math.sin(i * 1.571) * 180)}A180 180 0 0 1 ${formatSvgNumber(Math.cos(i * 1.571 + 0.785) * 180)} ${formatSvgNumber(Math.sin(i * 1.571 + 0.785) * 180)}Z`,
    ).join(''),
    parchmentLight,
  ) +
  fillPath(
    createArray(28, (i) =>
      taperedStroke(Math.cos(i * 0.2244) * 80, Math.sin(i * 0.2244) * 80, i * 0.2244, 80, 5),
    ).join(''),
    ink,
    'opacity=".3"',
  ) +
  drawCircle(0, 0, 66, gold, `stroke="${ink}" stroke-width="7"`) +
  fillPath('M40 -52A66 66 0 0 1 -10 65Q56 50 40 -52Z', goldDark) +
  drawCircle(0, 0, 34, goldLight, `stroke="${ink}" stroke-width="5"`) +
  fillPath(taperedStroke(-44, -20, -0.9, 40, 8, -5), '#FFF6D4') +
  createArray(16, (i) =>
    drawCircle(
      Math.cos(i * 0.3927) * 195,
      Math.sin(i * 0.3927) * 195,
      8,
      gold,
      `stroke="${ink}" stroke-width="3.5"`,
    ),
  ).join('');

/** The cannon of the April Uprising, made of a cherry trunk with iron hoops. */
export const cherryCannon: ArtifactDrawing = () =>
  drawOutlinedShape(
    'M-206 -76L110 -156Q166 -156 172 -108Q174 -60 138 -48L-176 42Q-222 34 -226 -10Q-226 -58 -206 -76Z',
    '#9A5A34',
    ink,
    9,
  ) +
  fillPath('M-204 0L166 -98Q168 -58 138 -48L-176 42Q-206 36 -204 0Z', '#66381E') +
  fillPath(
    taperedStroke(-180, -56, -0.25, 120, 6) +
      taperedStroke(-30, -92, -0.25, 110, 6) +
      taperedStroke(-160, -30, -0.25, 80, 4),
    '#D08A58',
  ) +
  [-150, -66, 20, 104]
    .map((x) =>
      placeDrawing(
        x,
        -34 - (x + 150) * 0.25,
        1,
        drawOutlinedShape('M-13 -52H13V56H-13Z', steelDark, ink, 6) +
          fillPath(rectPath(-7, -44, 5, 90), steel),
        -14,
      ),
    )
    .join('') +
  fillPath('M112 -152Q166 -154 170 -108Q172 -62 140 -50Q112 -96 112 -152Z', ink) +
  drawOutlinedShape('M-110 50L-200 172H-150L-60 66Z', wood, ink, 7) +
  drawOutlinedShape(circlePath(20, 78, 98), wood, ink, 9) +
  drawCircle(20, 78, 70, madderDark, `stroke="${ink}" stroke-width="7"`) +
  fillPath(
    createArray(8, (i) => taperedStroke(20, 78, (i * Math.PI) / 4, 78, 15)).join(''),
    woodCut,
    `stroke="${ink}" stroke-width="4"`,
  ) +
  drawOutlinedShape(circlePath(20, 78, 24), gold, ink, 6) +
  fillPath(circlePath(160, 150, 24) + circlePath(206, 152, 20) + circlePath(184, 120, 19), ink) +
  placeDrawing(
    -170,
    -96,
    1,
    strokePath('M0 0Q-10 -50 20 -70', ink, 7) +
      drawCircle(20, -76, 15, '#F2A33A', `stroke="${ink}" stroke-width="4"`) +
      fillPath(circlePath(20, -76, 7), '#FFF6D4'),
  );

export const markoMace: ArtifactDrawing = () => {
  const spikes = createArray(16, (i) => {
    const angle = (i / 16) * 2 * Math.PI;
    const tip = i % 2 ? 138 : 152;
    return [
      [Math.cos(angle - 0.14) * 92, Math.sin(angle - 0.14) * 92],
      [Math.cos(angle) * tip, Math.sin(angle) * tip],
      [Math.cos(angle + 0.14) * 92, Math.sin(angle + 0.14) * 92],
    ] as const;
  });
  return placeDrawing(
    60,
    -70,
    1,
    placeDrawing(
      0,
      0,
      1,
      drawOutlinedShape('M-19 60H19L26 320H-26Z', wood, ink, 8) +
        fillPath('M4 60H19L26 320H4Z', '#4A2C1E') +
        fillPath(
          createArray(
            7,
            (i) => `M-21 ${130 + i * 26}L22 ${142 + i * 26}V${150 + i * 26}L-21 ${138 + i * 26}Z`,
          ).join(''),
          gold,
        ) +
        drawOutlinedShape('M-32 300H32V330H-32Z', gold, ink, 6),
      38,
    ) +
      spikes.map((tri) => drawOutlinedShape(polygonPath(tri), steel, ink, 6)).join('') +
      drawOutlinedShape(circlePath(0, 0, 104), steelDark, ink, 9) +
      fillPath('M60 -84A104 104 0 0 1 -20 102Q80 80 60 -84Z', '#444C52') +
      fillPath(taperedStroke(-76, -20, -0.9, 70, 11, -9), '#F3F4EC') +
      drawOutlinedShape('M-100 -22Q0 26 100 -22L98 14Q0 62 -98 14Z', gold, ink, 6) +
      [-60, 0, 60].map((x) => drawJewel(x, 22 - Math.abs(x) * 0.26, 13, x ? forest : madder)).join(''),
  );
};

/** A wooden knife and a string of garlic, protection against vampires. */
export const garlicKnife: ArtifactDrawing = (random) =>
  placeDrawing(
    -40,
    10,
    1.1,
    drawOutlinedShape('M-16 30Q-40 -110 18 -218Q30 -100 24 30Z', steel, ink, 8) +
      fillPath('M18 -218Q30 -100 24 30H8Q12 -90 18 -218Z', steelDark) +
      drawOutlinedShape('M-28 26H34V50H-28Z', gold, ink, 6) +
      drawOutlinedShape('M-18 50H24L32 176Q6 196 -22 176Z', wood, ink, 7) +
      fillPath(drawStrands(random, [-8, 64, 14, 64], [-10, 170, 18, 170], 4, 4), woodCut),
    -26,
  ) +
  strokePath('M20 -120Q120 -90 130 20Q134 110 80 176', ink, 13) +
  strokePath('M20 -120Q120 -90 130 20Q134 110 80 176', '#C9B083', 6) +
  (
    [
      [60, -96],
      [120, -46],
      [138, 26],
      [128, 98],
      [90, 160],
    ] as const
  )
    .map(([x, y], i) =>
      placeDrawing(
        x,
        y,
        1.05,
        drawOutlinedShape(
          'M0 -42Q8 -22 30 -6Q44 22 20 36Q0 42 -20 36Q-44 22 -30 -6Q-8 -22 0 -42Z',
          '#F4ECDC',
          ink,
          6,
        ) +
          fillPath(
            taperedStroke(-3, -24, 1.9, 54, 4, 6) +
              taperedStroke(3, -24, 1.25, 54, 4, -6) +
              taperedStroke(0, -20, 1.57, 50, 3),
            '#B9A0B4',
          ),
        i * 24 - 30,
      ),
    )
    .join('');

/** A sharpened stake of hawthorn, a weapon against vampires. */
export const hawthornStake: ArtifactDrawing = (random) =>
  placeDrawing(
    0,
    0,
    1,
    drawOutlinedShape('M-36 -190H36L30 110L0 236L-30 110Z', '#A97848', ink, 9) +
      fillPath('M10 -190H36L30 110L0 236Z', '#6E4426') +
      fillPath(drawStrands(random, [-26, -170, 8, -170], [-20, 110, 0, 120], 5, 5), '#E0B480') +
      drawOutlinedShape('M-40 -196H40V-164H-40Z', steelDark, ink, 7) +
      drawOutlinedShape('M-36 -70H36V-40H-35Z', madder, ink, 5) +
      fillPath(
        'M34 -10L78 -46L66 -8ZM-32 50L-76 20L-66 56Z',
        '#A97848',
        `stroke="${ink}" stroke-width="6" stroke-linejoin="round"`,
      ),
    24,
  ) +
  drawOutlinedShape(
    'M-150 20Q-190 -10 -166 -46Q-140 -70 -112 -40Q-84 -70 -60 -44Q-40 -10 -112 60Z',
    '#4E7A4A',
    ink,
    6,
  ) +
  fillPath(taperedStroke(-112, 50, -1.7, 84, 4), '#A9C57A');

/** Two halves of a shield stitched together with gold, for the Unification of Bulgaria. */
export const unificationShield: ArtifactDrawing = () =>
  drawOutlinedShape('M-176 -190Q0 -240 176 -190Q192 50 0 222Q-192 50 -176 -190Z', gold, ink, 10) +
  fillPath('M-148 -164Q-70 -188 0 -190V184Q-160 36 -148 -164Z', forest, `stroke="${ink}" stroke-width="5"`) +
  fillPath('M148 -164Q70 -188 0 -190V184Q160 36 148 -164Z', madder, `stroke="${ink}" stroke-width="5"`) +
  fillPath(
    createArray(14, (i) =>
      taperedStroke(-120 + (i % 7) * 16, -150 + Math.floor(i / 7) * 130, 1.4, 70, 4),
    ).join(''),
    '#5D7D50',
  ) +
  fillPath(
    createArray(14, (i) => taperedStroke(20 + (i % 7) * 16, -150 + Math.floor(i / 7) * 130, 1.7, 70, 4)).join(
      '',
    ),
    madderLight,
  ) +
  createArray(
    13,
    (i) =>
      strokePath(`M-17 ${-184 + i * 27}L17 ${-172 + i * 27}`, ink, 15, 'stroke-linecap="round"') +
      strokePath(`M-17 ${-184 + i * 27}L17 ${-172 + i * 27}`, parchmentLight, 7, 'stroke-linecap="round"'),
  ).join('') +
  placeDrawing(4, -26, 1.56, drawLionEmblem(goldLight, gold));

/** A crusader's helmet in the reeds, hit by arrows. */
export const helmetInReeds: ArtifactDrawing = (random) => {
  const arrow = (x: number, y: number, turn: number) =>
    placeDrawing(
      x,
      y,
      1,
      drawOutlinedShape('M-4 0H4V-170H-4Z', '#C9A66B', ink, 5) +
        drawOutlinedShape('M-4 -126L-24 -150V-190L0 -166L24 -190V-150L4 -126Z', madder, ink, 5),
      turn,
    );
  return (
    arrow(-90, -30, -52) +
    arrow(70, -110, 24) +
    placeDrawing(0, 60, 1.3, crusaderHelmet(random), 16) +
    arrow(96, 30, 66) +
    createArray(22, (i) => {
      const x = -230 + i * 22;
      return drawOutlinedShape(
        `M${x} 260Q${x + 6} ${190 - (i % 4) * 14} ${x + ((i % 3) - 1) * 26} ${150 - (i % 5) * 12}Q${x + 18} 200 ${x + 15} 260Z`,
        i % 2 ? '#5D7D50' : '#3F5A36',
        ink,
        4,
      );
    }).join('')
  );
};
