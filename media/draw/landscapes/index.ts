import { grain, render, seeded, svg, tremble, trim, type Picture } from '../kit';
import type { Figure } from '../motifs/figure';
import { hours, type HourName } from './hours';
import { height, width, type Scene } from './view';

/** A scene as a finished picture: drawn, shaken by the hand, laid on paper, its edges trimmed. */
export function drawScene(scene: Scene, subject: Figure, hour: HourName, seed: number): Picture {
  const drawing = scene({ hour: hours[hour], random: seeded(seed), subject });
  return trim(grain(tremble(render(svg(width, height, drawing)), { scale: 7, frequency: 0.022, seed })));
}
