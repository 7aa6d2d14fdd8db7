import { at, circle, disc, fill, gouge, line, palette, rect, times, words } from '../kit';
import { cross } from './headgear';
import { outlined, strands } from './strands';
import { fist, type Thing } from './things';

const {
  ink,
  gold,

  goldLight,
  madder,

  parchment,
  parchmentLight,
  oak,
} = palette;

const wood = '#6B4630';

const letters = (x: number, y: number, rows: number, width: number, colour: string = ink, gap = 15) =>
  fill(
    times(rows, (i) => {
      let path = '';
      for (let at = 0; at < width - 8;) {
        const w = 9 + ((i * 7 + at) % 5) * 5;
        path += rect(x + at, y + i * gap, Math.min(w, width - at), 4.4);
        at += w + 6;
      }
      return path;
    }).join(''),
    colour,
  );

/** A closed book with a word or sign on its cover. */
export const closedBook =
  (title: string, cover = '#7A1F1A', x = 150, y = 176): Thing =>
  (skin) =>
    at(
      x,
      y,
      1.12,
      outlined('M-62 -84H66V92H-62Z', parchmentLight, ink, 6) +
        outlined('M-72 -92H56V84H-72Z', cover, ink, 7) +
        line('M-58 -78H42V70H-58Z', gold, 4) +
        (title
          ? title
              .split('\n')
              .map((row, i, rows) =>
                words(-8, -6 + (i - (rows.length - 1) / 2) * 30, row, {
                  size: Math.min(30, 128 / row.length),
                  colour: goldLight,
                  weight: 900,
                }),
              )
              .join('')
          : cross(-8, 48, 92, goldLight, 12)),
      10,
    ) + fist(skin, x - 56, y + 66, 1.05, -14);

/** The first letter of the Glagolitic alphabet, the oldest Slavonic script. */
const az = 'M-62 -54V22M-90 -24H-34M-94 -24V-10M-30 -24V-10M-78 22H-46';

/** An open book turned towards the viewer. */
export const openBook =
  (letter: string | 'glagolitic' = 'А', x = 100, y = 196, scale = 0.96): Thing =>
  (skin) =>
    at(
      x,
      y,
      scale,
      outlined('M-132 -64L0 -40L132 -64V72L0 100L-132 72Z', '#7A1F1A', ink, 6) +
        outlined(
          'M-120 -78Q-52 -92 0 -56V84Q-52 50 -120 60ZM120 -78Q52 -92 0 -56V84Q52 50 120 60Z',
          parchmentLight,
          ink,
          5,
        ) +
        (letter === 'glagolitic'
          ? line(az, madder, 9, 'stroke-linecap="round" stroke-linejoin="round"')
          : words(-62, 12, letter, { size: 74, colour: madder, weight: 900 })) +
        fill(times(6, (i) => gouge(20, -42 + i * 17, -0.16, 82, 2.6)).join(''), ink) +
        fill(gouge(-104, 30, 0.14, 88, 2.6) + gouge(-104, 46, 0.14, 88, 2.6), ink),
      -6,
    ) + fist(skin, x + 92 * scale, y + 66 * scale, 1, 18);

export const quill =
  (x = -166, y = 196, turn = 18): Thing =>
  (skin, random) =>
    at(
      x,
      y,
      1.2,
      outlined('M-4 60L-8 -40Q-50 -140 6 -230Q48 -150 14 -40L4 60Z', parchmentLight, ink, 5) +
        fill(
          gouge(0, 60, -1.55, 270, 3) +
            strands(random, [2, -50, 6, -200], [26, -90, 22, -196], 9, 1.8) +
            strands(random, [-2, -50, 2, -200], [-26, -90, -14, -196], 9, 1.8),
          '#8A6A4A',
        ),
      turn,
    ) + fist(skin, x + 4, y + 20, 1.1, turn);

/** A letter with a seal and stains of blood. */
export const bloodyLetter: Thing = (skin, random) =>
  at(
    146,
    160,
    1,
    outlined('M-88 -104L84 -96L92 96L-80 104L-76 40L-86 0Z', parchmentLight, ink, 6) +
      letters(-64, -78, 8, 130, '#7A1F1A') +
      fill(
        'M-50 22Q-24 4 8 16Q40 8 56 30Q66 52 40 62L44 84L34 62Q10 74 -8 62L-10 92L-20 60Q-56 52 -50 22Z',
        '#A3211A',
      ) +
      fill(
        times(7, () => disc(-60 + random() * 120, 60 + random() * 30, 3 + random() * 3)).join(''),
        '#A3211A',
      ) +
      fill(gouge(-30, 28, 0.1, 44, 4), '#D8604A'),
    8,
  ) + fist(skin, 82, 226, 1.1, 24);

export const notebook =
  (title = 'ЗАПИСКИ'): Thing =>
  (skin) =>
    at(
      136,
      176,
      1.02,
      outlined('M-78 -84L78 -92L86 88L-70 96Z', oak, ink, 7) +
        outlined('M-64 -74L68 -80L74 76L-58 82Z', parchment, ink, 4) +
        words(0, -36, title, { size: 22, colour: madder, weight: 900 }) +
        letters(-44, -14, 5, 104, ink, 17),
      8,
    ) +
    fist(skin, 70, 236, 1.1, 30) +
    at(
      226,
      138,
      0.9,
      outlined('M-9 -96H9V44L0 68L-9 44Z', '#D9A93A', ink, 4) +
        fill('M-9 44H9L0 68Z', '#F1DDAE') +
        fill('M-4 57H4L0 68Z', ink) +
        fill(rect(-9, -96, 18, 16), madder),
      28,
    );

/** A scroll that hangs open, with rows of writing and a seal. */
export const scroll =
  (colour: string = ink, seal: string = madder): Thing =>
  (skin) =>
    at(
      172,
      176,
      1.12,
      outlined('M-70 -104H74V112Q40 96 0 110T-70 112Z', parchmentLight, ink, 6) +
        letters(-50, -74, 9, 104, colour, 16) +
        outlined('M-84 -126H88V-98H-84Z', '#D9C79C', ink, 5) +
        outlined('M-94 -130H-80V-94H-94ZM84 -130H98V-94H84Z', wood, ink, 4) +
        line('M2 104V134', madder, 7) +
        circle(2, 140, 21, seal, `stroke="${ink}" stroke-width="5"`) +
        cross(2, 152, 24, '#E9A878', 5),
      4,
    ) + fist(skin, 96, 72, 1, 80);
