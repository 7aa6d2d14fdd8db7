import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  description:
    'Unsprezece opriri pe urmele lui Vasil Levski: de la leagănul din Karlovo la hanul de lângă Kăkrina.',
  outcome:
    'Pe 18 februarie 1873, Levski e spânzurat lângă Sofia. Mormântul lui rămâne necunoscut, dar rețeaua de comitete supraviețuiește și trei ani mai târziu dă oameni pentru Răscoala din Aprilie. Botev și Vazov îl fac vers, iar bulgarii îi zic și azi simplu Apostolul.',
  stages: [
    {
      title: 'Nașterea Apostolului',
      subtitle: '18 iulie 1837',
      description:
        'Vasil Ivanov Kuncev se naște în casa aceasta din Karlovo. Tatăl lui, boiangiu, moare devreme și toată grija rămâne pe umerii mamei, Ghina. Băiatul cântă frumos, învață bine și rudele visează să-l vadă preot. El ajunge într-adevăr diacon, dar apoi alege altă slujbă.',
      keyFacts: [
        'În 1858 se călugărește, cu numele Ignatie',
        'Porecla Levski, „de leu”, o primește pentru săritura lui de leu din Legiune',
        'O șuviță din părul lui se păstrează în paraclisul de lângă casă',
        'Mama lui, Ghina Kunceva, crește cinci copii',
      ],
      interactiveIdeas: ['O plimbare prin curte, în 1837', 'Povestea cu vocea mamei Ghina'],
    },
    {
      title: 'Sopot și drumul de sub Balcan',
      subtitle: 'Călugărul de la Mănăstirea Înălțarea Domnului',
      description:
        'La mănăstirea de deasupra orașului Sopot, Levski se călugărește, iar la mănăstirea de maici din oraș își găsește mai târziu ascunzătoare. Micul Ivan Vazov crește la câteva străzi de acolo. Peste ani, tocmai el îl va zugrăvi în cuvinte pe Apostol așa cum îl țin minte toți bulgarii.',
      keyFacts: [
        'Ascunzătoarea din mănăstire se poate vedea și azi',
        'Vazov îi închină Apostolului oda „Levski”',
        'Karlovo și Sopot sunt la câțiva kilometri unul de altul',
        'Casa lui Vazov arde în 1877 și e refăcută',
      ],
    },
    {
      title: 'Loveci — capitala revoluției',
      subtitle: 'Orașul scrisorilor secrete',
      description:
        'Loveci e inima statului secret pe care Levski îl construiește începând din 1869. De aici pleacă scrisori cifrate, chitanțe și ștampile, iar comitetul din oraș le conduce pe toate celelalte. Apostolul intră și iese deghizat, uneori sub nasul jandarmilor care îl caută.',
      keyFacts: [
        'Levski trage adesea în casa lui Nikola Sirkov',
        'Velicika Hașnova îl ascunde și duce scrisori',
        'În muzeu se păstrează arme ale Apostolului',
        'Statutul organizației e scris chiar de Levski',
      ],
      interactiveIdeas: ['Descifrează o scrisoare a lui Levski', 'Model 3D al ștampilei comitetului'],
    },
    {
      title: 'Mănăstirea Troian — ascunzătoarea',
      subtitle: 'Ușa din dulap',
      description:
        'La Mănăstirea Troian, revoluționarii poartă rasă. Egumenul Macarie conduce un comitet secret ai cărui membri sunt călugări, iar într-una dintre chilii e un dulap cu fund dublu. Dacă bate potera la poartă, Apostolul dispare între doi pereți.',
      keyFacts: [
        'Alt comitet doar din călugări nu se cunoaște',
        'Chilia cu ascunzătoarea e deschisă vizitatorilor',
        'Biserica e pictată de Zahari Zograf',
        'Mănăstirea păstrează icoana făcătoare de minuni a Maicii Domnului cu Trei Mâini',
      ],
      interactiveIdeas: ['AR: deschide dulapul secret'],
    },
    {
      title: 'Teteven — rețeaua revoluționară',
      subtitle: 'Jaful de la Arabakonak',
      description:
        'Comitetul din Teteven e printre cele mai harnice din munte. În septembrie 1872, Dimităr Obști, fără să-l asculte pe Levski, atacă în trecătoarea Arabakonak banii stăpânirii, iar cu el sunt și oameni din Teteven. Încep arestările și toată rețeaua e în primejdie.',
      keyFacts: [
        'Atacul e pe 22 septembrie 1872',
        'Mulți dintre condamnați sunt surghiuniți la Diarbekir',
        'Levski e împotriva jafului, fiindcă vede ce va urma',
        'Orașul stă în valea râului Beli Vit',
      ],
    },
    {
      title: 'Pleven — bastionul din nord',
      subtitle: 'Comitetul din 1869',
      description:
        'La a doua lui călătorie prin țară, Levski întemeiază la Pleven unul dintre primele comitete secrete. Se întâlnesc prin prăvălii și hanuri, iar el e când negustor, când călugăr, când cerșetor. Muzeul de istorie așază toată povestea în sălile unei foste cazărmi.',
      keyFacts: [
        'Anastas Hinov e printre primii inițiați din Pleven',
        'Levski călătorește cu nume străine și cu acte străine',
        'Opt ani mai târziu, lângă Pleven se hotărăște un război întreg',
      ],
    },
    {
      title: 'Vrața — frontul de apus',
      subtitle: 'Spre apus, către Dunăre',
      description:
        'Prin Vrața, Levski întinde firele organizației spre apus. Comitetul trăiește mai mult decât întemeietorul lui: în mai 1876, tocmai cei din Vrața așteaptă ceata lui Hristo Botev. Muzeul îi adună pe amândoi sub un acoperiș, iar în sălile vecine strălucește argintul de la Rogozen.',
      keyFacts: [
        'Tezaurul de la Rogozen are 165 de vase de argint',
        'Botev moare în munții de deasupra orașului',
        'În muzeu e și cununa de aur din tumulul Moghilanska',
        'Balcanul Vraței se ridică drept deasupra străzilor',
      ],
    },
    {
      title: 'Veliko Tărnovo — capitala spirituală',
      subtitle: 'Orașul la care nu ajunge',
      description:
        'La sfârșitul lui decembrie 1872, Levski pornește din Loveci spre Tărnovo, dar drumul se termină la Kăkrina. Vechea capitală îl vede abia după aceea, în lanțuri și sub pază. Aici trăiește și unul dintre cei mai credincioși oameni ai lui, Hristo Ivanov cel Mare, care mai târziu își scrie amintirile.',
      keyFacts: [
        'Îl recunosc abia la Tărnovo',
        'De acolo îl duc la judecată, la Sofia',
        'Orașul e capitala celui de-Al Doilea Țarat Bulgar',
        'În 1879 e votată aici Constituția de la Tărnovo',
      ],
    },
    {
      title: 'Plovdiv — centrul din sud',
      subtitle: 'Omul din mulțime',
      description:
        'Plovdivul e mare, gălăgios și plin de negustori, și nimeni nu întoarce capul după încă un călător. Levski tocmai pe asta se bizuie: piața îl ascunde mai bine decât pădurea. De aici comitetele ajung în satele Traciei. Muzeul păstrează și următoarea dată mare a orașului: Unirea din 1885.',
      keyFacts: [
        'Unirea e proclamată pe 6 septembrie 1885',
        'Levski colindă Tracia de multe ori între 1868 și 1872',
        'Clădirea e făcută pentru Adunarea Regională a Rumeliei Orientale',
        'Plovdivul e printre cele mai vechi orașe locuite din Europa',
      ],
    },
    {
      title: 'Koprivștița — duhul răzvrătirii',
      subtitle: 'Prieteni, certuri și praf de pușcă',
      description:
        'Din Koprivștița e Liuben Karavelov, cu care Levski își împarte cele mai mari nădejdi și cele mai grele certuri. Apostolul vine aici și îi adună pe primii conspiratori. Mai târziu, lucrarea o preia Todor Kableșkov, în a cărui casă intri acum. Sămânța așteaptă până pe 20 aprilie 1876.',
      keyFacts: [
        'Karavelov conduce comitetul revoluționar din București',
        'Și Gheorghi Benkovski e din Koprivștița',
        'În oraș s-au păstrat sute de clădiri din epoca Renașterii naționale',
        'Aici răsună prima pușcă a Răscoalei din Aprilie',
      ],
      interactiveIdeas: ['Cearta dintre Levski și Karavelov: tu de partea cui ești?'],
    },
    {
      title: 'Hanul de la Kăkrina — prinderea',
      subtitle: '27 decembrie 1872',
      description:
        'În seara de 26 decembrie, Levski se oprește la hanul lui Hristo Țonev. Dimineața, curtea e înconjurată. Se aruncă peste gard, se agață și e rănit, iar escorta încă nu știe pe cine a prins. Clădirea cea mică e azi un muzeu în care lumea coboară vocea fără să vrea.',
      keyFacts: [
        'Hangiului Hristo Țonev i se zice Latineța',
        'Cu Levski călătorește și Nikola Țviatkov',
        'Hanul e la vreo douăzeci de minute cu mașina de Loveci',
        'Apostolul e spânzurat la Sofia în februarie 1873',
      ],
      interactiveIdeas: ['Poveste pe viu: ultima noapte la han'],
    },
  ],
};
