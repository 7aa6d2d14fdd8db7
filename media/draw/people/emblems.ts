/*
 * Draws the things a portrait figure can hold, each as a string of SVG markup. Most exports are a
 * PortraitObject themselves, while those with a setting, such as a position or a title, must be
 * called first to get one. An object is usually drawn around its own origin, moved into place by
 * placeDrawing, and followed by drawFist so that the fingers lie over it. The fist stands outside
 * that placement and has its own coordinates, so moving an object means moving its fist as well.
 */
import {
  placeDrawing,
  drawCircle,
  circlePath,
  fillPath,
  taperedStroke,
  strokePath,
  paletteColors,
  rectPath,
  createArray,
  drawText,
} from '../kit';
import { drawWideningCross } from './headgear';
import { drawOutlinedShape, drawStrands } from './strands';
import { drawFist, type PortraitObject } from './heldObjects';

const { ink, gold, goldLight, goldDark, madder, madderLight, madderDark, parchmentLight } = paletteColors;
/**
 * Shared by the torch, the blossom branch, the cross and the rim of the coin shield, so a new
 * value recolors all four.
 */
const wood = '#6B4630';
const woodCut = '#B58452';

/** A bundle of rods, which cannot be broken while they are bound together. */
export const heldRodBundle: PortraitObject = (skin, random) =>
  placeDrawing(
    176,
    130,
    1,
    createArray(7, (i) => {
      // Rods lean from -10.2 to 10.2 while their centres are 15 apart. With a width of 14 they lie
      // side by side at the binding and spread like a fan toward the tips.
      const lean = (i - 3) * 3.4;
      // The rods reach 52 to either side at the origin, and the red band added after the loop is
      // 62 wide on each side, so it covers the place where they come together.
      return placeDrawing(
        (i - 3) * 15,
        0,
        1,
        drawOutlinedShape('M-7 -160L0 -196L7 -160V170H-7Z', i % 2 ? '#C9963C' : '#A97832', ink, 4.5) +
          fillPath(
            'M0 -196L12 -160H-12Z',
            '#C9CEC8',
            `stroke="${ink}" stroke-width="4" stroke-linejoin="round"`,
          ) +
          fillPath(taperedStroke(-1, -150, 1.57, 280, 2.4), '#F0D08C'),
        lean,
      );
    }).join('') +
      drawOutlinedShape('M-62 -10Q0 8 62 -10L60 24Q0 42 -60 24Z', madder, ink, 5) +
      fillPath(drawStrands(random, [-50, 2, 50, 2], [-50, 24, 50, 24], 8, 3), madderLight),
    8,
  ) + drawFist(skin, 168, 196, 1.2, 8);

/**
 * The x value moves shaft and fist together. The fist sits 8 further right because the turn of -4
 * swings the lower part of the shaft that way.
 */
export const heldTorch =
  (x = -184): PortraitObject =>
  (skin) =>
    placeDrawing(
      x,
      0,
      1,
      drawOutlinedShape('M-14 -90H14L8 330H-8Z', wood, ink, 5) +
        fillPath(taperedStroke(-3, -60, 1.57, 380, 3), woodCut) +
        drawOutlinedShape('M-30 -110H30L20 -66H-20Z', '#4A4E58', ink, 5) +
        drawOutlinedShape(
          'M-36 -104Q-62 -160 -22 -206Q-22 -176 -6 -176Q-14 -232 26 -270Q18 -214 42 -188Q62 -146 36 -104Z',
          '#E0702C',
          ink,
          5,
        ) +
        fillPath(
          'M-18 -106Q-32 -146 -6 -168Q-2 -148 8 -152Q10 -186 22 -200Q18 -162 28 -146Q36 -124 18 -106Z',
          '#F8D068',
        ),
      -4,
    ) + drawFist(skin, x + 8, 190, 1.15, -4);

/** A printed sheet with a title. */
export const heldNewspaper =
  (title: string): PortraitObject =>
  (skin) =>
    placeDrawing(
      138,
      176,
      1,
      drawOutlinedShape('M-92 -96L84 -104L94 96L-84 104Z', parchmentLight, ink, 6) +
        drawText(-2, -56, title, {
          size: Math.min(38, 250 / title.length),
          color: madderDark,
          weight: 900,
        }) +
        fillPath(
          rectPath(-74, -44, 150, 4) +
            createArray(
              9,
              (i) => rectPath(-74, -30 + i * 14, 66, 4) + rectPath(6, -30 + i * 14, 70 - (i % 3) * 12, 4),
            ).join(''),
          ink,
        ) +
        fillPath(rectPath(6, -30, 70, 46), '#C9BE9A', `stroke="${ink}" stroke-width="3"`),
      6,
    ) + drawFist(skin, 60, 244, 1.05, 24);

/**
 * The bag is scaled by 1.1 around (158, 196), which puts its tied neck between about y 82 and 126,
 * so the fist at y 108 grips it there. The two loose coins are added outside placeDrawing, and
 * their positions are therefore final coordinates that do not follow the bag.
 */
export const heldCoinBag: PortraitObject = (skin) =>
  placeDrawing(
    158,
    196,
    1.1,
    drawOutlinedShape(
      'M-30 -64Q-44 -92 -30 -104Q0 -92 30 -104Q44 -92 30 -64Q92 -20 84 52Q60 92 0 92Q-60 92 -84 52Q-92 -20 -30 -64Z',
      '#8A5634',
      ink,
    ) +
      fillPath('M26 -62Q92 -20 84 52Q60 92 10 92Q56 20 26 -62Z', '#5B3520') +
      strokePath('M-34 -64Q0 -52 34 -64', gold, 9) +
      fillPath(taperedStroke(-40, -30, 1.9, 70, 5, 6) + taperedStroke(-20, -36, 1.7, 60, 4), '#C98A54') +
      drawCircle(0, 26, 30, gold, `stroke="${ink}" stroke-width="5"`) +
      fillPath('M0 4L6 20L22 26L6 32L0 48L-6 32L-22 26L-6 20Z', madderDark),
  ) +
  [
    [214, 262],
    [176, 282],
  ]
    .map(
      ([x, y]) =>
        drawCircle(x!, y!, 20, goldLight, `stroke="${ink}" stroke-width="5"`) + drawCircle(x!, y!, 11, gold),
    )
    .join('') +
  drawFist(skin, 152, 108, 1.05, 4);

/**
 * The top of the handle is at -87 in local units, which becomes 120 - 87 * 1.05, or about 29. The
 * fist at y 30 closes around it, so a new scale or height needs a new fist position.
 */
export const heldLantern =
  (x = -178): PortraitObject =>
  (skin) =>
    placeDrawing(
      x,
      120,
      1.05,
      strokePath('M-30 -64Q0 -110 30 -64', ink, 13) +
        strokePath('M-30 -64Q0 -110 30 -64', goldDark, 6) +
        drawOutlinedShape('M-44 -44L-26 -68H26L44 -44Z', gold, ink, 5) +
        fillPath(rectPath(-42, -44, 84, 110), ink) +
        fillPath(rectPath(-36, -44, 72, 106), '#F8D068') +
        fillPath('M0 -26Q26 6 14 34Q0 48 -14 34Q-26 6 0 -26Z', '#E0702C') +
        fillPath('M0 4Q12 22 7 34Q0 40 -7 34Q-12 22 0 4Z', '#FFF3C0') +
        drawOutlinedShape('M-54 62H54L44 90H-44Z', gold, ink, 5) +
        fillPath(rectPath(-44, -46, 10, 108) + rectPath(34, -46, 10, 108), gold),
    ) + drawFist(skin, x, 30, 1.05, 4);

/**
 * The tube is one path stroked twice, 21 wide in ink and then 11 wide in gold, which leaves an
 * outline of 5 on each side. Both strings must stay the same. The gold pass comes after the bell,
 * so the tube runs over the bell's outline without a seam.
 */
export const heldBugle: PortraitObject = (skin) =>
  placeDrawing(
    150,
    178,
    1.1,
    strokePath('M-96 40Q-20 60 10 10Q30 -40 -20 -44Q-64 -40 -52 4', ink, 21) +
      drawOutlinedShape('M-20 -10Q60 -20 104 -84L124 24Q60 10 -10 20Z', gold, ink) +
      drawOutlinedShape('M100 -92Q128 -40 124 30Q96 -30 100 -92Z', goldDark, ink, 5) +
      strokePath('M-96 40Q-20 60 10 10Q30 -40 -20 -44Q-64 -40 -52 4', gold, 11) +
      fillPath(taperedStroke(0, -4, -0.5, 90, 5, 6), goldLight) +
      strokePath('M10 22Q20 70 60 84', madder, 9),
    -10,
  ) + drawFist(skin, 128, 214, 1.05, -20);

/** A branch of cherry blossom. */
export const heldBlossom =
  (x = 176, y = 120): PortraitObject =>
  () => {
    // Five petals sit 1.257 radians apart, a fifth of a turn, with the first one straight up at
    // (0, -17). The group gives them their shared outline, and the centre stays outside it to have
    // none.
    const flower = (fx: number, fy: number, s: number) =>
      placeDrawing(
        fx,
        fy,
        s,
        `<g stroke="${ink}" stroke-width="3">${createArray(5, (i) => drawCircle(Math.sin(i * 1.257) * 17, -Math.cos(i * 1.257) * 17, 14, '#F9E6E2')).join('')}</g>` +
          drawCircle(0, 0, 10, '#D8607A'),
      );
    // Flower positions are in the branch's own units, so they move along with x and y. The first
    // three sit at the ends of the main stem and its two twigs, such as (20, -150), and must be
    // moved by hand if the branch path changes.
    return placeDrawing(
      x,
      y,
      1,
      strokePath(
        'M10 210Q-10 90 30 0Q50 -60 20 -150M26 10Q70 -30 84 -90M4 90Q-40 50 -46 0',
        ink,
        17,
        'stroke-linecap="round"',
      ) +
        strokePath(
          'M10 210Q-10 90 30 0Q50 -60 20 -150M26 10Q70 -30 84 -90M4 90Q-40 50 -46 0',
          wood,
          9,
          'stroke-linecap="round"',
        ) +
        flower(20, -150, 1.1) +
        flower(86, -96, 1) +
        flower(-46, -6, 1.05) +
        flower(40, -66, 1) +
        flower(10, 40, 0.95) +
        flower(60, -10, 0.8) +
        flower(-10, 116, 0.8),
    );
  };

/** Small wooden flasks of rose oil. */
export const heldRoseOil: PortraitObject = (skin) => {
  // Draws the flask around its own origin, so the label, bands and shading turn with the bottle.
  const flask = (x: number, y: number, turn: number) =>
    placeDrawing(
      x,
      y,
      1,
      drawOutlinedShape('M-18 -70H18V-50H30V76H-30V-50H-18Z', '#C98A54', ink, 5) +
        drawOutlinedShape('M-14 -96H14V-68H-14Z', '#8A5634', ink, 5) +
        fillPath('M8 -48H28V74H8Z', '#8A5634') +
        drawCircle(-2, 10, 17, '#C4304A', `stroke="${ink}" stroke-width="4"`) +
        fillPath(taperedStroke(-12, 8, -0.6, 18, 5, -5), '#F0A0B0') +
        fillPath(rectPath(-30, -38, 60, 8) + rectPath(-30, 52, 60, 8), madderDark),
      turn,
    );
  // The fist at x 176 lies about halfway between the flasks at 140 and 210, so one hand covers the
  // lower part of both.
  return flask(210, 130, 12) + flask(140, 160, -8) + drawFist(skin, 176, 214, 1.15, 4);
};

/**
 * The barrel is painted first and runs on down to y 60, but the stock covers it from -150, so only
 * the upper part shows and the two join without a gap.
 */
export const heldRifle: PortraitObject = (skin) =>
  placeDrawing(
    -190,
    0,
    1,
    drawOutlinedShape('M-7 -262H7V60H-7Z', '#596268', ink, 5) +
      drawOutlinedShape('M-16 -150H16L20 100L34 330H-12L-20 100Z', '#8A5634', ink, 5) +
      fillPath(taperedStroke(-6, -130, 1.55, 300, 4), '#C98A54') +
      fillPath(rectPath(-16, -110, 33, 11) + rectPath(-18, -20, 38, 11), gold),
    4,
  ) + drawFist(skin, -190, 196, 1.15, 4);

/** A tall cross in a hand. */
export const heldCross: PortraitObject = (skin) =>
  drawOutlinedShape('M179 40H195L197 330H177Z', wood, ink, 5) +
  `<g stroke="${ink}" stroke-width="12" stroke-linejoin="round">${drawWideningCross(187, 70, 230, gold, 26)}</g>` +
  drawWideningCross(187, 70, 230, goldLight, 26) +
  fillPath(rectPath(191, -158, 7, 228), goldDark) +
  drawCircle(187, -77, 17, madder, `stroke="${ink}" stroke-width="5"`) +
  drawFist(skin, 187, 196, 1.15, 2);

/**
 * The ring is two unfilled strokes, ink below gold, so the portrait stays visible through it. All
 * three keys hang from (176, 166), close to the ring's lowest point at y 170, and differ only in
 * their turn.
 */
export const heldKeys: PortraitObject = (skin) =>
  drawCircle(176, 130, 40, 'none', `stroke="${ink}" stroke-width="19"`) +
  drawCircle(176, 130, 40, 'none', `stroke="${goldDark}" stroke-width="9"`) +
  [-24, 4, 30]
    .map((turn) =>
      placeDrawing(176, 166, 1.15, drawOutlinedShape('M-6 0H6V74H28V86H6V94H-6Z', gold, ink, 4.5), turn),
    )
    .join('') +
  drawFist(skin, 176, 92, 1.1, 4);

/** A bunch of grapes on a wreath. */
export const drawGrapes = (x: number, y: number, scale: number) =>
  placeDrawing(
    x,
    y,
    scale,
    [3, 2, 1]
      .flatMap((count, row) =>
        createArray(count, (i) => {
          // Centres each row on x = 0 whatever its count: three grapes fall at -21, 0 and 21, two
          // at -10.5 and 10.5, and one at 0.
          const gx = (i - (count - 1) / 2) * 21;
          // Rows are 18 apart, less than the grape's diameter of 24, so each lower row overlaps
          // the one above.
          const gy = row * 18;
          return (
            drawCircle(gx, gy, 12, '#7E3A72', `stroke="${ink}" stroke-width="4"`) +
            drawCircle(gx - 4, gy - 4, 3, '#E0B4D0')
          );
        }),
      )
      .join(''),
  );

/** A shield full of gold coins. */
export const heldShieldOfCoins: PortraitObject = (skin) =>
  drawCircle(150, 206, 96, wood, `stroke="${ink}" stroke-width="7"`) +
  drawCircle(150, 206, 78, '#7A1F1A', `stroke="${ink}" stroke-width="5"`) +
  createArray(19, (i) => {
    // The 19 coins form one in the centre, six at radius 30 and twelve at radius 58. A different
    // total would leave the outer circle open or stack coins on each other.
    const ring = i === 0 ? 0 : i < 7 ? 30 : 58;
    // Steps of 1.047 and 0.5236 radians are a sixth and a twelfth of a turn. The outer circle
    // starts at i = 7 instead of 0, but twelve steps in a row still close it.
    const angle = i < 7 ? i * 1.047 : i * 0.5236;
    // An outer coin reaches 58 + 18 = 76 from the centre, plus 2 for half its outline, which just
    // fits the red disc of radius 78.
    return drawCircle(
      150 + Math.cos(angle) * ring,
      206 + Math.sin(angle) * ring,
      18,
      i % 2 ? gold : goldLight,
      `stroke="${ink}" stroke-width="4"`,
    );
  }).join('') +
  fillPath(
    createArray(7, (i) => circlePath(150 + Math.cos(i * 1.047) * 30, 206 + Math.sin(i * 1.047) * 30, 5)).join(
      '',
    ),
    goldDark,
  ) +
  drawFist(skin, 62, 244, 1.05, 30);
