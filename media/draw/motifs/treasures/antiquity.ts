/*
 * Builds SVG markup for a set of ancient objects such as vessels, a helmet, a lyre and a carved
 * relief. Each exported function returns the result of createFigure, which gets two size numbers
 * and a callback that joins markup strings into the drawing. Coordinates share one convention: x =
 * 0 is the middle of the object, y = 0 is about where it stands, and up is negative. SVG paints in
 * document order, so the order of the joined strings decides what covers what. Only the jug and
 * the amphora take colour options, and only the relief uses the random source handed to its
 * callback.
 */
import {
  drawCircle,
  circlePath,
  fillPath,
  taperedStroke,
  strokePath,
  polygonPath,
  rectPath,
  createArray,
} from '../../kit';
import {
  blue,
  cream,
  darkStrokeColor,
  goldColor,
  goldHighlight,
  inkColor,
  ironColor,
  ironHighlight,
  paleStoneColor,
  red,
  shadeColor,
  stoneColor,
  white,
  woodColor,
} from '../colors';
import { createFigure, type FigureDrawing } from '../figure';
import { drawInkOutlinedShape } from '../parts';

/**
 * Calling with no argument, or leaving an option out, falls back to the default colours. The
 * handle path is stroked twice, 17 wide in ink and then 9 wide in metal, which leaves a 4-unit ink
 * edge on both sides; the two path strings must stay identical. It comes before the body so that
 * the body hides its ends. The seven band triangles are 14 wide at a step of 15, running from x =
 * -50 to x = 54, so a wider band needs a new count or step. The dark strokes are derived from
 * metal and follow it.
 */
export const silverJug = ({
  metal = '#B9BEC0',
  cut = white,
  band = goldColor,
}: { metal?: string; cut?: string; band?: string } = {}): FigureDrawing =>
  createFigure(
    150,
    220,
    () =>
      `<path d="M34 -176Q84 -170 72 -118Q64 -86 44 -78" fill="none" stroke="${inkColor}" stroke-width="17"/><path d="M34 -176Q84 -170 72 -118Q64 -86 44 -78" fill="none" stroke="${metal}" stroke-width="9"/>` +
      drawInkOutlinedShape(
        'M-28 -208H40L30 -180Q22 -158 40 -138Q62 -104 50 -58Q40 -18 24 -14L30 0H-30L-24 -14Q-42 -18 -52 -58Q-64 -104 -38 -138Q-20 -158 -26 -180L-44 -212Z',
        metal,
      ) +
      fillPath('M-54 -96H53L54 -70H-55Z', band) +
      fillPath(
        createArray(7, (i) =>
          polygonPath([
            [-50 + i * 15, -72],
            [-43 + i * 15, -94],
            [-36 + i * 15, -72],
          ]),
        ).join(''),
        inkColor,
      ) +
      fillPath(
        taperedStroke(-22, -200, 1.5, 40, 4) +
          taperedStroke(-36, -130, 1.75, 36, 5) +
          taperedStroke(-44, -62, 1.3, 40, 5),
        cut,
      ) +
      fillPath(
        taperedStroke(36, -128, 1.45, 30, 5) + taperedStroke(38, -62, 1.8, 40, 5),
        darkStrokeColor(metal, 0.6),
      ),
  );

/**
 * Both handles sit in one path as two subpaths mirrored about x = 0, stroked in ink and then in
 * clay before the body covers their ends. The eight cream blocks are 7 wide at a step of 13, so
 * they run from x = -50 to x = 48 with gaps of 6, inside the ink band between y = -128 and y =
 * -106. Passing another clay recolours the body and handles, while the light strokes keep their
 * fixed colour.
 */
export const clayAmphora = ({ clay = '#B9683F' }: { clay?: string } = {}): FigureDrawing =>
  createFigure(
    150,
    240,
    () =>
      `<path d="M-20 -206Q-66 -204 -50 -148M20 -206Q66 -204 50 -148" fill="none" stroke="${inkColor}" stroke-width="17"/><path d="M-20 -206Q-66 -204 -50 -148M20 -206Q66 -204 50 -148" fill="none" stroke="${clay}" stroke-width="9"/>` +
      drawInkOutlinedShape(
        'M-24 -232H24L18 -204L20 -176Q64 -156 56 -104Q44 -44 12 -18V0H-12V-18Q-44 -44 -56 -104Q-64 -156 -20 -176L-18 -204Z',
        clay,
      ) +
      fillPath('M-57 -128H57L55 -106H-56Z', inkColor) +
      fillPath(createArray(8, (i) => rectPath(-50 + i * 13, -122, 7, 9)).join(''), cream) +
      fillPath(
        taperedStroke(-10, -220, 1.57, 40, 3) +
          taperedStroke(-40, -156, 1.8, 24, 4) +
          taperedStroke(-42, -98, 1.1, 60, 5),
        '#EBB07C',
      ),
  );

/** A golden drinking horn that ends in the head of a stag. */
export const stagRhyton = (): FigureDrawing =>
  createFigure(220, 240, () => {
    // Four subpaths in one string: a main beam and three tines that branch off it. Keeping them
    // together lets the ink pass finish for all of them before the gold pass starts, so no ink
    // line cuts across the joints.
    const antlers =
      'M10 -128Q44 -140 50 -184Q52 -206 40 -226M34 -142Q58 -142 70 -158M46 -164Q70 -168 82 -188M50 -190Q66 -200 68 -218';
    // The wooden stand and the antlers come first, so the horn drawn after them hides the top of
    // the stand and the root of the main beam. Stroke widths of 14 and 7 leave 3.5 units of ink
    // along each side of the antlers. The rim, bands, face marks and dots must follow the horn, or
    // its fill would cover them.
    return (
      drawInkOutlinedShape('M-46 0L-34 -44Q-20 -60 -4 -48L24 0Z', woodColor, 3) +
      strokePath(antlers, inkColor, 14, 'stroke-linecap="round"') +
      strokePath(antlers, goldColor, 7, 'stroke-linecap="round"') +
      drawInkOutlinedShape(
        'M-92 -222H4Q-6 -176 0 -140Q26 -136 46 -112L88 -76Q104 -62 92 -48Q84 -38 66 -42Q42 -50 22 -44Q-14 -32 -46 -62Q-82 -100 -92 -222Z',
        goldColor,
      ) +
      drawInkOutlinedShape('M-2 -116Q-26 -136 -48 -130Q-40 -104 -8 -96Z', goldColor, 3.5) +
      fillPath('M-96 -228H8V-214H-96Z', goldHighlight) +
      fillPath('M-90 -198H0L-1 -188H-89Z', inkColor) +
      fillPath('M26 -104Q38 -114 50 -102Q38 -94 26 -104Z', inkColor) +
      fillPath(circlePath(88, -62, 3.4) + taperedStroke(58, -54, -0.2, 28, 3), inkColor) +
      fillPath(
        taperedStroke(-76, -180, 1.35, 96, 6) +
          taperedStroke(-56, -180, 1.3, 104, 5) +
          taperedStroke(4, -92, 0.6, 62, 4),
        goldHighlight,
      ) +
      fillPath(
        createArray(5, (i) => circlePath(-60 + i * 11, -168, 4)).join(''),
        darkStrokeColor(goldColor, 0.7),
      )
    );
  });

/**
 * Lays 26 leaf clusters along a circle of radius 84 centred on (0, -104), climbing from the bottom
 * on both sides at once. Higher clusters are painted later and overlap lower ones. The red disc at
 * (0, -20) sits at the lowest point of that circle, between the first two clusters.
 */
export const goldenWreath = (): FigureDrawing =>
  createFigure(
    230,
    210,
    () =>
      createArray(26, (i) => {
        // Consecutive indexes form a mirrored pair: even i takes side -1 and odd i takes side 1,
        // while both get the same t below.
        const side = i % 2 ? 1 : -1;
        // Runs from 0 to 12/13 over the 13 pairs. The 13 is half the cluster count, so the two
        // numbers must change together.
        const t = Math.floor(i / 2) / 13;
        // With y pointing down, PI / 2 is the bottom of the circle. Clusters start 0.25 radians
        // away from it and end at 0.25 + 0.923 * 2.6 = 2.65, short of PI, which leaves the wreath
        // open at the top by about 0.49 radians on each side.
        const a = Math.PI / 2 + side * (0.25 + t * 2.6);
        // For i = 0 the angle is about 1.32, giving x = 20.8 and y = -22.6; i = 1 gives the mirror
        // point at x = -20.8.
        const x = Math.cos(a) * 84;
        const y = -104 + Math.sin(a) * 84;
        // Along the circle the direction of travel is a + side * 1.57, so the offset 1.9 tilts one
        // leaf inward and 1.1 tilts the other outward. The highlight reuses the 1.9 angle to lie
        // on the first leaf, and stays outside the group so it does not inherit the ink stroke.
        return (
          `<g stroke="${inkColor}" stroke-width="2.6">${fillPath(taperedStroke(x, y, a + side * 1.9, 44, 13), goldColor) + fillPath(taperedStroke(x, y, a + side * 1.1, 38, 11), goldColor)}</g>` +
          fillPath(taperedStroke(x, y, a + side * 1.9, 30, 2.5), goldHighlight)
        );
      }).join('') + drawCircle(0, -20, 12, red, `stroke="${inkColor}" stroke-width="3"`),
  );

/**
 * The hoop is two concentric discs of radius 72 and 50, leaving a gold band 22 wide. The inner
 * disc is an opaque fill, not a hole, so whatever lies behind the ring does not show through. The
 * bezel is painted afterwards to cover the top of the hoop, then the red stone, then the gold
 * emblem on it.
 */
export const goldenSealRing = (): FigureDrawing =>
  createFigure(
    190,
    220,
    () =>
      drawCircle(0, -74, 72, goldColor, `stroke="${inkColor}" stroke-width="5"`) +
      drawCircle(0, -74, 50, paleStoneColor, `stroke="${inkColor}" stroke-width="5"`) +
      drawInkOutlinedShape('M-50 -190L-34 -212H34L50 -190L40 -136H-40Z', goldColor) +
      drawInkOutlinedShape(circlePath(0, -172, 28), red) +
      fillPath(
        'M-14 -164L-10 -178L-16 -186L-4 -184L4 -190L12 -182L16 -166L8 -160L4 -168L-4 -160Z',
        goldHighlight,
      ) +
      fillPath(taperedStroke(-58, -104, 1.2, 60, 5) + taperedStroke(-30, -200, 0, 50, 3), goldHighlight),
  );

/**
 * The face opening is part of the helmet outline, so the background shows between the cheek
 * pieces, and the gold nose strip hangs down into it. The seven studs follow the bow of the brow
 * band through a half sine: y is -105 at both ends (i = 0 and 6) and -117 in the middle (i = 3).
 * Reshaping the band means adjusting that formula too.
 */
export const ironHelmet = (): FigureDrawing =>
  createFigure(
    180,
    230,
    () =>
      drawInkOutlinedShape(
        'M0 -222L10 -196Q66 -170 66 -96L62 -30L34 -14V-78Q20 -96 0 -78Q-20 -96 -34 -78V-14L-62 -30L-66 -96Q-66 -170 -10 -196Z',
        ironColor,
      ) +
      fillPath('M-5 -196H5V-60L0 -44L-5 -60Z', goldColor) +
      fillPath('M-66 -110Q0 -136 66 -110V-96Q0 -120 -66 -96Z', goldColor) +
      fillPath(
        taperedStroke(-20, -184, 2.1, 60, 5) +
          taperedStroke(-50, -88, 1.5, 54, 5) +
          taperedStroke(-30, -176, 2.2, 50, 3),
        ironHighlight,
      ) +
      fillPath(
        createArray(7, (i) => circlePath(-54 + i * 18, -105 - Math.sin((i / 6) * Math.PI) * 12, 2.6)).join(
          '',
        ),
        inkColor,
      ),
  );

/** A Roman relief of Diana with a bow and Apollo with his lyre. */
export const dianaAndApolloRelief = (): FigureDrawing =>
  createFigure(240, 250, (random) => {
    const fold = darkStrokeColor(stoneColor, 0.6);
    // Only the neck, head, face and folds are placed from x. The hair and robe arrive as finished
    // paths in absolute coordinates, so moving a figure means rewriting both strings as well. The
    // five folds are spaced 7 apart around x, with lengths alternating between 60 and 74.
    const god = (x: number, hair: string, robe: string) =>
      drawInkOutlinedShape(robe, paleStoneColor, 2.4) +
      drawInkOutlinedShape(`M${x - 10} -148V-164H${x + 10}V-148Z`, paleStoneColor, 2) +
      drawCircle(x, -172, 14, paleStoneColor, `stroke="${inkColor}" stroke-width="2.4"`) +
      fillPath(hair, fold) +
      fillPath(
        rectPath(x - 7, -174, 4, 2.6) + rectPath(x + 3, -174, 4, 2.6) + rectPath(x - 3, -165, 6, 2),
        inkColor,
      ) +
      fillPath(
        createArray(5, (i) => taperedStroke(x - 14 + i * 7, -112, 1.57, 60 + (i % 2) * 14, 2)).join(''),
        fold,
      );
    // Painted from back to front: the slab, then the bow, then the arm that crosses it, then the
    // figure whose robe covers the shoulder end. The nine marks on the bottom strip each take one
    // random() value; for values from 0 to 1 they start between x = -96 and 74 and, at length 18,
    // stay within the strip.
    return (
      drawInkOutlinedShape('M-112 0V-200L0 -246L112 -200V0Z', shadeColor(stoneColor, 0.3), 5) +
      fillPath('M-100 -196L0 -236L100 -196Z', paleStoneColor) +
      drawCircle(0, -210, 9, shadeColor(stoneColor, 0.4)) +
      // bow, and the arm that holds it
      `<path d="M-88 -168Q-112 -126 -88 -80M-88 -168V-80" fill="none" stroke="${white}" stroke-width="4"/>` +
      drawInkOutlinedShape('M-58 -142L-94 -128L-92 -118L-54 -126Z', paleStoneColor, 2) +
      god(
        -44,
        'M-59 -172Q-60 -190 -44 -190Q-28 -190 -29 -172Q-36 -182 -44 -182Q-52 -182 -59 -172ZM-50 -190a6 6 0 1 1 12 0Z',
        'M-62 -66L-58 -108L-64 -144Q-44 -156 -24 -144L-30 -108L-26 -66Z',
      ) +
      drawInkOutlinedShape('M-54 -66L-56 -28H-46L-44 -66ZM-40 -66L-38 -28H-28L-32 -66Z', paleStoneColor, 2) +
      god(
        40,
        'M25 -170Q22 -190 40 -190Q58 -190 55 -170L60 -152L50 -162Q52 -178 40 -181Q28 -178 30 -162L20 -152Z',
        'M18 -28L24 -106L18 -144Q40 -156 62 -144L56 -106L64 -28Z',
      ) +
      drawInkOutlinedShape('M56 -138L80 -112L74 -104L50 -122Z', paleStoneColor, 2) +
      `<path d="M72 -104Q62 -144 76 -160M98 -104Q108 -144 94 -160M72 -104Q85 -92 98 -104M72 -148H98" fill="none" stroke="${white}" stroke-width="5"/>` +
      fillPath(rectPath(79, -148, 2, 46) + rectPath(84, -148, 2, 48) + rectPath(89, -148, 2, 46), white) +
      // hind between the two gods
      drawInkOutlinedShape(
        'M-22 -28L-20 -52Q-22 -66 -8 -66H2L8 -84L18 -88L16 -76L10 -58L8 -28H4L0 -48H-12L-16 -28Z',
        paleStoneColor,
        2,
      ) +
      fillPath(rectPath(-104, -26, 208, 20), paleStoneColor) +
      fillPath(createArray(9, () => taperedStroke(-96 + random() * 170, -16, 0, 18, 1.8)).join(''), inkColor)
    );
  });

/** The painted dome of the tomb in Kazanlak: chariots and horses around a couple at a table. */
export const kazanlakDome = (): FigureDrawing =>
  createFigure(260, 260, () => {
    // Drawn around its own origin with the hooves at y = 10 and the head near y = -22, so that the
    // placing transform can scale and turn it.
    const horse =
      'M-16 10L-14 0L-18 -4Q-18 -12 -10 -12H6Q10 -20 16 -22L24 -16L22 -13L14 -13L10 -4L12 10H8L4 0H-8L-12 10Z';
    // The transforms apply from right to left: scale the horse, push it 94 up, rotate by i * 40
    // degrees, then move it to the dome centre. Nine steps of 40 close the circle, with hooves
    // facing inward, and i = 2, 5 and 8 get the yellow. The ten blue rays use 0.628, about a tenth
    // of a full turn, and the last disc covers the point where they meet.
    return (
      drawCircle(0, -130, 127, inkColor) +
      drawCircle(0, -130, 121, red) +
      createArray(
        9,
        (i) =>
          `<g transform="translate(0 -130) rotate(${i * 40}) translate(0 -94) scale(1.25)">${fillPath(horse, i % 3 === 2 ? '#D9A93A' : white)}</g>`,
      ).join('') +
      drawCircle(0, -130, 66, '#D9A93A', `stroke="${inkColor}" stroke-width="4"`) +
      drawCircle(0, -130, 58, cream) +
      fillPath(createArray(10, (i) => taperedStroke(0, -130, i * 0.628, 54, 6)).join(''), blue) +
      drawCircle(0, -130, 17, inkColor)
    );
  });

/**
 * The lower jaw is painted over the skull, and the teeth come after both because they reach down
 * across the jaw. They have no outline of their own, so they read as teeth only against the ink
 * edges and dark areas behind them.
 */
export const caveBearSkull = (): FigureDrawing =>
  createFigure(
    260,
    170,
    () =>
      drawInkOutlinedShape(
        'M-112 -60Q-118 -130 -46 -142Q8 -150 34 -112L110 -88Q124 -74 112 -58L40 -52Q10 -30 -40 -32Q-104 -34 -112 -60Z',
        white,
        5,
      ) +
      fillPath('M-8 -104a21 18 0 1 1 42 4Q14 -84 -8 -104ZM84 -84L106 -80L96 -70Z', inkColor) +
      drawInkOutlinedShape('M-84 -30Q-10 -14 60 -46L112 -48L100 -26Q30 14 -70 0Z', white) +
      fillPath('M92 -58L100 -30L106 -56ZM66 -56L70 -42L76 -56Z', white) +
      fillPath(
        taperedStroke(-92, -86, -0.7, 60, 4) + taperedStroke(-80, -62, 0.1, 60, 3),
        shadeColor(white, 0.4),
      ),
  );

/**
 * The six strings come first, spanning y = -172 to -52, so the crossbar hides their upper ends and
 * the sound box their lower ends. Moving either part means changing the string length as well.
 * Both arms are mirrored subpaths of one string, so a change to one side has to be repeated with
 * the sign of x flipped.
 */
export const orpheusLyre = (): FigureDrawing =>
  createFigure(
    190,
    220,
    () =>
      fillPath(createArray(6, (i) => rectPath(-27 + i * 10, -172, 2.6, 120)).join(''), white) +
      drawInkOutlinedShape(
        'M-40 -46Q-96 -90 -78 -150Q-70 -186 -88 -204Q-56 -212 -52 -176Q-50 -150 -54 -124Q-56 -90 -22 -66ZM40 -46Q96 -90 78 -150Q70 -186 88 -204Q56 -212 52 -176Q50 -150 54 -124Q56 -90 22 -66Z',
        goldColor,
      ) +
      drawInkOutlinedShape('M-56 -184H56V-168H-56Z', woodColor, 3) +
      drawInkOutlinedShape('M-44 -62Q0 -84 44 -62Q54 -14 0 0Q-54 -14 -44 -62Z', goldColor) +
      fillPath(taperedStroke(-70, -140, 1.5, 60, 4) + taperedStroke(-26, -54, 1.3, 30, 5), goldHighlight),
  );

/** A dug-up pot full of coins. */
export const coinPot = (): FigureDrawing =>
  createFigure(260, 200, () => {
    // Takes the centre of the coin; the highlight is offset from it, so it moves along with the
    // coin.
    const coin = (x: number, y: number) =>
      `<ellipse cx="${x}" cy="${y}" rx="17" ry="12" fill="${goldColor}" stroke="${inkColor}" stroke-width="2.5"/>` +
      fillPath(taperedStroke(x - 9, y - 3, 0, 16, 2.4), goldHighlight);
    // The heap goes between the pot body and the rim: the rim starts at y = -122 and hides the
    // lower edge of coins such as the one at y = -126, which reaches down to -114, so they seem to
    // sit inside. Rows of 4, 3, 2 and 1 are listed from the bottom up, so upper coins overlap
    // lower ones. The loose coins come last, in front of the pot. The eleven band triangles are 16
    // wide at a step of 16, so their bases touch.
    return (
      drawInkOutlinedShape('M-78 -118Q-116 -66 -74 -8Q0 12 74 -8Q116 -66 78 -118Z', '#B9683F') +
      fillPath(taperedStroke(-74, -96, 1.75, 66, 6) + taperedStroke(-58, -104, 1.65, 74, 4), '#EBB07C') +
      fillPath('M-92 -74H92V-62H-92Z', inkColor) +
      fillPath(
        createArray(11, (i) =>
          polygonPath([
            [-86 + i * 16, -63],
            [-78 + i * 16, -73],
            [-70 + i * 16, -63],
          ]),
        ).join(''),
        cream,
      ) +
      (
        [
          [-50, -126],
          [-16, -132],
          [20, -134],
          [54, -126],
          [-34, -146],
          [2, -152],
          [38, -146],
          [-14, -166],
          [20, -168],
          [4, -184],
        ] as const
      )
        .map(([x, y]) => coin(x, y))
        .join('') +
      drawInkOutlinedShape('M-84 -122H84L78 -106H-78Z', '#B9683F', 3) +
      (
        [
          [-112, -6],
          [-94, 6],
          [104, -4],
          [118, 8],
          [88, 10],
        ] as const
      )
        .map(([x, y]) => coin(x, y))
        .join('')
    );
  });
