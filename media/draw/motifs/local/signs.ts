/*
 * Builds scenery figures as SVG fragments joined into one string, with each exported function
 * handing `createFigure` a width, a height and a callback that does the drawing. The paths put the
 * ground at y 0 and rise into negative y, with x 0 near the middle. Fragments paint in the order
 * they are joined, so a later term covers an earlier one and moving a term changes what is in
 * front. Callbacks that scatter marks take the next values from the `random` they receive, so an
 * extra call shifts the values that follow it.
 */
import {
  placeDrawing,
  drawCircle,
  clipDrawing,
  circlePath,
  fillPath,
  fitFontSize,
  taperedStroke,
  strokePath,
  rectPath,
  createArray,
  drawText,
} from '../../kit';
import { drawBust } from '../../people/person';
import { localPeople } from '../../people/localPeople';
import {
  brickColor,
  darkStrokeColor,
  litWindowColor,
  inkColor,
  ironColor,
  ironHighlight,
  lightStrokeColor,
  paleStoneColor,
  shadeColor,
  white,
  woodColor,
} from '../colors';
import { createFigure, type FigureDrawing } from '../figure';
import { drawInkOutlinedShape } from '../parts';

/** A prehistoric elephant with four tusks. */
export const mastodon = (): FigureDrawing =>
  createFigure(430, 290, (random) => {
    // The near legs and the body use this tone as it is, while the far legs, the ear and the hairs
    // derive theirs from it, so one change recolours the animal together.
    const coat = '#7A5A46';
    // `x` is roughly the middle of the leg, which hangs from y -120. The sole is a curve pulled
    // towards y 4 from ends at -8, so it reaches only halfway, to y -2.
    const leg = (x: number, far = false) =>
      fillPath(
        `M${x - 22} -120L${x - 20} -8Q${x} 4 ${x + 22} -8L${x + 24} -120Z`,
        far ? darkStrokeColor(coat, 0.5) : coat,
        `stroke="${inkColor}" stroke-width="4"`,
      );
    // The far legs come before the body so that it covers their tops, and the near legs come after
    // it to stand in front. The 46 hairs go last, starting between x -160 and 40, with angles from
    // 1.4 to 1.8, which is close to straight down.
    return (
      leg(-70, true) +
      leg(70, true) +
      drawInkOutlinedShape(
        'M-176 -70Q-196 -170 -140 -214Q-60 -250 20 -226Q50 -276 104 -272Q160 -262 168 -206Q174 -150 176 -100Q178 -40 200 -22Q190 -2 172 -14Q146 -40 146 -100Q140 -136 118 -140Q96 -120 72 -118L64 -92H-120L-130 -110Z',
        coat,
        5,
      ) +
      leg(-122) +
      leg(34) +
      drawInkOutlinedShape(
        'M20 -220Q60 -236 78 -196Q80 -150 48 -140Q16 -150 20 -220Z',
        darkStrokeColor(coat, 0.3),
        4,
      ) +
      drawInkOutlinedShape('M138 -140Q190 -130 248 -150Q200 -108 140 -118Z', white, 4) +
      drawInkOutlinedShape('M130 -116Q170 -96 214 -104Q172 -78 128 -98Z', white, 4) +
      drawCircle(128, -196, 5, white) +
      drawCircle(129, -196, 2.6, inkColor) +
      strokePath('M-178 -120Q-204 -90 -196 -50', inkColor, 7) +
      fillPath(
        createArray(46, () =>
          taperedStroke(-160 + random() * 200, -214 + random() * 110, 1.4 + random() * 0.4, 24, 2.6),
        ).join(''),
        lightStrokeColor(coat, 0.3),
      )
    );
  });

/** A wall painting in Zemen: a smith who forges the nails of the cross. */
export const smithFresco = (): FigureDrawing =>
  createFigure(
    260,
    280,
    () =>
      drawInkOutlinedShape(rectPath(-126, -276, 252, 276), brickColor, 5) +
      fillPath(rectPath(-112, -262, 224, 248), '#2C4F7A') +
      fillPath('M-112 -14V-60Q0 -80 112 -60V-14Z', '#C98F52') +
      drawInkOutlinedShape('M18 -40H94L82 -66H100V-80H6V-66H30Z', ironColor, 4) +
      fillPath(rectPath(20, -88, 60, 7), litWindowColor) +
      fillPath(
        createArray(5, (i) => taperedStroke(50, -88, -2.7 + i * 0.55, 26, 3)).join(''),
        litWindowColor,
      ) +
      drawInkOutlinedShape('M-86 -26Q-94 -120 -62 -160H-14Q4 -120 -4 -26Z', '#8E2F26', 4) +
      drawInkOutlinedShape('M-60 -26L-52 -118H-18L-12 -26Z', '#7A5A46', 3) +
      drawInkOutlinedShape('M-18 -150L34 -190L44 -178L-4 -126Z', '#D9A070', 3) +
      drawInkOutlinedShape('M26 -206L38 -222L66 -200L54 -184Z', ironColor, 4) +
      strokePath('M30 -180L46 -204', woodColor, 8) +
      drawInkOutlinedShape('M-40 -128L28 -92L22 -82L-48 -112Z', '#D9A070', 3) +
      drawCircle(-38, -188, 25, '#D9A070', `stroke="${inkColor}" stroke-width="4"`) +
      fillPath(
        'M-64 -186Q-68 -220 -38 -220Q-8 -220 -12 -186Q-24 -204 -38 -204Q-54 -204 -64 -186ZM-58 -178Q-38 -150 -16 -178Q-22 -152 -38 -148Q-54 -152 -58 -178Z',
        inkColor,
      ) +
      fillPath(taperedStroke(-46, -190, 0, 8, 3) + taperedStroke(-32, -190, 0, 8, 3), inkColor) +
      [-78, -46, -14]
        .map((x) => placeDrawing(x + 130, -30, 1, fillPath('M-8 -14H8V-8H3L0 14L-3 -8H-8Z', ironHighlight)))
        .join(''),
  );

/** A nun with a pot of geraniums. */
export const nunWithFlowers = (): FigureDrawing =>
  createFigure(
    150,
    300,
    (random) =>
      drawInkOutlinedShape('M-66 0Q-64 -110 -50 -176Q0 -214 50 -176Q64 -110 66 0Z', '#2B2428', 5) +
      fillPath(
        taperedStroke(-40, -150, 1.7, 130, 4) +
          taperedStroke(-20, -90, 1.6, 76, 3.4) +
          taperedStroke(40, -140, 1.4, 120, 3.4),
        '#6A5C60',
      ) +
      placeDrawing(
        0,
        -214,
        0.3,
        clipDrawing('M-190 -320H190V250H-190Z', drawBust(localPeople.sister, random)),
      ) +
      fillPath('M-24 -100H24L17 -60H-17Z', '#B9683F', `stroke="${inkColor}" stroke-width="3"`) +
      fillPath(
        createArray(5, (i) => circlePath(-20 + i * 10, -108 - (i % 2) * 11, 9)).join(''),
        '#C4261E',
        `stroke="${inkColor}" stroke-width="2"`,
      ) +
      fillPath(circlePath(-24, -84, 8) + circlePath(24, -84, 8), '#E8BE94'),
  );

/** A stone that stood by a Roman road, with the name of the place. */
export const romanMilestone = (name: string): FigureDrawing =>
  createFigure(190, 260, (random) => {
    // The same outline serves as the drawn shape and as the clip, so the two must stay one value.
    // The top curve peaks at y -229, halfway between its ends at -196 and its control point at
    // -262.
    const form = 'M-72 0L-66 -196Q0 -262 66 -196L72 0Z';
    // The shadow reaches x 80 and y -240, past the edge of the stone, and relies on the clip to
    // trim it. The name is joined after the clipped part so that the 16 random marks stay beneath
    // the letters.
    return (
      drawInkOutlinedShape(form, paleStoneColor, 5) +
      clipDrawing(
        form,
        fillPath('M44 0L40 -240H80V0Z', shadeColor(paleStoneColor)) +
          fillPath(
            createArray(16, () =>
              taperedStroke(-60 + random() * 90, -20 - random() * 200, 0.1, 16, 2.4),
            ).join(''),
            shadeColor(paleStoneColor, 0.5),
          ),
      ) +
      drawText(-6, -128, name, { size: fitFontSize(name, 92, 46), color: inkColor, weight: 900 })
    );
  });

/** A column with the inscription of a khan and the name of the place. */
export const khanColumn = (name: string): FigureDrawing =>
  createFigure(190, 400, (random) => {
    // The shaft ends at y -24, two units below the top of the base at -26, so no gap shows between
    // them.
    const shaft = rectPath(-62, -340, 124, 316);
    // The inscription is a grid of 11 rows by 9 cells. About one cell in five gets width 0 and
    // paints nothing, which leaves gaps like those between words. The rows start at y -200, below
    // the name at -250.
    return (
      drawInkOutlinedShape(rectPath(-86, -26, 172, 26), paleStoneColor, 4) +
      drawInkOutlinedShape(shaft, white, 5) +
      clipDrawing(
        shaft,
        fillPath(rectPath(26, -340, 40, 316), shadeColor(white)) +
          fillPath(
            createArray(11, (row) =>
              createArray(9, (i) => rectPath(-54 + i * 9, -200 + row * 15, random() < 0.8 ? 5 : 0, 9)).join(
                '',
              ),
            ).join(''),
            shadeColor(white, 0.6),
          ),
      ) +
      drawInkOutlinedShape('M-66 -340L-92 -380H92L66 -340Z', paleStoneColor, 4) +
      drawText(-4, -250, name, { size: fitFontSize(name, 104, 40), color: inkColor, weight: 900 })
    );
  });
