import type { FactTexts } from '../../language';

export const texts: FactTexts = {
  '5-1': {
    text: 'Mai începe cu berze pe hornuri și cu păpădii prin poieni. Cine le suflă pe toate dintr-odată își pune o dorință.',
    cta: 'Alege o poiană',
  },
  '5-2': {
    text: 'În ziua asta, în 1876, Todor Kableșkov scrie o scrisoare despre răscoală și o semnează cu sânge.',
    cta: 'Vezi casa lui Kableșkov',
  },
  '5-3': {
    text: 'Învățătoarea Raina, de douăzeci de ani, a cusut steagul răscoalei în vreo lună. A brodat un leu și „Libertate sau moarte”.',
    cta: 'Vezi casa Rainei',
  },
  '5-4': {
    text: 'Știai că adunarea de la Oboriște trebuia să se țină la Panaghiuriște? Au mutat-o în pădure, ca să n-o audă nimeni.',
    cta: 'Vezi Oboriște',
  },
  '5-5': {
    text: 'Mâine e Sfântul Gheorghe. În seara asta se culeg ierburi cu rouă, iar leagănul așteaptă deja pe creanga cea mai zdravănă.',
    cta: 'Pregătește-te de drum',
  },
  '5-6': {
    text: 'E Sfântul Gheorghe. Te dai în leagăn pentru sănătate, te cântărești și mănânci miel. Exact în ordinea asta e cel mai bine.',
    cta: 'Alege un loc de sărbătoare',
  },
  '5-7': {
    text: 'Nesebărul a avut vreo patruzeci de biserici. Iar toată peninsula se ocolește în jumătate de oră.',
    cta: 'Vezi Nesebăr',
  },
  '5-8': {
    text: 'Roua de mai se strângea cu o pânză. Fetele se spălau cu ea pe față și susțineau că ajută mai mult decât crema.',
    cta: 'Scoală-te devreme și pornește',
  },
  '5-9': {
    text: 'Azi e Ziua Europei. Bulgaria intră în Uniunea Europeană în 2007 și îi aduce al treilea alfabet: cel chirilic.',
    cta: 'Alege un loc de graniță',
  },
  '5-10': {
    text: 'Știi legenda Caliacrei? Patruzeci de fete și-au împletit cozile laolaltă și au sărit în mare, ca să nu fie prinse.',
    cta: 'Vezi Caliacra',
  },
  '5-11': {
    text: 'Azi Biserica îi cinstește pe Chiril și Metodiu. Școlile și alfabetul își vor avea sărbătoarea peste treisprezece zile.',
    cta: 'Vezi biserica din Burgas',
  },
  '5-12': {
    text: 'Trandafirul se culege în zori, cât roua îi păstrează mireasma. La prânz, câmpul de lângă Kazanlâk miroase doar a soare.',
    cta: 'Vezi Muzeul Trandafirului',
  },
  '5-13': {
    text: 'Știai că marii cactuși din Balcic iernează la căldură? În fiecare primăvară, grădinarii îi scot afară pe brațe.',
    cta: 'Vezi grădina',
  },
  '5-14': {
    text: 'Stâna de la munte se deschide când oile o iau la deal. Atunci brânza miroase a cimbrișor.',
    cta: 'Descoperă un loc gustos',
  },
  '5-15': {
    text: 'Regina Maria a României și-a construit la Balcic o vilă cu minaret, iar în apropiere, o capelă.',
    cta: 'Vezi Palatul',
  },
  '5-16': {
    text: 'Broaștele de la Poda, lângă Burgas, cântă mai tare decât camioanele de pe șosea. Iar păsări s-au văzut aici din peste 250 de specii.',
    cta: 'Vezi Poda',
  },
  '5-17': {
    text: 'Știai că Teatrul antic din Plovdiv încă se umple? Pe aceleași rânduri de marmură au stat romanii.',
    cta: 'Vezi teatrul',
  },
  '5-18': {
    text: 'Azi e sărbătoarea muzeelor. Multe au luminile aprinse până târziu, iar muzeograful povestește și ce nu scrie pe tăbliță.',
    cta: 'Alege un muzeu',
  },
  '5-19': {
    text: 'Păsările din mozaicurile Bazilicii episcopale din Filipopolis sunt peste o sută.',
    cta: 'Vezi bazilica',
  },
  '5-20': {
    text: 'Urzicile din curte ajung în ciorbă, ștevia, în sarmale. În Bulgaria, primăvara mai întâi se mănâncă.',
  },
  '5-21': {
    text: 'Azi e Sfinții Constantin și Elena. Nestinarii din Strandja păstrează însă data veche și calcă pe jar abia pe 3 iunie.',
    cta: 'Vezi Strandja',
  },
  '5-22': {
    text: 'Știai că la Bojenți cerdacurile sunt făcute să prindă soarele? Pe ele se uscau prune și se nășteau noutăți.',
    cta: 'Vezi Bojenți',
  },
  '5-23': {
    text: 'Mâine străzile se umplu de elevi și de coroane. Coronițele se împletesc în seara asta, în curte, din tot ce a înflorit.',
    cta: 'Găsește o floare de coroniță',
  },
  '5-24': {
    text: 'Azi Bulgaria își sărbătorește literele. Puține țări au o zi liberă închinată unui alfabet.',
    cta: 'Fă cunoștință cu Sfântul Clement',
  },
  '5-25': {
    text: 'În parcul de lângă Sofia sunt clopote din peste o sută de țări. Poți să le bați aproape pe toate.',
    cta: 'Vezi clopotele',
  },
  '5-26': {
    text: 'Nuferii de la Ropotamo se deschid dimineața și se strâng după-amiaza. Barca îi ocolește, nu-i trezește.',
    cta: 'Vezi Ropotamo',
  },
  '5-27': {
    text: 'În ziua asta, în 927, moare țarul Simeon. Lasă în urmă cărți, un Preslav regesc și o vreme numită Epoca de aur.',
    cta: 'Vezi Preslav',
  },
  '5-28': {
    text: 'Teiul încă n-a înflorit, dar socul deja miroase. Din florile lui se face un sirop care ține până la toamnă.',
    cta: 'Alege o plimbare prin verdeață',
  },
  '5-29': {
    text: 'În ziua asta, în 1876, Botev și două sute de oameni, îmbrăcați ca grădinarii, pun mâna pe vaporul „Radetzky”.',
    cta: 'Vezi vaporul',
  },
  '5-30': {
    text: 'Știai că stâncile roșii din jurul golfului Bolata cad drept în apa turcoaz?',
    cta: 'Vezi Bolata',
  },
  '5-31': {
    text: 'Cimbrișor, roiniță, sunătoare: ceaiul bulgăresc crește lângă potecă. Ia un fir, lasă rădăcina.',
    cta: 'Găsește o potecă cu ierburi',
  },
};
