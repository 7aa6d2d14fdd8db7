import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  description:
    'Paisprezece opriri pe țărm și în preajma lui: traci, marinari, mozaicuri, pelicani și sare la fiecare cotitură.',
  outcome: 'Titlu „Lup de Mare”',
  stages: [
    {
      subtitle: 'Sanctuar trac',
      description:
        'Pietre uriașe zac în pădurea de deasupra mării de parcă cineva le-ar fi așezat și ar fi uitat să spună de ce. Una seamănă cu un pat, alta se sprijină doar în două puncte, a treia arată ora imediat ce răsare soarele.',
      keyFacts: [
        'Arheologii lucrează aici de la începutul secolului nostru',
        'Cele mai mari pietre cântăresc zeci de tone',
        'Înainte, locul era într-un teren de vânătoare închis',
        'Pe aproape e vărsarea râului Ropotamo',
      ],
      interactiveIdeas: ['AR: răsărit printre pietre', 'Așază pietrele'],
    },
    {
      subtitle: 'Râul nuferilor albi',
      description:
        'Barca merge încet, fiindcă n-are unde să se grăbească. De ambele părți atârnă liane, pe trunchiuri se încălzesc țestoase, iar la Arkutino nuferii își deschid florile dimineața.',
      keyFacts: [
        'Ropotamo izvorăște din Strandja și se varsă în mare',
        'În pădurile de lângă râu sunt plante agățătoare ca în junglă',
        'În fața țărmului e insula Sfântul Toma, plină de cactuși',
        'Rezervația păzește și vulturi codalbi',
      ],
      interactiveIdeas: ['Sunetele râului', 'Concurs: cine locuiește la Arkutino?'],
    },
    {
      title: 'Muzeul de Arheologie — Sozopol',
      subtitle: 'Apollonia Pontica',
      description:
        'Înainte de Sozopol e aici Apollonia, un oraș de navigatori greci, cu o uriașă statuie de bronz a lui Apollo. Romanii o iau ca trofeu, dar amforele, ancorele și vasele pictate rămân pe fundul mării și în pământ, până le adună muzeul.',
      keyFacts: [
        'Orașul e întemeiat la sfârșitul secolului al VII-lea î.Hr.',
        'Statuia lui Apollo avea vreo treisprezece metri înălțime',
        'Ancorele de piatră sunt printre cele mai vechi exponate',
        'Pe insula din apropiere s-au găsit moaște legate de Ioan Botezătorul',
      ],
      interactiveIdeas: ['Scufundă-te după o amforă'],
    },
    {
      subtitle: 'Orașul celor patruzeci de biserici',
      description:
        'Nesebăr e o peninsulă pe care aproape fiecare pas te duce dintr-un veac în altul. Tradiția îi dă patruzeci de biserici. Numără-le, dacă poți: unele sunt fără acoperiș, altele fără ziduri, iar una e la capăt, chiar lângă valuri.',
      keyFacts: [
        'Numele lui vechi e Mesembria',
        'În lista UNESCO e din 1983',
        'Biserica Hristos Pantocrator e împodobită cu rânduri de cărămizi roșii',
        'De țărm îl leagă un istm îngust',
      ],
      interactiveIdeas: ['AR: Biserica Sfânta Sofia cu acoperiș', 'Găsește vechea moară de vânt'],
    },
    {
      subtitle: 'Meseria albă din Pomorie',
      description:
        'Muzeul e în mijlocul unor saline adevărate, iar exponatul lui cel mai important se schimbă în fiecare vară. Primăvara se dă drumul apei de mare în bazinele puțin adânci, până toamna se usucă, iar pe fund rămâne albul.',
      keyFacts: [
        'Anhialo scoate sare încă din Antichitate',
        'Vagonetele din fața muzeului au cărat sare',
        'Meșterii strâng sarea cu greble de lemn',
        'Muzeul e singurul de felul acesta din Bulgaria',
      ],
      interactiveIdeas: ['Fă sare într-un minut'],
    },
    {
      subtitle: 'Răscrucea păsărilor',
      description:
        'Lacul e mai sărat decât marea, de aceea e plin de viață căreia tocmai asta îi place: răcușori, alge și păsări venite în zbor să le mănânce. Pe deasupra lui trece marele drum din cer, Via Pontica.',
      keyFacts: [
        'Deasupra lacului s-au văzut peste 250 de specii de păsări',
        'Piciorongul calcă prin apă pe picioare lungi și roz',
        'Chirele de mare cuibăresc pe insulițe artificiale',
        'Nămolul negru al lacului e folosit la tratamente',
      ],
      interactiveIdeas: ['Ghicește pasărea după glas'],
    },
    {
      title: 'Poda',
      subtitle: 'Pelicani lângă Burgas',
      description:
        'Mașinile zboară spre mare, iar la câțiva metri de drum cormoranii cuibăresc pe vechi stâlpi electrici și pelicanii creți moțăie în apa mică. De pe terasă îi privești prin telescop fără să-i deranjezi.',
      keyFacts: [
        'Poda face parte din Lacurile Burgas',
        'Centrul e deschis în 1998',
        'Lopătarul cuibărește aici în colonie',
        'Cea mai multă forfotă e la migrația de toamnă',
      ],
      interactiveIdeas: ['Umple jurnalul tânărului ornitolog'],
    },
    {
      subtitle: 'Torpilorul „Drăzki”',
      description:
        'În curte, sprijinită pe uscat, stă o mică navă de război cu mult noroc. În noiembrie 1912, „Drăzki” se strecoară prin întuneric și lovește crucișătorul „Hamidiye”, mult mai mare decât ea.',
      keyFacts: [
        'Crucișătorul e lovit în noaptea spre 21 noiembrie 1912',
        'Muzeul păstrează ancore, tunuri și hărți marine',
        'În săli sunt machete ale unor nave vestite',
        'Lângă el stă și iahtul „Cor Caroli”',
      ],
      interactiveIdeas: ['Ești pe puntea de comandă a navei „Drăzki”', 'Model 3D al navei'],
    },
    {
      title: 'Termele romane — Varna',
      subtitle: 'Baia orașului Odessos',
      description:
        'Cine vrea să înțeleagă ce oraș era Odessos să intre în baia lui. Zidurile sunt și azi înalte de câteva etaje, iar sub podea se vede cum aerul fierbinte încălzea marmura sub tălpile goale.',
      keyFacts: [
        'Sunt construite spre sfârșitul secolului al II-lea',
        'Ocupă vreo șapte mii de metri pătrați',
        'Cea mai mare clădire publică antică din Bulgaria',
        'Erau săli cu apă rece, călduță și caldă',
      ],
      interactiveIdeas: ['AR: termele, pline de abur și de oameni'],
    },
    {
      subtitle: 'Chilii în stâncă',
      description:
        'Călugării din secolul al XIII-lea își aleg camere cu vedere: chilii săpate în stânca albă de deasupra pădurii. Numele „Aladja” înseamnă pestriț, după picturile din care azi mai ghicești doar câte ceva.',
      keyFacts: [
        'Stânca are vreo patruzeci de metri înălțime',
        'Încăperile sunt pe două niveluri',
        'Pe aproape sunt și locuințe mai vechi în peșteri: catacombele',
        'Tradiția vorbește despre stafia unui călugăr paznic',
      ],
      interactiveIdeas: ['Călugărul paznic povestește'],
    },
    {
      subtitle: '10 noiembrie 1444',
      description:
        'Regele Poloniei și al Ungariei are douăzeci de ani când pornește împotriva sultanului, lângă Varna. Bătălia nu e încă hotărâtă când Vladislav se aruncă spre ieniceri și moare. Azi parcul e tăcut și nimeni nu se grăbește.',
      keyFacts: [
        'Aliatul lui e Iancu de Hunedoara',
        'După bătălie, regelui i se zice Varnencik',
        'Mausoleul e simbolic și e zidit într-un tumul tracic',
        'În muzeu sunt armuri de cavaleri și arme',
      ],
      interactiveIdeas: ['Linia timpului: bătălia'],
    },
    {
      title: 'Muzeul Mozaicurilor — Devnia',
      subtitle: 'Chipul Meduzei',
      description:
        'Meduza te privește drept în ochi și parcă chiar te faci de piatră pentru un minut. Mii de pietricele îi alcătuiesc chipul pe podeaua unei case bogate din Marcianopolis, exact acolo unde l-a găsit muzeul.',
      keyFacts: [
        'Mozaicurile sunt din epoca romană târzie',
        'Orașul antic poartă numele surorii împăratului Traian',
        'Pe alt mozaic, un vultur îl răpește pe băiatul Ganimede',
        'Lângă Devnia țâșnesc izvoare carstice puternice',
      ],
      interactiveIdeas: ['Alcătuiește mozaicul'],
    },
    {
      title: 'Palatul — Balcic',
      subtitle: 'Cuibul liniștit al reginei Maria',
      description:
        'Regina Maria a României vine să vadă țărmul și apoi se tot întoarce ani la rând. Construiește o vilă albă cu minaret, un paraclis, podețe și cișmele și îi zice „Cuibul liniștit”. Băncuța ei de regină privește și azi spre mare.',
      keyFacts: [
        "Palatul e construit în anii '20 și '30 ai secolului al XX-lea",
        'În el se întâlnesc motive bulgărești, maure și bizantine',
        'Paraclisul se numește „Stella Maris”',
        'În curte e un tron de piatră',
      ],
      interactiveIdeas: ['O plimbare cu regina Maria'],
    },
    {
      title: 'Grădina Botanică — Balcic',
      subtitle: 'Cactuși cu vedere la mare',
      description:
        'Printre zidurile și aleile palatului cresc câteva mii de specii de plante. Locuitorii cei mai țepoși sunt cactușii: atât de mulți, că formează una dintre cele mai mari colecții sub cerul liber din Europa.',
      keyFacts: [
        'Grădina e creată în 1955',
        'Întemeietorul e academicianul Daki Iordanov',
        'Printre copacii rari e și ginkgo, contemporan cu dinozaurii',
        'Primăvara înfloresc aici mii de lalele',
      ],
      interactiveIdeas: ['Ce cactus ești?', 'Final: titlul „Lup de Mare”'],
    },
  ],
};
