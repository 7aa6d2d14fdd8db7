import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Perun locuia pe Vihren și în fiecare seară își număra vârfurile. Odată îi lipsea unul. O samodivă îl acoperise cu cămașa ei, fiindcă era cel mai mic și îi era mereu frig. Stăpânul tunetelor a ridicat fulgerul. „Lovește”, a zis ea. „Doar că tocmai a adormit.” Perun a stat îndelung cu mâna ridicată. Apoi a suflat în fulger ca într-o lumânare. De aceea, se povestește, deasupra Pirinului fulgeră uneori fără tunet. Cineva de sus are grijă.',
  historyBg:
    'Vihren are 2.914 metri, e cel mai înalt din Pirin și al doilea din Bulgaria, după Musala. Vârful e de marmură, iar numele muntelui e legat de Perun, zeul tunetelor.',
  funFactBg: 'La poalele lui crește pinul lui Baikușev. Are vreo mie trei sute de ani, cât statul bulgar.',
  folkTaleBg:
    'Un căprar a urcat să caute o capră și a găsit pe vârf o samodivă care tremura. „Perun e supărat pe mine”, a zis. Copilul i-a pus pe umeri cojocelul lui pe dos, cu blana în afară. Atunci a început să tune din toate părțile, numai în jurul lor nu. Perun, râd căprarii, a căutat toată noaptea samodiva și vedea două capre, una tare blândă. Dimineața, cojocelul stătea împăturit pe prag. Era cârpit cu o ață care lumina în întuneric.',
  beliefsBg:
    'Pe vârf îți scoți singur căciula, înainte să ți-o ceară vântul. În sus nu se merge certat: Perun caută vinovatul. Uneori, spun ciobanii, îi găsește pe amândoi.',
};
