import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  description:
    'Șapte veacuri de hani și țari: de la primele valuri de pământ ale Pliskăi la ultima curte de lângă Dunăre.',
  outcome: 'Deblochează „Titlu Regal”',
  stages: [
    {
      title: 'Pliska — prima capitală',
      subtitle: '681 — hanul Asparuh',
      description:
        'Aici nu e nimic între tine și orizont. Tocmai asta le place călăreților lui Asparuh: un loc de unde se vede cine vine. Apoi lemnul se face piatră, tabăra, capitală, iar câmpia, țară.',
      keyFacts: [
        'În 681, Bizanțul recunoaște noul stat printr-un tratat',
        'Valul exterior înconjoară peste douăzeci de kilometri pătrați',
        'Palatul are baie și treceri subterane',
        'Pliska e capitală până în 893',
      ],
      interactiveIdeas: ['AR: Pliska, cu toate zidurile ei', 'Treci prin pasajul secret'],
    },
    {
      title: 'Pliska — Marea Bazilică',
      subtitle: 'Lungă de aproape o sută de metri',
      description:
        'Cneazul Boris își botează poporul și îi construiește o biserică fără pereche prin părțile locului. Marea Bazilică are nouăzeci și nouă de metri, iar cine intra în ea sigur uita ce voia să spună.',
      keyFacts: [
        'E construită în a doua jumătate a secolului al IX-lea',
        'Lângă ea era palatul arhiepiscopului',
        'Sub ea s-au găsit urmele unei clădiri mai vechi',
        'O parte din ziduri sunt refăcute',
      ],
      interactiveIdeas: ['3D: bazilica de la podea până la acoperiș'],
    },
    {
      title: 'Călărețul din Madara',
      subtitle: 'La douăzeci și trei de metri deasupra pământului',
      description:
        'Un călăreț, un leu și un câine merg pe stânca dreaptă de vreo mie trei sute de ani. În jurul lor sunt săpate în greacă vorbele stăpânitorilor bulgari: arhiva de piatră a unei țări tinere.',
      keyFacts: [
        'Stânca are vreo sută de metri înălțime',
        'Inscripțiile îl pomenesc pe hanul Tervel',
        'Din 1979 e în lista UNESCO',
        'Nu mai e alt relief în stâncă la fel în Europa medievală timpurie',
      ],
      interactiveIdeas: ['Citește inscripțiile de aproape', 'Călărețul prinde viață'],
    },
    {
      title: 'Madara — complexul muzeal',
      description:
        'Sub călăreț e un oraș sfânt întreg: un palat, un templu păgân, iar mai târziu și unul creștin. Aici s-a găsit o inscripție în care Omurtag îi aduce jertfă zeului Tangra. Inscripția e în greacă, dar credința e de stepă până la capăt.',
      keyFacts: [
        'Omurtag domnește între 814 și 831',
        'Încheie cu Bizanțul o pace de treizeci de ani',
        'Peștera Mare e sanctuar încă de pe vremea tracilor',
        'Pentru acustica ei, azi se dau acolo concerte',
      ],
      interactiveIdeas: ['Inscripția lui Omurtag în 3D'],
    },
    {
      title: 'Veliki Preslav — capitala',
      subtitle: 'Epoca de aur a lui Simeon',
      description:
        'Simeon mută capitala și ani la rând împodobește noul oraș cu marmură și ceramică pictată. Pe străzile lui, cărturarii se ceartă în bulgară care cuvânt e mai potrivit și scriu cărți pe care apoi le citește toată lumea slavă.',
      keyFacts: [
        'Preslav e capitală din 893',
        'Icoana Sfântului Teodor e alcătuită din plăcuțe de ceramică',
        'Tezaurul de aur de la Preslav e descoperit în 1978',
        'Orașul interior are propriul zid de cetate',
      ],
      interactiveIdeas: ['AR: sala tronului lui Simeon', 'Potrivește icoana de ceramică'],
    },
    {
      title: 'Veliki Preslav — Biserica Rotundă',
      subtitle: 'Biserica cu cupola de aur',
      description:
        'Rotundă, cu douăsprezece nișe și cu o marmură care se joacă în soare: Biserica de Aur e mică, dar orbitoare. Un cărturar medieval o pomenește în treacăt și așa știm azi aproape exact când a fost construită.',
      keyFacts: [
        'E ridicată la începutul secolului al X-lea',
        'I se mai zice și Biserica lui Simeon',
        'Coloanele și o parte din ziduri sunt ridicate din nou',
      ],
      interactiveIdeas: ['Vezi cupola care lipsește'],
    },
    {
      title: 'Țarevets — Al Doilea Țarat',
      subtitle: 'Frații Asan și Petru',
      description:
        'În 1185, doi frați dau de veste că Sfântul Dimitrie a plecat din Salonic și a venit la bulgari. Poporul îi crede și se răscoală, iar Tărnovo ajunge capitală pentru mai bine de două sute de ani.',
      keyFacts: [
        'Răscoala e vestită în Biserica Sfântul Dimitrie',
        'Caloian, al treilea frate, îi învinge pe cruciați în 1205',
        'Sub Ioan Asan al II-lea, țaratul ajunge la trei mări',
        'Palatul țarilor stă în mijlocul dealului',
      ],
      interactiveIdeas: ['AR: primire la curtea din Țarevets', 'Concurs: ce țar dintre Asănești ești?'],
    },
    {
      title: 'Arbanasi — reședințele boierilor',
      subtitle: 'Dealul boierilor',
      description:
        'Tradiția spune că aici erau casele de vară ale boierilor țarului. Casele pe care le vei vedea sunt mai târzii, dar duhul e același: un zid înalt, o poartă grea și, după ele, viață pe picior mare.',
      keyFacts: ['Casa Konstanțaliev e un muzeu al vieții de demult'],
      interactiveIdeas: ['Deschide poarta grea'],
    },
    {
      title: 'Veliko Tărnovo — Muzeul Regional de Istorie',
      subtitle: 'Memoria Tărnovgradului',
      description:
        'O pecete, un inel, o monedă cu chipul unui țar: uneori atât rămâne dintr-o domnie. Muzeul le adună, ca să poți număra țarii nu după date, ci după lucrurile pe care le-au ținut în mână.',
      keyFacts: [
        'Monedele medievale sunt bătute chiar la Tărnovo',
        'Sunt și descoperiri de pe Trapezița, al doilea deal întărit',
      ],
      interactiveIdeas: ['Bate-ți propria monedă'],
    },
    {
      title: 'Caliacra — cetatea de pe țărm',
      subtitle: 'Capul despoților',
      description:
        'Cât timp la Tărnovo domnește neamul Șișman, Dobrogea are stăpânul ei și flota ei. Balic, Dobrotici și Ivanko țin Caliacra și se ceartă cu Tărnovo, cu Constantinopolul și cu Genova, uneori cu toți deodată.',
      keyFacts: [
        'Dobrogea poartă numele despotului Dobrotici',
        'Cetatea are trei brâuri de ziduri',
        'Ivanko încheie un tratat cu Genova în 1387',
      ],
      interactiveIdeas: ['Urcă pe corabia lui Dobrotici'],
    },
    {
      title: 'Cetatea Cerven',
      subtitle: 'Orașul de piatră de deasupra râului Cerni Lom',
      description:
        'Cerven e unul dintre cele mai însemnate orașe din nordul Țaratului de Tărnovo. Pe străzile lui abrupte cu greu trec două căruțe una pe lângă alta, dar biserică are pentru fiecare mahala.',
      keyFacts: [
        'S-au dezgropat peste zece biserici',
        'Turnul are vreo doisprezece metri înălțime',
        'Lângă râu lucrează fierari și olari',
        'Orașul înflorește în secolul al XIV-lea',
      ],
      interactiveIdeas: ['3D: turnul din Cerven pe dinăuntru'],
    },
    {
      title: 'Baba Vida — ultima cetate',
      subtitle: '1396 — țarul Ivan Srațimir',
      description:
        'Tărnovo a căzut deja, dar la Vidin mai e un țar bulgar. În 1396, Ivan Srațimir le deschide porțile cruciaților. Ei pierd bătălia de la Nikopol și odată cu ei se duce și ultimul tron.',
      keyFacts: [
        'Ivan Srațimir e fiul țarului Ivan Alexandru',
        'Bate monede proprii, cu chipul lui',
        'Moare în captivitate, departe de Vidin',
        'Numele medieval al Vidinului e Bdin',
      ],
      interactiveIdeas: ['Ultima noapte a Țaratului de Vidin', 'Final: „Titlu Regal”'],
    },
  ],
};
