import { drawLogoStar, logoStarPath } from './interface/logoStar';
import {
  placeDrawing,
  clipDrawing,
  fillPath,
  strokePath,
  paletteColors,
  rayStrokes,
  renderSvg,
  createRandom,
  createSvg,
  wobbleEdges,
  type Picture,
} from './kit';
import { withMirrorImage, drawOutlinedShape } from './people/strands';
import { drawLionEmblem } from './people/weapons';
import { drawJewel } from './treasure/metalwork';

const { ink, gold, goldDark, goldLight, madder, madderDark, madderLight, parchmentLight, forest } =
  paletteColors;

const shieldPath = 'M-168 -150Q0 -196 168 -150Q184 70 0 226Q-184 70 -168 -150Z';

/** The shield of the onboarding: two lions hold a star. */
export function renderOnboardingShield(): Picture {
  const random = createRandom(12);
  const lion = placeDrawing(-246, 30, [-1, 1], drawLionEmblem(gold, goldDark, 1.18));
  const drawing =
    withMirrorImage(lion) +
    placeDrawing(
      0,
      -8,
      0.82,
      drawOutlinedShape('M-196 -178Q0 -232 196 -178Q216 84 0 262Q-216 84 -196 -178Z', gold, ink, 10) +
        fillPath('M60 -214Q130 -204 196 -178Q216 84 0 262Q150 60 60 -214Z', goldDark) +
        drawOutlinedShape(shieldPath, madder, ink, 7) +
        clipDrawing(shieldPath, fillPath(rayStrokes(0, 0, 90, 300, 52, 8, random), madderLight)) +
        strokePath(logoStarPath(138), ink, 22, 'stroke-linejoin="round"') +
        drawLogoStar(138, ['#F6E3A0', gold], ['#E0BC5A', goldDark]) +
        drawJewel(0, 0, 22, '#C4301F') +
        drawOutlinedShape(
          'M-96 -196L-110 -270L-72 -246L-38 -284L0 -250L38 -284L72 -246L110 -270L96 -196Q0 -226 -96 -196Z',
          goldLight,
          ink,
          8,
        ) +
        fillPath('M30 -212L38 -284L72 -246L108 -268L95 -198Q60 -208 30 -212Z', gold) +
        [-56, 0, 56].map((x) => drawJewel(x, -220 + Math.abs(x) * 0.1, 10, x ? forest : madder)).join(''),
    ) +
    drawOutlinedShape(
      'M-230 214L-150 196V262L-230 282L-210 246ZM230 214L150 196V262L230 282L210 246Z',
      madderDark,
      ink,
      7,
    ) +
    drawOutlinedShape('M-170 190Q0 236 170 190V254Q0 300 -170 254Z', parchmentLight, ink, 8) +
    '<defs><path id="welcome" d="M-160 234Q0 280 160 234"/></defs>' +
    `<text font-family="Alegreya" font-weight="900" font-size="39" letter-spacing="3" text-anchor="middle" fill="${madderDark}"><textPath href="#welcome" startOffset="50%">ТРЪГНИ НА ПЪТ</textPath></text>`;
  return wobbleEdges(renderSvg(createSvg(760, 760, drawing, { viewBox: '-380 -384 760 760' })), {
    scale: 3,
    frequency: 0.028,
  });
}

/** Three flasks side by side, for a wide picture. */
export const renderThreeFlasks = (flask: string): Picture =>
  wobbleEdges(
    renderSvg(
      createSvg(
        840,
        520,
        placeDrawing(-236, 44, 0.6, flask, -12) +
          placeDrawing(236, 44, 0.6, flask, 12) +
          placeDrawing(0, 0, 1.02, flask),
        {
          viewBox: '-420 -260 840 520',
        },
      ),
    ),
    { scale: 4, frequency: 0.03 },
  );
