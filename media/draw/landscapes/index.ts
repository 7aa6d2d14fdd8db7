import {
  fillPath,
  taperedStroke,
  addPaperGrain,
  renderSvg,
  scatterStrokes,
  createRandom,
  createSvg,
  createArray,
  wobbleEdges,
  cropEdges,
  type Picture,
} from '../kit';
import type { FigureDrawing } from '../motifs/figure';
import { hourColors, type HourColors, type HourName } from './hourColors';
import { SCENE_HEIGHT, SCENE_WIDTH, type Scene } from './scene';

/** The part of a scene that a picture shows. Below the scene, dark ground continues. */
export type SceneCrop = readonly [x: number, y: number, width: number, height: number];

const wholeScene: SceneCrop = [0, 0, SCENE_WIDTH, SCENE_HEIGHT];

/** Renders a scene with its subject as a finished picture. */
export function renderScene(
  scene: Scene,
  subject: FigureDrawing,
  hour: HourName | HourColors,
  seed: number,
  frame = wholeScene,
): Picture {
  const random = createRandom(seed);
  const look = typeof hour === 'string' ? hourColors[hour] : hour;
  const [, y, w, h] = frame;
  const drawing = scene({ hour: look, random, subject });
  const deeper =
    y + h > SCENE_HEIGHT
      ? fillPath(
          createArray(150, () =>
            taperedStroke(
              random() * SCENE_WIDTH,
              SCENE_HEIGHT + 14,
              -Math.PI / 2 + (random() - 0.5) * 0.7,
              30 + random() * 60,
              4,
            ),
          ).join(''),
          look.foreground[0],
        ) +
        fillPath(`M-10 ${SCENE_HEIGHT - 6}H${SCENE_WIDTH + 10}V${y + h + 10}H-10Z`, look.foreground[0]) +
        fillPath(
          scatterStrokes(90, [0, SCENE_HEIGHT + 20, SCENE_WIDTH, y + h], [-0.2, 0.2], [40, 130], 3, random),
          look.near.shade,
        )
      : '';
  // a frame may begin above the scene, where the sky continues
  const higher = y < 0 ? fillPath(`M-10 ${y - 10}H${SCENE_WIDTH + 10}V-8H-10Z`, look.sky[0]!) : '';
  const picture = renderSvg(createSvg(w, h, higher + drawing + deeper, { viewBox: frame.join(' ') }));
  return cropEdges(addPaperGrain(wobbleEdges(picture, { scale: 7, frequency: 0.022, seed })));
}
