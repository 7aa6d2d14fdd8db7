/*
 * Composes scenes as strings of SVG markup and turns them into pictures on request. Each entry of
 * the exported table builds its markup and passes it to renderPortrait, so no scene is composed
 * until a caller runs the entry. Scenes are painted back to front: a later term in a sum covers
 * the earlier ones, so reordering terms changes the picture. Shapes are mostly drawn round an
 * origin of their own, then moved, scaled and turned by placeDrawing.
 */
import { badgeColorsByRarity, drawBadge } from './badges/metal';
import { badgeSymbols } from './badges/symbols';
import { drawCardFace } from './cards/frame';
import { drawCreature } from './creatures/creature';
import {
  archPath,
  placeDrawing,
  drawCircle,
  circlePath,
  fillPath,
  taperedStroke,
  strokePath,
  paletteColors,
  polygonPath,
  rayStrokes,
  rectPath,
  createRandom,
  createArray,
  type Picture,
} from './kit';
import { drawHeroPortrait } from './people/heroes';
import { portraitBackgrounds, renderPortrait, type PortraitBackground } from './people/person';
import { drawOutlinedShape, drawStrands } from './people/strands';
import { goldenRhyton } from './treasure/metalwork';

const { ink, gold, goldLight, goldDark, madder, madderDark, parchment, parchmentLight, forest } =
  paletteColors;

/**
 * The backdrop of the badge, card, poetry, song and camera scenes. The seed is fixed, so the name
 * changes only the two colours. The box runs from -420 to 420 across and from -470 to 430 down, as
 * the stamp and map backgrounds do.
 */
const drawGround = (name: PortraitBackground) => {
  const [color, cut] = portraitBackgrounds[name];
  return (
    fillPath(rectPath(-420, -470, 840, 900), color) +
    fillPath(rayStrokes(0, 0, 90, 460, 64, 7, createRandom(8)), cut)
  );
};

/** A rubber stamp and its print on a page. */
function drawStampIcon(): string {
  // The base lies at y 0, so the y passed in is where the dome meets the building. It is called
  // with 14; the light rectangle painted afterwards starts at 12 and the red walls at 16, leaving
  // a light gap between dome and walls.
  const dome = (x: number, y: number, s: number) =>
    placeDrawing(
      x,
      y,
      s,
      fillPath('M-34 0Q-44 -40 0 -62Q44 -40 34 0Z', madder) +
        fillPath(rectPath(-3, -92, 6, 34) + rectPath(-13, -82, 26, 6), madder),
    );
  // Both text arcs run from left to right, one over the top and one under the bottom, so that
  // neither text is upside down. Letters grow outward from the upper arc but inward from the lower
  // one, hence the different radii, 155 and 176: both texts fit between the rings at 138 and 190.
  // The textPath elements find the arcs by id, so these two ids must stay unique within a picture.
  const print =
    drawCircle(0, 0, 206, 'none', `stroke="${madder}" stroke-width="11"`) +
    drawCircle(0, 0, 190, 'none', `stroke="${madder}" stroke-width="4"`) +
    drawCircle(0, 0, 138, 'none', `stroke="${madder}" stroke-width="6"`) +
    '<defs><path id="stampTop" d="M-155 0A155 155 0 0 1 155 0"/><path id="stampFoot" d="M-176 0A176 176 0 0 0 176 0"/></defs>' +
    `<g font-family="Alegreya" font-weight="900" fill="${madder}" text-anchor="middle"><text font-size="39" letter-spacing="5"><textPath href="#stampTop" startOffset="50%">БЪЛГАРИЯ</textPath></text><text font-size="33" letter-spacing="4"><textPath href="#stampFoot" startOffset="50%">219 МЕСТА</textPath></text></g>` +
    fillPath(
      createArray(26, (i) =>
        taperedStroke(Math.cos(i * 0.2417) * 66, -20 + Math.sin(i * 0.2417) * 66, i * 0.2417, 58, 4),
      ).join(''),
      madder,
    ) +
    fillPath(circlePath(0, -6, 94), parchmentLight) +
    fillPath('M-94 -6L-46 -64L-20 -34L24 -86L94 -6L80 30H-80Z', madder) +
    fillPath(
      'M24 -86L4 -58L18 -64L28 -46L40 -66L52 -54ZM-46 -64L-60 -44L-48 -50L-40 -40L-34 -52Z',
      parchmentLight,
    ) +
    fillPath(circlePath(0, 6, 52), parchmentLight) +
    dome(0, 14, 0.9) +
    fillPath(rectPath(-86, 12, 172, 64), parchmentLight) +
    fillPath(rectPath(-80, 16, 160, 58), madder) +
    fillPath([-54, -18, 18, 54].map((x) => archPath(x, 74, 22, 42)).join(''), parchmentLight);
  // The remainder scatters the starts of the page's fibres without a random generator: strokes 0,
  // 1 and 4 begin at x -300, -163 and -272, while y grows by 17 each time.
  return (
    fillPath(rectPath(-420, -470, 840, 900), parchment) +
    fillPath(
      createArray(34, (i) => taperedStroke(-300 + ((i * 137) % 520), -290 + i * 17, 0.04, 60, 2.4)).join(''),
      '#D9C79C',
    ) +
    placeDrawing(-26, 34, 1.1, print, -8) +
    // the wooden handle
    placeDrawing(
      170,
      -150,
      1.05,
      drawOutlinedShape('M-58 78H58L66 112H-66Z', madderDark, ink) +
        drawOutlinedShape(
          'M-46 78Q-44 20 -18 -6Q-30 -30 -30 -54Q-30 -96 0 -96Q30 -96 30 -54Q30 -30 18 -6Q44 20 46 78Z',
          '#8A5634',
          ink,
        ) +
        fillPath('M10 -94Q30 -90 30 -54Q30 -30 18 -6Q44 20 46 78H20Q20 20 2 -6Q20 -50 10 -94Z', '#5B3520') +
        fillPath(taperedStroke(-18, -70, 1.5, 50, 6) + taperedStroke(-26, 22, 1.7, 50, 6), '#C98A54') +
        fillPath(rectPath(-47, 62, 94, 8), gold),
      24,
    )
  );
}

/** A route on a map that ends at a medal. */
function drawMissionsIcon(): string {
  // A sign must fit inside the disc, whose outline leaves a clear radius of 42.5. The widest one,
  // peak, has a corner at (34, 24), about 41.6 from the centre, so there is hardly room to enlarge
  // it.
  const place = (x: number, y: number, drawing: string) =>
    drawCircle(x, y, 46, parchmentLight, `stroke="${ink}" stroke-width="7"`) + placeDrawing(x, y, 1, drawing);
  // The doorway is no hole but a shape in the disc's own colour, painted last. If the disc in
  // place gets another colour, the doors here and in fort need it too.
  const church =
    fillPath('M-4 -14V-34H4V-14ZM-10 -28H10V-23H-10Z', madder) +
    fillPath('M-16 0Q-22 -18 0 -22Q22 -18 16 0Z', madder) +
    fillPath(rectPath(-24, 0, 48, 26), madder) +
    fillPath(archPath(0, 26, 15, 20), parchmentLight);
  const fort =
    fillPath('M-28 26V-14H-18V-6H-8V-24H-14V-34H14V-24H8V-6H18V-14H28V26Z', forest) +
    fillPath(archPath(0, 26, 14, 22), parchmentLight);
  const peak =
    fillPath('M-32 24L-6 -28L6 -12L14 -20L34 24Z', '#3E5688') +
    fillPath('M-6 -28L-18 -4L-8 -10L-2 0L6 -12Z', parchmentLight);
  // Stroked twice, wide and light, then narrow and dashed. Each T mirrors the previous control
  // point about the joint: (-110, 200) about (-60, 120) gives (-10, 40), so moving a Q control
  // point also bends the stretch after it.
  const road = 'M-196 150Q-110 200 -60 120T-10 -10Q20 -70 -60 -120Q-100 -170 10 -196';
  return (
    fillPath(rectPath(-420, -470, 840, 900), '#DDCB9E') +
    fillPath(
      createArray(9, (i) => {
        // Each contour is a thin closed band to be filled, going out along one curve and back
        // along another about four units away. With i = 0, r is 60: it leaves (-180, -160),
        // reaches (-320, 120) and returns from (-320, 116) to (-184, -160).
        const r = 60 + i * 34;
        return `M${-240 + r} ${-160}Q${-200 + r} ${20 + i * 8} ${-320} ${60 + r}L${-320} ${56 + r}Q${-204 + r} ${18 + i * 8} ${-244 + r} ${-160}Z`;
      }).join(''),
      '#C9B47F',
    ) +
    fillPath(
      'M-420 210Q-300 190 -210 240T-20 250T180 300V480H-420Z',
      paletteColors.seaLight,
      `stroke="${ink}" stroke-width="6"`,
    ) +
    fillPath(
      createArray(8, (i) => taperedStroke(-250 + i * 46, 276 + (i % 2) * 16, 0, 34, 3)).join(''),
      parchmentLight,
    ) +
    strokePath(road, parchmentLight, 26, 'stroke-linecap="round"') +
    strokePath(road, madder, 13, 'stroke-linecap="round" stroke-dasharray="24 22"') +
    place(-186, 130, church) +
    place(-20, 76, fort) +
    place(-96, -128, peak) +
    placeDrawing(
      122,
      -66,
      1.32,
      drawOutlinedShape('M-44 -128H-8L18 -40L-10 -20ZM44 -128H8L-18 -40L10 -20Z', madder, ink, 5) +
        fillPath('M-30 -128H-20L6 -34L-2 -28ZM30 -128H20L-6 -34L2 -28Z', parchmentLight) +
        drawCircle(0, 28, 66, gold, `stroke="${ink}" stroke-width="7"`) +
        fillPath('M46 -18A66 66 0 0 1 -20 90Q50 70 46 -18Z', goldDark) +
        drawCircle(0, 28, 48, goldLight, `stroke="${ink}" stroke-width="4"`) +
        fillPath(
          polygonPath(
            createArray(16, (i) => {
              // Sixteen corners alternate between radius 40 and 19, which makes a star with eight
              // points. Sine for x and minus cosine for y put corner 0 straight above the medal's
              // centre at y 28, at (0, -12).
              const r = i % 2 ? 19 : 40;
              return [Math.sin((i * Math.PI) / 8) * r, 28 - Math.cos((i * Math.PI) / 8) * r] as const;
            }),
          ),
          madder,
        ),
      6,
    )
  );
}

const drawBadgesIcon = () => {
  // The rarity chooses the metal and also the variant of the symbol, and both get the same
  // colours. The legendary symbol sits at y 12 instead of 2.
  const one = (rarity: 'rare' | 'epic' | 'legendary', type: 'hero' | 'visit' | 'points', seed: number) =>
    drawBadge(
      rarity,
      badgeColorsByRarity[rarity],
      seed,
      placeDrawing(
        0,
        rarity === 'legendary' ? 12 : 2,
        1,
        badgeSymbols[type][rarity](badgeColorsByRarity[rarity]),
      ),
    );
  return (
    drawGround('forest') +
    placeDrawing(-124, -92, 0.62, one('rare', 'visit', 9), -10) +
    placeDrawing(128, -84, 0.62, one('epic', 'hero', 28), 10) +
    placeDrawing(0, 74, 0.92, one('legendary', 'hero', 17))
  );
};

const drawCardsIcon = () => {
  const cards = [
    ['epic', 'РАЙНА', 'rayna', 4],
    ['rare', 'БОТЕВ', 'botev', 12],
    ['legendary', 'СИМЕОН', 'simeon', 5],
  ] as const;
  const one = ([rarity, name, hero, seed]: (typeof cards)[number]) =>
    drawCardFace({
      rarity,
      name,
      title: '',
      smallText: '',
      picture: placeDrawing(0, 14, 1.06, drawHeroPortrait(hero)),
      seed,
    });
  // The inner shift brings the point (400, 600) of the card face to the origin, so scaling and
  // turning happen round that point. For the middle card, at scale 0.41, the face's own (0, 0)
  // lands at (-164, -246). The index must be 0, 1 or 2.
  const placed = (i: number, x: number, y: number, scale: number, turn: number) =>
    placeDrawing(x, y, scale, placeDrawing(-400, -600, 1, one(cards[i]!)), turn);
  // The outer cards mirror each other; the third is larger and comes last, so it overlaps both.
  return (
    drawGround('ochre') +
    placed(0, -124, 4, 0.34, -17) +
    placed(1, 124, 4, 0.34, 17) +
    placed(2, 0, 0, 0.41, 0)
  );
};

/** An open book, a quill and a rose. */
const drawPoetryIcon = () =>
  drawGround('plum') +
  placeDrawing(
    0,
    70,
    1.5,
    drawOutlinedShape('M-142 -66L0 -40L142 -66V76L0 104L-142 76Z', madder, ink, 6) +
      drawOutlinedShape(
        'M-130 -82Q-56 -96 0 -58V86Q-56 52 -130 62ZM130 -82Q56 -96 0 -58V86Q56 52 130 62Z',
        parchmentLight,
        ink,
        5,
      ) +
      fillPath(
        createArray(4, (row) =>
          [0, 1]
            .map((half) =>
              taperedStroke(
                half ? 20 : -112,
                (half ? -34 : -52) + row * 16 + (half ? 0 : 4),
                half ? -0.14 : 0.14,
                half ? 88 - (row % 2) * 24 : 90 - (row % 2) * 30,
                2.6,
              ),
            )
            .join(''),
        ).join(''),
        ink,
      ),
  ) +
  placeDrawing(
    64,
    -66,
    1.5,
    drawOutlinedShape('M-4 70L-10 -30Q-58 -110 4 -176Q50 -110 16 -30L4 70Z', parchmentLight, ink, 5) +
      fillPath(
        taperedStroke(0, 70, -1.57, 230, 3) +
          drawStrands(createRandom(3), [2, -40, 6, -150], [26, -70, 22, -146], 8, 1.8) +
          drawStrands(createRandom(4), [-2, -40, 2, -150], [-30, -70, -14, -146], 8, 1.8),
        '#8A6A4A',
      ),
    26,
  ) +
  placeDrawing(
    -112,
    146,
    1.1,
    drawOutlinedShape(
      'M-60 30Q-110 20 -116 -20Q-70 -30 -48 10ZM50 40Q96 50 116 16Q80 -10 46 16Z',
      '#4E7A4A',
      ink,
      5,
    ) +
      drawCircle(0, 0, 62, '#C4304A', `stroke="${ink}" stroke-width="6"`) +
      fillPath(
        'M-52 -20Q-20 -66 30 -46Q0 -34 -8 -8Q-34 -26 -52 -20ZM54 -14Q60 34 20 56Q26 26 6 14Q40 12 54 -14ZM-50 30Q-30 58 4 60Q-12 40 -6 22Q-30 32 -50 30Z',
        '#E8607A',
      ) +
      drawCircle(0, 2, 20, '#8E1F34') +
      fillPath(taperedStroke(-12, -2, -0.6, 24, 5, -6), '#F0A0B0'),
  );

/** A gadulka, the fiddle of Bulgarian villages, with its bow and notes. */
const drawSongIcon = () => {
  const note = (x: number, y: number, scale: number) =>
    placeDrawing(
      x,
      y,
      scale,
      drawOutlinedShape(
        'M8 -62L52 -74V-44L20 -36V22Q20 44 -4 44Q-26 42 -24 24Q-20 8 8 10Z',
        goldLight,
        ink,
        5,
      ),
    );
  // The bow has its own placement after the fiddle, so it crosses in front of the strings and does
  // not share their turn of 12. Its ink stroke, 18 wide under 9 of brown, leaves an outline of 4.5
  // on each side.
  return (
    drawGround('madder') +
    placeDrawing(
      -20,
      30,
      1.5,
      drawOutlinedShape('M-14 -70L-20 -150Q0 -182 20 -150L14 -70Z', '#8A5634', ink, 6) +
        drawOutlinedShape(
          'M-36 -150H-14V-138H-36ZM14 -150H36V-138H14ZM-32 -124H-12V-112H-32Z',
          goldLight,
          ink,
          4,
        ) +
        drawOutlinedShape(
          'M0 -84Q30 -80 44 -20Q92 40 56 96Q0 142 -56 96Q-92 40 -44 -20Q-30 -80 0 -84Z',
          '#B9773F',
          ink,
          7,
        ) +
        fillPath('M12 -82Q32 -74 44 -20Q92 40 56 96Q34 116 6 120Q60 80 34 10Q18 -30 12 -82Z', '#8A5634') +
        fillPath(
          createArray(9, (i) => taperedStroke(-58 + i * 5, 88 - i * 14, -1.2, 44, 4)).join(''),
          '#DDA368',
        ) +
        fillPath('M-38 20Q-18 26 -18 46T-38 72ZM38 20Q18 26 18 46T38 72Z', ink) +
        fillPath(rectPath(-22, 78, 44, 9), ink) +
        strokePath('M-7 -140L-10 82M0 -144V82M7 -140L10 82', parchmentLight, 3),
      12,
    ) +
    placeDrawing(
      20,
      40,
      1.4,
      strokePath('M-130 64Q-20 -34 132 -46', ink, 18, 'stroke-linecap="round"') +
        strokePath('M-130 64Q-20 -34 132 -46', '#8A5634', 9, 'stroke-linecap="round"') +
        strokePath('M-126 70L134 -38', parchmentLight, 5),
    ) +
    note(-150, -130, 1.1) +
    note(176, -176, 0.9)
  );
};

/** A phone whose camera shows a golden rhyton in AR. */
const drawCameraIcon = () =>
  drawGround('sea') +
  placeDrawing(
    0,
    20,
    1,
    drawOutlinedShape(
      'M-150 -190Q-150 -214 -126 -214H126Q150 -214 150 -190V190Q150 214 126 214H-126Q-150 214 -150 190Z',
      '#2B2833',
      ink,
      7,
    ) +
      drawOutlinedShape(rectPath(-128, -176, 256, 352), '#8FBDBE', ink, 5) +
      fillPath('M-128 70L-70 10L-30 50L20 -20L80 50L128 20V176H-128Z', '#5D7D50') +
      fillPath('M-128 116Q0 80 128 116V176H-128Z', '#3F5A36') +
      fillPath(rectPath(-24, -202, 48, 8), '#6A6480') +
      strokePath(
        'M-112 -120V-160H-72M112 -120V-160H72M-112 120V160H-72M112 120V160H72',
        parchmentLight,
        9,
        'stroke-linejoin="round"',
      ),
    -6,
  ) +
  placeDrawing(10, 4, 0.92, goldenRhyton()(createRandom(4))) +
  fillPath(
    (
      [
        [-176, -150, 1],
        [196, -40, 1.1],
        [-190, 60, 0.8],
        [170, -180, 0.7],
      ] as const
    )
      .map(
        ([x, y, s]) =>
          `M${x} ${y - 34 * s}L${x + 9 * s} ${y - 9 * s}L${x + 34 * s} ${y}L${x + 9 * s} ${y + 9 * s}L${x} ${y + 34 * s}L${x - 9 * s} ${y + 9 * s}L${x - 34 * s} ${y}L${x - 9 * s} ${y - 9 * s}Z`,
      )
      .join(''),
    goldLight,
    `stroke="${ink}" stroke-width="4"`,
  );

/** The pictures of the onboarding and of the collections on the home screen. */
export const iconRenderers: Record<string, () => Picture> = {
  'ikona 100 NTO': () => renderPortrait(drawStampIcon()),
  // This portrait also appears on the middle card of drawCardsIcon, so a change to it shows in
  // both pictures. The keys are plain strings: the compiler will not notice a renamed one.
  geroj: () => renderPortrait(drawHeroPortrait('simeon')),
  misii: () => renderPortrait(drawMissionsIcon()),
  mitove: () => renderPortrait(drawCreature('zmey')),
  znachki: () => renderPortrait(drawBadgesIcon()),
  'karti na geroite': () => renderPortrait(drawCardsIcon()),
  // The quill and then the rose are painted after the book, so both lie over its pages.
  poeziq: () => renderPortrait(drawPoetryIcon()),
  'ar-nagradi': () => renderPortrait(drawCameraIcon()),
  pesen: () => renderPortrait(drawSongIcon()),
};
