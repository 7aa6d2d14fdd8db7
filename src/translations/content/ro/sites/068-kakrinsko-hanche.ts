import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La hanul cel mic de lângă Kăkrina, la sfârșitul lui decembrie 1872, jandarmii otomani îl prind pe Vasil Levski. Înnoptează aici pe drumul dinspre Loveci, iar în zori casa e înconjurată. Hanul e ridicat din nou pe vechile temelii, cu tavane joase și vatră, iar lângă el e un monument. Dacă a fost vreun trădător și cine a fost, istoricii se ceartă și azi.',
    admission: '3–4 leve (1,50–2 €) / ghid 10 leve (5 €)',
    tips: 'Oprește-te în prag și privește spre gard: pe acolo a încercat să scape. Kăkrina e la vreo 20 de minute cu mașina de Loveci; leag-o de Muzeul Levski.',
  },
  content: {
    heroSubtitle: 'Iarna în care s-a închis poarta',
    fullDescription:
      'O clădire mică, cu tavan jos, stă la marginea drumului, lângă satul Kăkrina. Într-o dimineață de iarnă din 1872, jandarmii o înconjoară și pentru Vasil Levski libertatea se termină la câțiva pași de ușă. Cine i-a vândut drumul se discută și azi, așa că intră fără să te grăbești să arăți un vinovat. Privește vatra, pragul jos și câmpul de afară. Vei simți cât de puțin i-a lipsit.',
    history: [
      {
        title: 'Comitetul rămâne fără paznic',
        year: 'Toamna lui 1872',
        text: 'După jefuirea unei poște turcești la Arabakonak, autoritățile arestează zeci de oameni. Unii vorbesc. Levski primește scrisori în care e rugat să pornească răscoala pe loc. El refuză, fiindcă oamenii nu sunt încă pregătiți, și pleacă să salveze documentele.',
      },
      {
        title: 'O noapte la han',
        year: '26 decembrie 1872',
        text: 'Cu un tovarăș de drum, Levski iese din Loveci spre Tărnovo. În samarul calului e cusută arhiva comitetului. Seara trage la un om de-al lui. Hanul e aproape de drum, dar și de pădure. Nimeni nu știe că până dimineață curtea va fi plină de străji.',
      },
      {
        title: 'Gardul',
        year: '27 decembrie 1872',
        text: 'În zori, hanul e înconjurat. Levski trage și o ia la fugă. Se spune că gardul l-a oprit. E lovit la cap și legat. Jandarmii au la ei o descriere, dar tot se întreabă cine e omul acesta și unde să-l ducă.',
      },
      {
        title: 'Ultimul drum',
        year: 'Ianuarie – februarie 1873',
        text: 'E dus la Tărnovo și apoi la Sofia, unde le răspunde judecătorilor liniștit și ia totul asupra lui. E spânzurat la marginea orașului. Apostolul nu are un mormânt la care să te poți duce.',
      },
      {
        title: 'O casă a amintirii',
        text: 'Hanul e ridicat din nou pe vechile temelii, așa încât odăile să fie la locul lor. Lângă el se așază un monument. Cine vine aici rămâne de obicei mai mult decât credea și vorbește încet.',
      },
    ],
    relatedPeople: [
      {
        role: 'Apostolul libertății (1837–1873)',
        connection: 'La han își petrece ultima noapte de libertate.',
      },
      {
        name: 'Hristo Țonev Latineța',
        role: 'Hangiu și tovarăș de luptă',
        connection: 'Ține hanul și îl primește pe Apostol. E arestat împreună cu el.',
      },
      {
        name: 'Nikola Țviatkov',
        role: 'Curier al comitetului',
        connection: 'Călătorește cu Levski din Loveci și e prins în același loc.',
      },
    ],
    nearbySites: [
      { name: 'Vatra', distance: '0 m', description: 'Odaia în care oaspeții au așteptat dimineața' },
      {
        name: 'Monumentul din curte',
        distance: '50 m',
        description: 'O figură de piatră și multe flori proaspete',
      },
    ],
    nearbyAttractions: [
      { distance: '19 km', description: 'Lucruri și scrisori ale Apostolului, la Loveci' },
      { distance: '16 km', description: 'Ferestre în stâncă, spre cer' },
      { distance: '23 km', description: 'Cascade verzi-albăstrui în mijlocul pădurii' },
    ],
    restaurants: [
      {
        name: 'Birtul „Vatra liniștită”',
        distance: '1,5 km',
        description: 'Supă și pâine de casă pentru drumeți',
      },
      { name: 'Ceainăria „Drumul vechi”', description: 'Ceai de tei și o fereastră spre câmp' },
      {
        name: 'Pensiunea „Poteca de zăpadă”',
        distance: '2 km',
        description: 'Patru camere și multă liniște',
      },
      {
        name: 'Hotel „Fereastra dimineții”',
        distance: '17 km',
        description: 'Un hotel liniștit la Loveci, aproape de râu',
      },
    ],
    mission: {
      title: 'Misiune: noaptea dinaintea zorilor',
      description: 'Mergi pe urmele ultimilor pași liberi ai lui Levski.',
      tasks: [
        { text: 'Intră în han și găsește locul vetrei' },
        { text: 'Fotografiază hanul pe dinafară' },
        { text: 'Oprește-te la gardul pe unde Levski a încercat să scape și taci un minut' },
        {
          text: 'Răspunde: în ce lună e prins Levski?',
          quizQuestion: 'În ce lună e prins Levski la Hanul de la Kăkrina?',
          quizAnswer: 'Decembrie',
          quizHint: 'Ultima din an.',
        },
      ],
      reward: { title: 'Tovarăș tăcut de drum' },
    },
    funFact:
      'Convoiul pornește spre Tărnovo fără să știe pe cine duce. Pentru străji e doar un necunoscut rănit, și abia în oraș înțeleg că l-au prins pe Apostol.',
    quiz: { answers: ['', 'Iulie', 'Octombrie', 'Martie'] },
  },
  gallery: [
    { caption: 'Hanul de la Kăkrina într-o noapte de iarnă' },
    { caption: 'O vatră lângă care se oprește un drumeț obosit' },
    { caption: 'Un copac desfrunzit lângă drumul rămas pustiu în zori' },
  ],
};
