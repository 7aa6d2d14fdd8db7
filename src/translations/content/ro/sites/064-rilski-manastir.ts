import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'O mie de ani de rugăciune s-au adunat în curtea Mănăstirii Rila, între arcade albe, dungi negre și pădurea abruptă. Au întemeiat-o ucenicii Sfântului Ioan de Rila în secolul al X-lea, iar Turnul lui Hrelio, din 1335, e cea mai veche clădire păstrată. După incendiul din 1833, toată Bulgaria a dat bani, muncă și meșteri ca s-o ridice din nou. În muzeu se află crucea pe care călugărul Rafael a cioplit-o cu acul și lupa timp de doisprezece ani încheiați.',
    admission: 'Gratuit (muzeul: 8 leve / 4 €)',
    tips: 'Stai sub arcadele bisericii și caută scenele cu draci și vrăjitoare. Peștera sfântului e la 4 km, iar dimineața gogoșile de după poartă sunt încă fierbinți.',
  },
  content: {
    heroSubtitle: 'Cetate pe dinafară, sărbătoare pe dinăuntru',
    fullDescription:
      'Din afară, Mănăstirea Rila e un zid înalt de piatră, dar cum treci de poartă lumea se face în dungi: arcade alb-negre, cerdacuri de lemn și o biserică pictată până la ultima palmă. Totul începe cu un pustnic, în secolul al X-lea, iar în veacurile cele mai grele mănăstirea păstrează cărțile, limba și credința bulgarilor. Vino devreme, înaintea autocarelor, și vei auzi doar râul.',
    history: [
      {
        title: 'Pustnicul din munte',
        year: 'Secolul al X-lea',
        text: 'Ioan de Rila caută singurătatea și se așază într-o peșteră de lângă râu. Oamenii îl găsesc însă. Ucenicii lui ridică în apropiere primele chilii, iar tradiția spune că până și țarul Petru a venit să i se închine.',
      },
      {
        title: 'Turnul lui Hrelio',
        text: 'Feudalul Hrelio ridică un turn în care călugării să se adăpostească la vreme de primejdie. E înalt de douăzeci și trei de metri, are un paraclis în vârf și e singura clădire din curte rămasă din Evul Mediu.',
      },
      {
        title: 'Sfântul se întoarce',
        text: 'Purtate veacuri la rând din oraș în oraș, moaștele lui Ioan de Rila pornesc în sfârșit de la Tărnovo spre Rila. Pe tot drumul le ies înainte oameni cu flori și lumânări. Călătoria lor dă curaj unor oameni care nu mai au o țară a lor.',
      },
      {
        title: 'Focul și răspunsul',
        text: 'Un incendiu mistuie aproape toate aripile cu chilii. În câțiva ani, meșteri și donatori din toată țara le ridică din nou, mai mari și mai frumoase. Curtea pe care o vezi e răspunsul lor dat focului.',
      },
      {
        title: 'Moștenirea lumii întregi',
        text: 'UNESCO înscrie mănăstirea în lista patrimoniului mondial. Călugării trăiesc și azi aici: dimineața poți auzi toaca, iar seara, poarta care se închide scârțâind.',
      },
    ],
    relatedPeople: [
      {
        name: 'Sfântul Ioan de Rila',
        role: 'Pustnic și sfânt (cca 876–946)',
        quote: '„Iubirea de argint este rădăcina tuturor relelor.”',
        connection:
          'Cu el începe mănăstirea. Moaștele lui sunt în biserica mare, iar cuvintele vin din testamentul lăsat călugărilor.',
      },
      {
        name: 'Călugărul Rafael',
        role: 'Sculptor în lemn (sec. XVIII–XIX)',
        connection: 'Autorul vestitei cruci de lemn din muzeul mănăstirii. Privește-o cu lupa.',
      },
      {
        role: 'Scriitor (1850–1921)',
        quote: '„Acum sunt acasă. În jur se înalță munți și piscuri.”',
        connection:
          'Petrece aici zile de vară și zugrăvește muntele și mănăstirea în versuri și în note de călătorie.',
      },
    ],
    nearbySites: [
      { name: 'Muzeul mănăstirii', distance: '0 m', description: 'Crucea lui Rafael, cărți și hărți vechi' },
      {
        name: 'Peștera Sfântului Ioan de Rila',
        distance: '4 km',
        description: 'Se trece printr-o crăpătură îngustă în stâncă',
      },
    ],
    nearbyAttractions: [
      {
        name: 'Kirilova Poliana',
        distance: '7 km',
        description: 'O pajiște largă sub crestele zimțate ale Rilei',
      },
      { distance: '25 km', description: 'Piramide de pământ cu pălării de piatră' },
      { name: 'Râul Rilska', distance: '100 m', description: 'Vuiește chiar sub ziduri' },
    ],
    restaurants: [
      {
        name: 'Birtul „Păstrăvul cu ochelari”',
        distance: '250 m',
        description: 'Pește din râu și pâine de secară',
      },
      {
        name: 'Mehana „Lingura de lemn a lui Nimeni”',
        distance: '2 km',
        description: 'Fasole la oală, ca într-o bucătărie de mănăstire',
      },
      { name: 'Grătarul „Norul flămând”', description: 'Un prânz iute la o singură masă lungă' },
      { name: 'Ceainăria „Pârâul surd”', description: 'Ceai de munte și mekițe, gogoșile de dimineață' },
      {
        name: 'Hotel „Bradul care sforăie”',
        distance: '1,5 km',
        description: 'Noaptea se aude doar pădurea',
      },
      { name: 'Pensiunea „Doi butuci”', distance: '6 km', description: 'Sobă, pături și stele' },
    ],
    mission: {
      title: 'Misiune: cheia pustnicului',
      description: 'Treci de poartă și descoperă ce păzește mănăstirea de o mie de ani.',
      tasks: [
        { text: 'Intră în curte și ocolește toată biserica pe sub arcadele ei' },
        { text: 'Fotografiază Turnul lui Hrelio' },
        { text: 'Găsește în picturile de afară pe cineva care face o poznă' },
        {
          text: 'Răspunde: câte ierni a durat sculptarea Crucii lui Rafael?',
          quizQuestion: 'Câte ierni a lucrat călugărul Rafael la crucea lui de lemn?',
          quizAnswer: 'Douăsprezece',
          quizHint: 'Atâtea câte luni are anul.',
        },
      ],
      reward: { title: 'Păstrător al mănăstirii' },
    },
    funFact:
      'Pe cruce sunt sute de figurine, unele mai mici decât un bob de orez. Se spune că Rafael le făcea cu acul și că la sfârșit aproape își pierduse vederea.',
    quiz: { answers: ['Două', 'Șapte', '', 'Patruzeci'] },
  },
  gallery: [
    { caption: 'Mănăstirea Rila, cuibărită între munții înalți' },
    { caption: 'Turnul lui Hrelio, adăpost din secolul al XIV-lea' },
    { caption: 'Lumină în peștera în care a trăit pustnicul' },
    { caption: 'Catapeteasma aurită, sculptată ani la rând' },
    { caption: 'Un cerb în pădurile care păzesc liniștea mănăstirii' },
  ],
};
