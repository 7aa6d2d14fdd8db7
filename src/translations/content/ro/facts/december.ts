import type { FactTexts } from '../../language';

export const texts: FactTexts = {
  '12-1': {
    text: 'Decembrie intră cu colindători care încă repetă. Cântecul e pentru toți din casă, chiar și pentru bebeluș.',
    cta: 'Alege un loc de iarnă',
  },
  '12-2': {
    text: 'Peștera Snejanka poartă numele unei povești. O siluetă albă din ea seamănă chiar cu Snejanka, Albă-ca-Zăpada.',
    cta: 'Vezi Snejanka',
  },
  '12-3': {
    text: 'Murăturile se deschid la sărbători și după chef. Chef e în fiecare zi.',
    cta: 'Descoperă un loc gustos',
  },
  '12-4': {
    text: 'De Sfânta Varvara, fetele umblau din casă în casă și cântau de sănătate. De aceea i se spune și Crăciunul femeilor.',
    cta: 'Descoperă o biserică veche',
  },
  '12-5': {
    text: '„Varvara fierbe, Sava frământă, Nicolae dă masa.” Mâine pe masă va fi crap.',
    cta: 'Pregătește-te de sărbătoare',
  },
  '12-6': {
    text: 'E Sfântul Nicolae, sărbătoarea marinarilor și a peștelui. Un solz de crap se ține în portofel, ca să poarte noroc.',
    cta: 'Vezi Muzeul Marinei',
  },
  '12-7': {
    text: 'În ziua asta, în 1909, se naște la Bansko Nikola Vapțarov: fochist, tehnician și poet al credinței în om.',
    cta: 'Vezi casa lui',
  },
  '12-8': {
    text: 'Studenții sărbătoresc și în noaptea asta nu învață nimeni. Prima universitate din Bulgaria pornește în 1888, cu câteva zeci de tineri.',
    cta: 'Alege un oraș studențesc',
  },
  '12-9': {
    text: 'Știai că la Panaghiuriște s-a găsit un tezaur tracic din aur curat? L-au găsit trei frați.',
    cta: 'Vezi muzeul',
  },
  '12-10': {
    text: 'În ziua asta, în 1877, Plevna se predă după cinci luni de asediu. Peste o sută de ani se deschide Panorama.',
    cta: 'Vezi Panorama',
  },
  '12-11': {
    text: 'Fulgii de zăpadă au șase raze, iar cusăturile, opt. Bunicile pur și simplu n-au așteptat să se topească.',
    cta: 'Descoperă un muzeu cu cusături',
  },
  '12-12': {
    text: 'Azi e Sfântul Spiridon, sărbătoarea meșteșugarilor. La Troian încă se învârte roata olarului.',
    cta: 'Vezi meșteșugurile',
  },
  '12-13': {
    text: 'La Pamporovo iarba rămâne verde sub zăpadă. Zăpada e pătura ei cea mai caldă.',
    cta: 'Vezi vârful Snejanka',
  },
  '12-14': {
    text: 'Marteniță, sorcovă, mască de kuker: bulgarul întâmpină orice vreme cu ceva făcut de mână.',
    cta: 'Alege un loc cu meșteșugari',
  },
  '12-15': {
    text: 'Știai că biserica din Preslav numită Biserica de Aur strălucea pe dinăuntru de mozaicuri și marmură?',
    cta: 'Vezi Biserica de Aur',
  },
  '12-16': {
    text: 'Înghețată, cascada Skaklia de lângă Vrața e un zid de gheață. Alpiniștii o așteaptă un an întreg.',
    cta: 'Vezi Skaklia',
  },
  '12-17': {
    text: 'Focul de Crăciun arde cu un butuc gros de stejar, adus în casă ca un oaspete. Dacă se stingea, nu era semn bun.',
    cta: 'Vezi o casă din vremea Renașterii',
  },
  '12-18': {
    text: 'Piramidele de la Stob poartă pălării de piatră. Dacă le cade pălăria, ploaia topește și piramida.',
    cta: 'Vezi Stob',
  },
  '12-19': {
    text: 'Seara e pentru o poveste cu o lamie, trei frați și un măr de aur. Cel mic rămâne întotdeauna treaz.',
    cta: 'Găsește un loc de poveste',
  },
  '12-20': {
    text: 'E Ignatul. Primul care îți intră azi în casă îți aduce norocul pe tot anul. Ai grijă să fie cineva vesel.',
    cta: 'Cheamă un om vesel',
  },
  '12-21': {
    text: 'Noaptea asta e cea mai lungă. De mâine, soarele face câte un pas de cocoș mai mult.',
    cta: 'Prinde soarele',
  },
  '12-22': {
    text: 'Știai că bucătăria de la Mănăstirea Rila are un horn de peste douăzeci de metri? Trece prin toate etajele.',
    cta: 'Vezi Mănăstirea Rila',
  },
  '12-23': {
    text: 'Sorcova bulgărească se împodobește cu floricele de porumb, ardei iuți și mere uscate. Greu e să le păstrezi până la întâi ianuarie.',
    cta: 'Descoperă un loc cu meșteșuguri',
  },
  '12-24': {
    text: 'E Ajunul Crăciunului. Pe masă nu e carne, bucatele sunt în număr fără soț, iar în turtă se ascunde un bănuț.',
    cta: 'Dorește-ți un loc',
  },
  '12-25': {
    text: 'Crăciun fericit! Colindătorii au cântat toată noaptea și încă țin colacul pe umăr.',
    cta: 'Alege o plimbare de Crăciun',
  },
  '12-26': {
    text: 'A doua zi de Crăciun e pentru musafiri și resturi. Banița, plăcinta cu brânză, e mai bună decât ieri, știe toată lumea.',
    cta: 'Alege o plimbare scurtă',
  },
  '12-27': {
    text: 'E Sfântul Ștefan, ultima mare zi onomastică a anului. Ștefan înseamnă „cunună”.',
    cta: 'Fă cunoștință cu Stambolov',
  },
  '12-28': {
    text: 'Uleiul de trandafiri călătorea în vase de aramă bătute cu mâna. Cele goale miros și azi.',
    cta: 'Vezi Muzeul Trandafirului',
  },
  '12-29': {
    text: 'Înainte de Anul Nou se dau înapoi datoriile și se spală pragul. Anul nou intră pe curat.',
    cta: 'Vezi ce ți-a mai rămas',
  },
  '12-30': {
    text: 'Poate că obiectivul cel mai apropiat îți așteaptă încă ștampila. Mai sunt două zile din an.',
    cta: 'Alege următoarea oprire',
  },
  '12-31': {
    text: 'În seara asta, în baniță, plăcinta cu brânză, sunt ascunse bilețele cu noroc, iar la miezul nopții toată Bulgaria joacă hora Dunavsko.',
    cta: 'Alege un drum dintâi',
  },
};
