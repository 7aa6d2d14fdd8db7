import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  description:
    'Nouă locuri sfinte, cu ziduri pictate, icoane făcătoare de minuni și curți în care timpul merge mai încet.',
  outcome: 'Titlu „Pelerin”',
  stages: [
    {
      title: 'Mănăstirea Rila',
      subtitle: 'Lăcașul sfânt al lui Ioan de Rila',
      description:
        'Pustnicul Ioan de Rila fuge de faimă, iar ea pornește după el. Lângă chilia lui din stâncă se naște o mănăstire care îi hrănește veacuri la rând pe bulgari cu cărți, icoane și credință. Moaștele lui sunt în biserica mare.',
      keyFacts: [
        'Întemeiată în secolul al X-lea',
        'Turnul lui Hrelio, din 1335, e cea mai veche clădire din curte',
        'După incendiul din 1833, toată Bulgaria ajută s-o ridice din nou',
        'Crucea lui Rafael poartă sute de figurine sculptate în lemn',
      ],
      interactiveIdeas: ['AR: curtea înainte și după incendiu', 'Crucea lui Rafael în 3D'],
    },
    {
      subtitle: 'sec. XI',
      description:
        'Grigorie Bakuriani, comandant de oști în slujba Bizanțului, întemeiază mănăstirea în 1083 pentru călugări georgieni. Inscripțiile georgiene împart și azi pereții cu cele grecești și bulgărești.',
      keyFacts: [
        'Icoana Maicii Domnului are o ferecătură de argint din secolul al XIV-lea',
        'Zahari Zograf se pictează și pe el printre sfinți',
        'Osuarul păstrează picturi din primele veacuri ale mănăstirii',
        'Trapeza e pictată în întregime în secolul al XVII-lea',
      ],
      interactiveIdeas: ['Găsește autoportretul lui Zahari Zograf'],
    },
    {
      subtitle: 'A treia ca mărime din Bulgaria',
      description:
        'Deasupra râului Cerni Osăm, Zahari Zograf pictează biserica pe dinăuntru și pe dinafară. Pe zidul de afară, diavolul îi trage de mânecă pe păcătoși, iar ei seamănă suspect de mult cu bogătașii de atunci.',
      keyFacts: [
        'Biserica mare e din 1835',
        'Mănăstirea păstrează icoana făcătoare de minuni a Maicii Domnului cu Trei Mâini',
        'Într-una dintre chilii s-a ascuns Vasil Levski',
      ],
      interactiveIdeas: ['Care păcătos unde ajunge? Concurs după pictură'],
    },
    {
      subtitle: 'Un cuib de vultur deasupra satului Glojene',
      description:
        'Zidurile albe stau pe buza unei stânci și de pe drum par de neatins. Tradiția vorbește despre cneazul Gheorghi Gloj din Kiev, care aduce cu el o icoană a Sfântului Gheorghe, iar ea își alege singură locul.',
      keyFacts: [
        'Se crede că mănăstirea e din secolul al XIII-lea',
        'Un cutremur dărâmă în 1913 biserica veche',
        'Vasil Levski își găsește aici ascunzătoare',
        'De pe terasă se văd valea Vitului și munții Balcani',
      ],
      interactiveIdeas: ['Panoramă de pe terasa mănăstirii'],
    },
    {
      description:
        'Din mănăstirea de lângă Struma a rămas o mică biserică în formă de cub, iar în ea, una dintre minunile picturii bulgărești. Meșterii din secolul al XIV-lea pictează chipurile fără să le înfrumusețeze, aproape aspru, de parcă i-ar ști pe oameni din piață.',
      keyFacts: [
        'Biserica e închinată Sfântului Ioan Teologul',
        'Pe perete e pictat despotul Deian cu familia lui',
        'În pictură se vede cum se bat cuiele pentru Răstignire',
        'Azi mănăstirea e muzeu',
      ],
      interactiveIdeas: ['Privește pictura cu lupa'],
    },
    {
      subtitle: 'Sec. XII',
      description:
        'Stâncile din jurul mănăstirii sunt atât de aproape, că ecoul îi răspunde toacei. În aprilie 1876 se închide aici ceata popii Hariton și a lui Bacio Kiro și rezistă nouă zile împotriva unui dușman de câteva ori mai puternic.',
      keyFacts: [
        'Tradiția îi leagă întemeierea de Asan și Petru',
        'Mănăstirea a fost dărâmată și ridicată nu o singură dată',
        'Un monument din curte îi cinstește pe cetașii căzuți',
        'La câteva minute de mers e peștera Bacio Kiro',
      ],
      interactiveIdeas: ['Linia timpului: cele nouă zile'],
    },
    {
      title: 'Mănăstirea Rojen',
      description:
        'După piramidele de nisip ale Melnikului se ascund o curte cu o viță bătrână cât basmele și o biserică cu vitralii colorate. Începutul mănăstirii se pierde pe la sfârșitul secolului al XII-lea, iar picturile ei sunt lucrate în câteva veacuri.',
      keyFacts: [
        'E închinată Nașterii Maicii Domnului',
        'Icoana Maicii Domnului e cinstită ca făcătoare de minuni',
        'Pe aproape e mormântul lui Iane Sandanski',
        'Catapeteasma sculptată e printre cele mai fine din Bulgaria',
      ],
      interactiveIdeas: ['Lumina prin sticla colorată: vezi-o în AR'],
    },
    {
      title: 'Mănăstirea Preobrajenski',
      subtitle: 'Sfântul Ioan Botezătorul din Kărdjali',
      description:
        'Oprirea asta te duce la Kărdjali, la Mănăstirea Sfântul Ioan Botezătorul. Sub biserica nouă zac temeliile unui centru episcopal din Evul Mediu. La săpături, arheologii găsesc mormântul unui cleric în veșminte cusute cu aur.',
      keyFacts: [
        'Mănăstirea ființează între secolele IX și XIV',
        'Aici era scaunul episcopului din Ahridos',
        'Biserica e refăcută pe vechile temelii',
      ],
      interactiveIdeas: ['3D: biserica de-a lungul veacurilor'],
    },
    {
      title: 'Biserica Sfânta Treime — Bansko',
      subtitle: 'Sec. XVIII',
      description:
        'În secolul al XVIII-lea, oamenii din Bansko pornesc cu caravane prin Europa și se îmbogățesc. În 1835 ridică o biserică cum nici orașele mari n-au. Meșterii ei învață departe, iar apoi Bansko are propria școală de pictură.',
      keyFacts: [
        'Biserica e construită cu donațiile și munca celor din Bansko',
        'Turnul cu ceas are 30 m înălțime',
        'Catapeteasma e lucrarea meșterului Velian Ognev',
        'Multă vreme e cea mai mare biserică din ținuturile bulgărești',
      ],
      interactiveIdeas: ['Urcă în clopotniță în AR', 'Final: titlul „Pelerin”'],
    },
  ],
};
