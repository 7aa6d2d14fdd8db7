import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  content: {
    heroSubtitle: 'Nisip care face pe catedrala',
    fullDescription:
      'Unele seamănă cu turnuri, altele, cu ciuperci uriașe, iar una e sigur o cămilă, dacă o privești din dreapta. Piramidele de la Melnik sunt din nisip, lut și pietriș, dar se ridică până la o sută de metri. Nu le-a construit nimeni și fiecare ploaie le mai termină puțin. Cele mai frumoase sunt după-amiaza târziu, când coastele se aprind în galben.',
    history: [
      {
        title: 'Fundul unui lac',
        year: 'Acum milioane de ani',
        text: 'Râurile cară nisip și pietricele din Pirin și le adună într-o vale largă. Strat peste strat, fără nicio grabă. Dacă te uiți bine la pereți, vezi dungile, ca într-un tort cu multe foi.',
      },
      {
        title: 'Ploaia ia dalta',
        text: 'Apa găsește locul moale și începe să sape. Unde deasupra e un strat mai tare, el apără nisipul de sub el ca o umbrelă. Între piramide rămân văi seci, cu pereți drepți.',
      },
      {
        title: 'O cetate de nisip',
        year: 'Secolul al XIII-lea',
        text: 'Despotul Alexie Slav își alege Melnikul drept capitală. Stâncile îl apără din trei părți și îl scutesc de destulă zidărie. Pe dealul de deasupra orașului se văd și azi rămășițe din cetatea lui.',
      },
      {
        title: 'Ferite de noi',
        text: 'Piramidele sunt declarate monument al naturii. Interdicția e simplă: nu te cățăra și nu săpa. Nisipul se surpă și de propria greutate.',
      },
    ],
    relatedPeople: [
      {
        name: 'Alexie Slav',
        role: 'Despot și domnitor al Melnikului (sec. XIII)',
        connection: 'Nepotul țarului Ioniță Caloian. Își conduce ținutul dintre pereții aceștia de nisip.',
      },
      {
        name: 'Iane Sandanski',
        role: 'Voievod (1872–1915)',
        connection: 'E ucis în Pirin și înmormântat lângă Mănăstirea Rojen.',
      },
    ],
    nearbySites: [
      {
        name: 'Poteca de la Rojen la Melnik',
        distance: '100 m',
        description: 'Pe creastă, printre turnurile de nisip, numai pe vreme uscată',
      },
      { name: 'Valea seacă', distance: '1 km', description: 'O stradă cu nisip în loc de pavaj' },
    ],
    nearbyAttractions: [
      { distance: '500 m', description: 'O mănăstire tăcută la marginea nisipului' },
      { distance: '3,4 km', description: 'Cea mai mare cramă în cel mai mic oraș' },
      { distance: '91 km', description: 'Celelalte piramide, cele cu pălării' },
    ],
    restaurants: [
      {
        name: 'Mehana „Pietrișul era crocant”',
        description: 'Legume pe placă de lut, fără pietriș adevărat',
      },
      { name: 'Birtul „Cămila din dreapta”', description: 'Cârnați de Melnik și pâine de casă' },
      { name: 'Ceainăria „Prăjitură de nisip”', description: 'Se fărâmă doar desertul' },
      {
        name: 'Pensiunea „Ploaia lucrează noaptea”',
        distance: '600 m',
        description: 'Din pat auzi cum picură',
      },
    ],
    mission: {
      title: 'Misiune: sculptorul fără mâini',
      description: 'Găsește ce a meșterit ploaia cât nu se uita nimeni.',
      tasks: [
        { text: 'Descoperă o piramidă care seamănă cu un animal și arată-le-o și celorlalți' },
        { text: 'Fotografiază cea mai înaltă piramidă pe care o vezi' },
        { text: 'Numără dungile colorate dintr-un perete fără să-l atingi' },
        {
          text: 'Răspunde: din ce sunt piramidele?',
          quizQuestion: 'Din ce sunt făcute Piramidele de la Melnik, în afară de lut și pietriș?',
          quizAnswer: 'Nisip',
          quizHint: 'La plajă faci turnuri din el.',
        },
      ],
      reward: { badge: 'Turn de nisip', title: 'Calfa ploii' },
    },
    funFact:
      'Dacă pui o fotografie veche lângă priveliștea de azi, unele vârfuri lipsesc, iar altele au apărut. Expoziția se schimbă singură, numai că o dată la câteva generații.',
    quiz: { answers: ['', 'Lavă', 'Marmură', 'Sare'] },
  },
  gallery: [
    { caption: 'Piramidele de la Melnik deasupra viilor, în aurul după-amiezii' },
    { caption: 'Un butoi din Melnik, unde nisipul ține vinul la rece' },
    { caption: 'O casă albă din Melnik, rezemată de pereții de nisip' },
  ],
};
