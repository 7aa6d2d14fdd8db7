import {
  drawCircle,
  fillPath,
  taperedStroke,
  strokePath,
  paletteColors,
  renderSvg,
  createRandom,
  createSvg,
  createArray,
  wobbleEdges,
  type Picture,
} from '../kit';
import { drawLogoStar, logoStarPath } from './logoStar';

const mainPetalColors = ['#F4E9CC', paletteColors.gold] as const;
const otherPetalColors = [paletteColors.goldLight, paletteColors.goldDark] as const;

/** The star on a red carved ground, without its ring. */
function drawStarOnRed(radius: number): string {
  const random = createRandom(9);
  const cutsOnPetals = createArray(8, (i) => {
    const angle = -Math.PI / 2 + (i * Math.PI) / 4;
    return createArray(5, (k) => {
      const t = 0.34 + k * 0.1;
      const a = angle + 0.16 * (1 - t);
      return taperedStroke(Math.cos(a) * 186 * t, Math.sin(a) * 186 * t, angle + 0.12, 24, 2);
    }).join('');
  }).join('');
  return (
    fillPath(
      createArray(96, (i) => {
        const angle = (i / 96) * 2 * Math.PI + 0.03;
        const reach = (122 + random() * 14) * (radius / 198);
        return taperedStroke(Math.cos(angle) * 60, Math.sin(angle) * 60, angle, reach, 3.4);
      }).join(''),
      paletteColors.madder,
    ) +
    `<path d="${logoStarPath(190)}" fill="${paletteColors.ink}" stroke="${paletteColors.ink}" stroke-width="20" stroke-linejoin="round"/>` +
    drawLogoStar(186, mainPetalColors, otherPetalColors) +
    strokePath(logoStarPath(186), paletteColors.ink, 5, 'stroke-linejoin="round"') +
    fillPath(cutsOnPetals, '#5E4612') +
    drawCircle(0, 0, 26, paletteColors.ink) +
    drawCircle(0, 0, 19, '#C4301F') +
    fillPath(taperedStroke(-10, -5, -0.5, 15, 3), '#F6C9A6')
  );
}

const renderLogoDrawing = (body: string, size = 512) =>
  wobbleEdges(renderSvg(createSvg(size, size, body, { viewBox: '-256 -256 512 512' })), {
    scale: 3,
    frequency: 0.03,
    seed: 4,
  });

/** The star in its gold ring, on a transparent ground. */
export function renderLogo(): Picture {
  const notches = createArray(72, (i) => {
    const angle = (i / 72) * 2 * Math.PI;
    return taperedStroke(Math.cos(angle) * 214, Math.sin(angle) * 214, angle, 18, i % 9 ? 2 : 4);
  }).join('');
  return renderLogoDrawing(
    drawCircle(0, 0, 246, paletteColors.ink) +
      drawCircle(0, 0, 236, paletteColors.gold, `stroke="${paletteColors.goldDark}" stroke-width="8"`) +
      fillPath(notches, '#6F5316') +
      drawCircle(0, 0, 206, paletteColors.ink) +
      drawCircle(0, 0, 198, '#7A1F1A') +
      drawStarOnRed(198),
  );
}

/** The launcher icon. Its background reaches the edges, because every phone cuts its own shape out of it. */
export const renderAppIcon = (size: number) =>
  renderLogoDrawing(
    `<rect x="-256" y="-256" width="512" height="512" fill="#7A1F1A"/>` + drawStarOnRed(420),
    size,
  );

/** Android shows only the inner two thirds of the upper layer of an adaptive icon. */
export const renderAdaptiveIcon = (size: number) =>
  renderLogoDrawing(`<g transform="scale(.74)">${drawStarOnRed(198)}</g>`, size);

/** The star alone, as an ornament and as the loading indicator. */
export function renderLogoStar(size: number, winds: string, between = winds): Picture {
  const radius = size / 2 - 1;
  const drawing =
    fillPath(logoStarPath(radius), between) + drawLogoStar(radius, [winds, between], [winds, between]);
  return renderSvg(createSvg(size, size, drawing, { viewBox: `${-size / 2} ${-size / 2} ${size} ${size}` }));
}
