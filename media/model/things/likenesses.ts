/*
 * Composes figures, a coin, a medallion, an icon and two flags from short helpers that move, turn,
 * scale and join solids. Each expression is best read from the inside out, as the innermost call
 * shapes a part around its own origin and the outer ones place it. The exported builders take no
 * arguments and keep no state. Figures for the coin, medallion, icon and Samara flag pass through
 * relief and sized before they are placed. Positions are fixed numbers that often rely on one
 * another, so a part seldom moves alone.
 */
import {
  at,
  ball,
  board,
  box,
  coarser,
  hoop,
  lathe,
  limb,
  paired,
  relief,
  sized,
  together,
  turned,
  type Solid,
} from '../kit/solid';
import { ground } from './buildings';
import { crest } from './beasts';
import { flag, halo, icon, openBook, pole, spearTip } from './paper';
import { bust, hats, person, staff } from './people';
import { cross, disc, setStone } from './regalia';
import { phiale } from './vessels';
import { pistol, sabre } from './weapons';

/** The bronze head of the Thracian king Seuthes III, with alabaster eyes. */
export const seuthes = (): Solid =>
  bust({ coat: 'bronze', cut: 'robe', hair: 'hair', beard: 0.24, locks: 0.35, eyes: 'pearl' }, 'oldBronze');

/**
 * The numbers of the limb come in fours: a point and the radius there. Its X changes between 0.02,
 * -0.03, 0.02 and 0, which makes the ivy wind around the rod from 0.4 below the hand to 0.5 above
 * it. The length of 1.25 below the hand equals the height of the priest's right hand.
 */
const priestStaff = (): Solid =>
  together(
    staff('wood', 1.25, 0.55, 0.018),
    limb(
      'leaf',
      [0.02, -0.4, 0.02, 0.014, -0.03, 0, 0.02, 0.014, 0.02, 0.3, -0.02, 0.014, 0, 0.5, 0.02, 0.014],
      5,
    ),
    at(ball('forest', 0.06, 0.09, 0.06, 1), 0, 0.6, 0),
  );

/** A priest of Dionysus with an ivy staff and a bowl. */
export const priest = (): Solid =>
  together(
    person({
      coat: 'linen',
      cut: 'robe',
      trim: 'madder',
      belt: 'gold',
      cloak: 'madder',
      hair: 'hairWhite',
      beard: 0.24,
      locks: 0.5,
      hat: hats.wreath('gold'),
      right: [-0.42, 1.25, 0.22],
      left: [0.3, 1.2, 0.34],
      holds: priestStaff(),
      holdsLeft: coarser(() => sized(at(phiale(), 0, 0.05, 0), 0.28)),
    }),
    ground('stone', 0.48, 0.42),
  );

/** Vasil Levski at an oath: his hand on his heart, a gospel and a pistol on the table. */
export const levski = (): Solid =>
  together(
    person({
      coat: 'stoneDark',
      cut: 'coat',
      trousers: 'ink',
      hair: 'hairGold',
      beard: 0,
      right: [-0.1, 1.26, 0.2],
      left: [0.36, 0.98, 0.24],
      belt: 'leather',
      boots: 'ink',
      trim: 'ink',
    }),
    at(board('linen', [-0.06, 0.12, 0.06, 0.12, 0, -0.06], 0.012), 0, 1.32, 0.15),
    at(box('wood', 0.44, 0.62, 0.32), 0.52, 0, 0.26),
    at(box('woodLight', 0.52, 0.03, 0.4), 0.52, 0.62, 0.26),
    at(sized(openBook(), 0.36), 0.52, 0.72, 0.24),
    at(turned(sized(pistol(), 0.4), 90, 0, 20), 0.55, 0.67, 0.42),
    at(ground('earth', 0.62, 0.46), 0.24, 0, 0.1),
  );

/**
 * The hand positions are absolute, so broad = 1.08 does not move them; check the reach of the arms
 * when it changes. The gold badge is joined beside the person and not as part of the hat, so it
 * needs its own height.
 */
export const botev = (): Solid =>
  together(
    person({
      coat: 'indigo',
      cut: 'coat',
      trousers: 'indigo',
      trim: 'gold',
      belt: 'leather',
      cloak: 'oak',
      beard: 0.17,
      locks: 0.12,
      hat: hats.kalpak('ink'),
      right: [-0.36, 1.72, 0.16],
      left: [0.34, 0.98, 0.14],
      holds: sabre(0.72),
      broad: 1.08,
    }),
    at(ball('gold', 0.03, 0.035, 0.012, 0), 0, 1.75, 0.15),
    ground('stoneDark', 0.52, 0.46),
  );

/** The gold coin of Tsar Ivan Asen: the tsar and Saint Demetrius hold a staff. A cross is on the back. */
export function goldCoin(): Solid {
  // The right hand holds his own short staff, while the left reaches inwards for the one that
  // stands between the two figures.
  const tsar = person({
    coat: 'gold',
    cut: 'robe',
    hat: hats.crown(),
    right: [-0.3, 1.15, 0.2],
    left: [0.34, 1.2, 0.2],
    holds: staff('gold', 1.1, 0.4, 0.022),
  });
  // The hands are the tsar's in reverse, so that the right one reaches inwards. The hoop needs the
  // quarter turn to stand upright behind the head, and -0.02 moves it slightly back.
  const saint = person({
    coat: 'gold',
    cut: 'robe',
    hat: at(turned(hoop('gold', 0.2, 0.018, 18), 90), 0, 0.02, -0.02),
    beard: 0.15,
    locks: 0.4,
    left: [0.3, 1.15, 0.2],
    right: [-0.34, 1.2, 0.2],
  });
  // The length below the grip and the height of the grip are both 1.2, which puts the foot at
  // ground level. Change them as a pair. The cross is lifted by 0.35, the length above the grip.
  const between = at(together(staff('gold', 1.2, 0.35, 0.024), at(cross(0.08), 0, 0.35, 0)), 0.02, 1.2, 0.18);
  // The shifts of -0.3 and 0.32 bring the inner hands to 0.04 and -0.02, on both sides of the
  // staff at 0.02.
  const front = relief(together(at(tsar, -0.3), at(saint, 0.32), between), 0.12, 'gold');
  // Scaling comes before the shift of -0.4, so that offset is in the coin's own units. The cross
  // on the back is lowered by its size, 0.24, so that it is centred within the hoop of 0.32.
  return disc(
    0.5,
    0.03,
    'goldDark',
    at(sized(front, 0.43), 0, -0.4, 0.005),
    together(at(cross(0.24), 0, -0.24, 0), at(turned(hoop('gold', 0.32, 0.014, 26), 90), 0, 0, 0.01)),
  );
}

/** The Virgin on blue enamel, from the treasure of Preslav. */
export function medallion(): Solid {
  const virgin = person({
    coat: 'madder',
    cut: 'robe',
    hair: 'hair',
    cloak: 'indigo',
    hat: halo(0.19),
    right: [-0.32, 1.5, 0.1],
    left: [0.32, 1.5, 0.1],
  });
  // The disc is 0.008 thick and starts at 0, so after the turn it grows forwards from the gold
  // surface instead of sinking into it.
  const enamel = turned(lathe('sapphire', [0, 0, 0.26, 0, 0.26, 0.008, 0, 0.008], 28), 90);
  // The shift of 0.47 must come before the last turn, which carries the pendant around the centre;
  // in reverse order all of them would stay at the top. Only 80 among the angles used is a
  // multiple of 40, so each side has one ruby and four emeralds.
  const pendant = (angle: number) =>
    turned(
      at(
        together(
          turned(lathe('gold', [0, -0.01, 0.06, -0.01, 0.06, 0.01, 0, 0.01], 14), 90),
          at(setStone(angle % 40 ? 'emerald' : 'ruby', 0.028), 0, 0, 0.01),
        ),
        0,
        0.47,
        0,
      ),
      0,
      0,
      angle,
    );
  // The angles start at 20 and not at 0, which leaves a gap at the top for the hoop at 0.41. The
  // limb stops at X = 0, where it meets its mirrored half.
  return together(
    disc(0.36, 0.022, 'gold', together(enamel, at(relief(sized(virgin, 0.27), 0.1), 0, -0.25, 0.012))),
    paired(...[20, 50, 80, 110, 140].map(pendant)),
    paired(limb('gold', [0.42, 0.28, 0, 0.012, 0.36, 0.62, -0.03, 0.012, 0, 0.84, -0.06, 0.012], 6)),
    at(turned(hoop('gold', 0.045, 0.014, 14), 90), 0, 0.41, 0),
  );
}

/** An icon of Saint Ivan of Rila with a scroll. */
export function rilaIcon(): Solid {
  // The profile starts and ends at radius 0, so both ends of the roll are closed.
  const scroll = lathe('parchment', [0, -0.14, 0.035, -0.14, 0.035, 0.14, 0, 0.14], 8);
  const saint = person({
    coat: 'oak',
    cut: 'robe',
    trim: 'gold',
    cloak: 'ink',
    hair: 'hairWhite',
    beard: 0.3,
    locks: 0.4,
    right: [-0.16, 1.24, 0.28],
    left: [0.2, 1.08, 0.3],
    holdsLeft: at(turned(scroll, 0, 0, 20), 0, 0, 0.04),
  });
  // The halo stays outside the relief so that it keeps its own shape. Its height of 0.62 belongs
  // to the figure's scale of 0.4 and shift of -0.02.
  return icon(together(at(halo(0.14), 0, 0.62, 0), at(relief(sized(saint, 0.4), 0.3), 0, -0.02, 0.01)));
}

/** The Samara flag with its cross. */
export function samaraFlag(): Solid {
  const saint = person({
    coat: 'madder',
    cut: 'robe',
    hat: halo(0.19),
    hair: 'hair',
    beard: 0.2,
    cloak: 'gold',
  });
  // The smaller cross is lifted by 0.08, the difference between the sizes 0.3 and 0.22, so that
  // both have the same centre. It is thicker as well, or the gold one would hide it.
  const emblem = together(
    cross(0.3, 'gold', 0.02),
    at(cross(0.22, 'ink', 0.034), 0, 0.08, 0),
    at(turned(lathe('gold', [0, -0.02, 0.1, -0.02, 0.1, 0.02, 0, 0.02], 18), 90), 0, 0.3, 0),
  );
  // The solid is passed as a function so that coarser can have it built at a lower detail, which
  // is enough at a tenth of full size.
  const side = at(
    coarser(() => relief(sized(saint, 0.1), 0.1)),
    0,
    0.21,
    0.024,
  );
  // The emblem is 0.6 high and is lifted by 0.1, which leaves equal margins on a cloth 0.8 high.
  // The gold limb is a cord, and the lathe after it is a tassel placed at the cord's last point.
  return together(
    pole(1.75, spearTip()),
    at(
      flag(
        ['madder', 'linen', 'blue'],
        0.95,
        0.8,
        at(together(emblem, side, turned(side, 0, 180)), 0.46, 0.1, 0),
        'gold',
      ),
      0.02,
      0.88,
      0,
    ),
    limb('gold', [0.02, 1.68, 0.03, 0.009, 0.08, 1.45, 0.08, 0.009, 0.04, 1.2, 0.09, 0.009], 5),
    at(lathe('gold', [0.035, -0.12, 0.018, 0, 0, 0.01], 8), 0.04, 1.2, 0.09),
    lathe('wood', [0, -0.02, 0.2, -0.02, 0.18, 0.03, 0.03, 0.08, 0, 0.08], 14),
  );
}

/** The white, green and red flag of Shipka with a golden lion. */
export function shipkaFlag(): Solid {
  // The three factors keep height and width equal at 0.5 and flatten the depth to 0.1.
  const lion = at(sized(crest('gold'), 0.5, 0.5, 0.1), 0, 0, 0.02);
  // The lion is still centred on X = 0 when its copy is turned, so both end up back to back at
  // 0.47.
  return together(
    pole(1.75, spearTip()),
    at(
      flag(
        ['linen', 'forest', 'madder'],
        0.95,
        0.8,
        at(together(lion, turned(lion, 0, 180)), 0.47, 0.1, 0),
        'gold',
      ),
      0.02,
      0.88,
      0,
    ),
    lathe('wood', [0, -0.02, 0.2, -0.02, 0.18, 0.03, 0.03, 0.08, 0, 0.08], 14),
  );
}
