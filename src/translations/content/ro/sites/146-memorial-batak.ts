import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Deasupra orașului Batak, două povești despre împotrivire stau pe același deal: cea a răsculaților din aprilie 1876 și cea a partizanilor din detașamentul „Anton Ivanov”, din iarna lui 1944. Memorialul e de pe vremea când amintirea se clădea în mare, ca să se vadă de departe, și privește spre muntele în care și unii, și alții și-au căutat scăparea. De sus se vede tot orașul, cu acoperișurile lui și cu pădurea din spate.',
    workingHours: 'Tot anul',
    admission: 'Gratuit',
    tips: 'Urcă după muzeu și biserică, atunci când ai nevoie de aer. Până la lacul Batak sunt vreo 10 km; acolo sunt locuri de mâncat.',
  },
  content: {
    heroSubtitle: 'Două amintiri pe un singur deal',
    fullDescription:
      'Deasupra orașului Batak e un loc din care orașul încape în palmă, iar istoria nu. Memorialul e închinat și oamenilor din aprilie 1876, și partizanilor din iarna lui 1944. Piatra e grea, vântul e iute. Nu te grăbi să hotărăști ce crezi. Așază-te și privește acoperișurile.',
    history: [
      {
        title: 'Aprilie deasupra orașului Batak',
        text: 'Batakul se ridică și plătește mai scump decât aproape orice alt oraș. Vestea despre cele întâmplate face înconjurul lumii, fiindcă niște străini văd totul și scriu.',
      },
      {
        title: 'Iarna în munte',
        text: 'Detașamentul „Anton Ivanov” se ascunde în pădurile de lângă Batak. Frigul, foamea și încercuirea îl destramă. Puțini scapă cu viață.',
      },
      {
        title: 'Două epoci pe aceleași trepte',
        year: '1978',
        text: 'Memorialul e deschis la o sută de ani de la Eliberare și vorbește pe limba vremii lui, cu litere mari și glas puternic. Oamenii îl citesc și azi în feluri diferite. Și asta face parte din amintire.',
      },
    ],
    relatedPeople: [
      {
        name: 'Oamenii din Batak',
        role: 'Câteva generații',
        connection: 'Amintirea lor nu încape într-un singur nume.',
      },
    ],
    nearbySites: [
      { distance: '900 m', description: 'Povestea cu nume și chipuri' },
      { description: 'Biserica ai cărei pereți n-au mai fost vopsiți' },
    ],
    nearbyAttractions: [
      {
        name: 'Lacul de acumulare Batak',
        distance: '10 km',
        description: 'O apă largă, după care respiri mai ușor',
      },
      { description: 'O peșteră albă cu nume de poveste' },
    ],
    restaurants: [
      { name: 'Birtul „Primăvară târzie”', description: 'Cartofi, brânză și pâine caldă' },
      { name: 'Mehana „La adăpostul pinului”', distance: '700 m', description: 'Miel și suc de afine' },
      { name: 'Ceainăria „Încet, pădurea ascultă”', description: 'Ceai de cimbrișor' },
      {
        name: 'Pensiunea „Fereastra cu o singură pătură”',
        distance: '1 km',
        description: 'Sobă cu lemne și nopți albe',
      },
    ],
    mission: {
      title: 'Misiune: privire de sus',
      description: 'Aici nu se întrece nimeni. Ajunge să rămâi puțin.',
      tasks: [
        { text: 'Găsește de aici biserica Sveta Nedelia' },
        { text: 'Fotografiază memorialul cu muntele din spatele lui' },
        { text: 'Taci până auzi trei sunete diferite' },
        {
          text: 'Spune unde și-au căutat scăparea și unii, și alții',
          quizQuestion: 'Unde își caută scăparea și răsculații din 1876, și partizanii din 1944?',
          quizAnswer: 'În munte',
          quizHint: 'Vara e verde, iarna e alb.',
        },
      ],
      reward: { badge: 'Martor pe deal', title: 'Cineva care s-a oprit' },
    },
    funFact:
      'Iarna, partizanii mergeau aici prin zăpadă adâncă și călcau toți în aceeași urmă. Așa, urmăritorii nu puteau spune câți oameni au trecut.',
    quiz: { answers: ['În mănăstiri', '', 'Dincolo de Dunăre', 'În orașele mari'] },
  },
  gallery: [
    { caption: 'Memorialul de deasupra orașului Batak, dimineața devreme' },
    { caption: 'Acoperișurile din Batak, care încap în palmă' },
    { caption: 'Pădurea de iarnă în care s-au ascuns oamenii din detașament' },
  ],
};
