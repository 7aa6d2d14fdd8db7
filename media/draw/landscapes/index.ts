import {
  fill,
  gouge,
  grain,
  render,
  scattered,
  seeded,
  svg,
  times,
  tremble,
  trim,
  type Picture,
} from '../kit';
import type { Figure } from '../motifs/figure';
import { hours, type Hour, type HourName } from './hours';
import { height, width, type Scene } from './view';

/** The part of a scene that a picture shows. Below the scene, dark ground continues. */
export type Frame = readonly [x: number, y: number, width: number, height: number];

const wholeScene: Frame = [0, 0, width, height];

/** Renders a scene with its subject as a finished picture. */
export function drawScene(
  scene: Scene,
  subject: Figure,
  hour: HourName | Hour,
  seed: number,
  frame = wholeScene,
): Picture {
  const random = seeded(seed);
  const look = typeof hour === 'string' ? hours[hour] : hour;
  const [, y, w, h] = frame;
  const drawing = scene({ hour: look, random, subject });
  const deeper =
    y + h > height
      ? fill(
          times(150, () =>
            gouge(
              random() * width,
              height + 14,
              -Math.PI / 2 + (random() - 0.5) * 0.7,
              30 + random() * 60,
              4,
            ),
          ).join(''),
          look.front[0],
        ) +
        fill(`M-10 ${height - 6}H${width + 10}V${y + h + 10}H-10Z`, look.front[0]) +
        fill(
          scattered(90, [0, height + 20, width, y + h], [-0.2, 0.2], [40, 130], 3, random),
          look.near.shade,
        )
      : '';
  // a frame may begin above the scene, where the sky continues
  const higher = y < 0 ? fill(`M-10 ${y - 10}H${width + 10}V-8H-10Z`, look.sky[0]!) : '';
  const picture = render(svg(w, h, higher + drawing + deeper, { viewBox: frame.join(' ') }));
  return trim(grain(tremble(picture, { scale: 7, frequency: 0.022, seed })));
}
