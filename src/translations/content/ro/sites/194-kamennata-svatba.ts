import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Figuri de piatră roz și albe stau pe coasta de lângă Zimzelen ca un alai de nuntă oprit la mijlocul cântecului. E tuf vulcanic, așezat sub o mare străveche, iar vântul și ploaia l-au cioplit. Legenda e mai scurtă: un flăcău, o mireasă frumoasă și un socru care și-a invidiat fiul când vântul i-a ridicat ei vălul. Cerul s-a mâniat și i-a făcut pe toți piatră. Despre balta de lângă mireasă se spune că e din lacrimile ei.',
    workingHours: 'Tot anul',
    admission: 'Gratuit',
    tips: 'Locul e la vreo 5 km la est de Kărdjali, iar poteca e scurtă. Înainte de apus, piatra se face aproape roșie și fotografiile ies de la sine.',
  },
  content: {
    heroSubtitle: 'Aici nunta s-a oprit în toiul horei',
    fullDescription:
      'O mireasă cu văl, un socru, un naș și un șir întreg de oaspeți așteaptă pe coasta de lângă Zimzelen și niciunul nu se așază. Nunta de piatră e roz pe arșiță și aproape roșie spre seară. Caută mireasa: în fața ei se strânge o baltă. Se spune că sunt lacrimi, iar geologii zic că e o scobitură. Oricum ar fi, nu seacă repede.',
    history: [
      {
        title: 'Mare și cenușă',
        year: 'Acum vreo 40 de milioane de ani',
        text: 'Vulcanii varsă cenușă în apă, iar ea se lasă ca aluatul. Apoi marea pleacă fără să strângă după ea.',
      },
      {
        title: 'Vălul',
        year: 'Legendă',
        text: 'Vântul a ridicat vălul, iar socrul și-a invidiat o clipă fiul. Cerul i-a împietrit pe toți în afară de mire, iar el s-a rugat să se facă piatră lângă ea.',
      },
      {
        title: 'Vântul sculptor',
        year: 'Și acum',
        text: 'În fiecare iarnă, gheața mai rupe câte un fir de nisip din rochie. Petrecerea se schimbă, numai că încet, și nimeni nu pleacă.',
      },
    ],
    relatedPeople: [
      {
        name: 'Mireasa',
        role: 'Eroină de piatră',
        connection: 'Fotografii o iubesc, iar ea se uită în altă parte.',
      },
    ],
    nearbySites: [
      { name: 'Balta miresei', distance: '0 m', description: 'Încearc-o întâi cu ochiul, apoi cu degetul' },
      {
        name: 'Platoul de deasupra figurilor',
        distance: '200 m',
        description: 'De sus, oaspeții par și mai încurcați',
      },
    ],
    nearbyAttractions: [
      { distance: '2,5 km', description: 'O mănăstire găsită sub ogoare' },
      { distance: '3 km', description: 'Cristale și cercei de aur' },
      { distance: '11 km', description: 'Un oraș în stâncă, cu priveliște' },
    ],
    restaurants: [
      { name: 'Birtul „Tortul s-a întărit”', distance: '4 km', description: 'Ciorbă de nuntă' },
      { name: 'Restaurantul „Nașul încă n-a plătit”', description: 'Miel de sărbătoare' },
      { name: 'Cafeneaua „Un cub de zahăr, un cub de tuf”', description: 'Nu le încurca' },
      { name: 'Hotel „Mirele mai așteaptă”', description: 'Camere cu balcon spre dealuri' },
    ],
    mission: {
      title: 'Misiune: nuntaș întârziat',
      description: 'Intră încet. Încă n-a spus nimeni „da”.',
      tasks: [
        { text: 'Găsește mireasa fără să întrebi' },
        { text: 'Fotografiază alaiul de nuntă din piatră' },
        { text: 'Stai pe un loc liber și încremenește până te fotografiază cineva' },
        {
          text: 'Spune ce a ridicat vălul',
          quizQuestion: 'Ce ridică vălul miresei în legendă?',
          quizAnswer: 'Un vânt puternic',
          quizHint: 'Mișcă și frunzele copacilor.',
        },
      ],
      reward: { badge: 'Naș de piatră', title: 'Musafir fără cadou' },
    },
    funFact:
      'Stânca e cenușă vulcanică întărită sub o mare străveche. E atât de poroasă, că o bucată din ea cântărește surprinzător de puțin, iar roz e de la fierul din ea.',
    quiz: { answers: ['O furtună cu ploaie', '', 'Un oaspete curios', 'Un popă supărat'] },
  },
  gallery: [
    { caption: 'Nunta de piatră în zori, lângă Zimzelen' },
    { caption: 'Pe înserat, oaspeții de la nuntă se îmbujorează' },
    { caption: 'Gătită de nuntă: așa și-o închipuie lumea pe mireasă' },
  ],
};
