import { at, circle, fill, gouge, line, palette, times } from '../kit';
import { lionBody, lionCrown, lionDetails, lionFace, lionMane, lionTailLine } from '../lion';
import { outlined } from './strands';
import { fist, type Thing } from './things';

const { ink, gold, goldDark, goldLight, madder, madderLight } = palette;

const steel = '#C9CEC8';
const steelShade = '#7D878B';

export const sword =
  (x = -186, turn = -8, blade = 344): Thing =>
  (skin) =>
    at(
      x,
      200,
      1,
      outlined(`M-14 -40V${-blade + 60}Q-4 ${-blade + 14} 10 ${-blade}L14 -40Z`, steel, ink) +
        fill(`M2 -44V${-blade + 20}L10 ${-blade + 4}L11 -44Z`, steelShade) +
        outlined('M-54 -50H54V-30H-54Z', gold, ink) +
        circle(0, 46, 14, gold, `stroke="${ink}" stroke-width="5"`),
      turn,
    ) + fist(skin, x + 2, 204, 1.15, turn);

/** Two swords crossed high above the heads of two brothers. */
export const crossedSwords: Thing = () => {
  const blade =
    outlined('M-15 320V-250L0 -286L15 -250V320Z', steel, ink) + fill('M2 320V-274L12 -248V320Z', steelShade);
  return at(0, -20, 1, blade, 38) + at(0, -20, 1, blade, -38);
};

/** A raised curved sabre. */
export const sabre =
  (x = -188, turn = -4, scale = 0.94): Thing =>
  (skin) =>
    at(
      x,
      196,
      scale,
      outlined('M-12 -36Q-34 -190 24 -372Q34 -220 16 -36Z', steel, ink) +
        fill('M4 -40Q-6 -190 24 -350Q26 -210 14 -40Z', steelShade) +
        line('M-34 -34Q-58 20 -14 52', ink, 15) +
        line('M-34 -34Q-58 20 -14 52', gold, 7) +
        outlined('M-44 -48H38L32 -28H-40Z', gold, ink),
      turn,
    ) + fist(skin, x + 2, 204, 1.15, turn);

/** A round or pointed shield in front of the chest, with a sign on it. */
export const shield =
  (sign: string, field: string = madder, cut: string = madderLight, x = 132, y = 176): Thing =>
  (_, random) =>
    at(
      x,
      y,
      1,
      outlined('M-96 -96Q0 -124 96 -96Q104 30 0 122Q-104 30 -96 -96Z', gold, ink, 7) +
        fill('M-80 -82Q0 -106 80 -82Q86 20 0 100Q-86 20 -80 -82Z', field) +
        fill(
          times(16, () => gouge(-66 + random() * 110, -76 + random() * 100, 1.4, 34 + random() * 20, 3)).join(
            '',
          ),
          cut,
        ) +
        sign,
      6,
    );

/** The golden lion of the coat of arms, for shields, flags and towers. */
export const lionRampant = (colour: string, cut: string = goldDark, scale = 1) =>
  at(
    0,
    0,
    scale,
    lionTailLine(colour, ink) +
      lionBody.map((part) => outlined(part, colour, ink, 5)).join('') +
      outlined(lionMane, cut, ink, 5) +
      outlined(lionFace, colour, ink, 5) +
      outlined(lionCrown, goldLight, ink, 4) +
      lionDetails(ink, colour),
  );
