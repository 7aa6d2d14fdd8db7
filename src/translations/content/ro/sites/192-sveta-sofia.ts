import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Capitala Bulgariei poartă numele acestei biserici de cărămidă, modestă și mai veche decât aproape tot ce are în jur. Sfânta Sofia e construită în secolul al VI-lea peste lăcașuri și mai vechi, iar sub ea e necropola Serdicii, cu morminte pictate cu grădini ale raiului. Clopotul ei atârnă de un copac. Lângă zid arde focul Soldatului Necunoscut, iar în grădinița din spate se odihnește Ivan Vazov, sub un bolovan mare de piatră.',
    admission: 'Gratuit (nivelul subteran: 6 leve, 3 €)',
    tips: 'Coboară la nivelul subteran: cei mai mulți nu știu de el. Catedrala Sfântul Aleksandr Nevski e chiar peste drum.',
  },
  content: {
    heroSubtitle: 'Biserica ce a botezat o capitală',
    fullDescription:
      'N-are cupole de aur, n-are clopotniță înaltă, iar clopotul îi atârnă de un copac. Sfânta Sofia își permite să fie modestă, fiindcă un oraș întreg îi poartă numele. Înăuntru, bolțile de cărămidă sunt înalte și aproape goale. Iar sub podea e altă lume: morminte, mozaicuri și urme de lăcașuri mai vechi. Coboară cu pași ușori, acolo oamenii dorm de mult.',
    history: [
      {
        title: 'O biserică dincolo de ziduri',
        year: 'Secolul al IV-lea',
        text: 'Serdica își îngroapă oamenii în afara porților. Printre morminte, creștinii construiesc o biserică mică, cu o grădină de mozaic pe podea. Biserica nu rezistă, dar locul nu e uitat.',
      },
      {
        title: 'Cărămizi pentru veacuri',
        year: 'Secolul al VI-lea',
        text: 'După câteva biserici mai vechi se ridică aici o bazilică mare, în formă de cruce. Zidurile ei sunt atât de groase, că mai târziu o vor păzi mai bine decât orice decret.',
      },
      {
        title: 'Numele trece strada',
        year: 'Secolul al XIV-lea',
        text: 'Oamenii îi spun tot mai des orașului după biserică: Sofia. „Sredeț” rămâne încetul cu încetul în hrisoavele vechi. În greacă, numele înseamnă „înțelepciune”, ceea ce e un început bun și o mare obligație.',
      },
      {
        title: 'Hotărăsc două cutremure',
        year: 'Secolul al XIX-lea',
        text: 'Biserica e prefăcută în moschee, dar niște cutremure puternice dărâmă minaretul. Oamenii părăsesc clădirea. Mai târziu, pompierii se uită de pe acoperișul ei dacă nu se ridică pe undeva fum.',
      },
      {
        title: 'Focul de lângă zid',
        text: 'Lângă zidul de sud s-a aprins focul veșnic al Soldatului Necunoscut. Cei doi lei de piatră de lângă el păzesc în tăcere, chiar și când piața e plină.',
      },
    ],
    relatedPeople: [
      {
        role: 'Scriitor (1850–1921)',
        connection:
          'E înmormântat în grădinița din spatele bisericii. Pe mormânt stă un bolovan mare de pe Vitoșa.',
      },
    ],
    nearbySites: [
      { name: 'Necropola subterană', distance: '0 m', description: 'Morminte pictate sub altar' },
      {
        name: 'Monumentul Soldatului Necunoscut',
        distance: '20 m',
        description: 'Foc, lei și puțină liniște',
      },
    ],
    nearbyAttractions: [
      { distance: '200 m', description: 'Vecina de aur de vizavi' },
      { distance: '950 m', description: 'O biserică fără colțuri' },
      { distance: '1 km', description: 'Orașul dinaintea numelui său' },
    ],
    restaurants: [
      {
        name: 'Restaurantul „Înțelepciune la porție”',
        distance: '300 m',
        description: 'Rasol de vită și salată de sfeclă',
      },
      { name: 'Birtul „Sredeț și fiii”', description: 'Ciorbă de perișoare, fără politică' },
      { name: 'Cafeneaua „Clopot pe creangă”', description: 'Ciocolată caldă cu vedere la copac' },
      {
        name: 'Hotel „Sub castanul din piață”',
        distance: '500 m',
        description: 'Ziduri groase și un portar amabil',
      },
    ],
    mission: {
      title: 'Misiune: numele orașului',
      description: 'Descoperă de ce nu se numește capitala Sredeț.',
      tasks: [
        { text: 'Găsește copacul de care atârnă clopotul' },
        { text: 'Fotografiază fațada de cărămidă' },
        { text: 'Descoperă leii de piatră de lângă focul veșnic și rămâi puțin lângă ei, în tăcere' },
        {
          text: 'Răspunde: ce înseamnă „Sofia” în greacă?',
          quizQuestion: 'Ce înseamnă cuvântul grecesc „Sofia”?',
          quizAnswer: 'Înțelepciune',
          quizHint: 'Crește odată cu vârsta, dar nu la toți.',
        },
      ],
      reward: { badge: 'Cărămidă înțeleaptă', title: 'Nașul capitalei' },
    },
    funFact:
      'Mulți cred că orașul e botezat după Sfânta Sofia, mama celor trei mucenițe. Biserica e închinată însă Înțelepciunii lui Dumnezeu, adică unui cuvânt, nu unei femei.',
    quiz: { answers: ['Credință', 'Lumină', '', 'Speranță'] },
  },
  gallery: [
    { caption: 'Bazilica de cărămidă care i-a dat numele Sofiei' },
    { caption: 'Un leu de piatră lângă focul Soldatului Necunoscut' },
    { caption: 'Un mormânt de piatră din orașul morților de sub biserică' },
  ],
};
