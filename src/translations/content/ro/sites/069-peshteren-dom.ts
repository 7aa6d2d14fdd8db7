import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'O clădire de piatră, cocoțată pe buza unei stânci deasupra Iskărului, e de zeci de ani casa speologilor bulgari. Casa Națională a Peșterilor de lângă Karlukovo poartă numele lui Petăr Tranteev, unul dintre părinții speologiei bulgare. În împrejurimi sunt sute de peșteri și avene, iar cea mai cunoscută, Prohodna, privește cerul cu doi ochi deschiși. Aici învață să coboare pe coardă și copii, și profesori.',
    admission: '2 leve (1 €)',
  },
  content: {
    heroSubtitle: 'O casă pe marginea întunericului',
    fullDescription:
      'Casa Națională a Peșterilor stă pe o stâncă deasupra Iskărului și a adunat mai multe cizme noroioase decât orice altă casă din țară. Aici vin oameni care într-o zi frumoasă, cu soare, preferă să intre sub pământ. Povestesc liniștit despre corzi, lacuri și hăuri, în timp ce tu cauți balustrada. Ieși pe terasă. Sub tine e râul, iar în jur, un munte găurit ca brânza.',
    history: [
      {
        title: 'Iskărul face găuri',
        year: 'Milioane de ani',
        text: 'Râul taie calcarul și coboară tot mai adânc, iar vechile ape subterane rămân pe uscat. Așa apar la Karlukovo sute de peșteri. Unele au deja nume, altele mai așteaptă să le descopere cineva.',
      },
      {
        title: 'Primii cu felinare',
        year: 'Anii 1920',
        text: 'Oameni de știință și amatori intră în peșteri cu lămpi cu carbid, scări făcute acasă și sandvișuri. Caută gândaci fără ochi, oase și continuări. De multe ori găsesc doar lut, dar nu-l socotesc înfrângere.',
      },
      {
        title: 'O casă pentru cizme',
        text: 'Speologii își construiesc baza chiar deasupra stâncilor pe care se antrenează. Piatra zidurilor e aceeași în care intră. Mai târziu, casa ia numele lui Petăr Tranteev, unul dintre cei mai harnici dintre ei.',
      },
      {
        title: 'Frânghie pentru începători',
        year: 'Azi',
        text: 'Aici se țin cursuri de speologie. Întâi se învață nodurile, apoi încrederea și la urmă coborârea. Cine nu vrea să atârne poate să se uite la fotografii și să bea ceai, cu aceeași demnitate.',
      },
    ],
    relatedPeople: [
      {
        name: 'Petăr Tranteev',
        role: 'Speolog și explorator',
        connection: 'Unul dintre cei care au clădit mișcarea speologică din Bulgaria. Casa îi poartă numele.',
      },
      {
        name: 'Ivan Bureș',
        role: 'Zoolog (1885–1980)',
        connection:
          'Caută micii locuitori ai peșterilor bulgărești și descoperă specii care trăiesc numai în ele.',
      },
    ],
    nearbySites: [
      {
        name: 'Terasa de deasupra Iskărului',
        distance: '0 m',
        description: 'Mult aer, iar râul departe, jos',
      },
      {
        name: 'Cununa de stânci',
        distance: '100 m',
        description: 'Aici se învață coborârea pe frânghie, sub ochiul unui instructor',
      },
    ],
    nearbyAttractions: [
      { distance: '950 m', description: 'Un tavan natural cu doi ochi deschiși' },
      { distance: '24 km', description: 'Săli subterane cu lămpi și balustradă' },
      {
        name: 'Geoparcul Iskăr–Panega',
        distance: '8 km',
        description: 'O potecă ecologică printre ape și stânci de calcar',
      },
    ],
    restaurants: [
      {
        name: 'Birtul „Lampa cu carbid”',
        distance: '2 km',
        description: 'Musaca ce luminează de caldă ce e',
      },
      { name: 'Grătarul „Nodul ține”', distance: '3 km', description: 'Mititei într-un pachet bine legat' },
      { name: 'Ceainăria „Gândac fără ochelari”', description: 'Ceai, șah și povești de peșteră' },
      { name: 'Pensiunea „Lut până la genunchi”', description: 'Furtun în curte și cearșafuri curate sus' },
    ],
    mission: {
      title: 'Misiune: unde mi-e felinarul?',
      description: 'Fă cunoștință cu oamenii care călătoresc în jos.',
      tasks: [
        { text: 'Găsește în casă fotografia sau harta unei peșteri și arată pe unde se intră' },
        { text: 'Fotografiază casa și stâncile de sub ea' },
        { text: 'Privește de pe terasă și găsește măcar o gaură în stâncile de vizavi' },
        {
          text: 'Răspunde: cum li se spune găurilor din Prohodna?',
          quizQuestion: 'Cum li se spune celor două găuri din tavanul peșterii Prohodna, de aici de aproape?',
          quizHint: 'Privesc de sus și nu clipesc niciodată.',
        },
      ],
      reward: { badge: 'Oaspete în peșteră', title: 'Prietenul întunericului' },
    },
    funFact:
      'Intrarea mare a Prohodnei are vreo 45 m înălțime, cât un bloc de cincisprezece etaje. Cei curajoși sar de acolo cu coarda elastică.',
    quiz: { answers: ['', 'Nările zmeului', 'Cele două fântâni', 'Ferestrele lunii'] },
  },
  gallery: [
    { caption: 'Casa Peșterilor de la Karlukovo, cu liliecii vecini' },
    { caption: 'O lampă de speolog sub cei doi ochi ai Prohodnei' },
    { caption: 'Stânci de calcar în care râul deschide peșteri' },
  ],
};
