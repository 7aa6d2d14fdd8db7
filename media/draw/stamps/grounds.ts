import {
  placeDrawing,
  drawCircle,
  clipDrawing,
  circlePath,
  fillPath,
  taperedStroke,
  formatSvgNumber,
  polygonPath,
  type Random,
  rayStrokes,
  rectPath,
  scatterStrokes,
  outlineDrawing,
  createArray,
} from '../kit';
import { convertToStampColors } from '../motifs/colors';
import { drawFir } from '../motifs/nature';
import { leafyTree } from '../motifs/plants';

/** Stamps are drawn in these two colors. Afterwards only the ink is kept, as alpha. */
export const STAMP_INK = '#FFFFFF';

export const STAMP_PAPER = '#000000';

/** What surrounds the figure on a stamp. */
export type StampSurroundings =
  | 'peaks'
  | 'hills'
  | 'sea'
  | 'rock'
  | 'cave'
  | 'field'
  | 'street'
  | 'rays'
  | 'woods'
  /** Like `drawTreeBelt` with oaks, because no firs grow near the sea and the Danube. */
  | 'oaks'
  | 'night'
  | 'water'
  /** For light things: rays, or still water, on a dark ground. */
  | 'blaze'
  | 'lagoon'
  /** A mountain that fills the lower half. */
  | 'summit';

const drawSkyLines = (random: Random, top: number, foot: number, step = 7) =>
  fillPath(
    createArray((foot - top) / step, (i) =>
      taperedStroke(-190 + random() * 200, top + i * step, 0, 70 + random() * 190, 2),
    ).join(''),
    STAMP_INK,
  );

/** Draws what is behind and in front of a stamp's figure. `foot` is the y on which the figure stands, `room` its largest size. */
export function drawStampSurroundings(
  kind: StampSurroundings,
  random: Random,
): { back: string; front: string; foot: number; room: readonly [number, number] } {
  const sun = (x: number, y: number, r = 33) =>
    drawCircle(x, y, r + 8, STAMP_PAPER) + drawCircle(x, y, r, STAMP_INK);
  const grass = (top: number) =>
    fillPath(`M-220 ${top}Q0 ${top - 12} 220 ${top}V220H-220Z`, STAMP_INK) +
    fillPath(
      createArray(30, () =>
        taperedStroke(
          (random() - 0.5) * 360,
          top + 12 + random() * 60,
          (random() - 0.5) * 0.3,
          16 + random() * 26,
          2.3,
        ),
      ).join(''),
      STAMP_PAPER,
    );
  const peak = (x: number, y: number, w: number, h: number) => {
    const outline = [
      [x - w, y],
      [x - w * 0.5, y - h * 0.44],
      [x - w * 0.2, y - h * 0.72],
      [x, y - h],
      [x + w * 0.22, y - h * 0.7],
      [x + w * 0.46, y - h * 0.56],
      [x + w, y],
    ] as const;
    const cuts =
      createArray(12, (i) =>
        taperedStroke(
          x - 4 - (i / 12) * w * 0.7,
          y - h * 0.92 + (i / 12) * h * 0.78,
          1.75 + (i / 12) * 0.25,
          h * 0.16 + random() * h * 0.18,
          3.4,
        ),
      ).join('') +
      createArray(6, (i) =>
        taperedStroke(x + w * (0.18 + i * 0.1), y - h * (0.62 - i * 0.08), 1.1, h * 0.14, 2.2),
      ).join('');
    return (
      outlineDrawing(fillPath(polygonPath(outline), STAMP_INK), STAMP_PAPER, STAMP_INK, 11, 0) +
      clipDrawing(polygonPath(outline), fillPath(cuts, STAMP_PAPER))
    );
  };
  const low = 108;
  switch (kind) {
    case 'peaks':
      return {
        back:
          fillPath(rayStrokes(-96, -92, 44, 330, 36, 3, random), STAMP_INK) +
          sun(-96, -92) +
          peak(96, 130, 170, 260) +
          peak(-150, 130, 110, 130),
        front: grass(low + 6),
        foot: low + 8,
        room: [330, 232],
      };
    case 'hills':
      return {
        back:
          fillPath(rayStrokes(92, -98, 42, 320, 34, 3, random), STAMP_INK) +
          sun(92, -98, 30) +
          outlineDrawing(
            fillPath('M-220 60Q-150 -16 -70 36T90 20T220 50V140H-220Z', STAMP_INK),
            STAMP_PAPER,
            STAMP_INK,
            9,
            0,
          ) +
          fillPath(
            createArray(26, () =>
              taperedStroke(-180 + random() * 340, 50 + random() * 50, (random() - 0.5) * 0.5, 30, 2.6),
            ).join(''),
            STAMP_PAPER,
          ),
        front: grass(low + 2),
        foot: low + 4,
        room: [320, 246],
      };
    case 'sea':
      return {
        back:
          drawSkyLines(random, -170, 10) +
          sun(-104, -56, 32) +
          fillPath(rectPath(-220, 34, 440, 200), STAMP_INK) +
          fillPath(
            createArray(60, () =>
              taperedStroke(-200 + random() * 360, 42 + random() * 130, 0, 24 + random() * 40, 2.6, 3),
            ).join(''),
            STAMP_PAPER,
          ),
        front: '',
        foot: 96,
        room: [310, 236],
      };
    case 'water':
      return {
        back:
          drawSkyLines(random, -176, -30) +
          sun(104, -92, 28) +
          fillPath(rectPath(-220, 66, 440, 160), STAMP_INK) +
          fillPath(
            createArray(70, () =>
              taperedStroke(-200 + random() * 360, 74 + random() * 100, 0, 26 + random() * 44, 2.8, 3),
            ).join(''),
            STAMP_PAPER,
          ),
        front: fillPath(
          createArray(12, () => taperedStroke(-190 + random() * 330, 104 + random() * 20, 0, 50, 5, 4)).join(
            '',
          ),
          STAMP_PAPER,
        ),
        foot: 104,
        room: [330, 236],
      };
    case 'rock': {
      const rock = [
        [-150, 220],
        [-128, 120],
        [-120, 58],
        [-86, 28],
        [-10, 20],
        [80, 24],
        [124, 40],
        [136, 110],
        [170, 220],
      ] as const;
      return {
        back:
          drawSkyLines(random, -176, 60) +
          sun(-112, -92, 30) +
          outlineDrawing(
            fillPath('M-220 150Q-150 96 -90 136T60 220H-220ZM220 140Q150 110 110 160V220H220Z', STAMP_INK),
            STAMP_PAPER,
            STAMP_INK,
            9,
            0,
          ) +
          outlineDrawing(fillPath(polygonPath(rock), STAMP_INK), STAMP_PAPER, STAMP_INK, 11, 0) +
          clipDrawing(
            polygonPath(rock),
            fillPath(
              createArray(60, () =>
                taperedStroke(
                  -130 + random() * 280,
                  34 + random() * 130,
                  1.35 + random() * 0.5,
                  20 + random() * 42,
                  2 + random() * 3,
                  (random() - 0.5) * 10,
                ),
              ).join(''),
              STAMP_PAPER,
            ),
          ),
        front: '',
        foot: 34,
        room: [270, 190],
      };
    }
    case 'field':
      return {
        back: fillPath(rayStrokes(0, -70, 60, 330, 44, 3, random), STAMP_INK) + sun(0, -70, 46),
        front:
          fillPath('M-220 92H220V220H-220Z', STAMP_PAPER) +
          fillPath(
            rectPath(-220, 92, 440, 5) +
              createArray(17, (i) =>
                taperedStroke((i - 8) * 12, 98, Math.atan2(120, (i - 8) * 34), 150, 7),
              ).join(''),
            STAMP_INK,
          ),
        foot: 94,
        room: [310, 236],
      };
    case 'street':
      return {
        back:
          drawSkyLines(random, -178, -40) +
          [-150, 150]
            .map((x) =>
              outlineDrawing(
                fillPath(
                  polygonPath([
                    [x - 52, 120],
                    [x - 52, -18],
                    [x, -52],
                    [x + 52, -18],
                    [x + 52, 120],
                  ]),
                  STAMP_INK,
                ) +
                  fillPath(
                    createArray(
                      2,
                      (i) => rectPath(x - 26 + i * 34, 2, 17, 26) + rectPath(x - 26 + i * 34, 52, 17, 26),
                    ).join(''),
                    STAMP_PAPER,
                  ),
                STAMP_PAPER,
                STAMP_INK,
                8,
                0,
              ),
            )
            .join(''),
        front:
          fillPath('M-220 110H220V220H-220Z', STAMP_INK) +
          fillPath(
            createArray(4, (row) =>
              createArray(11 - row, (i) => {
                const w = 26 + row * 9;
                return rectPath((i - (11 - row) / 2) * w + (row % 2) * 8, 118 + row * 15, w * 0.8, 10);
              }).join(''),
            ).join(''),
            STAMP_PAPER,
          ),
        foot: 112,
        room: [300, 262],
      };
    case 'oaks':
      return {
        back:
          drawSkyLines(random, -178, -20) +
          createArray(7, (i) =>
            outlineDrawing(
              placeDrawing(
                -186 + i * 62,
                112,
                1,
                convertToStampColors(
                  leafyTree({ height: 150 + (i % 3) * 34, width: 104 }).draw(random),
                  STAMP_INK,
                  STAMP_PAPER,
                ),
              ),
              STAMP_PAPER,
              STAMP_INK,
              6,
              0,
            ),
          ).join(''),
        front: grass(low + 2),
        foot: low + 4,
        room: [270, 230],
      };
    case 'woods':
      return {
        back:
          drawSkyLines(random, -178, -20) +
          createArray(11, (i) =>
            outlineDrawing(
              placeDrawing(
                -180 + i * 36,
                108 - Math.abs(i - 5) * -2,
                1,
                drawFir(118 + (i % 3) * 30, STAMP_INK, STAMP_PAPER, random),
              ),
              STAMP_PAPER,
              STAMP_INK,
              5,
              0,
            ),
          ).join(''),
        front: grass(low + 2),
        foot: low + 4,
        room: [270, 230],
      };
    case 'night':
      return {
        back:
          fillPath(circlePath(0, 0, 200), STAMP_INK) +
          drawCircle(100, -104, 30, STAMP_PAPER) +
          drawCircle(112, -110, 26, STAMP_INK) +
          fillPath(
            createArray(30, () => {
              const x = -170 + random() * 340;
              const y = -170 + random() * 190;
              const r = 2 + random() * 4;
              return (
                polygonPath([
                  [x, y - r * 1.6],
                  [x + r * 0.5, y],
                  [x, y + r * 1.6],
                  [x - r * 0.5, y],
                ]) +
                polygonPath([
                  [x - r * 1.6, y],
                  [x, y - r * 0.5],
                  [x + r * 1.6, y],
                  [x, y + r * 0.5],
                ])
              );
            }).join(''),
            STAMP_PAPER,
          ),
        front:
          fillPath('M-220 112Q0 92 220 112V220H-220Z', STAMP_PAPER) +
          fillPath(
            createArray(40, () =>
              taperedStroke(-190 + random() * 350, 118 + random() * 60, 0, 30 + random() * 30, 2.6),
            ).join(''),
            STAMP_INK,
          ),
        foot: 108,
        room: [310, 236],
      };
    case 'rays':
      return {
        back: fillPath(rayStrokes(0, 0, 60, 260, 64, 5, random), STAMP_INK),
        front: '',
        foot: 128,
        room: [264, 258],
      };
    case 'summit':
      return {
        back: fillPath(rayStrokes(0, -60, 70, 320, 60, 4.5, random), STAMP_INK),
        front: '',
        foot: 156,
        room: [430, 262],
      };
    case 'blaze':
      return {
        back:
          fillPath(circlePath(0, 0, 200), STAMP_INK) +
          fillPath(rayStrokes(0, 0, 74, 196, 56, 5, random), STAMP_PAPER),
        front: '',
        foot: 122,
        room: [256, 248],
      };
    case 'lagoon':
      return {
        back:
          fillPath(circlePath(0, 0, 200), STAMP_INK) +
          drawCircle(96, -96, 32, STAMP_PAPER) +
          fillPath(
            scatterStrokes(34, [-190, -170, 120, 50], [-0.03, 0.03], [50, 130], 2.4, random),
            STAMP_PAPER,
          ) +
          fillPath(rectPath(-220, 72, 440, 160), STAMP_PAPER),
        front: fillPath(
          scatterStrokes(60, [-190, 84, 170, 180], [-0.03, 0.03], [26, 60], 2.8, random),
          STAMP_INK,
        ),
        foot: 104,
        room: [300, 236],
      };
    case 'cave':
      return drawCaveGround(random);
  }
}

/** A dark cave with stalactites and stalagmites, and a bright entrance. */
function drawCaveGround(random: Random) {
  const glow = createArray(56, (i) => {
    const a = (i / 56) * 2 * Math.PI;
    return taperedStroke(
      Math.cos(a) * 92,
      20 + Math.sin(a) * 100,
      a,
      34 + random() * (i % 2 ? 70 : 34),
      3 + random() * 2.4,
    );
  }).join('');
  const tooth = (x: number, y: number, w: number, long: number, up: 1 | -1) => {
    const lit = x < 0 ? 1 : -1;
    return (
      outlineDrawing(
        fillPath(
          `M${formatSvgNumber(x - w / 2)} ${formatSvgNumber(y)}Q${formatSvgNumber(x - w * 0.2)} ${formatSvgNumber(y + up * long * 0.4)} ${formatSvgNumber(x - 1.5)} ${formatSvgNumber(y + up * long)}H${formatSvgNumber(x + 1.5)}Q${formatSvgNumber(x + w * 0.2)} ${formatSvgNumber(y + up * long * 0.4)} ${formatSvgNumber(x + w / 2)} ${formatSvgNumber(y)}Z`,
          STAMP_INK,
        ),
        STAMP_PAPER,
        STAMP_INK,
        7,
        0,
      ) +
      fillPath(
        taperedStroke(x + lit * w * 0.2, y + up * 10, up * (Math.PI / 2 + lit * 0.1), long * 0.7, 2.6),
        STAMP_PAPER,
      )
    );
  };
  const hanging = [-156, -122, -90, -58, -28, 4, 34, 64, 94, 126, 156]
    .map((x, i) =>
      tooth(
        x,
        -Math.sqrt(Math.max(0, 36100 - x * x)) - 4,
        26 + (i % 3) * 7,
        56 + random() * 60 + (Math.abs(x) > 80 ? 40 : 0),
        1,
      ),
    )
    .join('');
  const standing = (
    [
      [-144, 44, 120],
      [-108, 30, 74],
      [146, 44, 126],
      [110, 30, 80],
    ] as const
  )
    .map(([x, w, long]) => tooth(x, 130, w, long, -1))
    .join('');
  return {
    back:
      fillPath(circlePath(0, 0, 200), STAMP_INK) +
      fillPath(glow, STAMP_PAPER) +
      fillPath('M-92 122L-98 50L-78 -30L-34 -84L10 -92L56 -70L88 -14L96 60L90 122Z', STAMP_PAPER) +
      hanging +
      standing,
    front:
      fillPath('M-220 112Q0 98 220 112V220H-220Z', STAMP_INK) +
      fillPath(
        createArray(34, () =>
          taperedStroke(-120 + random() * 210, 118 + random() * 50, 0, 26 + random() * 34, 2.8),
        ).join(''),
        STAMP_PAPER,
      ),
    foot: 112,
    room: [170, 176] as const,
  };
}
