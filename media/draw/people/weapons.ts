import {
  placeDrawing,
  drawCircle,
  fillPath,
  taperedStroke,
  strokePath,
  paletteColors,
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
import { drawOutlinedShape } from './strands';
import { drawFist, type PortraitObject } from './heldObjects';

const { ink, gold, goldDark, goldLight, madder, madderLight } = paletteColors;

const steel = '#C9CEC8';
const steelShade = '#7D878B';

export const heldSword =
  (x = -186, turn = -8, blade = 344): PortraitObject =>
  (skin) =>
    placeDrawing(
      x,
      200,
      1,
      drawOutlinedShape(`M-14 -40V${-blade + 60}Q-4 ${-blade + 14} 10 ${-blade}L14 -40Z`, steel, ink) +
        fillPath(`M2 -44V${-blade + 20}L10 ${-blade + 4}L11 -44Z`, steelShade) +
        drawOutlinedShape('M-54 -50H54V-30H-54Z', gold, ink) +
        drawCircle(0, 46, 14, gold, `stroke="${ink}" stroke-width="5"`),
      turn,
    ) + drawFist(skin, x + 2, 204, 1.15, turn);

/** Two swords crossed high above the heads of two brothers. */
export const crossedSwordsBehind: PortraitObject = () => {
  const blade =
    drawOutlinedShape('M-15 320V-250L0 -286L15 -250V320Z', steel, ink) +
    fillPath('M2 320V-274L12 -248V320Z', steelShade);
  return placeDrawing(0, -20, 1, blade, 38) + placeDrawing(0, -20, 1, blade, -38);
};

/** A raised curved sabre. */
export const heldSabre =
  (x = -188, turn = -4, scale = 0.94): PortraitObject =>
  (skin) =>
    placeDrawing(
      x,
      196,
      scale,
      drawOutlinedShape('M-12 -36Q-34 -190 24 -372Q34 -220 16 -36Z', steel, ink) +
        fillPath('M4 -40Q-6 -190 24 -350Q26 -210 14 -40Z', steelShade) +
        strokePath('M-34 -34Q-58 20 -14 52', ink, 15) +
        strokePath('M-34 -34Q-58 20 -14 52', gold, 7) +
        drawOutlinedShape('M-44 -48H38L32 -28H-40Z', gold, ink),
      turn,
    ) + drawFist(skin, x + 2, 204, 1.15, turn);

/** A round or pointed shield in front of the chest, with a sign on it. */
export const heldShield =
  (sign: string, field: string = madder, cut: string = madderLight, x = 132, y = 176): PortraitObject =>
  (_, random) =>
    placeDrawing(
      x,
      y,
      1,
      drawOutlinedShape('M-96 -96Q0 -124 96 -96Q104 30 0 122Q-104 30 -96 -96Z', gold, ink, 7) +
        fillPath('M-80 -82Q0 -106 80 -82Q86 20 0 100Q-86 20 -80 -82Z', field) +
        fillPath(
          createArray(16, () =>
            taperedStroke(-66 + random() * 110, -76 + random() * 100, 1.4, 34 + random() * 20, 3),
          ).join(''),
          cut,
        ) +
        sign,
      6,
    );

/** The golden lion of the coat of arms, for shields, flags and towers. */
export const drawLionEmblem = (color: string, cut: string = goldDark, scale = 1) =>
  placeDrawing(
    0,
    0,
    scale,
    drawLionTail(color, ink) +
      lionBodyPaths.map((part) => drawOutlinedShape(part, color, ink, 5)).join('') +
      drawOutlinedShape(lionManePath, cut, ink, 5) +
      drawOutlinedShape(lionFacePath, color, ink, 5) +
      drawOutlinedShape(lionCrownPath, goldLight, ink, 4) +
      drawLionDetails(ink, color),
  );
