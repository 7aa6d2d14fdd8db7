import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Cupolele de aur ale Catedralei Sfântul Aleksandr Nevski sunt o mulțumire pentru cei căzuți pentru libertatea Bulgariei și semnul după care toată lumea recunoaște Sofia. Construcția, după planul lui Aleksandr Pomeranțev, se încheie în 1912, iar înăuntru e loc pentru vreo cinci mii de oameni. Altarele sunt trei, din marmură și onix, iar clopotul cel mai mare are aproape douăsprezece tone. În criptă e una dintre cele mai bogate colecții de icoane din lumea ortodoxă.',
    workingHours: '07:00–19:00, cripta: 10:00–17:30 (mar–dum)',
    admission: 'Gratuit (cripta: 6 leve, 3 €)',
    tips: 'Intră sâmbăta la vecernie, când cântă corul. Cripta are intrare separată, la stânga celei principale, și merită o vizită doar pentru ea.',
  },
  content: {
    heroSubtitle: 'Cupole de aur deasupra pavajului galben',
    fullDescription:
      'Catedrala Sfântul Aleksandr Nevski e făcută să se vadă de departe, dar ce are mai frumos începe când ți se obișnuiesc ochii cu semiîntunericul. Marmură din mai multe țări, lumânări aprinse și o cupolă uriașă din care te privește Dumnezeu Savaot. Biserica e o mulțumire pentru cei căzuți în Războiul Ruso-Turc și e construită de un popor care tocmai învățase din nou să fie țară.',
    history: [
      {
        title: 'O mulțumire mai veche decât capitala',
        text: 'La Tărnovo, deputații scriu prima constituție și hotărăsc să ridice o biserică pentru eliberatori. Se gândesc s-o facă acolo, în vechea capitală. Apoi capitală devine Sofia, iar promisiunea se mută odată cu ea.',
      },
      {
        title: 'O piatră de început',
        text: 'Principele Alexandru de Battenberg pune piatra de temelie pe un deal pustiu de la marginea orașului. Banii se strâng încet, planurile se schimbă și ani lungi sunt doar niște temelii. Lucrul pornește cu adevărat abia în 1904.',
      },
      {
        title: 'Meșteri din multe țări',
        text: 'Arhitectul rus Aleksandr Pomeranțev adună sub același acoperiș pictori bulgari, ruși și cehi. Marmura vine din Italia, onixul, din Brazilia, și pe toate le așază pietrari cu mâinile crăpate.',
      },
      {
        title: 'Un nume schimbat și dat înapoi',
        text: 'În Primul Război Mondial, Bulgaria și Rusia sunt dușmane, iar biserica poartă pentru scurtă vreme numele sfinților Chiril și Metodiu. Apoi numele lui Nevski se întoarce, iar în 1924 catedrala e sfințită cu mare sărbătoare.',
      },
      {
        title: 'O mie de ani sub podea',
        text: 'În criptă se deschide un muzeu de icoane. Coboară treptele și vei vedea chipuri pictate din secolul al IX-lea încoace. Unele sunt de ceramică, altele s-au înnegrit de la lumânări, iar vreo două te urmăresc cu privirea cât treci.',
      },
    ],
    relatedPeople: [
      {
        name: 'Aleksandr Pomeranțev',
        role: 'Arhitect (1849–1918)',
        connection:
          'Face planul catedralei și apucă s-o vadă gata. La Moscova, ale lui sunt și vestitele galerii comerciale de lângă Piața Roșie.',
      },
      {
        name: 'Anton Mitov',
        role: 'Pictor (1862–1930)',
        connection:
          'E printre principalii autori ai picturilor și zugrăvește singur o mare parte din biserică.',
      },
      {
        name: 'Boris Hristov',
        role: 'Cântăreț de operă (1914–1993)',
        connection:
          'Înainte să fie aplaudat pe cele mai mari scene, cântă în corurile Sofiei. Peste ani, înregistrează în catedrală muzică bisericească.',
      },
    ],
    nearbySites: [
      {
        name: 'Muzeul din criptă',
        distance: '0 m',
        description: 'Icoane din toată țara, în liniște și răcoare',
      },
      { distance: '200 m', description: 'Biserica modestă de cărămidă care dă numele orașului' },
    ],
    nearbyAttractions: [
      {
        name: 'Piața Adunării Naționale',
        distance: '300 m',
        description: 'Țarul eliberator, călare, drept în fața deputaților',
      },
      { distance: '1 km', description: 'Cea mai veche clădire din Sofia, ascunsă într-o curte interioară' },
      {
        name: 'Grădina Boris',
        distance: '1,5 km',
        description: 'Alei, un lac cu nuferi și veverițe cărora nu le e frică de oameni',
      },
    ],
    restaurants: [
      {
        name: 'Restaurantul „Pavajul galben”',
        description: 'Salată șopska și ciorbă de miel în centrul orașului',
      },
      { name: 'Birtul „Fasole de capitală”', description: 'Prânz pentru deputați și elevi flămânzi' },
      { name: 'Cofetăria „Cupole cu cremă”', description: 'Ecleruri așezate în cerc perfect' },
      { name: 'Cafeneaua „Douăsprezece bătăi”', description: 'Un ceai care n-are voie să se răcească' },
      {
        name: 'Hotel „Onix din Brazilia”',
        distance: '400 m',
        description: 'Tavane înalte și draperii groase',
      },
    ],
    mission: {
      title: 'Misiune: lumina de sub cupolă',
      description: 'Învață să privești în sus fără să te împiedici.',
      tasks: [
        { text: 'Intră încet, stai sub cupola cea mare și așteaptă să ți se obișnuiască ochii' },
        { text: 'Fotografiază de afară cupolele de aur' },
        { text: 'Găsește tronul de marmură făcut pentru țar' },
        {
          text: 'Răspunde: câte altare are catedrala?',
          quizQuestion: 'Câte altare are Catedrala Sfântul Aleksandr Nevski?',
          quizAnswer: 'Trei',
          quizHint: 'Câte culori are steagul Bulgariei.',
        },
      ],
      reward: { badge: 'Cupola de aur', title: 'Oaspetele catedralei' },
    },
    funFact:
      'Clopotele sunt douăsprezece, iar cel mai mic cântărește zece kilograme, cât două pisici. Cel mai mare e de peste o mie de ori mai greu.',
    quiz: { answers: ['', 'Unul', 'Cinci', 'Douăsprezece'] },
  },
  gallery: [
    { caption: 'Cupolele de aur ale Catedralei Sfântul Aleksandr Nevski' },
    { caption: 'Cupola cea mare, privită de jos în sus' },
    { caption: 'O icoană a Maicii Domnului: de unele ca ea e plină cripta' },
    { caption: 'Un clopot al cărui glas se aude peste toată Sofia' },
  ],
};
