import { circle, fill, gouge, n, times } from '../../kit';
import { blue, brick, copper, cream, gold, ink, leaf, red, white, wood } from '../colours';
import { figure, type Figure } from '../figure';
import { edged } from '../parts';

/** A mosaic: small stones about a picture. */
const mosaic = (picture: string): Figure =>
  figure(240, 240, () => {
    const tesserae = (r: number, count: number, colour: string) =>
      fill(
        times(count, (i) => {
          const a = (i / count) * 2 * Math.PI;
          return `M${n(Math.cos(a) * r - 4)} ${n(-120 + Math.sin(a) * r - 4)}h8v8h-8z`;
        }).join(''),
        colour,
      );
    return (
      circle(0, -120, 117, ink) +
      circle(0, -120, 112, white) +
      tesserae(104, 60, red) +
      tesserae(93, 54, blue) +
      tesserae(82, 46, '#D9A93A') +
      circle(0, -120, 75, cream, `stroke="${ink}" stroke-width="3"`) +
      `<g transform="translate(0 -120)">${picture}</g>`
    );
  });

export const medusa = (): Figure =>
  mosaic(
    fill(
      times(14, (i) => {
        const a = -0.5 - (i / 13) * 2.15 - 0.25;
        return `M${n(Math.cos(a) * 30)} ${n(Math.sin(a) * 34)}Q${n(Math.cos(a + 0.3) * 58)} ${n(Math.sin(a + 0.3) * 58)} ${n(Math.cos(a) * 68)} ${n(Math.sin(a) * 68)}L${n(Math.cos(a + 0.16) * 66)} ${n(Math.sin(a + 0.16) * 66)}Q${n(Math.cos(a + 0.4) * 50)} ${n(Math.sin(a + 0.4) * 50)} ${n(Math.cos(a + 0.3) * 30)} ${n(Math.sin(a + 0.3) * 34)}Z`;
      }).join(''),
      copper,
    ) +
      edged('M-32 -18Q-30 -46 0 -46Q30 -46 32 -18L28 18Q18 46 0 50Q-18 46 -28 18Z', '#E3B48E', 3) +
      fill(
        gouge(-24, -8, -0.1, 20, 4) +
          gouge(5, -10, 0.1, 20, 4) +
          gouge(0, -6, 1.57, 24, 2) +
          gouge(-11, 30, 0, 22, 3) +
          gouge(-26, -18, -0.2, 24, 3) +
          gouge(3, -22, 0.2, 24, 3),
        ink,
      ),
  );

export const peaceFace = (): Figure =>
  mosaic(
    edged('M-44 60Q-40 26 -22 24H22Q40 26 44 60Q0 74 -44 60Z', blue, 3) +
      edged('M-28 -14Q-28 -44 0 -44Q28 -44 28 -14L24 14Q14 36 0 38Q-14 36 -24 14Z', '#E3B48E', 3) +
      fill('M-32 -6Q-42 -54 0 -58Q42 -54 32 -6Q26 -32 0 -34Q-26 -32 -32 -6Z', '#5A3628') +
      fill(times(9, (i) => gouge(0, -30, Math.PI + 0.3 + i * 0.32, 38, 5)).join(''), leaf) +
      fill(
        gouge(-20, -8, 0, 14, 3) +
          gouge(6, -8, 0, 14, 3) +
          gouge(0, -6, 1.57, 18, 1.8) +
          gouge(-8, 20, 0, 16, 2.4),
        ink,
      ) +
      circle(-30, 12, 4, gold) +
      circle(30, 12, 4, gold),
  );

export const mosaicBird = (): Figure =>
  mosaic(
    fill('M-50 12Q-40 -26 4 -28Q22 -50 40 -42Q48 -34 60 -32L44 -24Q40 10 4 24Q-24 30 -38 22L-66 34Z', blue) +
      fill('M-24 2Q0 -18 22 -8Q10 16 -24 2Z', '#D9A93A') +
      circle(36, -34, 3, white) +
      fill('M0 24L-2 44H2L6 24ZM14 20L16 42H20L18 18Z', red) +
      fill(times(5, (i) => gouge(-54 + i * 24, 50, -1.2 - i * 0.1, 18, 4)).join(''), leaf),
  );

export const mosaicStag = (): Figure =>
  mosaic(
    `<g transform="translate(-4 54) scale(.52)">${fill('M-62 0L-58 -50L-70 -70Q-74 -104 -44 -106H14Q30 -116 38 -142L54 -152L72 -138L70 -128L54 -126Q50 -96 40 -80L36 -54L40 0H30L24 -52Q-6 -50 -32 -56L-46 -38L-52 0Z', brick) + fill('M46 -150Q40 -176 22 -186Q28 -198 16 -212Q36 -202 36 -188Q46 -182 50 -166Q56 -188 48 -208Q62 -196 60 -180Q74 -188 74 -204Q84 -186 62 -168L54 -148Z', wood)}</g>` +
      fill(gouge(-60, 58, 0, 118, 5), blue),
  );
