import {
  archPath,
  drawCircle,
  clipDrawing,
  fillPath,
  taperedStroke,
  strokePath,
  mixColors,
  formatSvgNumber,
  rayStrokes,
  rectPath,
  createRandom,
  createArray,
} from '../../kit';
import {
  cream,
  darkStrokeColor,
  litWindowColor,
  goldColor,
  goldHighlight,
  inkColor,
  lightStrokeColor,
  replaceColors,
  white,
  woodColor,
  woodHighlight,
} from '../colors';
import { createSmallFigure, type FigureDrawing } from '../figure';
import { drawInkOutlinedShape } from '../parts';

export interface SaintFaceLook {
  robe?: string;
  hair?: string;
  beard?: 'none' | 'short' | 'long' | 'white';
  veil?: string;
  ground?: string;
}

/** The painted face of a saint from close up: large eyes, a long nose and a halo. */
export const paintedSaintFace = ({
  robe = '#8E2F26',
  hair = '#5A3628',
  beard = 'short',
  veil,
  ground = goldColor,
}: SaintFaceLook = {}): FigureDrawing =>
  createSmallFigure(400, 480, () => {
    const skin = '#D2A070';
    const grey = beard === 'white' ? '#D8D2C2' : hair;
    return (
      drawCircle(0, -280, 180, ground, `stroke="${inkColor}" stroke-width="6"`) +
      fillPath(rayStrokes(0, -280, 120, 172, 44, 6, createRandom(4)), lightStrokeColor(ground, 0.5)) +
      `<circle cx="0" cy="-280" r="166" fill="none" stroke="#9B2D20" stroke-width="7"/>` +
      drawInkOutlinedShape('M-190 0Q-186 -110 -80 -146H80Q186 -110 190 0Z', robe, 5) +
      fillPath(
        createArray(9, (i) =>
          taperedStroke(-140 + i * 34, -96 + Math.abs(i - 4) * 12, 1.57 + (4 - i) * 0.06, 84, 7),
        ).join(''),
        lightStrokeColor(robe, 0.4),
      ) +
      fillPath('M-44 -190H44L60 -120Q0 -84 -60 -120Z', darkStrokeColor(skin, 0.25)) +
      (veil
        ? drawInkOutlinedShape(
            'M-150 -110Q-140 -420 0 -424Q140 -420 150 -110L70 -130Q96 -340 0 -372Q-96 -340 -70 -130Z',
            veil,
            5,
          )
        : drawInkOutlinedShape(
            'M-104 -250Q-116 -410 0 -412Q116 -410 104 -250L84 -190L72 -330Q0 -380 -72 -330L-84 -190Z',
            grey,
            5,
          )) +
      drawInkOutlinedShape(
        'M-76 -310Q-84 -200 -34 -160Q0 -140 34 -160Q84 -200 76 -310Q60 -372 0 -376Q-60 -372 -76 -310Z',
        skin,
        4.5,
      ) +
      fillPath('M12 -360Q74 -350 74 -296Q76 -210 34 -164Q60 -240 30 -300Z', darkStrokeColor(skin, 0.3)) +
      (beard === 'none'
        ? ''
        : drawInkOutlinedShape(
            beard === 'short'
              ? 'M-76 -246Q-80 -150 0 -126Q80 -150 76 -246Q60 -206 30 -212Q0 -222 -30 -212Q-60 -206 -76 -246Z'
              : 'M-76 -246Q-90 -120 -30 -70L0 -46L30 -70Q90 -120 76 -246Q60 -206 30 -212Q0 -222 -30 -212Q-60 -206 -76 -246Z',
            grey,
            4.5,
          ) +
          fillPath(
            createArray(9, (i) =>
              taperedStroke(-48 + i * 12, -196, 1.57 + (4 - i) * 0.07, beard === 'short' ? 46 : 96, 5),
            ).join(''),
            lightStrokeColor(grey, 0.45),
          )) +
      [-34, 34]
        .map(
          (x) =>
            fillPath(`M${x - 25} -282Q${x} -304 ${x + 25} -282Q${x} -266 ${x - 25} -282Z`, cream) +
            drawCircle(x + 3, -284, 9, inkColor) +
            fillPath(
              taperedStroke(x - 28, -284, -0.24, 56, 7, -10) + taperedStroke(x - 30, -308, -0.2, 60, 7, -8),
              inkColor,
            ),
        )
        .join('') +
      strokePath('M-4 -300Q-6 -250 -12 -238Q0 -228 12 -238', inkColor, 4.5) +
      fillPath(taperedStroke(-20, -206, 0, 40, 7), '#A33A2A') +
      fillPath(
        taperedStroke(-60, -330, 0.6, 50, 4) + taperedStroke(-64, -250, 1.2, 40, 4),
        lightStrokeColor(skin, 0.6),
      )
    );
  });

/** The carved doors in the middle of an iconostasis. */
export const iconostasisDoors = ({ ground = '#8E2F26' }: { ground?: string } = {}): FigureDrawing =>
  createSmallFigure(420, 480, () => {
    const vine = (x: number, dir: 1 | -1) =>
      strokePath(
        `M${x} 0${createArray(5, () => `q${dir * 34} -46 0 -92`)
          .map((p, i) => (i % 2 ? p.replace(`q${dir * 34}`, `q${dir * -34}`) : p))
          .join('')}`,
        goldColor,
        9,
      ) +
      createArray(5, (i) => {
        const [px, py] = [x + (i % 2 ? -1 : 1) * dir * 6, -46 - i * 92];
        return (
          fillPath(
            createArray(5, (k) => taperedStroke(px, py, -2.6 + k * 0.5, 32, 10)).join(''),
            goldHighlight,
          ) +
          createArray(5, (k) => drawCircle(px + (k - 2) * 7, py + 16 + (k % 2) * 8, 6, '#84608A')).join('')
        );
      }).join('');
    const door = (dir: 1 | -1) => {
      const x = dir * 52;
      return (
        drawInkOutlinedShape(
          `M${x - 48} 0V-300Q${x} ${dir > 0 ? -330 : -330} ${x + 48} -300V0Z`,
          goldColor,
          4.5,
        ) +
        fillPath(archPath(x, -150, 72, 140), '#2C4268') +
        drawCircle(x, -236, 18, goldHighlight) +
        drawCircle(x, -234, 11, '#D2A070') +
        fillPath(
          `M${x - 24} -152Q${x - 22} -212 ${x} -220Q${x + 22} -212 ${x + 24} -152Z`,
          dir > 0 ? '#A33A2A' : '#4E6B3C',
        ) +
        fillPath(createArray(8, (i) => taperedStroke(x, -76, (i / 8) * 6.283, 42, 11)).join(''), '#8A6A24') +
        drawCircle(x, -76, 12, ground)
      );
    };
    return (
      drawInkOutlinedShape('M-206 0V-330Q-190 -470 0 -478Q190 -470 206 -330V0Z', woodColor, 5) +
      fillPath('M-112 0V-310Q0 -400 112 -310V0Z', ground) +
      fillPath(
        createArray(13, (i) => taperedStroke(0, -330, Math.PI + (i / 12) * Math.PI, 130, 9)).join(''),
        goldColor,
      ) +
      drawCircle(0, -350, 32, goldHighlight, `stroke="${inkColor}" stroke-width="4"`) +
      fillPath('M-20 -344Q0 -376 20 -344Q8 -334 0 -346Q-8 -334 -20 -344Z', cream) +
      door(-1) +
      door(1) +
      vine(-156, 1) +
      vine(156, -1)
    );
  });

/** A carved wooden panel with a bird among grapes. */
export const carvedVine = ({
  bird = true,
  roses = false,
}: { bird?: boolean; roses?: boolean } = {}): FigureDrawing =>
  createSmallFigure(440, 320, () => {
    const grape = (x: number, y: number) =>
      createArray(10, (i) => {
        const row = i < 4 ? 0 : i < 7 ? 1 : i < 9 ? 2 : 3;
        const k = i - [0, 4, 7, 9][row]!;
        return drawCircle(
          x + (k - (3 - row) / 2) * 19,
          y + row * 16,
          10.5,
          '#D89A52',
          `stroke="${woodColor}" stroke-width="3"`,
        );
      }).join('');
    const foliage = (x: number, y: number, turn: number) =>
      `<g transform="translate(${x} ${y}) rotate(${turn})">${drawInkOutlinedShape('M0 0L-30 -14L-22 -34L-40 -54L-14 -58L0 -84L14 -58L40 -54L22 -34L30 -14Z', woodHighlight, 3.4) + fillPath(taperedStroke(0, -4, -1.57, 70, 5) + taperedStroke(0, -30, -0.8, 26, 4) + taperedStroke(0, -30, -2.3, 26, 4), woodColor)}</g>`;
    const bloom = (x: number, y: number, turn: number) =>
      roses
        ? createArray(7, (i) => {
            const a = (i / 7) * 6.283;
            return drawCircle(
              x + Math.cos(a) * 25,
              y - 34 + Math.sin(a) * 25,
              17,
              woodHighlight,
              `stroke="${woodColor}" stroke-width="3.4"`,
            );
          }).join('') +
          drawCircle(x, y - 34, 17, '#E8B87A', `stroke="${woodColor}" stroke-width="3"`) +
          fillPath(taperedStroke(x - 9, y - 36, 0.4, 18, 4), woodColor)
        : foliage(x, y, turn);
    return (
      drawInkOutlinedShape(rectPath(-216, -316, 432, 312), woodColor, 5) +
      fillPath(rectPath(-196, -296, 392, 272), '#33201B') +
      strokePath(
        'M-190 -40Q-120 -60 -110 -140Q-100 -260 0 -250Q90 -240 80 -160Q76 -70 190 -80',
        '#C58A50',
        15,
      ) +
      strokePath(
        'M-190 -40Q-120 -60 -110 -140Q-100 -260 0 -250Q90 -240 80 -160Q76 -70 190 -80',
        '#E8B87A',
        4,
      ) +
      bloom(-150, -170, -30) +
      bloom(150, -190, 24) +
      bloom(30, roses ? -150 : -112, 160) +
      grape(-40, -210) +
      grape(140, -150) +
      grape(-140, -110) +
      (bird
        ? drawInkOutlinedShape(
            'M-30 -76Q-20 -130 40 -130Q60 -152 78 -140L96 -132L80 -124Q80 -80 30 -62L-44 -44L-86 -58Q-50 -66 -30 -76Z',
            '#E3A860',
            4,
          ) +
          fillPath(taperedStroke(-10, -92, 0.2, 50, 7) + taperedStroke(-4, -78, 0.2, 44, 6), woodColor) +
          drawCircle(68, -134, 4, inkColor)
        : '')
    );
  });

/** An oil lamp on three chains. */
export const iconLamp = (glass = '#A33A2A'): FigureDrawing =>
  createSmallFigure(
    170,
    400,
    () =>
      strokePath('M0 -396L-58 -150M0 -396L58 -150M0 -396V-160', goldColor, 4) +
      drawCircle(0, -390, 9, goldColor) +
      fillPath(rayStrokes(0, -176, 30, 84, 26, 5, createRandom(9)), '#E8CF83') +
      fillPath('M0 -220Q20 -180 0 -158Q-20 -180 0 -220Z', litWindowColor) +
      drawInkOutlinedShape(
        'M-62 -154H62Q58 -90 30 -72L12 -60L0 -30L-12 -60L-30 -72Q-58 -90 -62 -154Z',
        goldColor,
      ) +
      drawInkOutlinedShape('M-40 -166H40L34 -120H-34Z', glass, 3.4) +
      fillPath(
        createArray(7, (i) => taperedStroke(-40 + i * 13, -112, 1.57, 34, 4)).join(''),
        darkStrokeColor(goldColor, 0.6),
      ) +
      strokePath('M0 -30V-4', '#9B2D20', 6),
  );

export const singleCandle = (): FigureDrawing =>
  createSmallFigure(
    200,
    330,
    () =>
      fillPath(rayStrokes(0, -262, 40, 130, 36, 6, createRandom(3)), '#E8B860') +
      fillPath('M0 -320Q30 -264 12 -232Q0 -222 -12 -232Q-30 -264 0 -320Z', '#E8763A') +
      fillPath('M0 -292Q14 -256 6 -236Q0 -230 -6 -236Q-14 -256 0 -292Z', litWindowColor) +
      drawInkOutlinedShape('M-19 -228Q0 -240 19 -228L20 -50H-20Z', cream) +
      fillPath(taperedStroke(-8, -210, 1.57, 120, 6), '#FFFDF0') +
      fillPath('M12 -226Q22 -180 16 -160Q8 -180 10 -226Z', '#FFFDF0') +
      drawInkOutlinedShape('M-74 -36Q0 -66 74 -36Q60 -4 0 0Q-60 -4 -74 -36Z', goldColor) +
      drawInkOutlinedShape('M-30 -52H30V-30H-30Z', goldColor, 3),
  );

/** A tall brass stand full of candles. */
export const candleStand = (): FigureDrawing =>
  createSmallFigure(
    300,
    420,
    () =>
      fillPath('M-10 -200H10L14 -40L70 0H-70L-14 -40Z', goldColor) +
      drawInkOutlinedShape('M-132 -230Q0 -170 132 -230L120 -196Q0 -150 -120 -196Z', goldColor) +
      `<ellipse cx="0" cy="-232" rx="134" ry="26" fill="#D8C08C" stroke="${inkColor}" stroke-width="4"/>` +
      createArray(15, (i) => {
        const x = -112 + i * 16;
        const y = -232 + Math.sin(i * 2.1) * 12;
        const h = 60 + ((i * 37) % 50);
        return (
          fillPath(rectPath(x - 3.5, y - h, 7, h), i % 3 ? '#E8C878' : cream) +
          fillPath(
            `M${formatSvgNumber(x)} ${formatSvgNumber(y - h - 26)}Q${formatSvgNumber(x + 9)} ${formatSvgNumber(y - h - 8)} ${formatSvgNumber(x)} ${formatSvgNumber(y - h)}Q${formatSvgNumber(x - 9)} ${formatSvgNumber(y - h - 8)} ${formatSvgNumber(x)} ${formatSvgNumber(y - h - 26)}Z`,
            litWindowColor,
          )
        );
      }).join(''),
  );

/** A worn gravestone in the floor of a church. */
export const churchGraveSlab = (text = 'ИС ХС'): FigureDrawing =>
  createSmallFigure(
    300,
    400,
    (random) =>
      clipDrawing(
        rectPath(-150, -400, 300, 400),
        drawInkOutlinedShape(rectPath(-146, -396, 292, 392), '#CFC2A4', 5),
      ) +
      strokePath(rectPath(-122, -372, 244, 344), '#8A7E6A', 5) +
      fillPath('M-11 -330H11V-290H52V-268H11V-190H-11V-268H-52V-290H-11Z', '#8A7E6A') +
      `<text x="0" y="-140" font-family="Alegreya" font-weight="800" font-size="52" text-anchor="middle" fill="#6E6252">${text}</text>` +
      fillPath(
        createArray(4, (i) => rectPath(-86 + i * 6, -110 + i * 20, 172 - i * 12, 6)).join(''),
        '#A3967E',
      ) +
      fillPath(
        createArray(14, () =>
          taperedStroke(-130 + random() * 240, -380 + random() * 360, random() * 3, 30, 3),
        ).join(''),
        '#EDE3C8',
      ),
  );

/** A saint in the ring of a dome, with painted bands around him. */
export const saintInDomeRing = (look: SaintFaceLook = {}): FigureDrawing =>
  createSmallFigure(560, 560, (random) => {
    const ring = (r: number) => `M${-r} -280a${r} ${r} 0 1 1 ${2 * r} 0a${r} ${r} 0 1 1 ${-2 * r} 0Z`;
    return (
      fillPath(ring(278), inkColor) +
      fillPath(ring(270), '#8E2F26') +
      fillPath(
        createArray(24, (i) => {
          const a = (i / 24) * 6.283;
          return `M${formatSvgNumber(Math.cos(a) * 250 - 9)} ${formatSvgNumber(-280 + Math.sin(a) * 250)}l9 -13l9 13l-9 13Z`;
        }).join(''),
        goldHighlight,
      ) +
      fillPath(ring(230), goldColor) +
      fillPath(ring(220), '#2C4F7A') +
      clipDrawing(ring(220), `<g transform="translate(0 -18)">${paintedSaintFace(look).draw(random)}</g>`)
    );
  });

/** A wall painting in a red frame. Its scene stands on y = 0. */
const painted = (w: number, h: number, sky: string, scene: string) =>
  drawInkOutlinedShape(rectPath(-w / 2, -h, w, h), '#9B2D20', 5) +
  strokePath(rectPath(-w / 2 + 12, -h + 12, w - 24, h - 24), cream, 5) +
  clipDrawing(
    rectPath(-w / 2 + 16, -h + 16, w - 32, h - 32),
    fillPath(rectPath(-w / 2, -h, w, h), sky) + scene,
  );

const head = (x: number, y: number, r: number, hair: string, beard = true) =>
  drawCircle(x, y, r * 1.75, goldHighlight, `stroke="${inkColor}" stroke-width="3.4"`) +
  drawCircle(x, y, r, '#D2A070', `stroke="${inkColor}" stroke-width="3"`) +
  fillPath(
    `M${formatSvgNumber(x - r * 1.08)} ${formatSvgNumber(y)}Q${formatSvgNumber(x - r)} ${formatSvgNumber(y - r * 1.3)} ${formatSvgNumber(x)} ${formatSvgNumber(y - r * 1.26)}Q${formatSvgNumber(x + r)} ${formatSvgNumber(y - r * 1.3)} ${formatSvgNumber(x + r * 1.08)} ${formatSvgNumber(y)}Q${formatSvgNumber(x)} ${formatSvgNumber(y - r * 1.1)} ${formatSvgNumber(x - r * 1.08)} ${formatSvgNumber(y)}Z` +
      (beard
        ? `M${formatSvgNumber(x - r * 0.9)} ${formatSvgNumber(y + r * 0.3)}Q${formatSvgNumber(x)} ${formatSvgNumber(y + r * 0.6)} ${formatSvgNumber(x + r * 0.9)} ${formatSvgNumber(y + r * 0.3)}Q${formatSvgNumber(x + r * 0.6)} ${formatSvgNumber(y + r * 1.6)} ${formatSvgNumber(x)} ${formatSvgNumber(y + r * 1.7)}Q${formatSvgNumber(x - r * 0.6)} ${formatSvgNumber(y + r * 1.6)} ${formatSvgNumber(x - r * 0.9)} ${formatSvgNumber(y + r * 0.3)}Z`
        : ''),
    hair,
  ) +
  fillPath(
    taperedStroke(x - r * 0.6, y, 0, r * 0.5, 2.6) + taperedStroke(x + r * 0.16, y, 0, r * 0.5, 2.6),
    inkColor,
  );

/** The Last Supper, as a wall painting. */
export const lastSupperFresco = (): FigureDrawing =>
  createSmallFigure(760, 430, () => {
    const robes = ['#8E2F26', '#3C6A6E', '#B9783F', '#6C4A7A', '#4E6B3C', '#2C4F7A'];
    const hairs = ['#4A2C24', '#B9B2A0', '#7A4A30', '#2B1F22'];
    const friend = (i: number) => {
      const side = i < 6 ? -1 : 1;
      const k = i % 6;
      const [x, y] = [side * (98 + Math.floor(k / 2) * 92 + (k % 2) * 44), k % 2 ? -262 : -218];
      return (
        drawInkOutlinedShape(
          `M${x - 42} -120Q${x - 40} ${y + 34} ${x} ${y + 24}Q${x + 40} ${y + 34} ${x + 42} -120Z`,
          robes[(i * 5) % 6]!,
          3,
        ) + head(x, y, 19, hairs[(i * 3) % 4]!, i % 5 !== 0)
      );
    };
    return painted(
      760,
      430,
      '#2C4268',
      fillPath('M-380 -330Q0 -420 380 -330V-300H-380Z', '#B9783F') +
        [1, 3, 5, 7, 9, 11, 0, 2, 4, 6, 8, 10].map(friend).join('') +
        drawInkOutlinedShape('M-66 -120Q-70 -236 0 -246Q70 -236 66 -120Z', '#8E2F26', 4) +
        drawInkOutlinedShape('M10 -240Q74 -226 66 -120H20Z', '#2C4F7A', 3) +
        head(0, -288, 30, '#5A3628') +
        drawInkOutlinedShape('M-350 -140H350L364 -60H-364Z', white, 4) +
        fillPath(createArray(15, (i) => taperedStroke(-340 + i * 49, -66, 1.57, 44, 8)).join(''), '#B9A98A') +
        createArray(7, (i) => {
          const x = -270 + i * 90;
          return `<ellipse cx="${x}" cy="-112" rx="27" ry="12" fill="${i % 2 ? '#C58A45' : '#8E2F26'}" stroke="${inkColor}" stroke-width="3"/>`;
        }).join(''),
    );
  });

/** A wall painting of three youths in a burning furnace, protected by the wings of an archangel. */
export const fieryFurnaceFresco = (): FigureDrawing =>
  createSmallFigure(470, 470, () =>
    painted(
      470,
      470,
      '#8E2F26',
      fillPath(
        createArray(13, (i) => {
          const x = -216 + i * 36;
          const h = 230 + (i % 3) * 60;
          return `M${x - 34} 0Q${x - 30} ${-h * 0.5} ${x} ${-h}Q${x + 34} ${-h * 0.5} ${x + 34} 0Z`;
        }).join(''),
        '#E08E3E',
      ) +
        fillPath(
          createArray(12, (i) => {
            const x = -198 + i * 36;
            const h = 120 + (i % 4) * 34;
            return `M${x - 24} 0Q${x - 20} ${-h * 0.5} ${x} ${-h}Q${x + 24} ${-h * 0.5} ${x + 24} 0Z`;
          }).join(''),
          '#F3D684',
        ) +
        drawInkOutlinedShape(
          'M-40 -330Q-190 -400 -216 -190Q-210 -100 -176 -60Q-150 -190 -50 -250ZM40 -330Q190 -400 216 -190Q210 -100 176 -60Q150 -190 50 -250Z',
          cream,
          4,
        ) +
        fillPath(
          createArray(12, (i) => {
            const side = i < 6 ? -1 : 1;
            return taperedStroke(side * (70 + (i % 6) * 22), -318 + (i % 6) * 14, 1.57 - side * 0.2, 110, 8);
          }).join(''),
          '#B9783F',
        ) +
        drawInkOutlinedShape('M-56 -60Q-70 -300 0 -320Q70 -300 56 -60Z', '#3C6A6E', 4) +
        head(0, -352, 32, '#7A4A30', false) +
        [
          [-96, '#4E6B3C'],
          [96, '#6C4A7A'],
          [0, '#B9603C'],
        ]
          .map(
            ([x, robe]) =>
              drawInkOutlinedShape(
                `M${Number(x) - 40} 0Q${Number(x) - 44} -110 ${x} -122Q${Number(x) + 44} -110 ${Number(x) + 40} 0Z`,
                robe as string,
                4,
              ) +
              head(Number(x), -156, 23, '#4A2C24', false) +
              drawInkOutlinedShape(
                `M${Number(x) - 25} -168Q${Number(x) - 6} -216 ${Number(x) + 24} -202Q${Number(x) + 12} -186 ${Number(x) + 25} -168Z`,
                '#D9A93A',
                3,
              ),
          )
          .join(''),
    ),
  );

/** A wall painting of the three wise men with their gifts. */
export const wiseMenFresco = (): FigureDrawing =>
  createSmallFigure(330, 246, () =>
    painted(
      330,
      246,
      '#2C4F7A',
      fillPath('M-170 0V-50Q-60 -90 60 -56T170 -64V0Z', '#C98F52') +
        fillPath(
          createArray(9, (i) => taperedStroke(-140 + i * 34, -210 + (i % 3) * 16, 0.7, 12, 4)).join(''),
          goldHighlight,
        ) +
        [
          [-96, '#8E2F26', '#B9B2A0'],
          [0, '#4E6B3C', '#4A2C24'],
          [94, '#6C4A7A', '#2B1F22'],
        ]
          .map(([at0, robe, hair]) => {
            const x = Number(at0);
            return (
              drawInkOutlinedShape(
                `M${x - 34} -14Q${x - 34} -110 ${x} -124Q${x + 30} -110 ${x + 34} -14Z`,
                robe as string,
                3,
              ) +
              head(x, -148, 17, hair as string, x < 50) +
              drawInkOutlinedShape(
                `M${x - 18} -160L${x - 20} -186L${x - 8} -174L${x} -192L${x + 8} -174L${x + 20} -186L${x + 18} -160Z`,
                goldColor,
                2.6,
              ) +
              drawInkOutlinedShape(`M${x + 12} -100L${x + 44} -104V-80H${x + 14}Z`, goldColor, 3)
            );
          })
          .join(''),
    ),
  );

const faces = ['#D9A070', '#2B1F22', '#A03A30'];
/** An icon under a silver cover that leaves only faces and hands visible. */
export const coverWithSilver = (board: FigureDrawing): FigureDrawing => ({
  ...board,
  draw: (random) =>
    replaceColors(board.draw(random), (color) =>
      faces.includes(color.toUpperCase()) ? color : mixColors(greyed(color), '#CFD2CE', 0.4),
    ),
});
function greyed(color: string): string {
  const [r, g, b] = [1, 3, 5].map((i) => parseInt(color.slice(i, i + 2), 16));
  const tone = Math.round(0.3 * r! + 0.59 * g! + 0.11 * b!)
    .toString(16)
    .padStart(2, '0');
  return `#${tone}${tone}${tone}`;
}

/** A carving covered with gold leaf. Its painted saints keep their colors. */
export const coverWithGoldLeaf = (carving: FigureDrawing): FigureDrawing => ({
  ...carving,
  draw: (random) =>
    replaceColors(
      carving.draw(random),
      (color) =>
        ({ [woodColor]: '#B98A34', [woodHighlight]: goldHighlight, '#4A2C24': '#B98A34' })[color] ?? color,
    ),
});
