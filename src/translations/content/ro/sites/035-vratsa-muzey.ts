import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "O sută șaizeci și cinci de vase de argint ies dintr-o grădină din satul Rogozen, pe la mijlocul anilor '80. Azi tezaurul e mândria muzeului din Vrața: fiale și cănițe cu zeițe, lei și nume de regi traci. Lângă el e descoperirea din tumulul Moghilanska: o cunună de aur și o cnemidă de argint, apărătoare de gambă, cu un chip tatuat în dungi. Săli aparte sunt închinate lui Botev și cetei lui.",
    admission: '6 leve (3 €)',
    tips: 'Privește cnemida și din profil, și din față: chipul se schimbă. Muzeul e în centru, iar Vratțata, la vreo zece minute cu mașina.',
  },
  content: {
    heroSubtitle: 'O sută șaizeci și cinci de surprize de argint',
    fullDescription:
      'Vasele de argint de la Rogozen sunt ale unor regi, dar le-a găsit un om care voia să sape în curte un șanț pentru o țeavă. Privește-le pe îndelete: pe ele aleargă lei, zeițe mână cai înaripați, iar dintr-o inscripție știm și numele stăpânitorului. În sala vecină te așteaptă un chip care nu seamănă cu niciun altul.',
    history: [
      {
        title: 'O regină pleacă împreună cu carul ei',
        year: 'Secolul al IV-lea î.Hr.',
        text: 'În tumulul Moghilanska sunt îngropați oameni de seamă cu cai, arme și podoabe. Pe capul unei femei tinere se pune o cunună din frunze subțiri de aur. Meșterul a făcut-o atât de fin, că pare o crenguță abia ruptă dintr-un tufiș.',
      },
      {
        title: 'Argintul se ascunde',
        text: 'Vremurile se fac primejdioase și cineva îngroapă lângă Rogozen o întreagă avere: cupe, ulcioare și fiale. O așază, o acoperă și pleacă. De ce nu s-a mai întors, nu știe nici cel mai bun arheolog.',
      },
      {
        title: 'Apostolul trece pe aici',
        text: 'Vasil Levski își strânge la Vrața tovarăși de gând și face un comitet secret. Întâlnirile par simple vizite, ca să nu întrebe vecinii. Peste câțiva ani, ținutul va primi și un alt răzvrătit: Hristo Botev.',
      },
      {
        title: 'Grădina din Rogozen',
        text: 'Ivan Dimitrov sapă în curtea lui și dă peste primele vase. Anunță, arheologii măresc groapa, iar numărătoarea se oprește la o sută șaizeci și cinci. Cu totul, vreo douăzeci de kilograme de argint tracic curat.',
      },
      {
        title: 'Fața cu dungi',
        year: 'Azi',
        text: 'Cnemida din tumulul Moghilanska e vestită în toată lumea. Jumătate din fața de pe ea e în dungi aurii, poate un tatuaj. Stai în fața ei și încearcă să ghicești dacă e supărată.',
      },
    ],
    relatedPeople: [
      {
        name: 'Ivan Dimitrov',
        role: 'Descoperitorul tezaurului de la Rogozen (sec. XX)',
        connection: 'Găsește vasele în grădina lui și nu le ascunde, ci le arată.',
      },
      {
        name: 'Regele Cotys I',
        role: 'Stăpânul odrisilor (sec. IV î.Hr.)',
        connection: 'Numele lui e scris pe câteva dintre vasele de argint.',
      },
    ],
    nearbySites: [
      { name: 'Tezaurul de la Rogozen', distance: '0 m', description: 'Găsește calul înaripat' },
      { name: 'Cnemida', description: 'O față cu dungi și cu privirea aspră' },
    ],
    nearbyAttractions: [
      { distance: '2,7 km', description: 'Un șuvoi înalt de apă lângă oraș' },
      { distance: '16 km', description: 'Gheață în primăvară' },
      { distance: '8,2 km', description: 'Ultimul drum al cetei lui Botev' },
    ],
    restaurants: [
      { name: 'Restaurantul „Lipsește lingura de argint”', description: 'Celelalte sunt pe masă' },
      { name: 'Birtul „Fiala bunicii”', description: 'Plăcintuțe de Vrața și lapte' },
      { name: 'Cafeneaua „Calul înaripat parchează”', description: 'Cafea la repezeală, lângă centru' },
      { name: 'Hotel „Patul lui Cotys”', distance: '500 m', description: 'Măcar la fel de lat' },
    ],
    mission: {
      title: 'Misiune: o descoperire în grădină',
      description: 'Citește poveștile bătute pe argint.',
      tasks: [
        { text: 'Găsește un animal cu aripi pe vreunul dintre vase' },
        { text: 'Fotografiază clădirea muzeului' },
        { text: 'Stai în fața cnemidei și fă aceeași mutră ca ea' },
        {
          text: 'Răspunde: din ce metal sunt vasele de la Rogozen?',
          quizQuestion: 'Din ce metal e tezaurul de la Rogozen?',
          quizAnswer: 'Argint',
          quizHint: 'La întreceri e pentru locul al doilea.',
        },
      ],
      reward: { badge: 'Urmă de argint', title: 'Vistiernicul din Vrața' },
    },
    funFact:
      'Tezaurul de la Rogozen a fost descoperit în două părți. Întâi, un om care sapă în grădina lui găsește șaizeci și cinci de vase, iar apoi arheologii mai scot exact o sută.',
    quiz: { answers: ['', 'Aur', 'Bronz', 'Plumb'] },
  },
  gallery: [
    { caption: 'Un ulcior de argint din tezaurul de la Rogozen' },
    { caption: 'Cununa de aur din tumulul Moghilanska' },
    { caption: 'O casă de la țară ca aceea în curtea căreia stă argintul' },
  ],
};
