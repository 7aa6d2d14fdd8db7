/*
 * Composes a street scene and a monastery yard as SVG strings around a subject that the caller
 * supplies. Long side walls are drawn flat and then bent into one shared perspective, while the
 * background, the subject and the traveller are placed directly in picture coordinates. Layers are
 * joined from back to front, so later ones cover earlier ones. They share one `random`, so
 * changing the order of calls changes the numbers that each part receives.
 */
import {
  randomOffset,
  fillPath,
  polygonPath,
  tintDrawing,
  warpDrawing,
  type Point,
  type Random,
} from '../kit';
import { tintWithLight, shadeColor } from '../motifs/colors';
import { monasteryWing } from '../motifs/churches';
import type { FigureDrawing, PlacedFigure } from '../motifs/figure';
import { revivalHouse, type HouseLook } from '../motifs/houses';
import { drawBackground, drawSkyAndSun, drawTreeBelt, type BackgroundKind } from './layers';
import { drawPaving } from './openLand';
import { travellerCorners, drawFigure, drawTraveller, type TravellerCorner, type Scene } from './scene';

/**
 * Points at this height land on the horizon whatever their depth; lower ones fall below it and
 * higher ones rise above it.
 */
const eyeHeight = 62;
const horizon = 600;

/** Projects a point of the street into the picture: x across, y up, z away from the viewer. */
const projectPoint = (x: number, y: number, z: number): Point => [
  600 + (640 * x) / z,
  horizon - (640 * (y - eyeHeight)) / z,
];

/** Draws a flat front along one side of the street. The upper floors lean out over it. */
function drawAlongStreet(
  part: FigureDrawing,
  side: 1 | -1,
  near: number,
  length: number,
  random: Random,
  lean: boolean,
  half = 178,
): string {
  const wall = part.draw(random);
  return warpDrawing(wall, (x, y) => {
    const up = -y;
    // Above 78 the front comes 20 units nearer to the middle of the street. Within the top 62
    // units it slopes back by 1.1 per unit: at the very top `out` is 20 - 68.2 = -48.2, so a front
    // at 178 ends at 226.2.
    const out = lean && up > 78 ? 20 + Math.max(0, up - part.height + 62) * -1.1 : 0;
    // Since `side` is 1 or -1, the depth comes down to `near + length / 2 - x`. The right edge of
    // the flat drawing is thus the near end on both sides, which mirrors fronts on the left. The
    // depth has to stay above zero, because `projectPoint` divides by it.
    return projectPoint(side * (half - out), up, near + length / 2 - side * x * side);
  });
}

export interface StreetLook {
  /** Colors of the houses from far to near: three on the left, two on the right. */
  walls?: readonly string[];
  behind?: BackgroundKind;
  near?: readonly PlacedFigure[];
  size?: number;
  look?: HouseLook;
  /** Where the traveller stands among things no taller than a person. */
  travellerCorner?: TravellerCorner;
}

/** An old street with the subject at its end. */
export const streetScene =
  ({
    walls = ['#EBD9AE', '#C9694A', '#DDAA52', '#F1DDAE', '#8E2F26'],
    behind = 'hills',
    near = [],
    size = 1,
    look = {},
    travellerCorner,
  }: StreetLook = {}): Scene =>
  ({ hour, random, subject }) => {
    // At depth 640 one street unit is one pixel and the ground lies at 600 + 62 = 662, which is
    // the y used for the subject below.
    const scale = (Math.min(300 / subject.width, 330 / subject.height) * size * 640) / 640;
    const rowOf = (
      side: 1 | -1,
      homes: readonly (readonly [
        near: number,
        length: number,
        floors: number,
        wall: string,
        shutters?: string,
      ])[],
    ) =>
      homes
        .map(([z, length, floors, wall, shutters]) => {
          const top = 76 + floors * 96 + 8;
          // Closes the end of a house that faces the viewer, from `x` outwards to 480. The upper
          // part starts at 158 and the ground floor at 178, matching the 20 units by which
          // `drawAlongStreet` moves the upper floors.
          const end = (from: number, to: number, x: number, color: string) =>
            fillPath(
              polygonPath([
                projectPoint(side * x, from, z),
                projectPoint(side * x, to, z),
                projectPoint(side * 480, to, z),
                projectPoint(side * 480, from, z),
              ]),
              color,
            );
          const part = revivalHouse({ width: length, floors, wall, shutters, jut: 0, ...look });
          return (
            end(76, top, 158, shadeColor(wall)) +
            end(0, 76, 178, '#8C7050') +
            drawAlongStreet(part, side, z, length, random, true)
          );
        })
        .join('');
    // A shorter `walls` list is filled up by position, so a single color changes only the farthest
    // house on the left.
    const [a = '#EBD9AE', b = '#C9694A', c = '#DDAA52', d = '#F1DDAE', e = '#8E2F26'] = walls;
    // Homes in a row run from far to near, so that nearer houses paint over those behind them.
    const rows =
      rowOf(-1, [
        [520, 150, 1, a, '#8E2F26'],
        [350, 165, 2, b],
        [125, 220, 2, c, '#3F5A36'],
      ]) +
      rowOf(1, [
        [400, 130, 1, d, '#3F5A36'],
        [130, 260, 2, e],
      ]);
    const shadow = polygonPath([
      projectPoint(178, 0, 110),
      projectPoint(20, 0, 110),
      projectPoint(110, 0, 330),
      projectPoint(95, 0, 400),
      projectPoint(140, 0, 530),
      projectPoint(178, 0, 530),
    ]);
    const [wx, wy] = projectPoint(-40, 0, 330);
    return (
      drawSkyAndSun(hour, random, { sun: [520, 210], reach: 330 }) +
      drawBackground(behind, hour, random, 600) +
      drawTreeBelt('leaves', hour, random, 640, 60) +
      drawPaving(hour, random, 560, 640) +
      drawFigure(hour, random, subject, 600 + randomOffset(random, 20), 662, scale) +
      tintWithLight(rows, hour.light) +
      fillPath(shadow, '#2B1F3A', 'opacity=".4"') +
      near
        .map(([part, x, y = 800, s = 1]: PlacedFigure) => drawFigure(hour, random, part, x, y, s))
        .join('') +
      drawTraveller(
        ...(travellerCorner ? travellerCorners[travellerCorner] : ([wx + 10, wy, 1.25] as const)),
        hour,
      )
    );
  };

/** The yard of a monastery, with the church in the middle. */
export const monasteryYardScene =
  ({
    timber = false,
    storeys = 3,
    wall,
    behind = 'peaks',
    near = [],
    size = 1,
    beams = true,
    close,
  }: {
    timber?: boolean;
    storeys?: number;
    wall?: string;
    behind?: BackgroundKind;
    near?: readonly PlacedFigure[];
    size?: number;
    beams?: boolean;
    close?: TravellerCorner;
  } = {}): Scene =>
  ({ hour, random, subject }) => {
    const wing = (side: 1 | -1) => {
      const part = monasteryWing({ width: 520, storeys, bays: 9, storey: 66, wall, timber, lit: 0.2 });
      // The wing spans depths 170 to 690 with a straight wall 300 from the middle. The two far
      // ends land at about x 322 and 878, which leaves a gap for the church.
      const drawing = drawAlongStreet(part, side, 170, 520, random, false, 300);
      return hour.moon ? tintDrawing(drawing, hour.near.shade, 0.1) : drawing;
    };
    const scale = Math.min(430 / subject.width, 400 / subject.height) * size;
    return (
      drawSkyAndSun(hour, random, { sun: [430, 170], reach: 320, beams }) +
      drawBackground(behind, hour, random, 600) +
      drawTreeBelt('firs', hour, random, 630, 70) +
      drawPaving(hour, random, 560, 640) +
      tintWithLight(wing(-1) + wing(1), hour.light) +
      drawFigure(hour, random, subject, 600, 716, scale) +
      near
        .map(([part, x, y = 800, s = 1]: PlacedFigure) => drawFigure(hour, random, part, x, y, s))
        .join('') +
      drawTraveller(...(close ? travellerCorners[close] : ([470, 824, 1.3] as const)), hour)
    );
  };
