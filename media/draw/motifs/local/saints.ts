/*
 * Draws icons of saints as figures made of SVG strings. Most of the exported functions only
 * describe people, their places and some extra shapes, and hand these to board, which builds the
 * frame, the golden ground, the halos and the busts. The tile icon and the three-handed icon call
 * createFigure themselves, because they need another ground or start from a finished picture. As
 * in the houses, x is 0 in the middle, y is negative upwards, and later shapes cover earlier ones.
 */
import {
  placeDrawing,
  drawCircle,
  clipDrawing,
  fillPath,
  taperedStroke,
  rectPath,
  createArray,
  type Random,
} from '../../kit';
import { chainMailShirt, royalRobe, plainRobe, bishopRobe } from '../../people/dress';
import { beardStyles } from '../../people/hair';
import { clericCap, pearlCrown, monkHood } from '../../people/headgear';
import { drawBust, type PortraitPerson } from '../../people/person';
import { blue, goldColor, goldHighlight, inkColor, ironHighlight, red, white, woodColor } from '../colors';
import { createFigure, type FigureDrawing } from '../figure';
import { drawInkOutlinedShape } from '../parts';
import { motherOfGodIcon } from '../treasures';

/**
 * The scale sizes the halo as well as the bust: its radius is 168 * scale, or about 77 at 0.46.
 * Sitters are drawn in list order, so a later one overlaps an earlier one.
 */
type Sitter = readonly [person: PortraitPerson, x: number, y: number, scale: number];

/**
 * Extra shapes are passed as finished SVG strings in the figure's own coordinates. They are not
 * moved or scaled with a sitter.
 */
interface Board {
  /**
   * The painted panel is 40 narrower than this; 300 leaves a panel from -130 to 130.
   */
  width?: number;
  /**
   * Also sets the centre of the golden rays, at 0.6 of the height: 168 above the foot for 280.
   * Sitters keep their own y, so a new height means checking them too.
   */
  height?: number;
  /** Drawn behind the saints, on the golden ground. */
  behind?: string;
  /**
   * Painted after the busts, so it lies in front of them, but still cut off at the edge of the
   * panel.
   */
  held?: string;
}

/** An icon of saints from the waist up on a golden board. */
const board = (
  sitters: readonly Sitter[],
  { width = 220, height = 280, behind = '', held = '' }: Board = {},
): FigureDrawing =>
  createFigure(width, height, (random: Random) => {
    // The golden panel, used three times: as the clip, as the ground and as the red border. At the
    // default size it runs from -90 to 90 and from -262 down to -18.
    const inner = rectPath(20 - width / 2, 18 - height, width - 40, height - 36);
    // Thirty rays, 12 degrees apart, lie under everything else on the gold. All halos are drawn
    // before the first bust, so no halo can cover a neighbour's face. The red border stands
    // outside the clip, because inside it the outer half of its stroke would be cut away.
    return (
      drawInkOutlinedShape(rectPath(4 - width / 2, 4 - height, width - 8, height - 4), woodColor, 5) +
      clipDrawing(
        inner,
        fillPath(inner, goldColor) +
          fillPath(
            createArray(30, (i) => taperedStroke(0, -height * 0.6, (i / 30) * 2 * Math.PI, 130, 2.4)).join(
              '',
            ),
            goldHighlight,
          ) +
          behind +
          sitters
            .map(([, x, y, scale]) =>
              drawCircle(
                x,
                y - 10 * scale,
                168 * scale,
                goldHighlight,
                `stroke="${inkColor}" stroke-width="4"`,
              ),
            )
            .join('') +
          sitters
            .map(([person, x, y, scale]) => placeDrawing(x, y, scale, drawBust(person, random)))
            .join('') +
          held,
      ) +
      `<path d="${inner}" fill="none" stroke="${red}" stroke-width="5"/>`
    );
  });

/**
 * Draws the right wing and mirrors it around the centre line through an x scale of -1, feathers
 * included. On a board 300 wide the outer curve bulges to about 135, past the panel edge at 130,
 * so the clip trims it and the wings seem to go on behind the frame.
 */
const wings = (color: string, cut: string) =>
  [-1, 1]
    .map((side) =>
      placeDrawing(
        0,
        0,
        [side, 1],
        drawInkOutlinedShape('M30 -60Q60 -190 118 -250Q146 -150 128 -10H30Z', color, 4) +
          fillPath(
            createArray(6, (i) => taperedStroke(66 + i * 10, -96 - i * 20, 1.45, 100, 4.6)).join(''),
            cut,
          ),
      ),
    )
    .join('');

/** An icon of an archangel with wings and a drawn sword. */
export const archangelIcon = (): FigureDrawing =>
  board(
    [
      [
        {
          ground: 'gold',
          hair: 'chestnut',
          skin: 'fair',
          face: { soft: true, brow: 0.8, jaw: 0.92 },
          back: 'flowing',
          top: 'middle',
          dress: chainMailShirt('#9B2D20', 11),
        },
        0,
        -158,
        0.46,
      ],
    ],
    {
      width: 300,
      behind: wings('#6E3B2A', '#D9A93A'),
      held:
        drawInkOutlinedShape('M58 -40L62 -226L70 -248L78 -226L80 -40Z', ironHighlight, 4) +
        drawInkOutlinedShape('M42 -52H96V-42H42Z', goldColor, 3) +
        fillPath(rectPath(66, -44, 8, 34), inkColor),
    },
  );

/** An icon of John the Baptist in camel's hair, with wings. */
export const johnTheBaptistIcon = (): FigureDrawing =>
  board(
    [
      [
        {
          ground: 'gold',
          hair: 'brown',
          skin: 'weathered',
          face: { brow: 1.4, stern: 0.6, jaw: 0.9, nose: 5, age: 0.6 },
          back: 'flowing',
          top: 'wild',
          beard: beardStyles.full(30),
          moustache: 'drooping',
          dress: plainRobe('#6E5A34', '#B99A5A'),
        },
        0,
        -158,
        0.44,
      ],
    ],
    { width: 300, behind: wings('#4F6B3C', '#D9C98A') },
  );

/** An icon of Constantine and his mother Helena with the cross between them. */
export const constantineAndHelenaIcon = (): FigureDrawing =>
  board(
    [
      [
        {
          ground: 'gold',
          hair: 'brown',
          face: { brow: 1.2, stern: 0.6 },
          back: 'long',
          beard: beardStyles.trimmed,
          moustache: 'drooping',
          hat: pearlCrown(),
          dress: royalRobe(),
        },
        -72,
        -124,
        0.32,
      ],
      [
        {
          ground: 'gold',
          hair: 'brown',
          skin: 'fair',
          face: { soft: true, brow: 0.7, jaw: 0.9, ears: false },
          back: false,
          wrap: monkHood('#F4E9CC', '#D8C49A'),
          hat: pearlCrown({ pearls: true }),
          dress: royalRobe('#23345A', '#3E5688'),
        },
        72,
        -124,
        0.32,
      ],
    ],
    {
      width: 300,
      height: 270,
      held: `<g stroke="${inkColor}" stroke-width="6" stroke-linejoin="round">${fillPath('M-7 0V-176H-34V-192H-7V-226H7V-192H34V-176H7V0Z', '#8E5A34')}</g>${fillPath('M-7 0V-176H-34V-192H-7V-226H7V-192H34V-176H7V0Z', '#8E5A34')}`,
    },
  );

/** An icon of the two holy physicians, each with a box of medicines. */
export const holyPhysiciansIcon = (): FigureDrawing => {
  // The two physicians share face, beard and cut of dress, and differ only in the colours of cloth
  // and hair passed in here.
  const healer = (cloth: string, cut: string, hair: PortraitPerson['hair']): PortraitPerson => ({
    ground: 'gold',
    hair,
    face: { brow: 1, stern: 0, jaw: 0.94 },
    back: 'short',
    top: 'curls',
    beard: beardStyles.trimmed,
    moustache: 'thin',
    dress: bishopRobe(cloth, cut),
  });
  // A white box with a golden band and a blue drop, centred on x. The drop starts at -40, right
  // where the band ends, and stops at -28, above the bottom of the box at -26.
  const box = (x: number) =>
    drawInkOutlinedShape(rectPath(x - 17, -52, 34, 26), white, 3) +
    fillPath(rectPath(x - 17, -44, 34, 4), goldColor) +
    fillPath(`M${x} -40Q${x + 9} -36 ${x} -28Q${x - 9} -36 ${x} -40Z`, blue);
  // The boxes use the same x, -70 and 70, as the sitters, so each lies in front of its owner; move
  // them together.
  return board(
    [
      [healer('#8E2F26', '#C9583C', 'brown'), -70, -136, 0.35],
      [healer('#3F5A36', '#7F9A6A', 'black'), 70, -136, 0.35],
    ],
    { width: 300, height: 270, held: box(-70) + box(70) },
  );
};

/** An icon of Cyril and Methodius with the letters that they gave to the Slavs. */
export const cyrilAndMethodiusIcon = (): FigureDrawing =>
  board(
    [
      [
        {
          ground: 'gold',
          hair: 'black',
          face: { brow: 1.2, stern: 0.4, nose: 3 },
          back: false,
          wrap: monkHood('#28211F', '#5E4E48'),
          beard: beardStyles.full(20),
          moustache: 'drooping',
          dress: plainRobe('#28211F', '#5E4E48'),
        },
        -74,
        -150,
        0.33,
      ],
      [
        {
          ground: 'gold',
          hair: 'white',
          face: { brow: 1.2, stern: 0.2, nose: 4, age: 0.8 },
          back: 'short',
          beard: beardStyles.full(34),
          moustache: 'drooping',
          hat: clericCap({ cloth: '#E9DBB8', cut: '#B99A5A', sign: true }),
          dress: bishopRobe('#E9DBB8', '#B99A5A'),
        },
        74,
        -142,
        0.33,
      ],
    ],
    {
      width: 310,
      height: 280,
      held:
        drawInkOutlinedShape('M-78 -26V-88H78V-26Z', white, 4) +
        `<text x="0" y="-42" text-anchor="middle" font-family="Alegreya" font-weight="800" font-size="48" fill="${blue}">АБВГ</text>`,
    },
  );

/** The icon of Saint Theodore from Preslav, made of twenty clay tiles. */
export const ceramicSaintIcon = (): FigureDrawing =>
  createFigure(220, 280, (random) => {
    // Kept apart from the drawing code because this bust goes straight to drawBust, without board,
    // its rays or its golden halo.
    const person: PortraitPerson = {
      ground: 'gold',
      hair: 'brown',
      skin: 'weathered',
      face: { brow: 1.5, stern: 0.8, nose: 8, jaw: 0.86, lid: 2, age: 0.4 },
      back: 'full',
      top: 'curls',
      beard: beardStyles.pointed,
      moustache: 'drooping',
      dress: plainRobe('#E3C79A', '#A0683F'),
    };
    // Written in fixed numbers that the joints below rely on: the panel runs from -100 to 100 and
    // from -266 to -10.
    const inner = rectPath(-100, -266, 200, 256);
    // Three upright and four level joints cut the panel into 4 by 5 = 20 tiles. The uprights are
    // centred on -50, 0 and 50, and the level ones are 51 apart, which makes rows of nearly equal
    // height. They come last, so that they run across the face and halo as on real tiles.
    return (
      drawInkOutlinedShape(rectPath(-106, -274, 212, 272), '#8A6A4A', 5) +
      clipDrawing(
        inner,
        fillPath(inner, '#F1E2BE') +
          drawCircle(0, -150, 84, '#DDAA52', `stroke="${inkColor}" stroke-width="5"`) +
          placeDrawing(0, -146, 0.5, drawBust(person, random)),
      ) +
      fillPath(
        createArray(3, (i) => rectPath(-52 + i * 50, -266, 4, 256)).join('') +
          createArray(4, (i) => rectPath(-100, -217 + i * 51, 200, 4)).join(''),
        '#8A6A4A',
      )
    );
  });

/** The icon of the Mother of God in Troyan, which has a third hand of silver. */
export const threeHandedMotherIcon = (): FigureDrawing => {
  // Made once, since both its size and its draw function are needed below.
  const painted = motherOfGodIcon();
  // A cool grey that sets the added hand apart from the painting beneath it.
  const silver = '#C9D2D4';
  // Taking over the size of the painted icon keeps its coordinates valid in the new figure.
  return createFigure(painted.width, painted.height, (random) => {
    // The hand is outlined around its own origin, with the wrist at the bottom and the fingers up
    // to -70, and gets its place and size only in placeDrawing.
    const hand = drawInkOutlinedShape(
      'M-30 -8L-26 -34L-34 -52L-27 -56L-19 -42L-19 -66L-12 -67L-9 -44L-6 -70L1 -70L2 -44L8 -64L14 -62L10 -38L12 -8Z',
      silver,
      3,
    );
    // The painting is drawn first, with this figure's own random function, and the hand goes over
    // it; the other way round the icon would hide it.
    return painted.draw(random) + placeDrawing(-28, -18, 0.86, hand, -16);
  });
};
