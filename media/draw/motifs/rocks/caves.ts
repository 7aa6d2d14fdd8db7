import {
  archPath,
  placeDrawing,
  drawCircle,
  clipDrawing,
  fillPath,
  taperedStroke,
  formatSvgNumber,
  type Point,
  rectPath,
  scatterStrokes,
  createArray,
} from '../../kit';
import { inkColor, shadeColor, white } from '../colors';
import { createFigure, type FigureDrawing } from '../figure';
import { drawCliff, rockColors } from './cliff';

/** The prehistoric drawings on the walls of the Magura cave: dancers, hunters and the sun. */
export const caveDrawings = (): FigureDrawing =>
  createFigure(360, 220, (random) => {
    const wall = 'M-176 0L-170 -150L-110 -206L10 -216L120 -202L172 -140L176 0Z';
    const paint = '#3A1D16';
    const dancer = (x: number, y: number, s: number, turn: number) =>
      placeDrawing(
        x,
        y,
        s,
        drawCircle(0, -62, 8, paint) +
          fillPath(
            'M-11 -52H11L4 -30L15 -6H-15L-4 -30ZM-11 -52L-30 -72L-26 -76L-6 -54ZM11 -52L30 -72L26 -76L6 -54ZM-11 -8L-14 16H-9L-5 -8ZM11 -8L14 16H9L5 -8Z',
            paint,
          ),
        turn,
      );
    const sun =
      drawCircle(96, -150, 15, paint) +
      fillPath(
        createArray(12, (i) =>
          taperedStroke(
            96 + Math.cos(i * 0.5236) * 19,
            -150 + Math.sin(i * 0.5236) * 19,
            i * 0.5236,
            17,
            2.4,
          ),
        ).join(''),
        paint,
      );
    const hunter =
      fillPath('M-6 -30L-2 -58H4L7 -30L14 0H8L1 -24L-6 0H-12ZM4 -52L34 -50V-46L4 -46Z', paint) +
      drawCircle(1, -65, 7, paint) +
      `<path d="M34 -76Q52 -48 34 -20" fill="none" stroke="${paint}" stroke-width="4"/>` +
      fillPath(rectPath(10, -50, 52, 3), paint);
    const beast = fillPath(
      'M-40 0L-36 -26Q-38 -44 -10 -44H20Q30 -52 34 -60L42 -50L52 -42L46 -36L34 -34L30 -22L34 0H28L22 -20H-22L-32 0ZM36 -58Q30 -76 44 -84Q40 -72 46 -58Z',
      paint,
    );
    return (
      fillPath(wall, '#E6B77A') +
      clipDrawing(
        wall,
        fillPath(scatterStrokes(60, [-170, -210, 160, -6], [-0.3, 0.3], [20, 60], 2.6, random), '#C98A4E'),
      ) +
      sun +
      dancer(-130, -104, 0.72, -6) +
      dancer(-86, -116, 0.72, 0) +
      dancer(-42, -112, 0.72, 5) +
      dancer(2, -120, 0.72, -3) +
      placeDrawing(-100, -12, 1, hunter) +
      placeDrawing(30, -14, 1, beast) +
      placeDrawing(118, -20, 0.8, beast)
    );
  });

/** A row of dripstone columns that sound when struck. */
export const dripstoneOrgan = (): FigureDrawing =>
  createFigure(330, 250, (random) =>
    createArray(11, (i) => {
      const x = -145 + i * 29;
      const h = 120 + Math.sin(i * 1.1) * 50 + random() * 50;
      const body = `M${x - 15} 0Q${x - 8} ${formatSvgNumber(-h * 0.5)} ${x - 11} ${formatSvgNumber(-h)}Q${x} ${formatSvgNumber(-h - 16)} ${x + 11} ${formatSvgNumber(-h)}Q${x + 8} ${formatSvgNumber(-h * 0.5)} ${x + 15} 0Z`;
      return (
        `<path d="${body}" fill="#E9C08E" stroke="${inkColor}" stroke-width="3"/>` +
        fillPath(taperedStroke(x + 5, -h * 0.95, 1.56, h * 0.9, 4), shadeColor('#E9C08E', 0.6)) +
        fillPath(
          createArray(4, () => taperedStroke(x - 9, -h * (0.1 + random() * 0.8), 0.1, 12, 1.8)).join(''),
          '#8C5B42',
        )
      );
    }).join(''),
  );

/** A rock face with two holes like eyes, through which the sky shows. */
export const rockWithTwoHoles = (): FigureDrawing =>
  createFigure(330, 290, (random) => {
    const rock: Point[] = [
      [-164, 0],
      [-160, -150],
      [-120, -236],
      [-40, -282],
      [50, -280],
      [124, -230],
      [160, -140],
      [164, 0],
    ];
    const eye = (x: number) => `M${x - 50} -168Q${x} -222 ${x + 50} -168Q${x} -128 ${x - 50} -168Z`;
    return (
      drawCliff(rock, rockColors.dark, random, { slab: [24, 54] }) +
      `<path d="${eye(-68) + eye(68)}" fill="#BFE0DC" stroke="${white}" stroke-width="6"/>` +
      fillPath('M-52 0Q-50 -84 0 -90Q50 -84 52 0Z', '#BFE0DC') +
      fillPath(archPath(8, 0, 12, 34), inkColor)
    );
  });

/** Dripstone basins full of clear water, one above the other. */
export const dripstoneBasins = (): FigureDrawing =>
  createFigure(340, 190, (random) =>
    (
      [
        [-20, -140, 90],
        [40, -92, 130],
        [-30, -40, 170],
      ] as const
    )
      .map(
        ([x, y, r]) =>
          `<path d="M${x - r} ${y}Q${x - r * 0.9} ${y + 46} ${x - r * 0.6} ${y + 44}H${x + r * 0.6}Q${x + r * 0.9} ${y + 46} ${x + r} ${y}Z" fill="#E9C08E" stroke="${inkColor}" stroke-width="3"/>` +
          fillPath(
            createArray(12, () => taperedStroke(x - r * 0.8 + random() * r * 1.5, y + 10, 1.6, 26, 2.6)).join(
              '',
            ),
            '#8C5B42',
          ) +
          `<ellipse cx="${x}" cy="${y}" rx="${r}" ry="${r * 0.17}" fill="#4FA3A8" stroke="${white}" stroke-width="5"/>` +
          fillPath(taperedStroke(x - r * 0.6, y, 0, r * 0.8, 2.4), white),
      )
      .join(''),
  );

/** The dripstone that looks like a girl and gave the Snezhanka cave its name. */
export const dripstoneMaiden = (): FigureDrawing =>
  createFigure(170, 260, (random) => {
    const body =
      'M-74 0Q-50 -90 -30 -140Q-34 -170 -20 -184Q-26 -232 0 -240Q26 -232 20 -184Q34 -170 30 -140Q50 -90 74 0Z';
    return (
      `<path d="${body}" fill="#EAF2EE" stroke="${inkColor}" stroke-width="4"/>` +
      clipDrawing(
        body,
        fillPath('M14 0Q24 -120 6 -250H90V0Z', '#8FB8C6') +
          fillPath(
            createArray(12, () =>
              taperedStroke(-44 + random() * 60, -150 + random() * 90, 1.5, 40 + random() * 30, 3),
            ).join(''),
            '#8FB8C6',
          ),
      ) +
      fillPath(taperedStroke(-10, -210, 0, 8, 2) + taperedStroke(3, -210, 0, 8, 2), inkColor)
    );
  });

/** Dripstones that hang from the roof and grow from the floor of a cave. */
export const dripstones = (): FigureDrawing =>
  createFigure(560, 430, (random) =>
    [
      [-210, 150, 62],
      [-120, 260, 74],
      [210, 210, 70],
      [-20, 170, 60],
      [100, 320, 84],
    ]
      .map(([x, h, w]) => {
        const path = `M${x! - w! / 2} 0Q${x! - w! * 0.4} ${-h! * 0.5} ${x! - w! * 0.2} ${-h! * 0.92}Q${x!} ${-h! * 1.06} ${x! + w! * 0.2} ${-h! * 0.92}Q${x! + w! * 0.4} ${-h! * 0.5} ${x! + w! / 2} 0Z`;
        return (
          fillPath(path, '#D8C49A', `stroke="${inkColor}" stroke-width="4"`) +
          clipDrawing(
            path,
            fillPath(`M${x! + w! * 0.08} 0V${-h!}H${x! + w!}V0Z`, shadeColor('#D8C49A', 0.5)) +
              fillPath(
                createArray(9, (i) =>
                  taperedStroke(x! - w! * 0.4, -i * h! * 0.11 - random() * 8, 0.2, w! * 0.7, 5),
                ).join(''),
                '#F7EBCB',
              ),
          ) +
          fillPath(
            `M${x!} ${-h! - 96}Q${x! + 15} ${-h! - 60} ${x!} ${-h! - 48}Q${x! - 15} ${-h! - 60} ${x!} ${-h! - 96}Z`,
            '#CFE6E2',
          )
        );
      })
      .join(''),
  );
