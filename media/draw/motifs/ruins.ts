import {
  archPath,
  clipDrawing,
  fillPath,
  taperedStroke,
  strokePath,
  formatSvgNumber,
  cutHole,
  polygonPath,
  rectPath,
  createArray,
} from '../kit';
import {
  brickColor,
  cream,
  litWindowColor,
  inkColor,
  leafColor,
  leafHighlight,
  paleStoneColor,
  shadeColor,
  stoneColor,
  white,
} from './colors';
import { createFigure, combineFigures, type FigureDrawing } from './figure';
import { drawColumn, drawStonework, repeatInRow } from './parts';

/** Broken and whole columns on a low wall. */
export const ruinedColonnade = ({
  count = 5,
  height = 150,
  lintel = true,
  width = 320,
  wall = white,
}: {
  count?: number;
  height?: number;
  lintel?: boolean;
  width?: number;
  wall?: string;
} = {}): FigureDrawing =>
  createFigure(width, height + 50, (random) => {
    const gap = width / count;
    const xs = createArray(count, (i) => -width / 2 + gap * (i + 0.5));
    const whole = lintel ? Math.ceil(count * 0.6) : 0;
    const span = xs[Math.max(0, whole - 1)]! + gap * 0.45 + width / 2;
    return (
      xs
        .map((x, i) =>
          drawColumn(x, -16, 22, i < whole ? height : height * (0.34 + random() * 0.5), {
            stone: wall,
            broken: i >= whole,
          }),
        )
        .join('') +
      (whole > 1
        ? fillPath(rectPath(-width / 2 + gap * 0.1, -height - 46, span, 20), wall) +
          fillPath(rectPath(-width / 2 + gap * 0.1, -height - 29, span, 3), inkColor) +
          fillPath(
            repeatInRow(whole * 3, -width / 2 + gap * 0.1, -width / 2 + span, (x) =>
              rectPath(x - 2, -height - 42, 4, 10),
            ),
            shadeColor(wall),
          )
        : '') +
      fillPath(rectPath(-width / 2 - 6, -16, width + 12, 16), paleStoneColor) +
      drawStonework(-width / 2, -16, width, 16, shadeColor(paleStoneColor, 0.4), random, {
        step: 7,
        stone: 22,
        most: 0.8,
      })
    );
  });

/** The Roman theatre of Plovdiv: marble seats in a half circle in front of a two-storey stage. */
export const romanTheatre = (): FigureDrawing =>
  createFigure(460, 250, () => {
    const seats = createArray(9, (i) => {
      const r = 218 - i * 17;
      return `<path d="M${formatSvgNumber(-r)} ${formatSvgNumber(-20 - i * 2)}A${formatSvgNumber(r)} ${formatSvgNumber(r * 0.34)} 0 0 0 ${formatSvgNumber(r)} ${formatSvgNumber(-20 - i * 2)}L${formatSvgNumber(r - 12)} ${formatSvgNumber(-21 - i * 2)}A${formatSvgNumber(r - 12)} ${formatSvgNumber((r - 12) * 0.34)} 0 0 1 ${formatSvgNumber(-r + 12)} ${formatSvgNumber(-21 - i * 2)}Z" fill="${i % 2 ? white : shadeColor(white, 0.28)}"/>`;
    }).join('');
    const order = (foot: number, height: number, count: number, half: number) =>
      createArray(count, (i) =>
        drawColumn(-half + (2 * half * (i + 0.5)) / count, foot, 12, height, { stone: white }),
      ).join('') +
      fillPath(rectPath(-half - 6, foot - height - 17, 2 * half + 12, 11), white) +
      fillPath(rectPath(-half - 6, foot - height - 8, 2 * half + 12, 3), inkColor);
    return (
      fillPath(rectPath(-164, -132, 328, 76), shadeColor(paleStoneColor, 0.3)) +
      fillPath(
        repeatInRow(3, -120, 120, (x) => archPath(x, -58, 28, 52)),
        inkColor,
      ) +
      order(-58, 62, 12, 168) +
      order(-136, 52, 6, 84) +
      fillPath(
        polygonPath([
          [-96, -204],
          [0, -240],
          [96, -204],
        ]),
        white,
      ) +
      fillPath(
        polygonPath([
          [-62, -208],
          [0, -230],
          [62, -208],
        ]),
        shadeColor(white, 0.5),
      ) +
      `<path d="M-222 -56Q-226 -6 0 18Q226 -6 222 -56L150 -58H-150Z" fill="${shadeColor(white, 0.4)}"/>` +
      seats +
      `<ellipse cx="0" cy="-50" rx="70" ry="13" fill="${stoneColor}"/>`
    );
  });

/** The round end of the Roman stadium in Plovdiv: rows of marble seats above a tunnel. */
export const romanStadium = (): FigureDrawing =>
  createFigure(420, 210, (random) => {
    const rowCount = 10;
    const edge = (i: number) => 196 - i * 13;
    const top = (i: number) => -112 + i * 9.4;
    const half = (r: number, y: number) =>
      `M${formatSvgNumber(-r)} ${formatSvgNumber(y)}A${formatSvgNumber(r)} ${formatSvgNumber(r * 0.44)} 0 0 1 ${formatSvgNumber(r)} ${formatSvgNumber(y)}`;
    const rowsOfSeats = createArray(rowCount, (i) => {
      const [r, y] = [edge(i), top(i)];
      return (
        fillPath(`${half(r, y)}V0H${formatSvgNumber(-r)}Z`, i % 2 ? paleStoneColor : white) +
        strokePath(half(r - 1, y + 7), shadeColor(paleStoneColor, 0.6), 2.6)
      );
    }).join('');
    const stairs = createArray(5, (i) => {
      const angle = -Math.PI * (0.2 + i * 0.15);
      const [out, inside] = [edge(0), edge(rowCount - 1)].map((r, k) => [
        Math.cos(angle) * r,
        top(k ? rowCount - 1 : 0) + Math.sin(angle) * r * 0.44,
      ]);
      return strokePath(
        `M${formatSvgNumber(out![0]!)} ${formatSvgNumber(out![1]!)}L${formatSvgNumber(inside![0]!)} ${formatSvgNumber(inside![1]!)}`,
        shadeColor(white, 0.3),
        7,
      );
    }).join('');
    const inner = edge(rowCount);
    const wall = (side: 1 | -1) => {
      const steps = createArray(
        rowCount,
        (i) =>
          `L${formatSvgNumber(side * edge(i))} ${formatSvgNumber(top(i))}H${formatSvgNumber(side * edge(i + 1))}`,
      ).join('');
      const face = `M${formatSvgNumber(side * edge(0))} 0${steps}V0Z`;
      return (
        fillPath(face, stoneColor, `stroke="${inkColor}" stroke-width="3"`) +
        clipDrawing(
          face,
          drawStonework(side > 0 ? 60 : -200, -116, 140, 116, shadeColor(stoneColor, 0.4), random, {
            step: 12,
            stone: 20,
          }),
        )
      );
    };
    return (
      rowsOfSeats +
      stairs +
      fillPath(`${half(inner, -18)}V8H${formatSvgNumber(-inner)}Z`, '#D9B47A') +
      fillPath(archPath(0, -34, 40, 42), stoneColor) +
      fillPath(archPath(0, -34, 27, 34), inkColor) +
      fillPath(
        createArray(10, () => taperedStroke(-50 + random() * 76, -24 + random() * 26, 0, 24, 2)).join(''),
        cream,
      ) +
      wall(-1) +
      wall(1)
    );
  });

/** Ruined Roman baths with high arches of brick. */
export const romanBaths = (): FigureDrawing =>
  createFigure(360, 230, (random) => {
    const mass = polygonPath([
      [-174, 0],
      [-174, -118],
      [-150, -150],
      [-118, -140],
      [-96, -206],
      [-52, -222],
      [-20, -196],
      [16, -206],
      [44, -160],
      [84, -172],
      [122, -148],
      [140, -92],
      [174, -84],
      [174, 0],
    ]);
    return cutHole(
      archPath(-60, 6, 80, 144),
      fillPath(mass, brickColor) +
        clipDrawing(
          mass,
          createArray(13, (i) =>
            fillPath(rectPath(-180, -210 + i * 17, 360, 6), i % 2 ? stoneColor : '#D98A60'),
          ).join('') +
            fillPath(
              polygonPath([
                [120, 0],
                [124, -160],
                [180, -84],
                [180, 0],
              ]),
              '#6E2F28',
            ),
        ) +
        fillPath(archPath(-60, 0, 98, 150), stoneColor) +
        fillPath(archPath(52, 0, 70, 112), stoneColor) +
        fillPath(archPath(52, 0, 54, 100), inkColor) +
        fillPath(archPath(-142, 0, 32, 70) + archPath(142, 0, 28, 56), inkColor) +
        drawStonework(-170, -100, 320, 90, '#E9B98A', random, { step: 17, stone: 14, most: 0.3 }),
    );
  });

/** A single ruined arch over a road, all that is left of a Roman gate. */
export const ruinedGate = ({ wall = stoneColor }: { wall?: string } = {}): FigureDrawing =>
  createFigure(280, 200, (random) => {
    const mass =
      'M-134 0L-128 -76L-104 -92L-92 -150L-54 -178L-8 -168L30 -184L70 -160L84 -104L112 -88L134 -46V0Z';
    return cutHole(
      archPath(-8, 6, 78, 122),
      fillPath(mass, wall) +
        clipDrawing(
          mass,
          createArray(7, (i) => fillPath(rectPath(-140, -160 + i * 24, 280, 6), brickColor)).join('') +
            drawStonework(-130, -180, 240, 180, shadeColor(wall, 0.4), random, { stone: 15 }) +
            fillPath(
              polygonPath([
                [62, 0],
                [60, -190],
                [140, -100],
                [140, 0],
              ]),
              shadeColor(wall, 0.5),
            ),
        ) +
        fillPath(archPath(-8, 0, 96, 128), brickColor),
    );
  });

/** The low walls of an excavated town on both sides of a paved street. */
export const excavatedTown = ({
  columns = 4,
  apse = false,
}: { columns?: number; apse?: boolean } = {}): FigureDrawing =>
  createFigure(440, 160, (random) => {
    const low = (x: number, y: number, w: number, h: number) =>
      fillPath(rectPath(x, y - h, w, h), paleStoneColor) +
      fillPath(rectPath(x, y - h, w, 5), white) +
      drawStonework(x, y - h + 4, w, h - 4, shadeColor(paleStoneColor, 0.4), random, {
        step: 8,
        stone: 14,
        most: 0.7,
      });
    return (
      (apse
        ? fillPath(
            'M-70 -52Q-70 -112 0 -116Q70 -112 70 -52H52Q50 -94 0 -96Q-50 -94 -52 -52Z',
            paleStoneColor,
          ) +
          fillPath('M-70 -52Q-70 -112 0 -116Q70 -112 70 -52L62 -54Q60 -104 0 -108Q-60 -104 -62 -54Z', white)
        : '') +
      low(-206, -44, 126, 18) +
      low(84, -44, 122, 18) +
      low(-214, -14, 60, 24) +
      low(-120, -14, 62, 24) +
      low(40, -14, 176, 24) +
      createArray(columns, (i) =>
        drawColumn(-186 + (372 * (i + 0.5)) / columns, -40, 15, 40 + random() * 70, {
          stone: white,
          broken: i % 3 !== 1,
        }),
      ).join('') +
      fillPath('M-46 0L-18 -50H18L34 0Z', shadeColor(white, 0.22)) +
      fillPath(
        createArray(9, (i) =>
          taperedStroke(-30 + (i % 3) * 20, -8 - Math.floor(i / 3) * 15, 0, 16, 1.6),
        ).join(''),
        shadeColor(paleStoneColor, 0.7),
      )
    );
  });

/** A Thracian burial mound with a stone passage into the tomb. */
export const thracianMound = ({ knight = false }: { knight?: boolean } = {}): FigureDrawing =>
  createFigure(430, 190, (random) => {
    const mound = 'M-214 0Q-150 -150 0 -176Q150 -150 214 0Z';
    return (
      fillPath(mound, leafColor) +
      clipDrawing(
        mound,
        fillPath(
          createArray(90, () =>
            taperedStroke(
              -190 + random() * 380,
              -160 + random() * 150,
              1.57 + (random() - 0.5) * 1.4,
              12 + random() * 18,
              2.2,
            ),
          ).join(''),
          leafHighlight,
        ),
      ) +
      fillPath(
        polygonPath([
          [-86, 0],
          [-62, -96],
          [62, -96],
          [86, 0],
        ]),
        paleStoneColor,
      ) +
      drawStonework(-66, -92, 130, 90, shadeColor(paleStoneColor, 0.4), random, {
        step: 13,
        stone: 22,
        most: 0.8,
      }) +
      fillPath(
        polygonPath([
          [-48, 0],
          [-36, -78],
          [36, -78],
          [48, 0],
        ]),
        white,
      ) +
      fillPath(
        polygonPath([
          [-32, 0],
          [-24, -66],
          [24, -66],
          [32, 0],
        ]),
        inkColor,
      ) +
      fillPath(
        polygonPath([
          [-12, 0],
          [-9, -34],
          [9, -34],
          [12, 0],
        ]),
        litWindowColor,
      ) +
      (knight
        ? fillPath(rectPath(-72, -112, 144, 18), white) + fillPath(rectPath(-72, -97, 144, 3), inkColor)
        : '')
    );
  });

/** A prehistoric tomb of large stone slabs. */
export const dolmen = (): FigureDrawing =>
  createFigure(360, 150, (random) => {
    const slab = (d: string, dark: string) =>
      fillPath(d, '#9A8A74') + fillPath(dark, shadeColor('#9A8A74', 0.55));
    return (
      slab(
        'M-176 0L-168 -62Q-150 -88 -122 -78L-104 -8L-106 0Z',
        'M-126 0L-134 -80L-122 -78L-104 -8L-106 0Z',
      ) +
      slab('M62 0L70 -74Q92 -104 126 -90Q152 -70 160 0Z', 'M122 0L116 -93L126 -90Q152 -70 160 0Z') +
      slab(
        'M-74 0L-70 -70H-40L-36 0ZM18 0L24 -66H52L56 0Z',
        'M-48 0L-50 -70H-40L-36 0ZM44 0L42 -66H52L56 0Z',
      ) +
      slab(
        'M-98 -68Q-80 -104 -8 -108Q62 -106 78 -72L70 -58Q-10 -66 -92 -56Z',
        'M-98 -68L-92 -56Q-10 -66 70 -58L78 -72Q-10 -80 -98 -68Z',
      ) +
      fillPath(
        createArray(30, () =>
          taperedStroke(
            -150 + random() * 300,
            -90 + random() * 84,
            1.4 + random() * 0.5,
            8 + random() * 14,
            1.6,
          ),
        ).join(''),
        '#D9C6A0',
      )
    );
  });

/** The gate of old Plovdiv: an arch in a wall with a house built on top of it. */
export const plovdivGate = (behind?: string): FigureDrawing =>
  combineFigures([
    createFigure(
      300,
      220,
      (random) =>
        (behind ? fillPath(archPath(0, 0, 108, 130), behind) : '') +
        cutHole(
          archPath(0, 6, 104, 128),
          fillPath(rectPath(-146, -150, 292, 150), stoneColor) +
            drawStonework(-146, -150, 292, 150, '#7E6149', random, { step: 12, stone: 18, most: 0.6 }) +
            createArray(5, (i) => fillPath(rectPath(-146, -136 + i * 28, 292, 5), brickColor)).join('') +
            fillPath(archPath(0, 0, 124, 134), cream) +
            fillPath(
              'M-146 -150L-130 -196L-84 -206L-60 -172L40 -178L70 -212L128 -200L146 -150Z',
              shadeColor(stoneColor, 0.35),
            ),
        ),
    ),
    0,
  ]);

/** A small Roman theatre, seen from its upper row: stone seats, the orchestra and the remains of the stage wall. */
export const romanOdeon = (): FigureDrawing =>
  createFigure(430, 190, (random) => {
    const rowCount = 7;
    const row = (i: number) => {
      const [radius, y] = [205 - i * 19, -86 - i * 6];
      const point = (angle: number) =>
        `${formatSvgNumber(Math.cos(angle) * radius)} ${formatSvgNumber(y + Math.sin(angle) * radius * 0.42)}`;
      return {
        arc: `M${formatSvgNumber(-radius)} ${y}A${radius} ${formatSvgNumber(radius * 0.42)} 0 0 0 ${radius} ${y}`,
        point,
      };
    };
    const seats = createArray(
      rowCount,
      (i) =>
        fillPath(`${row(i).arc}Z`, white, `stroke="${inkColor}" stroke-width="2.4"`) +
        `<g transform="translate(0 -4)">${strokePath(row(i).arc, shadeColor(paleStoneColor, 0.25), 5)}</g>`,
    ).join('');
    const stairs = [0.22, 0.5, 0.78]
      .map((turn) => {
        const angle = turn * Math.PI;
        return strokePath(
          `M${row(0).point(angle)}L${row(rowCount).point(angle)}`,
          shadeColor(paleStoneColor, 0.5),
          10,
        );
      })
      .join('');
    const stageWall = 'M-150 -122V-158L-128 -176H-60L-44 -164H4L22 -186H92L110 -160L150 -152V-122Z';
    return (
      seats +
      stairs +
      fillPath(`${row(rowCount).arc}Z`, '#D9B47A', `stroke="${inkColor}" stroke-width="2.4"`) +
      fillPath(stageWall, paleStoneColor, `stroke="${inkColor}" stroke-width="2.6"`) +
      clipDrawing(
        stageWall,
        drawStonework(-150, -186, 300, 64, shadeColor(paleStoneColor, 0.4), random, { step: 10, stone: 24 }),
      ) +
      fillPath(
        repeatInRow(3, -120, 120, (x) => archPath(x, -122, 24, 34)),
        inkColor,
      )
    );
  });
