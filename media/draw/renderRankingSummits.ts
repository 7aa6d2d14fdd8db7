import {
  randomOffset,
  drawCircle,
  fillPath,
  taperedStroke,
  addPaperGrain,
  paletteColors,
  rayStrokes,
  rectPath,
  renderSvg,
  createRandom,
  createSvg,
  createArray,
  wobbleEdges,
  type Picture,
} from './kit';
import { hourColors } from './landscapes/hourColors';
import { drawTraveller } from './landscapes/scene';
import { drawMountain } from './motifs/nature';

const sun = [540, 186] as const;
const sky = ['#2B2447', '#4A2E56', '#7A3A4E', '#B4503E', '#DC8448', '#F3CB82'];
const far = { lit: '#8A4A50', shade: '#64364A', cut: '#8A4A50', cuts: 30 };
const near = { lit: '#7B4A42', shade: '#3A2230', cut: '#6B4038', litCut: '#5A3234', snow: '#FBEBCB' };

/** Three summits at dawn for the first three of a ranking. Their names stand on the dark ground below. */
export function renderRankingSummits(): Picture {
  const random = createRandom(8);
  const rings = sky.map((color, i) => {
    const reach = 760 - i * 116;
    const cuts = createArray(i ? 90 : 0, () => {
      const angle = random() * 2 * Math.PI;
      const away = reach + randomOffset(random, 44);
      const [x, y] = [sun[0] + Math.cos(angle) * away, sun[1] + Math.sin(angle) * away];
      return taperedStroke(x, y, angle + Math.PI / 2, 40 + random() * 90, 5);
    });
    return (
      (i ? drawCircle(...sun, reach, color) : fillPath(rectPath(-10, -10, 1100, 860), color)) +
      fillPath(cuts.join(''), color)
    );
  });
  const haze = createArray(330, () => {
    const deep = Math.pow(random(), 0.7);
    return taperedStroke(
      random() * 1240 - 140,
      560 + deep * 110,
      randomOffset(random, 0.05),
      60 + deep * 240,
      3 + deep * 10,
    );
  });
  const drawing =
    rings.join('') +
    fillPath(rayStrokes(...sun, 150, 620, 60, 7, random), '#F8E0A6') +
    drawMountain(330, 700, 300, 270, far, random) +
    drawMountain(760, 700, 320, 250, far, random) +
    drawMountain(30, 720, 240, 200, far, random) +
    drawMountain(540, 760, 430, 474, { ...near, cuts: 70 }, random) +
    drawMountain(180, 780, 330, 392, { ...near, cuts: 50 }, random) +
    drawMountain(900, 780, 330, 326, { ...near, cuts: 50 }, random) +
    drawTraveller(372, 598, 0.86, hourColors.noon) +
    fillPath(haze.join(''), paletteColors.ink) +
    fillPath('M-20 640Q200 628 420 642T860 634T1120 642V870H-20Z', paletteColors.ink);
  return addPaperGrain(
    wobbleEdges(renderSvg(createSvg(1080, 840, drawing)), { scale: 5, frequency: 0.022, seed: 3 }),
    5,
  );
}
