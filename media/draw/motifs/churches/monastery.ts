import { archPath, fillPath, polygonPath, rectPath, createArray } from '../../kit';
import { cream, litWindowColor, inkColor, red, woodHighlight } from '../colors';
import { createFigure, type FigureDrawing } from '../figure';
import { type RoofColors, drawRoof } from '../parts';

/** The living quarters of a monastery: storeys of arcades under one long roof. */
export const monasteryWing = ({
  width = 330,
  storeys = 3,
  bays = 9,
  storey = 36,
  wall = cream,
  trim = red,
  timber = false,
  lit = 0.3,
  ...covering
}: RoofColors & {
  width?: number;
  storeys?: number;
  bays?: number;
  storey?: number;
  wall?: string;
  trim?: string;
  /** Wooden posts and rails instead of stone arches. */
  timber?: boolean;
  lit?: number;
} = {}): FigureDrawing =>
  createFigure(width + 18, storeys * storey + 40, (random) => {
    const half = width / 2;
    const bay = width / bays;
    let openingsPath = '';
    let trims = '';
    let lamps = '';
    let floors = '';
    for (let floor = 0; floor < storeys; floor++) {
      const foot = -floor * storey;
      for (let i = 0; i < bays; i++) {
        const x = -half + bay * (i + 0.5);
        if (timber) {
          openingsPath += rectPath(x - bay * 0.42, foot - storey * 0.86, bay * 0.84, storey * 0.78);
          trims +=
            rectPath(x - bay * 0.42, foot - storey * 0.34, bay * 0.84, 2.6) +
            createArray(4, (k) =>
              rectPath(x - bay * 0.36 + k * bay * 0.22, foot - storey * 0.34, 2, storey * 0.28),
            ).join('');
        } else {
          openingsPath += archPath(x, foot - 3, bay * 0.7, storey * 0.78);
          trims += voussoirs(x, foot - 3 - storey * 0.78 + bay * 0.35, bay * 0.35);
        }
        if (random() < lit)
          lamps += rectPath(x - bay * 0.13, foot - storey * 0.62, bay * 0.26, storey * 0.26);
      }
      floors += rectPath(-half, foot - storey - 1, width, 2.2);
    }
    const top = -storeys * storey;
    const chimneys = [-0.3, 0.05, 0.34]
      .map(
        (t) =>
          fillPath(rectPath(width * t, top - 36, 8, 16), wall) +
          fillPath(rectPath(width * t - 2, top - 38, 12, 4), inkColor),
      )
      .join('');
    return (
      fillPath(rectPath(-half, top, width, -top), wall) +
      fillPath(openingsPath, inkColor) +
      fillPath(trims, timber ? woodHighlight : trim) +
      fillPath(floors, inkColor) +
      fillPath(lamps, litWindowColor) +
      chimneys +
      drawRoof(-half - 9, half + 9, top, 24, 16, random, covering)
    );
  });

/** Painted stones around the top of an arch. */
function voussoirs(x: number, y: number, radius: number): string {
  const outer = radius + 2.6;
  return [0, 2, 4]
    .map((i) => {
      const a = Math.PI + (i * Math.PI) / 6;
      const b = a + Math.PI / 6;
      return polygonPath([
        [x + radius * Math.cos(a), y + radius * Math.sin(a)],
        [x + outer * Math.cos(a), y + outer * Math.sin(a)],
        [x + outer * Math.cos(b), y + outer * Math.sin(b)],
        [x + radius * Math.cos(b), y + radius * Math.sin(b)],
      ]);
    })
    .join('');
}
