import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'În stâncile albe de deasupra râului Rusenski Lom, călugării și pictorii au lăsat una dintre cele mai vii galerii ale secolului al XIV-lea. Biserica de la Ivanovo e o peșteră naturală, la zeci de metri deasupra râului, pictată cu figuri care se mișcă, plâng și se întorc. Țarul Ivan Alexandru e printre donatori. Patrimoniul mondial o primește încă din 1979, iar rândunicile, cu mult înainte.',
    workingHours: 'Aprilie–noiembrie: 09:00–18:00, iarna: închis',
    admission: '5 leve (2,50 €)',
    tips: 'Până la biserică urci niște trepte, cam 10 minute. Înăuntru intră grupuri mici, iar iarna poteca poate fi închisă.',
  },
  content: {
    heroSubtitle: 'Peștera în care sfinții aleargă',
    fullDescription:
      'Bisericile rupestre de la Ivanovo n-au niciun perete drept și se pare că pictorilor le-a plăcut. Figurile lor se apleacă, se ceartă, întorc spatele, una chiar doarme. Sunt pictate în secolul al XIV-lea de oameni care văzuseră ce era mai bun în vremea lor. Fereastra dă spre Rusenski Lom, de jos se aud broaște, iar tavanul e atât de jos, că îngerii îți vorbesc aproape la ureche.',
    history: [
      {
        title: 'Călugărul Ioachim caută liniștea',
        year: 'În jur de 1220',
        text: 'Împreună cu câțiva ucenici sapă o biserică în stânca de deasupra râului. Vorba despre el ajunge în capitală, iar țarul Ioan Asan al II-lea vine să-l întâlnească pe pustnic. Lasă aur, ca lucrul să meargă mai departe.',
      },
      {
        title: 'Din chilie pe scaunul patriarhal',
        text: 'Bulgaria are din nou un patriarh, și acela e chiar Ioachim. Omul care și-a ales cea mai ferită peșteră trăiește acum în cel mai gălăgios oraș al țaratului.',
      },
      {
        title: 'Meșterul pe care nu-l știe nimeni',
        year: 'Secolul al XIV-lea',
        text: 'Un pictor necunoscut zugrăvește Biserica Maica Domnului. Îi plac arhitectura, mișcarea și sentimentele tari. Pe perete e și donatorul, Ivan Alexandru, care își întinde biserica cu amândouă mâinile.',
      },
      {
        title: 'Stânca uită de oameni',
        year: 'Secolele XV–XVIII',
        text: 'Chiliile se golesc una câte una. Cutremurele rup bucăți întregi din mal și iau cu ele scări și pereți. Scapă numai locurile la care se ajunge greu.',
      },
      {
        title: 'O adresă mondială',
        text: 'Picturile intră pe lista UNESCO. Restauratorii încep o luptă lungă cu umezeala, cu crăpăturile și cu inscripțiile vizitatorilor care n-au avut la ei un caiet.',
      },
    ],
    relatedPeople: [
      {
        name: 'Patriarhul Ioachim I',
        role: 'Cleric († 1246)',
        connection:
          'Întemeiază aici o mănăstire în stâncă, iar mai târziu e primul patriarh de la Tărnovo după refacerea patriarhiei.',
      },
      {
        name: 'Țarul Ivan Alexandru',
        role: 'Domnitor (1331–1371)',
        connection: 'Portretul lui de donator e în biserica ale cărei picturi le păzește azi lumea întreagă.',
      },
    ],
    nearbySites: [
      { name: 'Biserica Maica Domnului', distance: '0 m', description: 'Picturi pe pereți fără colțuri' },
      {
        name: 'Meandrele râului Rusenski Lom',
        distance: '200 m',
        description: 'Râul ocolește stâncile fără să se certe cu ele',
      },
    ],
    nearbyAttractions: [
      { distance: '11 km', description: 'Călugări care trăiesc și azi în stâncă' },
      { description: 'Un turn și străzi deasupra canionului' },
    ],
    restaurants: [
      { name: 'Mehana „Tavanul e jos”', distance: '3 km', description: 'Ciorbă de miel și salată verde' },
      { name: 'Birtul „Lomul face un cot”', description: 'Pește la tigaie și zacuscă' },
      { name: 'Cafeneaua „Rândunica de sub boltă”', description: 'Airan, apă și loc de întins picioarele' },
      { name: 'Pensiunea „Calcar și pernă”', description: 'O curte cu caiși și un cor de broaște' },
    ],
    mission: {
      title: 'Misiune: un înger la o lungime de braț',
      description: 'Privește de aproape, respiră ușor și nu atinge nimic.',
      tasks: [
        { text: 'Urcă treptele și prinde clipa în care râul se aude mai încet decât păsările' },
        { text: 'Fotografiază de afară stâncile cu deschizăturile lor' },
        { text: 'Găsește o pictură în care cineva se grăbește și arată cum stă' },
        {
          text: 'Răspunde: ce râu curge pe sub biserici?',
          quizQuestion: 'Cum se numește râul de sub bisericile rupestre de la Ivanovo?',
          quizAnswer: 'Rusenski Lom',
          quizHint: 'Începe cu numele celui mai mare oraș din apropiere.',
        },
      ],
      reward: { badge: 'Lumină în stâncă', title: 'Ucenicul lui Ioachim' },
    },
    funFact:
      'Într-una dintre scene, apostolul Petru se leapădă de învățătorul lui, apoi plânge. După figuri atât de vii, cercetătorii cred că pictorul cunoștea cea mai nouă artă din Constantinopol.',
    quiz: { answers: ['Iantra', '', 'Osăm', 'Dunărea'] },
  },
  gallery: [
    { caption: 'Bisericile rupestre de la Ivanovo, deasupra râului Rusenski Lom' },
    { caption: 'O scenă din Evanghelie, pictată pe stânca neregulată' },
    { caption: 'Nuferi în cotiturile liniștite de sub chiliile din stâncă' },
  ],
};
