import {
  circle,
  fill,
  gouge,
  line,
  palette,
  render,
  seeded,
  svg,
  times,
  tremble,
  type Picture,
} from '../kit';
import { star, starOutline } from './star';

const mainPetalColours = ['#F4E9CC', palette.gold] as const;
const otherPetalColours = [palette.goldLight, palette.goldDark] as const;

/** The star on a red carved ground, without its ring. */
function drawStarOnRed(radius: number): string {
  const random = seeded(9);
  const cutsOnPetals = times(8, (i) => {
    const angle = -Math.PI / 2 + (i * Math.PI) / 4;
    return times(5, (k) => {
      const t = 0.34 + k * 0.1;
      const a = angle + 0.16 * (1 - t);
      return gouge(Math.cos(a) * 186 * t, Math.sin(a) * 186 * t, angle + 0.12, 24, 2);
    }).join('');
  }).join('');
  return (
    fill(
      times(96, (i) => {
        const angle = (i / 96) * 2 * Math.PI + 0.03;
        const reach = (122 + random() * 14) * (radius / 198);
        return gouge(Math.cos(angle) * 60, Math.sin(angle) * 60, angle, reach, 3.4);
      }).join(''),
      palette.madder,
    ) +
    `<path d="${starOutline(190)}" fill="${palette.ink}" stroke="${palette.ink}" stroke-width="20" stroke-linejoin="round"/>` +
    star(186, mainPetalColours, otherPetalColours) +
    line(starOutline(186), palette.ink, 5, 'stroke-linejoin="round"') +
    fill(cutsOnPetals, '#5E4612') +
    circle(0, 0, 26, palette.ink) +
    circle(0, 0, 19, '#C4301F') +
    fill(gouge(-10, -5, -0.5, 15, 3), '#F6C9A6')
  );
}

const renderLogoDrawing = (body: string, size = 512) =>
  tremble(render(svg(size, size, body, { viewBox: '-256 -256 512 512' })), {
    scale: 3,
    frequency: 0.03,
    seed: 4,
  });

/** The star in its gold ring, on a transparent ground. */
export function logo(): Picture {
  const notches = times(72, (i) => {
    const angle = (i / 72) * 2 * Math.PI;
    return gouge(Math.cos(angle) * 214, Math.sin(angle) * 214, angle, 18, i % 9 ? 2 : 4);
  }).join('');
  return renderLogoDrawing(
    circle(0, 0, 246, palette.ink) +
      circle(0, 0, 236, palette.gold, `stroke="${palette.goldDark}" stroke-width="8"`) +
      fill(notches, '#6F5316') +
      circle(0, 0, 206, palette.ink) +
      circle(0, 0, 198, '#7A1F1A') +
      drawStarOnRed(198),
  );
}

/** The launcher icon. Its ground reaches the edges, because every phone cuts its own shape out of it. */
export const appIcon = (size: number) =>
  renderLogoDrawing(
    `<rect x="-256" y="-256" width="512" height="512" fill="#7A1F1A"/>` + drawStarOnRed(420),
    size,
  );

/** Android shows only the inner two thirds of the upper layer of an adaptive icon. */
export const adaptiveIcon = (size: number) =>
  renderLogoDrawing(`<g transform="scale(.74)">${drawStarOnRed(198)}</g>`, size);

/** The star alone, as an ornament and as the loading indicator. */
export function plainStar(size: number, winds: string, between = winds): Picture {
  const radius = size / 2 - 1;
  const drawing = fill(starOutline(radius), between) + star(radius, [winds, between], [winds, between]);
  return render(svg(size, size, drawing, { viewBox: `${-size / 2} ${-size / 2} ${size} ${size}` }));
}
