import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  content: {
    heroSubtitle: 'O biserică rotundă printre ministere',
    fullDescription:
      'După clădirile înalte, chiar în centru, e o curte, iar în curte, o biserică de cărămidă rotundă ca o pâine. E construită când Sofia încă se numea Serdica și a văzut totul fără să se clintească. Ridică ochii spre cupolă: îngerii și prorocii de acolo sunt pictați în veacuri diferite și se uită unii la alții de parcă abia s-ar cunoaște.',
    history: [
      {
        title: 'Cărămizi în cerc',
        year: 'Începutul secolului al IV-lea',
        text: 'Clădirea e ridicată într-un cartier roman bogat, aproape de baie și de strada cea mare. La ce a slujit la început, savanții încă se ceartă. Ca biserică se dovedește însă minunată.',
      },
      {
        title: 'Strat peste strat',
        year: 'Secolele X–XIV',
        text: 'Zugravii bulgari acoperă cupola cu îngeri, iar alții, după ei, mai pictează niște sfinți. Când vopseaua cade pe undeva, de dedesubt se ivește o privire mai veche.',
      },
      {
        title: 'Îngeri sub var',
        year: 'Secolul al XVI-lea',
        text: 'Biserica devine moschee și picturile dispar sub var. Varul le ascunde, dar le și păzește. Câteodată, să te văruiască cineva se dovedește o asigurare pe termen lung.',
      },
      {
        title: 'Un hotel cu o curte neobișnuită',
        text: 'În jurul rotondei cresc clădiri mari de stat. Ea rămâne jos, lângă lespezile străzii vechi, și se pomenește cel mai tăcut loc pe o întindere de câteva ministere.',
      },
    ],
    relatedPeople: [
      {
        name: 'Zugravul îngerilor',
        role: 'Pictor necunoscut (sec. X)',
        connection: 'Lasă sub cupolă chipuri care sunt printre cele mai vechi păstrate la Sofia.',
      },
    ],
    nearbySites: [
      { name: 'Strada romană din curte', distance: '10 m', description: 'Lespezi, canal și temelii de case' },
      { distance: '100 m', description: 'Orașul străvechi dintre două trenuri' },
    ],
    nearbyAttractions: [
      { distance: '150 m', description: 'O cupolă mare într-o piață plină de lume' },
      { distance: '950 m', description: 'Biserica de cărămidă de la care vine „Sofia”' },
      { name: 'Schimbarea gărzii', distance: '50 m', description: 'Pene, cizme și oră exactă' },
    ],
    restaurants: [
      { name: 'Restaurantul „Masă rotundă pentru unul”', description: 'Ardei umpluți și pâine moale' },
      { name: 'Birtul „Lipsește colțul”', description: 'Plăcintă răsucită cum se cuvine' },
      { name: 'Ceainăria „Ministrul bea tei”', description: 'O curte liniștită și un ceainic mare' },
      {
        name: 'Hotel „Cupola de sub fereastră”',
        distance: '250 m',
        description: 'Pentru cei cărora le place să privească de sus',
      },
    ],
    mission: {
      title: 'Misiune: în căutarea unui colț',
      description: 'Ocolește cea mai veche clădire și verifică dacă are capăt.',
      tasks: [
        { text: 'Ocolește rotonda pe dinafară și numără pașii' },
        { text: 'Fotografiază rotonda de cărămidă' },
        { text: 'Privește cupola dinăuntru și găsește un înger' },
        {
          text: 'Răspunde: ce formă are biserica?',
          quizQuestion: 'Ce formă are Rotonda Sfântul Gheorghe?',
          quizAnswer: 'Rotundă',
          quizHint: 'Ca o roată, ca o pâine sau ca luna plină.',
        },
      ],
      reward: { badge: 'Cerc de cărămidă', title: 'Vecin cu președintele' },
    },
    funFact:
      '„Rotondă” vine de la cuvântul latinesc pentru „rotund”. De acolo e rudă și cu rondoul din muzică, care se întoarce și el mereu la început.',
    quiz: { answers: ['Pătrată', '', 'Triunghiulară', 'În cruce'] },
  },
  gallery: [
    { caption: 'Rotonda Sfântul Gheorghe printre ruinele Serdicii' },
    { caption: 'Cupola cu îngeri și proroci pictați' },
    { caption: 'Sfântul Gheorghe, al cărui nume îl poartă cea mai veche biserică din oraș' },
  ],
};
