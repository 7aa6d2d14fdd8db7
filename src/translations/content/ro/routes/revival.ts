import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  description: 'Nouă case, școli și ateliere: locurile în care bulgarii își regăsesc glasul.',
  outcome: 'Titlu „Om al Renașterii”',
  stages: [
    {
      subtitle: 'Poetul motorului și al credinței',
      description:
        'Nikola Vapțarov s-a născut în 1909 în casa aceasta, în mijlocul orașului Bansko. Se face mecanic și scrie versuri în care motoarele cântă, iar omul crede. Tinerii le știu pe de rost și după opt decenii.',
      keyFacts: [
        'Singurul lui volum de versuri apărut în timpul vieții e „Cântecele motoarelor”',
        'Tatăl lui, Ionko Vapțarov, e voievod de ceată',
        'Mama lui, Elena, e învățătoare și prima lui cititoare',
        'E împușcat pe 23 iulie 1942',
      ],
      interactiveIdeas: ['Vapțarov citește „Credință”'],
    },
    {
      subtitle: 'Patriarhul cărturarilor bulgari',
      description:
        'În casa aceasta din Bansko se naște Neofit Rilski, călugărul care scrie o gramatică, traduce Noul Testament și îi învață pe băieții din Gabrovo să gândească în bulgară. Generații de dascăli trec prin cărțile lui.',
      keyFacts: [
        'S-a născut în 1793',
        'Din 1835 îi învață pe copii în prima școală laică bulgărească, unde elevii se ajută unii pe alții',
        'Publică una dintre primele gramatici bulgărești',
        'Face un glob pământesc cu inscripții în bulgară',
      ],
      interactiveIdeas: [
        'O lecție în școala în care copiii se învață unii pe alții',
        'Învârte în 3D globul lui Neofit',
      ],
    },
    {
      subtitle: 'Odaia albastră',
      description:
        'Velian Ognev vine la Bansko să sculpteze catapeteasma Bisericii Sfânta Treime și rămâne. Casa în care se așază o acoperă cu coloane, orașe și păsări, în așa fel încât pereții parcă dispar.',
      keyFacts: [
        'Meșterul vine din ținutul Debăr',
        'Tradiția spune că Odaia albastră e un dar pentru soția lui',
        'Zidurile groase și ascunzătorile apără de jafuri',
        'I se zice moș Velian, iar casei, a lui Velian',
      ],
      interactiveIdeas: ['Intră în Odaia albastră'],
    },
    {
      title: 'Muzeul Sculpturii în Lemn — Triavna',
      subtitle: 'Cei doi sori ai meșterilor',
      description:
        'Doi sculptori în lemn din Triavna fac pariu cine lucrează tavanul mai frumos. Șase luni mai târziu, deasupra oaspeților strălucesc doi sori de lemn. Victoria o ia cel mai în vârstă, dar vizitatorii nu sunt de acord nici azi.',
      keyFacts: [
        'Tavanele sunt în Casa Daskalov, de la începutul secolului al XIX-lea',
        'Meșteri sunt Dimităr Oșaneța și calfa lui, Ivan Bociukoveța',
        'Școala din Triavna dă generații de sculptori și iconari',
        'În muzeu sunt și figuri de lemn ale țarilor bulgari',
      ],
      interactiveIdeas: ['Votează soarele meșterului sau pe al calfei'],
    },
    {
      title: 'Etăr — un muzeu viu',
      subtitle: 'Meșteșuguri cu puterea apei',
      description:
        'Lângă Gabrovo, râul nu doar susură, ci și muncește: învârte tocile, piue și strunguri. Meșterii fac clopoței, cuțite și găitane sub ochii tăi, iar din brutărie miroase a simituri calde.',
      keyFacts: [
        'Muzeul în aer liber se deschide în 1964',
        'Ideea e a lui Lazar Donkov',
        'Instalațiile sunt mișcate de apa unui iaz de moară adevărat',
        'Cocoșeii de zahăr se fac pe loc',
      ],
      interactiveIdeas: ['Dă drumul la apă și învârte roata'],
    },
    {
      title: 'Bojenți — un sat de basm',
      subtitle: 'Rezervație de arhitectură',
      description:
        'La Bojenți nu sunt străzi drepte și nici lucruri de prisos. Acoperișuri de piatră, cerdacuri de lemn, o cișmea și liniște. Negustorii de aici vând lână și piei până la Viena, dar casele rămân calde și înțelepte, fără fală.',
      keyFacts: [
        'Acoperișurile sunt din lespezi de piatră',
        'După tradiție, satul a fost întemeiat de boieroaica Bojana',
        'Școala și biserica sunt ridicate din banii satului',
        'Casele vechi sunt peste o sută',
      ],
      interactiveIdeas: ['Seară la Bojenți: sunete din curte'],
    },
    {
      title: 'Casa memorială Ivan Vazov — Sopot',
      subtitle: 'Biala Cerkva din roman',
      description:
        'În curtea casei lui Vazov înțelegi de unde vin glasurile din „Sub jug”. Prăvălia, moara, mănăstirea de maici, dealul de deasupra orașului: toate sunt la locul lor, doar numele sunt altele.',
      keyFacts: [
        'Ivan Vazov s-a născut pe 9 iulie 1850',
        'Scrie „Sub jug” la Odessa',
        'Romanul e tradus în zeci de limbi',
        'Casa e arsă în 1877 și refăcută după câteva decenii',
      ],
      interactiveIdeas: ['Ce personaj ești? Concurs după „Sub jug”'],
    },
    {
      description:
        'Aici crește Aleko Konstantinov, care îi dă Bulgariei pe Bai Ganio și mișcarea turistică. Om cu mult umor și puțin noroc, își semnează foiletoanele „Norocosul”.',
      keyFacts: [
        'Pe 27 august 1895 duce vreo trei sute de oameni pe Cerni Vrăh',
        'Scrie „La Chicago și înapoi” după o călătorie la expoziția mondială',
        'În muzeu se păstrează inima lui',
        'Casa e printre cele mai mari din vechiul Sviștov',
      ],
      interactiveIdeas: ['Pornește cu Aleko spre Cerni Vrăh'],
    },
    {
      title: 'Casa Kordopulov — Melnik',
      subtitle: 'Sec. XVIII',
      description:
        'Patru etaje, douăzeci și patru de ferestre în odaia de oaspeți și o pivniță săpată în dealul de nisip. Casa Kordopulov e făcută pentru vin: jos se coace, sus se cumpără, iar ferestrele sunt din sticlă venețiană colorată.',
      keyFacts: [
        'E construită în 1754',
        'În pivniță încap butoaie uriașe, iar cel mai mare ține 12,5 tone',
        'În tuneluri e la fel de răcoare iarna și vara',
        'Și Iane Sandanski a tras în casa asta',
      ],
      interactiveIdeas: ['Coboară în pivniță cu felinarul', 'Final: titlul „Om al Renașterii”'],
    },
  ],
};
