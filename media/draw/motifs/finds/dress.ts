/*
 * Draws people in festive dress, their clothes and the things kept with them as SVG markup joined
 * from back to front. For the woman in costume, the options choose between ready-made parts for
 * the head, the hands and the apron pattern, which are then layered in one fixed order. Patterns
 * are drawn larger than the cloth and cut to its outline with clipDrawing, so the pattern helpers
 * do not have to know the shape. Stitched motifs follow from a seed number, while only the masked
 * dancer uses the random source, for the hair of the coat.
 */
import {
  drawCircle,
  clipDrawing,
  circlePath,
  getDistinctStitchMotif,
  drawStitches,
  fillPath,
  taperedStroke,
  strokePath,
  rectPath,
  createArray,
} from '../../kit';
import {
  cream,
  darkStrokeColor,
  goldColor,
  goldHighlight,
  inkColor,
  leafColor,
  leafHighlight,
  white,
  woodColor,
  woodHighlight,
} from '../colors';
import { createSmallFigure, type FigureDrawing } from '../figure';
import { drawInkOutlinedShape } from '../parts';

/**
 * Options for womanInCostume. Its parameter list supplies the defaults, which also apply when a
 * field is passed as undefined.
 */
export interface DressLook {
  /** Color of the woollen dress, or of the open coat over the shirt. */
  dress?: string;
  /**
   * Base color of the apron. The checked weave also derives its dark bands from it, while motifs
   * and stripes use fixed colors.
   */
  apron?: string;
  /** Pattern of the apron. */
  weave?: 'motifs' | 'stripes' | 'checks' | 'plain';
  /**
   * Flowers, coins and braids also bring long strands of hair beside the face; kerchief and veil
   * leave them out.
   */
  head?: 'kerchief' | 'flowers' | 'coins' | 'veil' | 'braids';
  /**
   * Read only when head is 'kerchief'. The veil has its own fixed red.
   */
  kerchief?: string;
  /**
   * Picks the apron motif, and the next number picks the stitching on the breast. With a weave
   * other than 'motifs' it changes only the breast.
   */
  seed?: number;
  /**
   * 'hips' and 'down' leave the hands empty. The four others share one arm pose and differ only in
   * the object.
   */
  hands?: 'hips' | 'basket' | 'jug' | 'bread' | 'spindle' | 'down';
  skin?: string;
}

/**
 * Returns the pattern in the coordinates of the whole figure, without cutting it. The bars are 180
 * wide and would run past the apron, so the caller has to clip the result.
 */
const weaves = (weave: NonNullable<DressLook['weave']>, color: string, seed: number) => {
  switch (weave) {
    case 'motifs':
      // Centres of seven copies of one motif, in rows of two, three and two. Every copy uses the
      // same seed, so they match.
      return [
        [-22, -150],
        [22, -150],
        [0, -92],
        [-40, -92],
        [40, -92],
        [-22, -34],
        [24, -34],
      ]
        .map(([x, y]) =>
          drawStitches(getDistinctStitchMotif(seed, 4, 3), 5, [goldColor, cream, inkColor], x, y, 'square'),
        )
        .join('');
    case 'stripes':
      // The pattern repeats every 22. Gold covers -186 to -178 and the thin cream line -174 to
      // -171, before the next gold bar starts at -164.
      return (
        fillPath(createArray(9, (i) => rectPath(-90, -186 + i * 22, 180, 8)).join(''), goldColor) +
        fillPath(createArray(9, (i) => rectPath(-90, -174 + i * 22, 180, 3)).join(''), cream)
      );
    case 'checks':
      // The bright lines are laid on last and cross the right edge of the upright bands: the first
      // band covers -90 to -80 and its line -82 to -79.
      return (
        fillPath(
          createArray(8, (i) => rectPath(-90, -190 + i * 26, 180, 11)).join('') +
            createArray(8, (i) => rectPath(-90 + i * 25, -200, 10, 200)).join(''),
          darkStrokeColor(color, 0.6),
        ) + fillPath(createArray(8, (i) => rectPath(-82 + i * 25, -200, 3, 200)).join(''), goldHighlight)
      );
    case 'plain':
      return '';
  }
};

/**
 * Outline of one sleeve. The side multiplies only the x values, so left and right are exact mirror
 * images and a change to a pose reaches both arms.
 */
function sleevePath(side: 1 | -1, hands: NonNullable<DressLook['hands']>): string {
  switch (hands) {
    case 'hips':
      // The elbow swings out to x 112, just within the figure's half-width of 115, and the arm
      // then comes back to the waist. A wider elbow would leave the frame.
      return `M${side * 38} -312Q${side * 96} -290 ${side * 112} -236Q${side * 84} -210 ${side * 46} -214L${side * 44} -238Q${side * 66} -246 ${side * 70} -252Q${side * 58} -272 ${side * 34} -278Z`;
    case 'down':
      return `M${side * 36} -312Q${side * 74} -300 ${side * 84} -230L${side * 90} -186L${side * 62} -182L${side * 50} -240Q${side * 46} -268 ${side * 34} -276Z`;
    default:
      // Used for whatever the hands carry. Both cuffs end about 20 from the middle at belt height,
      // where the object is later drawn over them.
      return `M${side * 36} -312Q${side * 82} -296 ${side * 88} -236Q${side * 70} -212 ${side * 22} -212L${side * 20} -238Q${side * 50} -244 ${side * 34} -278Z`;
  }
}

/** A woman in the festive dress of her village. */
export const womanInCostume = ({
  dress = '#2B1F22',
  apron = '#8E2F26',
  weave = 'motifs',
  head = 'kerchief',
  kerchief = cream,
  seed = 3,
  hands = 'hips',
  skin = '#E0AC7C',
}: DressLook = {}): FigureDrawing =>
  createSmallFigure(230, 420, () => {
    const skirt = 'M-46 -250L-96 -14Q0 8 96 -14L46 -250Z';
    // Serves twice below, as the visible apron and as the outline that clips its pattern, which
    // keeps the two in step.
    const front = 'M-34 -238L-60 -26Q0 -8 60 -26L34 -238Z';
    const sleeve = (side: 1 | -1) => sleevePath(side, hands);
    // Builds the markup for all six poses and then picks one by its name. This costs a little work
    // but has no side effects, since no random values are drawn here. A new value for hands needs
    // its own entry.
    const held = {
      hips: '',
      down: '',
      basket:
        drawInkOutlinedShape('M-50 -224H50L40 -170H-40Z', woodHighlight, 3.4) +
        fillPath(createArray(6, (i) => rectPath(-46 + i * 16, -220, 4, 46)).join(''), woodColor) +
        createArray(9, (i) =>
          drawCircle(
            -42 + i * 10.5,
            -228 - (i % 2) * 9,
            10,
            i % 3 ? '#D8607A' : '#E99AAA',
            `stroke="${inkColor}" stroke-width="2"`,
          ),
        ).join(''),
      jug: drawInkOutlinedShape(
        'M-16 -250H16L12 -236Q34 -218 28 -190Q20 -172 0 -172Q-20 -172 -28 -190Q-34 -218 -12 -236Z',
        '#B9683F',
        3.4,
      ),
      bread:
        drawInkOutlinedShape('M-60 -212H60L52 -196H-52Z', white, 3) +
        `<ellipse cx="0" cy="-222" rx="46" ry="20" fill="#C58A45" stroke="${inkColor}" stroke-width="3.4"/>` +
        fillPath(taperedStroke(-30, -226, 0.1, 60, 5) + taperedStroke(0, -238, 1.5, 30, 5), '#F0CF8E'),
      spindle:
        fillPath(rectPath(28, -300, 6, 120), woodColor) +
        drawInkOutlinedShape('M14 -304Q31 -350 48 -304Q44 -270 31 -266Q18 -270 14 -304Z', white, 3) +
        strokePath('M31 -210Q-10 -180 -30 -210', white, 3),
    }[hands];
    // Decides whether loose strands are drawn. They go in near the start of the picture, so the
    // dress covers their lower ends.
    const hair = head === 'braids' || head === 'flowers' || head === 'coins';
    const face =
      fillPath(rectPath(-9, -330, 18, 24), darkStrokeColor(skin, 0.22)) +
      `<path d="M-25 -366Q-26 -328 0 -320Q26 -328 25 -366Q22 -396 0 -396Q-22 -396 -25 -366Z" fill="${skin}" stroke="${inkColor}" stroke-width="3"/>` +
      fillPath(
        taperedStroke(-17, -366, 0, 13, 4) +
          taperedStroke(5, -366, 0, 13, 4) +
          taperedStroke(-1, -362, 1.4, 14, 2.6),
        inkColor,
      ) +
      fillPath(taperedStroke(-18, -374, -0.1, 14, 2.4) + taperedStroke(5, -375, 0.1, 14, 2.4), '#4A2C24') +
      fillPath(taperedStroke(-8, -336, 0, 17, 4.4), '#A33A2A') +
      drawCircle(-17, -350, 4.4, '#D98870') +
      drawCircle(17, -350, 4.4, '#D98870');
    // Chosen by name in the same way as the held object. The shapes fit the head drawn above,
    // whose top is at -396: the kerchief rises to -410 and leaves the face free. Moving the head
    // means moving these too.
    const cap = {
      kerchief:
        drawInkOutlinedShape(
          'M-31 -352Q-40 -408 0 -410Q40 -408 31 -352L36 -318L22 -334Q24 -378 0 -382Q-24 -378 -22 -334L-36 -318Z',
          kerchief,
          3.4,
        ) +
        fillPath(
          createArray(7, (i) => circlePath(-24 + i * 8, -392 + Math.abs(i - 3) * 4, 3)).join(''),
          goldColor,
        ),
      veil:
        drawInkOutlinedShape(
          'M-30 -372Q-32 -412 0 -414Q32 -412 30 -372Q52 -290 62 -210L30 -240L24 -356Q14 -384 0 -384Q-14 -384 -24 -356L-30 -240L-62 -210Q-52 -290 -30 -372Z',
          '#A33A2A',
          3.4,
        ) +
        fillPath(
          createArray(9, (i) => circlePath(-26 + i * 6.5, -386 - Math.sin((i / 8) * 3.14) * 9, 4)).join(''),
          goldHighlight,
        ),
      flowers:
        createArray(8, (i) => {
          // Dividing by 7 for eight flowers includes both ends of the half circle, so the first
          // sits at x -29 and the last at x 29.
          const a = Math.PI + (i / 7) * Math.PI;
          return drawCircle(
            Math.cos(a) * 29,
            -378 + Math.sin(a) * 24,
            8.4,
            ['#C43A26', '#F1DDAE', '#D8607A', '#D9A93A'][i % 4]!,
            `stroke="${inkColor}" stroke-width="2.4"`,
          );
        }).join('') +
        fillPath(taperedStroke(-34, -376, 2.2, 26, 7) + taperedStroke(34, -376, 0.9, 26, 7), leafColor),
      coins:
        drawInkOutlinedShape('M-30 -370Q-30 -404 0 -406Q30 -404 30 -370Q0 -392 -30 -370Z', '#A33A2A', 3.4) +
        fillPath(
          createArray(8, (i) => circlePath(-26 + i * 7.4, -372 - Math.sin((i / 7) * 3.14) * 15, 4.6)).join(
            '',
          ),
          goldHighlight,
        ),
      braids: fillPath(
        'M-27 -356Q-34 -404 0 -406Q34 -404 27 -356Q20 -384 0 -386Q-20 -384 -27 -356Z',
        '#4A2C24',
      ),
    }[head];
    // The order carries the layering. The apron lies on the skirt, the bodice covers the upper
    // edges of both, and the belt hides the seam around y -240. The held object comes after
    // sleeves and belt so that it is in front of them, and the cap comes after the face. A dress
    // in exactly inkColor takes its folds from another base color, because folds derived from the
    // ink itself would hardly stand out.
    return (
      fillPath('M-34 -6H-10V-26H-34ZM10 -6H34V-26H10Z', inkColor) +
      (hair
        ? fillPath(
            'M-30 -370Q-38 -320 -40 -262L-28 -258L-20 -330ZM30 -370Q38 -320 40 -262L28 -258L20 -330Z',
            '#4A2C24',
          )
        : '') +
      drawInkOutlinedShape(skirt, dress) +
      fillPath(
        createArray(8, (i) =>
          taperedStroke(-60 + i * 16, -150 + (i % 3) * 16, 1.57 + (3.5 - i) * 0.05, 110, 4),
        ).join(''),
        darkStrokeColor(dress === inkColor ? '#5A4A48' : dress, 0.4),
      ) +
      fillPath('M-97 -24Q0 -2 97 -24L99 -10Q0 14 -99 -10Z', goldColor) +
      drawInkOutlinedShape(front, apron, 3.4) +
      clipDrawing(front, weaves(weave, apron, seed)) +
      drawInkOutlinedShape('M-40 -314Q0 -300 40 -314L48 -240H-48Z', dress) +
      drawInkOutlinedShape('M-20 -310Q0 -304 20 -310L14 -246H-14Z', white, 3) +
      drawStitches(getDistinctStitchMotif(seed + 1, 3, 2), 4, ['#9B2D20', inkColor], 0, -278, 'square') +
      drawInkOutlinedShape(sleeve(-1), white, 3.4) +
      drawInkOutlinedShape(sleeve(1), white, 3.4) +
      fillPath(taperedStroke(-70, -286, 1, 40, 5) + taperedStroke(70, -286, 2.1, 40, 5), '#C9B88E') +
      drawInkOutlinedShape('M-48 -250H48V-232H-48Z', '#D9A93A', 3) +
      drawCircle(-13, -241, 11, '#D5D3C6', `stroke="${inkColor}" stroke-width="3"`) +
      drawCircle(13, -241, 11, '#D5D3C6', `stroke="${inkColor}" stroke-width="3"`) +
      held +
      face +
      cap +
      fillPath(
        createArray(9, (i) => circlePath(-22 + i * 5.5, -306 + Math.sin((i / 8) * 3.14) * 11, 3.6)).join(''),
        goldHighlight,
      )
    );
  });

/**
 * The pattern for the apron shown on its own, at a larger scale than weaves. It too returns uncut
 * markup that needs clipping. Threads and seed matter only to the motifs, and cloth only to the
 * checks.
 */
function apronPattern(
  weave: 'motifs' | 'stripes' | 'checks',
  cloth: string,
  threads: readonly string[],
  seed: number,
): string {
  switch (weave) {
    case 'motifs':
      // Four rows of three, 84 apart both ways. The seed depends on the column alone, so a motif
      // repeats down its column. Index 4 is the middle of the second row, at 0 -228.
      return createArray(12, (i) =>
        drawStitches(
          getDistinctStitchMotif(seed + (i % 3), 5, 3),
          7.6,
          threads,
          -84 + (i % 3) * 84,
          -312 + Math.floor(i / 3) * 84,
          'square',
        ),
      ).join('');
    case 'stripes':
      // Thirteen repeats of 26 fill the height. The last cream line would start at -24, below the
      // hem at -26, so clipping removes it.
      return (
        fillPath(createArray(13, (i) => rectPath(-160, -350 + i * 26, 320, 9)).join(''), goldColor) +
        fillPath(createArray(13, (i) => rectPath(-160, -336 + i * 26, 320, 4)).join(''), cream)
      );
    // Stands for 'checks', the one value left. A further weave added to the type would also end up
    // here without a compiler error.
    default:
      // Upright bands are 15 wide and repeat every 36. The first covers -150 to -135 and its
      // bright line starts at -134, leaving a gap of 1. The level lines leave a gap of 3 instead.
      return (
        fillPath(
          createArray(9, (i) => rectPath(-150 + i * 36, -370, 15, 350)).join('') +
            createArray(10, (i) => rectPath(-160, -356 + i * 36, 320, 15)).join(''),
          darkStrokeColor(cloth, 0.7),
        ) +
        fillPath(
          createArray(9, (i) => rectPath(-134 + i * 36, -370, 4, 350)).join('') +
            createArray(10, (i) => rectPath(-160, -338 + i * 36, 320, 4)).join(''),
          goldHighlight,
        )
      );
  }
}

/** An apron on its own, large enough to show its pattern. */
export function wovenApron({
  cloth = '#8E2F26',
  seed = 5,
  weave = 'motifs' as 'motifs' | 'stripes' | 'checks',
} = {}): FigureDrawing {
  return createSmallFigure(320, 380, () => {
    const threads = [goldColor, cream, '#2B1F22'];
    // The outline is written out twice, once for the cloth and once for the clip, and the two
    // strings must stay equal. The fringe is added after clipping because it hangs below the hem,
    // from -26 to -4; inside the clip it would vanish.
    return (
      fillPath(rectPath(-158, -376, 316, 12), inkColor) +
      drawInkOutlinedShape('M-120 -366H120L146 -26H-146Z', cloth) +
      clipDrawing('M-120 -366H120L146 -26H-146Z', apronPattern(weave, cloth, threads, seed)) +
      fillPath(createArray(27, (i) => rectPath(-144 + i * 11, -26, 5, 22)).join(''), goldColor)
    );
  });
}

/** A chest with a painted front and a folded dress inside. */
export const paintedChest = ({ cloth = '#8E2F26' }: { cloth?: string } = {}): FigureDrawing =>
  createSmallFigure(
    420,
    300,
    () =>
      drawInkOutlinedShape('M-190 -164L-160 -290H200L204 -164Z', woodColor) +
      fillPath(
        createArray(5, (i) => taperedStroke(-140 + i * 72, -270, 1.5, 90, 5)).join(''),
        woodHighlight,
      ) +
      drawInkOutlinedShape('M-160 -160Q-150 -206 -60 -198Q40 -214 150 -190L160 -156Z', white, 3.4) +
      drawInkOutlinedShape('M-120 -162L-90 -190H90L110 -150V-96H-120Z', cloth, 3.4) +
      createArray(3, (i) =>
        drawStitches(
          getDistinctStitchMotif(4 + i, 3, 3),
          6,
          [goldColor, cream, inkColor],
          -78 + i * 70,
          -136,
          'square',
        ),
      ).join('') +
      drawInkOutlinedShape(rectPath(-200, -128, 400, 122), '#4E6B3C') +
      fillPath(
        rectPath(-200, -128, 400, 10) +
          rectPath(-200, -16, 400, 10) +
          rectPath(-74, -128, 10, 122) +
          rectPath(64, -128, 10, 122),
        woodColor,
      ) +
      [-136, 0, 136]
        .map(
          (x) =>
            fillPath(
              createArray(8, (i) => taperedStroke(x, -66, (i / 8) * 6.283, 38, 11)).join(''),
              '#C9583C',
            ) + drawCircle(x, -66, 10, goldColor),
        )
        .join('') +
      fillPath(taperedStroke(-190, -40, 0.1, 50, 4), leafHighlight),
  );

/**
 * Three pipes around a bag. The upright pipe is turned about a point inside the bag and drawn
 * first, so the bag covers its lower end. The other two come later and lie on top. They are drawn
 * around their own origins near the edge of the bag, so their shift places the joint and their
 * rotation sets the slant. The 26 hairs fall into rows of nine, nine and eight.
 */
export const goatskinBagpipe = (): FigureDrawing =>
  createSmallFigure(
    330,
    330,
    () =>
      `<g transform="rotate(-24 0 -150)">${drawInkOutlinedShape(rectPath(-14, -330, 22, 130), woodColor, 3.4) + fillPath(createArray(4, (i) => rectPath(-18, -318 + i * 30, 30, 7)).join(''), '#D5D3C6')}</g>` +
      drawInkOutlinedShape(
        'M-130 -150Q-150 -230 -60 -246Q40 -260 110 -200Q160 -150 120 -90Q60 -30 -40 -50Q-120 -70 -130 -150Z',
        '#D8C49A',
      ) +
      fillPath(
        createArray(26, (i) =>
          taperedStroke(-100 + (i % 9) * 24, -210 + Math.floor(i / 9) * 46, 0.6, 26, 4),
        ).join(''),
        '#A98F5E',
      ) +
      `<g transform="translate(104 -90) rotate(-16)">${drawInkOutlinedShape('M-9 0L-12 130L10 130L9 0Z', woodColor, 3.4) + fillPath(createArray(5, (i) => circlePath(-1, 24 + i * 18, 3.6)).join(''), inkColor) + drawInkOutlinedShape('M-16 130H16L26 160L-4 166Z', '#E6D6AE', 3)}</g>` +
      `<g transform="translate(-120 -130) rotate(20)">${drawInkOutlinedShape(rectPath(-130, -11, 140, 20), woodColor, 3.4) + fillPath(rectPath(-60, -13, 10, 24) + rectPath(-110, -13, 10, 24), '#D5D3C6')}</g>`,
  );

/** An open wardrobe with festive clothes on the left, working clothes on the right and blankets below. */
export const openWardrobe = (): FigureDrawing =>
  createSmallFigure(
    480,
    440,
    () =>
      drawInkOutlinedShape(rectPath(-130, -430, 260, 424), '#3A2620', 5) +
      fillPath(rectPath(-122, -396, 244, 8), woodHighlight) +
      [
        ['#8E2F26', goldColor],
        ['#3C5F86', cream],
        ['#4E6B3C', goldColor],
        ['#D8C49A', '#8E2F26'],
        ['#2B1F22', goldColor],
      ]
        .map(([cloth, trim], i) => {
          // Five garments hang 46 apart, from -92 to 92. Their hems are 48 wide, so each overlaps
          // the one before it by 2 and the row looks closely packed.
          const x = -92 + i * 46;
          // The shoulders start at -384, just under the rail that ends at -388. The trim is drawn
          // over the cloth as two bands near the hem and one line down the front.
          return (
            drawInkOutlinedShape(`M${x - 15} -384H${x + 15}L${x + 24} -176H${x - 24}Z`, cloth!, 3.4) +
            fillPath(
              rectPath(x - 23, -198, 46, 9) +
                rectPath(x - 21, -216, 42, 5) +
                taperedStroke(x, -370, 1.57, 120, 5),
              trim!,
            )
          );
        })
        .join('') +
      ['#A33A2A', '#E3D0A2', '#3F5A42']
        .map((c, i) =>
          drawInkOutlinedShape(
            `M-112 ${-20 - i * 42}Q-124 ${-40 - i * 42} -112 ${-58 - i * 42}H112Q124 ${-40 - i * 42} 112 ${-20 - i * 42}Z`,
            c,
            3.4,
          ),
        )
        .join('') +
      [-1, 1]
        .map(
          (s) =>
            drawInkOutlinedShape(`M${s * 130} -430L${s * 232} -410V-2L${s * 130} -6Z`, '#6E4432', 5) +
            [-318, -110]
              .map(
                (y) =>
                  fillPath(
                    createArray(10, (i) => taperedStroke(s * 181, y, (i / 10) * 6.283, 42, 9)).join(''),
                    goldColor,
                  ) + drawCircle(s * 181, y, 9, goldHighlight),
              )
              .join(''),
        )
        .join(''),
  );

/** A kuker: a masked dancer with a coat of goat's hair and bells at his belt, who drives out the winter. */
export const kukerDancer = ({
  coat = '#E3D6B8',
  mask = '#8E2F26',
  step = 1,
}: { coat?: string; mask?: string; step?: 1 | -1 } = {}): FigureDrawing =>
  createSmallFigure(300, 480, (random) => {
    // Scatters strokes that point roughly downwards, up to a quarter radian to either side. They
    // start in the upper half of the given height and are 0.6 of it long. For the coat this means
    // starts between -310 and -215 and ends no lower than about -101, near its lower edge. Each
    // stroke takes three random values, for x, y and angle, so changing the count or their order
    // changes the whole coat.
    const hair = (x: number, y: number, w: number, h: number, count: number) =>
      fillPath(
        createArray(count, () =>
          taperedStroke(x + random() * w, y + random() * h * 0.5, 1.57 + (random() - 0.5) * 0.5, h * 0.6, 9),
        ).join(''),
        darkStrokeColor(coat, 0.34),
      );
    // A step of -1 mirrors the whole dancer, staff included, about the middle line. The hair goes
    // on straight after the coat, so that arms, belt, bells and mask stay clear of it. Bells with
    // an odd index end 8 higher than the others, at -128 instead of -120, and their clappers move
    // by the same amount.
    return `<g transform="scale(${step} 1)">${
      drawInkOutlinedShape(
        'M-46 -20L-40 -110H-6L-12 0H-62ZM30 -60L14 -120H50L70 -50L104 -40V-18H54Z',
        '#4A2C24',
      ) +
      drawInkOutlinedShape('M-80 -96Q-96 -250 -64 -330H64Q96 -250 84 -96Q0 -70 -80 -96Z', coat) +
      hair(-70, -310, 130, 190, 46) +
      drawInkOutlinedShape(
        'M60 -320Q130 -330 150 -400L128 -416Q110 -370 56 -356ZM-60 -320Q-110 -290 -126 -220L-100 -210Q-90 -250 -56 -270Z',
        coat,
        4,
      ) +
      strokePath('M142 -480V-300', woodColor, 9) +
      drawInkOutlinedShape('M-84 -190H86V-166H-84Z', '#8E2F26', 3.4) +
      [-64, -22, 22, 64]
        .map(
          (x, i) =>
            drawInkOutlinedShape(
              `M${x - 13} -168H${x + 13}L${x + 21} ${-120 - (i % 2) * 8}H${x - 21}Z`,
              goldColor,
              3.4,
            ) + fillPath(rectPath(x - 3, -122 - (i % 2) * 8, 6, 11), inkColor),
        )
        .join('') +
      drawInkOutlinedShape('M-46 -322Q-64 -420 0 -430Q64 -420 46 -322Q0 -290 -46 -322Z', mask) +
      drawInkOutlinedShape(
        'M-44 -410Q-90 -440 -84 -480Q-50 -466 -26 -426ZM44 -410Q90 -440 84 -480Q50 -466 26 -426Z',
        '#D8B98A',
        3.4,
      ) +
      drawCircle(-19, -378, 12, cream, `stroke="${inkColor}" stroke-width="3"`) +
      drawCircle(19, -378, 12, cream, `stroke="${inkColor}" stroke-width="3"`) +
      drawCircle(-18, -377, 4.4, inkColor) +
      drawCircle(20, -377, 4.4, inkColor) +
      fillPath('M-6 -366H6L0 -342Z', goldColor) +
      drawInkOutlinedShape('M-28 -332H28V-316H-28Z', cream, 3) +
      fillPath(createArray(5, (i) => rectPath(-19 + i * 9, -332, 2.6, 16)).join(''), inkColor)
    }</g>`;
  });
