import { arch, circle, fill, gouge, n, rect, times } from '../../kit';
import { brick, copper, copperCut, cream, glow, gold, ink, red, rose, shade, white } from '../colours';
import { figure, type Figure } from '../figure';
import { type Covering, dome, drum, openings, roof, windows } from '../parts';
import { coverings, bands } from './parts';

/** The Alexander Nevsky Cathedral in Sofia, with many domes, the highest of them gilded. */
export const cathedral = (): Figure =>
  figure(430, 330, () => {
    const green = coverings.copper;
    const gilt = coverings.gold;
    const wall = white;
    const lunette = (x: number, y: number, r: number, covering: Covering) =>
      fill(`M${n(x - r)} ${n(y)}a${n(r)} ${n(r)} 0 0 1 ${n(2 * r)} 0Z`, wall) +
      fill(
        `M${n(x - r - 5)} ${n(y)}a${n(r + 5)} ${n(r + 5)} 0 0 1 ${n(2 * r + 10)} 0h-5a${n(r)} ${n(r)} 0 0 0 ${n(-2 * r)} 0Z`,
        covering.roof!,
      ) +
      fill(
        openings(3, x - r * 0.7, x + r * 0.7, (wx, i) =>
          arch(wx, y - 2, r * 0.28, i === 1 ? r * 0.74 : r * 0.52),
        ),
        ink,
      );
    return (
      // gilded bell tower at the back
      fill(rect(104, -236, 64, 236), wall) +
      fill(rect(148, -236, 20, 236), shade(wall)) +
      fill(arch(124, -180, 16, 40) + arch(146, -180, 16, 40), ink) +
      drum(136, -236, 50, 22, 3, wall) +
      dome(136, -258, 30, gilt) +
      drum(-30, -188, 104, 52, 6, wall) +
      dome(-30, -240, 58, gilt) +
      fill(rect(-150, -150, 240, 150), wall) +
      dome(-120, -148, 34, green) +
      dome(62, -148, 34, green) +
      lunette(-30, -138, 52, green) +
      fill(rect(-205, -104, 410, 104), wall) +
      dome(-176, -102, 24, green) +
      dome(176, -102, 24, green) +
      fill(rect(150, -104, 55, 104), shade(wall)) +
      fill(bands(-205, 205, -92, 3, 30, 5), rose) +
      lunette(-30, -84, 40, green) +
      lunette(-130, -84, 30, green) +
      lunette(70, -84, 30, green) +
      fill(
        openings(7, -196, 150, (x) => arch(x, 0, 34, 58)),
        ink,
      ) +
      fill(
        openings(7, -196, 150, (x) => arch(x, 0, 14, 34)),
        glow,
      ) +
      fill(rect(-210, -68, 420, 5), ink)
    );
  });

/** The memorial church near Shipka: gilded onion domes on a tall tower, and striped walls. */
export const memorialChurch = (): Figure =>
  figure(270, 320, (random) => {
    const gilt = { ...coverings.gold, form: 'onion' as const, topColour: gold };
    const wall = '#F0D3B8';
    const band = red;
    const kokoshnik = (x: number, y: number, w: number) =>
      fill(
        `M${n(x - w)} ${n(y)}Q${n(x - w)} ${n(y - w)} ${n(x)} ${n(y - w * 1.7)}Q${n(x + w)} ${n(y - w)} ${n(x + w)} ${n(y)}Z`,
        white,
      ) +
      fill(
        `M${n(x - w * 0.6)} ${n(y)}Q${n(x - w * 0.6)} ${n(y - w * 0.7)} ${n(x)} ${n(y - w * 1.1)}Q${n(x + w * 0.6)} ${n(y - w * 0.7)} ${n(x + w * 0.6)} ${n(y)}Z`,
        band,
      );
    const turret = (x: number, y: number, r: number, h: number) =>
      drum(x, y, r * 1.3, h, 2, wall) + dome(x, y - h, r, gilt);
    return (
      // bell tower with a pointed roof, over the door
      turret(18, -120, 21, 44) +
      turret(92, -104, 17, 34) +
      turret(50, -108, 15, 26) +
      fill(rect(-30, -110, 150, 110), wall) +
      fill(bands(-30, 120, -100, 5, 22, 7), band) +
      fill(rect(92, -110, 28, 110), shade(wall)) +
      roof(-36, 128, -108, 22, 16, random, coverings.copper) +
      [4, 40, 76].map((x) => kokoshnik(x, -92, 13)).join('') +
      windows(4, -14, 92, -24, 11, 38, { round: true, frame: white }) +
      dome(-76, -256, 15, gilt) +
      fill('M-104 -176L-80 -258H-72L-48 -176Z', copper) +
      fill(gouge(-80, -246, 1.85, 66, 3) + gouge(-75, -250, 1.6, 68, 3), copperCut) +
      fill(rect(-106, -178, 60, 178), wall) +
      fill(bands(-106, -46, -168, 8, 21, 7), band) +
      fill(rect(-62, -178, 16, 178), shade(wall)) +
      fill(
        openings(2, -102, -62, (x) => arch(x, -124, 13, 40)),
        ink,
      ) +
      kokoshnik(-92, -172, 11) +
      kokoshnik(-64, -172, 11) +
      fill(rect(-122, -52, 92, 52), wall) +
      roof(-128, -24, -50, 30, 40, random, coverings.copper) +
      fill(arch(-76, 0, 30, 42), ink) +
      fill(arch(-76, 0, 14, 28), glow)
    );
  });

/** A church with two bell towers and a dome between them, as in Burgas. */
export const twinTowers = ({
  wall = cream,
  stripes = brick,
}: { wall?: string; stripes?: string } = {}): Figure =>
  figure(260, 260, (random) => {
    const tower = (x: number) =>
      fill(rect(x - 26, -176, 52, 176), wall) +
      fill(bands(x - 26, x + 26, -160, 8, 20, 6), stripes) +
      fill(rect(x + 10, -176, 16, 176), shade(wall)) +
      fill(arch(x - 6, -120, 22, 44) + arch(x - 6, -40, 14, 36), ink) +
      fill(rect(x - 30, -180, 60, 6), ink) +
      drum(x, -180, 34, 20, 3, wall) +
      dome(x, -200, 21, coverings.copper);
    return (
      drum(0, -146, 78, 36, 5, wall) +
      dome(0, -182, 46, coverings.copper) +
      fill(rect(-74, -134, 148, 134), wall) +
      fill(bands(-74, 74, -120, 6, 20, 6), stripes) +
      roof(-80, 80, -134, 18, 34, random, coverings.copper) +
      circle(0, -92, 19, white, `stroke="${ink}" stroke-width="4"`) +
      fill(times(6, (i) => gouge(0, -92, (i * Math.PI) / 3, 15, 2)).join(''), ink) +
      tower(-94) +
      tower(94) +
      fill(
        openings(3, -60, 60, (x) => arch(x, 0, 28, 50)),
        ink,
      ) +
      fill(arch(0, 0, 14, 32), glow)
    );
  });

/** The memorial church of Pleven: a striped cube of brick and stone with one low dome between four small ones. */
export const mausoleum = (): Figure =>
  figure(210, 230, (random) => {
    const wall = cream;
    return (
      drum(-60, -126, 26, 22, 2, wall) +
      dome(-60, -148, 16, coverings.copper) +
      drum(60, -126, 26, 22, 2, wall) +
      dome(60, -148, 16, coverings.copper) +
      drum(0, -130, 84, 34, 6, wall) +
      dome(0, -164, 50, coverings.copper) +
      fill(rect(-88, -126, 176, 126), wall) +
      fill(bands(-88, 88, -118, 8, 15, 6), brick) +
      fill(rect(58, -126, 30, 126), shade(wall)) +
      fill('M-54 -126a48 48 0 0 1 96 0Z', wall) +
      fill(
        openings(3, -44, 32, (x, i) => arch(x, -122, 15, i === 1 ? 36 : 24)),
        ink,
      ) +
      roof(-94, 94, -124, 8, 6, random, coverings.copper) +
      fill(
        openings(3, -66, 54, (x) => arch(x, 0, 34, 74)),
        wall,
      ) +
      fill(
        openings(3, -66, 54, (x) => arch(x, 0, 25, 66)),
        ink,
      ) +
      fill(arch(-6, 0, 12, 34), glow)
    );
  });
