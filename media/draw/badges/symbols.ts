/*
 * Builds badge figures as strings of SVG markup. A symbol is a function that takes the badge's
 * colors and joins pieces made by the drawing helpers; y grows downward, and a later piece paints
 * over an earlier one, so the order of each `+` chain is the layering. Metal tones are picked by
 * index, with 0 used as the dark end and 3 as the shining end. The table near the end maps a badge
 * type and rarity to a symbol function, which draws nothing until it is called with colors. No
 * state is kept between calls.
 */
import {
  archPath,
  placeDrawing,
  drawCircle,
  circlePath,
  fillPath,
  taperedStroke,
  strokePath,
  polygonPath,
  rectPath,
  createArray,
} from '../kit';
import {
  lionBodyPaths,
  lionCrownPath,
  drawLionDetails,
  lionFacePath,
  lionManePath,
  drawLionTail,
} from '../lion';
import { badgeInkColor, drawEmbossedPath, drawStud, type BadgeColors } from './metal';

/** Draws a metal figure some 240 wide that stands on y = 78. */
export type BadgeSymbol = (look: BadgeColors) => string;

/**
 * Walks clockwise from the top ray around the centre, switching between the two radii, so a star
 * of n rays has 2n corners. With 8 points, corner 0 is straight above the centre at the outer
 * radius, corner 1 is 22.5 degrees on at the inner radius, and corner 4 lies directly to the
 * right.
 */
const starPath = (points: number, outer: number, inner: number, x = 0, y = 0) =>
  polygonPath(
    createArray(points * 2, (i) => {
      // Half a turn divided by the number of points is the step from a tip to the notch beside it,
      // since the loop visits twice as many corners as there are rays.
      const angle = (i / points) * Math.PI;
      // Even corners are tips and odd ones are notches; drawFacetedStar and drawCoin depend on
      // this order for their shading.
      const r = i % 2 ? inner : outer;
      // Sine drives x and the cosine is subtracted from y, which puts angle 0 at the top rather
      // than at the right.
      return [x + Math.sin(angle) * r, y - Math.cos(angle) * r] as const;
    }),
  );

/** A star of facets with half of each ray in shade. */
const drawFacetedStar = (look: BadgeColors, points: number, outer: number, inner: number, y = 0) => {
  // One triangle for each ray, running from the centre to the tip and on to the next notch
  // clockwise. They reuse the outline's geometry and carry no x offset, so the star can be moved
  // only up or down here; to shift it sideways, place the whole drawing.
  const halves = createArray(points, (i) => {
    // Matches the angle of corner 2i in starPath, which is a tip.
    const tip = (i / points) * 2 * Math.PI;
    // Matches corner 2i + 1, the notch that follows. If the two formulas drift apart, the shade no
    // longer meets the outline.
    const next = tip + Math.PI / points;
    // For 8 rays of 122 and 54 around y = 0, the first triangle is (0, 0), (0, -122) and about
    // (20.7, -49.9).
    return `M0 ${y}L${Math.sin(tip) * outer} ${y - Math.cos(tip) * outer}L${Math.sin(next) * inner} ${y - Math.cos(next) * inner}Z`;
  }).join('');
  // The shade has to come after the bright star, or the star's face would cover it.
  return (
    drawEmbossedPath(starPath(points, outer, inner, 0, y), look, 7, look.metal[3]) +
    fillPath(halves, look.metal[1])
  );
};

/**
 * The shade takes the right half of the blade only, from the centre line to x = 17, and shares the
 * outline's corners at the point and the guard. The pommel follows the grip so that its circle
 * covers the grip's lower end.
 */
const sword: BadgeSymbol = (look) =>
  drawEmbossedPath('M0 -142L17 -112V10H66V32H17V62H-17V32H-66V10H-17V-112Z', look) +
  fillPath('M0 -142L17 -112V10H0Z', look.metal[1]) +
  drawEmbossedPath(circlePath(0, 72, 15), look, 4) +
  drawStud(0, 20, look.enamelLight, 8) +
  fillPath(taperedStroke(-8, -108, 1.57, 100, 3), '#FFF8E0');

/**
 * One sabre is built upright and used twice, so an edit to its paths changes both.
 */
const sabres: BadgeSymbol = (look) => {
  const one =
    drawEmbossedPath('M-9 40Q22 -40 -6 -138Q46 -60 13 40Z', look, 6, look.metal[3]) +
    fillPath('M-6 -138Q46 -60 13 40H4Q34 -50 -6 -138Z', look.metal[1]) +
    drawEmbossedPath('M-30 38H32V52H-30Z', look, 4) +
    drawEmbossedPath('M-8 52H10V82H-8Z', look, 4, '#6B4630');
  // The offset, the horizontal scale and the angle all change sign for the second sabre. Change
  // them together to keep the pair crossed evenly; the second one lies on top.
  return placeDrawing(-30, 0, 1, one, 34) + placeDrawing(30, 0, [-1, 1], one, -34);
};

/**
 * The plume comes first so that the dome hides its root. Seven rivets follow the curved brow band:
 * x runs from -69 to 69 in steps of 23, and a sine lifts the middle one to y = -22 while the end
 * ones stay near -6.4. The half step in `(i + 0.5) / 7` gives both ends the same height.
 */
const helmet: BadgeSymbol = (look) =>
  drawEmbossedPath('M22 -116Q70 -150 104 -112Q80 -112 70 -92Q40 -78 14 -96Z', look, 7, look.enamelLight) +
  drawEmbossedPath('M-86 62Q-98 -50 -30 -92L0 -136L30 -92Q98 -50 86 62L44 76V0Q0 -30 -44 0V76Z', look) +
  fillPath('M4 -130L30 -92Q98 -50 86 62L46 74V0Q30 -12 14 -16Q40 -60 4 -130Z', look.metal[1]) +
  drawEmbossedPath('M-90 -6Q0 -60 90 -6L88 18Q0 -34 -88 18Z', look, 4, look.metal[3]) +
  drawEmbossedPath('M-9 -38H9L7 44L0 54L-7 44Z', look, 4, look.metal[3]) +
  fillPath(
    createArray(7, (i) => circlePath(-69 + i * 23, -2 - Math.sin(((i + 0.5) / 7) * Math.PI) * 20, 4)).join(
      '',
    ),
    look.metal[0],
  ) +
  fillPath(taperedStroke(-54, -52, 2.1, 54, 6) + taperedStroke(-30, -80, 2.2, 44, 5), '#FFF8E0');

/**
 * Layers the lion from back to front: tail, body parts, mane, face, crown, then details in ink.
 * The mane gets a darker tone than the face so the two stay apart. The result is in the lion
 * paths' own coordinates, and callers wrap it in placeDrawing to set size and position.
 */
const drawMetalLion = (look: BadgeColors) =>
  drawLionTail(look.metal[2], badgeInkColor, 10) +
  lionBodyPaths.map((part) => drawEmbossedPath(part, look, 3)).join('') +
  drawEmbossedPath(lionManePath, look, 3, look.metal[1]) +
  drawEmbossedPath(lionFacePath, look, 3, look.metal[2]) +
  drawEmbossedPath(lionCrownPath, look, 2, look.metal[3]) +
  drawLionDetails(badgeInkColor, look.metal[3]);

/**
 * Three nested outlines make the frame: metal, then ink, then enamel. The ink reaches x = 76 at
 * the top corners and the enamel 72, which leaves a thin dark line between them. The lion must
 * come last, scaled to fit the field.
 */
const shield: BadgeSymbol = (look) =>
  drawEmbossedPath('M-92 -112Q0 -140 92 -112Q104 20 0 90Q-104 20 -92 -112Z', look) +
  fillPath('M-76 -98Q0 -122 76 -98Q86 14 0 70Q-86 14 -76 -98Z', badgeInkColor) +
  fillPath('M-72 -94Q0 -117 72 -94Q81 12 0 64Q-81 12 -72 -94Z', look.enamelLight) +
  placeDrawing(0, -24, 0.72, drawMetalLion(look));

/**
 * Studs alternate blue and green from the left, the outer two sitting lower to follow the curve.
 * The dots on the bottom band use a parabola for the same reason: at x = -13 the height is about
 * 49.4, at x = 67 about 58.9. A new curve for the band needs a new factor there.
 */
const crown: BadgeSymbol = (look) =>
  drawEmbossedPath(
    'M-88 56L-104 -44Q-78 -58 -64 -30Q-46 -76 -26 -44Q-14 -84 0 -84Q14 -84 26 -44Q46 -76 64 -30Q78 -58 104 -44L88 56Q0 34 -88 56Z',
    look,
  ) +
  drawEmbossedPath('M-7 -82V-128H7V-82ZM-20 -116H20V-103H-20Z', look, 5) +
  fillPath('M34 45L30 -40Q46 -70 64 -30Q78 -54 102 -44L88 56Q60 46 34 45Z', look.metal[1]) +
  fillPath('M-92 34Q0 10 92 34L94 24Q0 0 -94 24Z', badgeInkColor) +
  (
    [
      [-58, 4],
      [-20, -6],
      [20, -6],
      [58, 4],
    ] as const
  )
    .map(([x, y], i) => drawStud(x, y, i % 2 ? '#2F6B45' : '#27539B'))
    .join('') +
  fillPath(
    'M-90 50Q0 26 90 50L92 72Q0 48 -92 72Z',
    look.metal[3],
    `stroke="${badgeInkColor}" stroke-width="6" stroke-linejoin="round"`,
  ) +
  fillPath(
    [-66, -40, -13, 14, 41, 67].map((x) => circlePath(x, 49 + x * x * 0.0022, 5)).join(''),
    look.metal[0],
  );

/**
 * The laces are drawn in two passes over identical coordinates, 7 wide in ink and then 3 wide in
 * metal, leaving 2 units of ink on each side. Finishing all the ink first keeps one lace's edge
 * off the metal of another. Both loops must get the same edits.
 */
const boot: BadgeSymbol = (look) =>
  drawEmbossedPath('M-62 -116H22L26 -20Q60 0 100 14Q116 26 112 58H-66Q-76 20 -62 -24Z', look) +
  fillPath('M6 -112H22L26 -20Q60 0 100 14Q116 26 112 44H40Q6 30 4 -10Z', look.metal[1]) +
  drawEmbossedPath('M-72 58H116V80H40L32 70H-12L-20 80H-72Z', look, 4, look.metal[0]) +
  fillPath('M-66 -116H26V-94H-66Z', look.enamelLight, `stroke="${badgeInkColor}" stroke-width="5"`) +
  createArray(4, (i) =>
    strokePath(
      `M${4 + i * 9} ${-76 + i * 20}L${34 + i * 9} ${-66 + i * 18}`,
      badgeInkColor,
      7,
      'stroke-linecap="round"',
    ),
  ).join('') +
  createArray(4, (i) =>
    strokePath(
      `M${4 + i * 9} ${-76 + i * 20}L${34 + i * 9} ${-66 + i * 18}`,
      look.metal[3],
      3,
      'stroke-linecap="round"',
    ),
  ).join('') +
  fillPath(taperedStroke(-48, -80, 1.55, 100, 6), look.metal[3]);

/**
 * Ticks stand every 15 degrees on a circle of radius 60, and the angle that places a tick also
 * sets its direction. Where `i % 6` is 0, at the four quarter turns, the tick is longer and
 * thicker. The needle's halves meet at their own origin, so placing them at (0, -20) puts the
 * pivot on the dial's centre, and the stud then covers the joint.
 */
const compass: BadgeSymbol = (look) =>
  drawEmbossedPath(circlePath(0, -124, 15), look, 5) +
  drawEmbossedPath(circlePath(0, -20, 98), look) +
  drawCircle(0, -20, 78, badgeInkColor) +
  drawCircle(0, -20, 74, '#F4E9CC') +
  fillPath(
    createArray(24, (i) =>
      taperedStroke(
        Math.cos((i * Math.PI) / 12) * 60,
        -20 + Math.sin((i * Math.PI) / 12) * 60,
        (i * Math.PI) / 12,
        i % 6 ? 9 : 15,
        i % 6 ? 2 : 4,
      ),
    ).join(''),
    badgeInkColor,
  ) +
  placeDrawing(
    0,
    -20,
    1,
    fillPath(
      'M0 -62L13 0H-13Z',
      '#B3261C',
      `stroke="${badgeInkColor}" stroke-width="4" stroke-linejoin="round"`,
    ) +
      fillPath(
        'M0 62L13 0H-13Z',
        look.metal[1],
        `stroke="${badgeInkColor}" stroke-width="4" stroke-linejoin="round"`,
      ),
    32,
  ) +
  drawStud(0, -20, look.metal[2], 8);

/**
 * The doorway is painted twice from the same foot at y = 78, a larger arch in ink and a smaller
 * one in enamel, so the ink is left as a frame. Swapping the two would hide the enamel.
 */
const fortress: BadgeSymbol = (look) =>
  drawEmbossedPath(
    'M-98 78V-36H-80V-22H-66V-36H-46V-76H-54V-104H-34V-90H-12V-104H12V-90H34V-104H54V-76H46V-36H66V-22H80V-36H98V78Z',
    look,
  ) +
  fillPath('M18 -76H46V78H18ZM74 -22H98V78H74Z', look.metal[1]) +
  fillPath(
    archPath(0, 78, 38, 62) + archPath(0, -20, 17, 34) + archPath(-72, 30, 13, 26) + archPath(72, 30, 13, 26),
    badgeInkColor,
  ) +
  fillPath(archPath(0, 78, 26, 50), look.enamelLight) +
  fillPath(
    (
      [
        [-38, 10],
        [-30, 34],
        [-88, 6],
        [-62, 52],
        [-36, -44],
        [-90, 58],
        [26, 12],
        [60, 60],
      ] as const
    )
      .map(([x, y]) => rectPath(x, y, 14, 4))
      .join(''),
    look.metal[0],
  );

/**
 * Shade and snow repeat corners of the ridge, such as (18, -92), (34, -78) and (-48, -22), so
 * moving a peak means editing all three paths. Snow goes over the shade because they overlap on
 * the right slopes. The flag comes before the rock, which covers the foot of its pole.
 */
const mountain: BadgeSymbol = (look) =>
  drawEmbossedPath('M16 -90V-146L66 -128L22 -112V-90Z', look, 5, look.enamelLight) +
  drawEmbossedPath(
    'M-118 76L-92 34L-78 36L-48 -22L-36 -14L-22 -34L-8 -30L18 -92L34 -78L44 -48L58 -40L84 10L96 14L122 76Z',
    look,
  ) +
  fillPath(
    'M18 -92L34 -78L44 -48L58 -40L84 10L96 14L122 76H44L58 40L34 22L46 -10L24 -34L30 -58ZM-48 -22L-36 -14L-22 -34L-26 8L-12 30L-30 76H-54L-42 36L-54 18Z',
    look.metal[1],
  ) +
  fillPath(
    'M18 -92L-2 -44L8 -50L12 -26L24 -46L32 -26L40 -44L46 -42L34 -78ZM-48 -22L-64 10L-54 6L-48 20L-42 4L-34 10L-36 -14Z',
    '#FBF3DA',
  ) +
  fillPath(
    taperedStroke(-82, 44, 2, 30, 4) +
      taperedStroke(-2, -8, 1.95, 70, 4.4) +
      taperedStroke(12, 4, 1.75, 62, 4) +
      taperedStroke(64, 10, 1.1, 50, 3.6),
    look.metal[0],
  );

/** The Madara horseman. */
const rider: BadgeSymbol = (look) => {
  // The empty slot skips tone 2. Pieces drawn below without a face color leave that choice to
  // drawEmbossedPath.
  const [dark, mid, , shining] = look.metal;
  return (
    drawEmbossedPath('M-88 -24Q-132 -22 -124 40L-110 30Q-108 0 -84 -4Z', look, 5, mid) +
    drawEmbossedPath(
      'M-88 76L-82 34Q-104 4 -88 -20Q-74 -36 -40 -32H14Q34 -44 42 -76L54 -100L64 -84Q90 -72 106 -44L96 -32L72 -40Q66 -8 56 10L86 32L72 70L58 66L64 38L36 24Q0 30 -44 24L-54 40L-62 76Z',
      look,
    ) +
    fillPath('M-88 76L-82 34Q-66 40 -54 40L-62 76ZM36 24L56 10L86 32L72 70L58 66L64 38Z', mid) +
    fillPath('M42 -76L54 -100Q28 -92 12 -40Q34 -44 42 -76Z', dark) +
    fillPath(taperedStroke(-76, -14, 0.08, 76, 6), shining) +
    drawCircle(80, -58, 4, badgeInkColor) +
    // cloak, leg, arm and head, each with an edge of its own
    drawEmbossedPath('M-14 -106Q-60 -88 -74 -40Q-40 -50 -14 -34Z', look, 4, look.enamelLight) +
    drawEmbossedPath('M-18 -106H12L18 -44Q6 -34 -18 -36Z', look, 4, shining) +
    drawEmbossedPath('M-8 -44H16L34 10L22 30H4L12 12Z', look, 4, shining) +
    drawEmbossedPath('M64 -134L44 20L34 18L52 -136Z', look, 3, '#6B4630') +
    drawEmbossedPath('M0 -96L52 -82L48 -66L-4 -76Z', look, 3, shining) +
    drawEmbossedPath(circlePath(0, -124, 19), look, 4, shining) +
    fillPath('M-20 -124Q-16 -146 4 -144Q20 -140 18 -126Q0 -134 -20 -124Z', dark)
  );
};

/**
 * Everything is laid out for a radius of 90 and then scaled by r / 90, so 62 gives a factor of
 * about 0.69 and the rim, ticks and star keep their proportions. The 36 rim ticks are 0.1745
 * radians apart, about 10 degrees, which closes the circle.
 */
const drawCoin = (look: BadgeColors, x: number, y: number, r: number) =>
  placeDrawing(
    x,
    y,
    r / 90,
    drawEmbossedPath(circlePath(0, 0, 90), look) +
      drawCircle(0, 0, 72, 'none', `stroke="${look.metal[0]}" stroke-width="6"`) +
      fillPath(
        createArray(36, (i) =>
          taperedStroke(Math.cos(i * 0.1745) * 76, Math.sin(i * 0.1745) * 76, i * 0.1745, 11, 3),
        ).join(''),
        look.metal[0],
      ) +
      drawEmbossedPath(starPath(8, 56, 30), look, 3, look.metal[3]) +
      fillPath(
        createArray(8, (i) => {
          // The 8, 56 and 30 in this loop repeat the starPath call above and have to change with
          // it.
          const tip = (i / 8) * 2 * Math.PI;
          // A sixteenth of a turn further on, at the notch after the tip.
          const next = tip + Math.PI / 8;
          // The first triangle is (0, 0), (0, -56) and about (11.5, -27.7), the right half of the
          // top ray.
          return `M0 0L${Math.sin(tip) * 56} ${-Math.cos(tip) * 56}L${Math.sin(next) * 30} ${-Math.cos(next) * 30}Z`;
        }).join(''),
        look.metal[1],
      ),
  );

/**
 * With this centre and radius the coin's face runs from y = -114 to y = 74.
 */
const singleCoin: BadgeSymbol = (look) => drawCoin(look, 0, -20, 94);

const coins: BadgeSymbol = (look) => {
  // Builds a pile from the bottom up, so each coin paints over the top of the one beneath. A count
  // of 0 gives an empty string.
  const stack = (x: number, count: number) =>
    createArray(count, (i) => {
      // The lowest coin is at 66 and the rest rise by 21: four coins end at y = 3, six at y = -39.
      // The step is small enough for the bulging front of a coin to overlap the next one down in
      // the middle.
      const y = 66 - i * 21;
      return (
        drawEmbossedPath(
          `M${x - 46} ${y - 8}Q${x} ${y - 24} ${x + 46} ${y - 8}V${y + 6}Q${x} ${y + 20} ${x - 46} ${y + 6}Z`,
          look,
          3,
        ) +
        fillPath(
          `M${x + 8} ${y + 12}Q${x + 30} ${y + 11} ${x + 46} ${y + 6}V${y - 8}Q${x + 30} ${y - 2} ${x + 8} ${y - 1}Z`,
          look.metal[1],
        )
      );
    }).join('');
  // The large coin comes last because it spans x from -62 to 62 and must cover the inner sides of
  // both piles.
  return stack(-58, 4) + stack(58, 6) + drawCoin(look, 0, 10, 62);
};

/**
 * The facets share corners on the lines y = -112 and y = -56 and at the point (0, 78), so moving
 * one corner means changing its neighbours and the ink path too. The ink goes on last to draw the
 * edges over the plain fills.
 */
const gem: BadgeSymbol = (look) =>
  drawEmbossedPath('M-72 -112H72L112 -56L0 78L-112 -56Z', look, 7, look.enamelLight) +
  fillPath('M-72 -112L-44 -56H-112ZM72 -112L44 -56H112Z', look.metal[2]) +
  fillPath('M-72 -112H0L-44 -56Z', '#FFFDF0') +
  fillPath('M0 -112H72L44 -56Z', look.metal[3]) +
  fillPath('M0 -112L44 -56H-44Z', look.enamelLight) +
  fillPath('M-112 -56H-44L0 78Z', look.enamelLight) +
  fillPath('M-44 -56H44L0 78Z', look.metal[2]) +
  fillPath('M44 -56H112L0 78Z', look.enamelDark) +
  strokePath(
    'M-72 -112L-44 -56L0 -112L44 -56L72 -112M-112 -56H112M-44 -56L0 78L44 -56',
    badgeInkColor,
    4,
    'stroke-linejoin="round"',
  );

/**
 * The heap of coins is drawn before the lid and the box, so both lie over the coins wherever they
 * meet. The lock plate and keyhole follow the box for the same reason.
 */
const chest: BadgeSymbol = (look) =>
  createArray(7, (i) => {
    // Centres run from -66 to 66; at a radius of 18, the spacing of 22 makes each coin overlap the
    // one before it.
    const x = -66 + i * 22;
    // The sine arches the heap: the middle coin is centred at y = -40 and the end ones near -22.9.
    return `<g>${drawEmbossedPath(circlePath(x, -18 - Math.sin(((i + 0.5) / 7) * Math.PI) * 22, 18), look, 4, look.metal[3])}</g>`;
  }).join('') +
  drawEmbossedPath('M-96 -44L-112 -88Q0 -150 112 -88L96 -44Q0 -96 -96 -44Z', look, 7, '#6B4630') +
  fillPath('M-96 -50L-110 -88Q0 -148 110 -88L96 -50L84 -56L94 -82Q0 -130 -94 -82L-84 -56Z', look.metal[2]) +
  drawEmbossedPath('M-100 -6H100L92 78H-92Z', look, 7, '#6B4630') +
  fillPath('M-100 -6H-74L-68 78H-92ZM100 -6H74L68 78H92Z', look.metal[2]) +
  fillPath('M-100 -6H100L99 10H-99Z', look.metal[3]) +
  fillPath(
    taperedStroke(-56, 26, 0, 44, 4) + taperedStroke(18, 26, 0, 44, 4) + taperedStroke(-52, 54, 0, 100, 4),
    '#3E2723',
  ) +
  drawEmbossedPath('M-20 -10H20V28L0 42L-20 28Z', look, 4, look.metal[3]) +
  drawCircle(0, 8, 6, badgeInkColor) +
  fillPath('M-3 8H3L5 26H-5Z', badgeInkColor);

/**
 * Both calls need the same -20, or the stud leaves the centre of the star.
 */
const jewelStar: BadgeSymbol = (look) =>
  drawFacetedStar(look, 8, 122, 54, -20) + drawStud(0, -20, look.enamelLight, 20);

/**
 * The shackle is one path stroked twice, 39 wide in ink and 25 in metal, leaving 7 units of ink on
 * each side. Its ends go down to y = -10, below the body's top edge at -18, so the body must be
 * drawn afterwards to hide them.
 */
const lock: BadgeSymbol = (look) =>
  strokePath('M-44 -10V-62Q-44 -112 0 -112Q44 -112 44 -62V-10', badgeInkColor, 39) +
  strokePath('M-44 -10V-62Q-44 -112 0 -112Q44 -112 44 -62V-10', look.metal[1], 25) +
  strokePath('M-48 -10V-62Q-48 -116 0 -116', look.metal[3], 6) +
  drawEmbossedPath('M-82 -18H82V62Q82 78 66 78H-66Q-82 78 -82 62Z', look) +
  fillPath('M50 -18H82V62Q82 78 66 78H30Q50 60 50 -18Z', look.metal[1]) +
  drawCircle(0, 18, 18, badgeInkColor) +
  fillPath('M-8 20H8L15 60H-15Z', badgeInkColor) +
  fillPath(taperedStroke(-68, -2, 1.57, 62, 6), look.metal[3]);

/**
 * Ink, yellow glass, flame and bars are stacked in that order, which puts the flame behind the
 * bars. The ink panel is 6 units wider than the glass on each side. The base comes later still and
 * covers the lower ends of the bars.
 */
const lantern: BadgeSymbol = (look) =>
  strokePath('M-34 -108Q0 -156 34 -108', badgeInkColor, 15) +
  strokePath('M-34 -108Q0 -156 34 -108', look.metal[2], 7) +
  drawEmbossedPath('M-50 -86L-30 -112H30L50 -86Z', look) +
  fillPath(rectPath(-46, -84, 92, 128), badgeInkColor) +
  fillPath(rectPath(-40, -84, 80, 126), '#F8D068') +
  fillPath('M0 -66Q30 -26 16 8Q0 26 -16 8Q-30 -26 0 -66Z', '#E0702C') +
  fillPath('M0 -32Q14 -8 8 6Q0 14 -8 6Q-14 -8 0 -32Z', '#FFF3C0') +
  drawEmbossedPath('M-50 -88H-36V48H-50ZM50 -88H36V48H50ZM-4 -88H4V48H-4Z', look, 2) +
  drawEmbossedPath('M-64 42H64L54 78H-54Z', look) +
  fillPath('M20 42H64L54 78H20Z', look.metal[1]);

/**
 * Each eye is three discs of radius 32, 17 and 9, painted from large to small. The beak overlaps
 * the large discs and so follows them. Nine feather marks fill a grid of three by three, with the
 * column from `i % 3` and the row from the division; the middle row moves 8 to the left, so mark 4
 * starts at (-8, 26).
 */
const owl: BadgeSymbol = (look) =>
  drawEmbossedPath(
    'M-74 -120L-40 -104Q0 -116 40 -104L74 -120Q84 -76 80 -40Q86 40 44 74H-44Q-86 40 -80 -40Q-84 -76 -74 -120Z',
    look,
  ) +
  fillPath('M-80 -30Q-44 10 -40 74Q-86 40 -80 -30ZM80 -30Q44 10 40 74Q86 40 80 -30Z', look.metal[1]) +
  drawCircle(-34, -62, 32, look.metal[3], `stroke="${badgeInkColor}" stroke-width="5"`) +
  drawCircle(34, -62, 32, look.metal[3], `stroke="${badgeInkColor}" stroke-width="5"`) +
  drawCircle(-34, -62, 17, '#F2B84E', `stroke="${badgeInkColor}" stroke-width="4"`) +
  drawCircle(34, -62, 17, '#F2B84E', `stroke="${badgeInkColor}" stroke-width="4"`) +
  drawCircle(-34, -62, 9, badgeInkColor) +
  drawCircle(34, -62, 9, badgeInkColor) +
  fillPath(
    'M-12 -48H12L0 -18Z',
    '#E39A54',
    `stroke="${badgeInkColor}" stroke-width="4" stroke-linejoin="round"`,
  ) +
  fillPath(
    createArray(9, (i) =>
      taperedStroke(
        -24 + (i % 3) * 24 - (Math.floor(i / 3) % 2) * 8,
        6 + Math.floor(i / 3) * 20,
        1.57,
        16,
        5,
      ),
    ).join(''),
    look.metal[0],
  ) +
  fillPath('M-34 72H-10V82H-34ZM10 72H34V82H10Z', '#E39A54', `stroke="${badgeInkColor}" stroke-width="4"`);

/** The golden burial mask of a Thracian king. */
const mask: BadgeSymbol = (look) =>
  drawEmbossedPath('M-80 -96Q0 -150 80 -96Q98 -30 66 40Q36 84 0 84Q-36 84 -66 40Q-98 -30 -80 -96Z', look) +
  fillPath('M20 -122Q56 -116 80 -96Q98 -30 66 40Q44 76 14 82Q50 30 34 -20Q30 -80 20 -122Z', look.metal[1]) +
  fillPath('M-56 -36Q-36 -50 -14 -36Q-34 -24 -56 -36ZM56 -36Q36 -50 14 -36Q34 -24 56 -36Z', badgeInkColor) +
  drawEmbossedPath('M-8 -44H8L16 10Q0 22 -16 10Z', look, 3, look.metal[3]) +
  fillPath('M-26 38Q0 26 26 38Q0 54 -26 38Z', badgeInkColor) +
  fillPath(
    taperedStroke(-62, -58, -0.3, 48, 6, -4) + taperedStroke(62, -58, Math.PI + 0.3, 48, 6, 4),
    badgeInkColor,
  ) +
  fillPath(
    createArray(13, (i) =>
      taperedStroke(-70 + i * 11.6, -96 - Math.sin(((i + 0.5) / 13) * Math.PI) * 24, 1.57, 20, 3.4),
    ).join(''),
    look.metal[0],
  ) +
  fillPath(
    createArray(9, (i) =>
      taperedStroke(-36 + i * 9, 56 + Math.sin(((i + 0.5) / 9) * Math.PI) * 6, 1.57, 15, 3),
    ).join(''),
    look.metal[0],
  ) +
  fillPath(taperedStroke(-66, -20, 1.4, 60, 6, 3), '#FFF8E0');

/** The golden apple of the folk tale. */
const apple: BadgeSymbol = (look) =>
  drawEmbossedPath('M6 -84Q10 -118 -6 -136L8 -142Q24 -118 20 -84Z', look, 4, '#6B4630') +
  drawEmbossedPath('M18 -112Q56 -142 98 -122Q72 -84 18 -98Z', look, 5, '#4E9163') +
  fillPath(taperedStroke(28, -104, -0.25, 56, 3), '#1E4A31') +
  drawEmbossedPath(
    'M10 -84Q44 -106 76 -84Q110 -50 84 14Q60 78 26 78Q10 70 -6 78Q-44 78 -68 14Q-94 -50 -58 -84Q-26 -106 10 -84Z',
    look,
  ) +
  fillPath('M56 -92Q110 -64 84 14Q60 78 26 78Q10 70 0 74Q62 40 56 -92Z', look.metal[1]) +
  fillPath(taperedStroke(-52, -50, 1.5, 70, 12, 8), '#FFF8E0') +
  fillPath(createArray(6, (i) => taperedStroke(-14 + i * 8, 54 - i * 4, 1.9, 16, 3)).join(''), look.metal[0]);

/** What a badge shows, by its type and rarity. */
export const badgeSymbols = {
  hero: { common: sword, uncommon: sabres, rare: helmet, epic: shield, legendary: crown },
  visit: { common: boot, uncommon: compass, rare: fortress, epic: mountain, legendary: rider },
  points: { common: singleCoin, uncommon: coins, rare: gem, epic: chest, legendary: jewelStar },
  secret: { common: lock, uncommon: lantern, rare: owl, epic: mask, legendary: apple },
} as const;

/**
 * The special badges and the medal place the star and the lion at scales of their own, so a change
 * to the size or origin of either drawing moves it there as well.
 */
export { starPath, drawFacetedStar, drawMetalLion };
