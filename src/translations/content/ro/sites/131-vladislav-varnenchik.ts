import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Pe 10 noiembrie 1444, regele Vladislav al III-lea Iagello, de douăzeci de ani, se năpustește călare spre tabăra sultanului de lângă Varna și nu se mai întoarce. Mausoleul lui e zidit într-un tumul tracic, în mijlocul unui parc liniștit, iar în el zace un cavaler de piatră pe un mormânt gol: trupul regelui n-a fost găsit niciodată. În muzeul de alături sunt armuri, steaguri și o hartă a bătăliei, din care se vede cât de puțin a lipsit pentru victorie.',
    workingHours: '10:00–17:00 (mar–dum)',
    admission: '6 leve (3 €)',
    tips: 'Fă turul ambilor tumuli: bătălia se înțelege cel mai bine de sus. Parcul e umbros și plăcut pentru copii, iar lupta e comemorată în fiecare toamnă.',
  },
  content: {
    heroSubtitle: 'Parcul păzește un cavaler fără mormânt',
    fullDescription:
      'Doi stăpânitori, o câmpie mare și o zi care hotărăște soarta Balcanilor. Azi cresc copaci în același loc, iar copiii urcă pe tumulii înierbați ca să vadă mai departe. În muzeu, săbiile par prea grele pentru oameni. Le-au purtat niște băieți puțin mai mari decât cei care dau bacalaureatul.',
    history: [
      {
        title: 'Drumul spre mare',
        year: 'Toamna lui 1444',
        text: 'O oaste de polonezi, unguri, cehi, bulgari și multe alte neamuri pornește spre Varna. Așteaptă corăbii și ajutor. În schimb află că sultanul Murad al II-lea a trecut deja strâmtorile, cu o armată uriașă.',
      },
      {
        title: 'Regele nu așteaptă',
        year: '10 noiembrie 1444',
        text: 'Bătălia se clatină. Încercatul Iancu de Hunedoara îl sfătuiește să țină rândurile, dar Vladislav vede cortul sultanului și își duce cavalerii drept spre el. Îi cade calul, apoi și el.',
      },
      {
        title: 'Regele care chipurile a scăpat',
        text: 'Trupul lui nu e găsit, deși se povestește că l-ar fi recunoscut ușor: regele avea șase degete la un picior. Prin Europa pornesc zvonuri că trăiește și se ascunde ca pustnic pe o insulă îndepărtată. Se pare că oamenilor le e mai ușor să creadă o legendă decât un tron gol.',
      },
      {
        title: 'Un mormânt într-un tumul trac',
        text: 'Locuitorii Varnei construiesc un mausoleu simbolic și îl zidesc într-o movilă funerară mult mai veche. Așa, un nobil trac al cărui nume nu-l știm se alege cu un rege polonez drept vecin.',
      },
      {
        title: 'Dușmani în aceeași vitrină',
        text: 'În muzeu sunt expuse armuri, arme și steaguri legate de cele două oști. În sală stau liniștite unele lângă altele. Uneori istoria reușește să-i împace pe oameni, fie și cu câteva veacuri întârziere.',
      },
    ],
    relatedPeople: [
      {
        name: 'Vladislav al III-lea Iagello',
        role: 'Regele Poloniei și al Ungariei (1424–1444)',
        connection: 'Moare lângă tumulii aceștia. De aceea istoria îi zice Varnencik.',
      },
      {
        name: 'Iancu de Hunedoara',
        role: 'Comandant de oști din Regatul Ungariei (sec. XV)',
        connection:
          'Conduce campania împreună cu regele și reușește să scoată o parte din oaste după înfrângere.',
      },
    ],
    nearbySites: [
      { name: 'Mausoleul', distance: '0 m', description: 'Un cavaler de piatră în tumulul vechi' },
      { name: 'Muzeul bătăliei', distance: '100 m', description: 'Coifuri, săbii și o hartă mare' },
    ],
    nearbyAttractions: [
      { distance: '4,9 km', description: 'Aur mai vechi decât toți regii' },
      { distance: '5,8 km', description: 'Baia orașului Odessos' },
      { distance: '19 km', description: 'Coloane de piatră în mijlocul nisipului' },
    ],
    restaurants: [
      { name: 'Birtul „Coiful de ciorbă”', description: 'Castron mare, niciun pic de fier' },
      { name: 'Restaurantul „Proviziile regelui”', description: 'Friptură, pâine și legume' },
      { name: 'Cafeneaua „Movilă cu caimac”', description: 'Cafea sub copaci' },
      {
        name: 'Hotel „Cavalerul și-a scos cizmele”',
        distance: '1,2 km',
        description: 'Paturi moi după un drum lung',
      },
    ],
    mission: {
      title: 'Misiune: hotărârea regelui',
      description: 'Cercetează câmpul și hotărăște ce l-ai fi sfătuit tu.',
      tasks: [
        { text: 'Găsește cavalerul de piatră din tumul și ghicește-i vârsta după chip' },
        { text: 'Fotografiază mausoleul lui Vladislav' },
        { text: 'Uită-te pe harta bătăliei și arată de unde pornesc cavalerii' },
        {
          text: 'Răspunde: ce vârstă are regele?',
          quizQuestion: 'Câte primăveri are regele Vladislav în bătălia de la Varna?',
          quizAnswer: 'Douăzeci',
          quizHint: 'De două ori câte zece.',
        },
      ],
      reward: { badge: 'Scut credincios', title: 'Cavaler al Varnei' },
    },
    funFact:
      'Porecla poloneză „Varnencik” înseamnă „cel de la Varna”. Vladislav petrece lângă oraș doar câteva zile și rămâne al Varnei pentru totdeauna.',
    quiz: { answers: ['Douăsprezece', '', 'Treizeci și cinci', 'Cincizeci'] },
  },
  gallery: [
    { caption: 'Mausoleul regelui Vladislav, zidit într-un tumul trac' },
    { caption: 'Un cal alb pe câmpul înierbat unde a căzut regele' },
    { caption: 'Un steag din sala în care cele două oști stau în pace' },
  ],
};
