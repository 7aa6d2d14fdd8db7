import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Zahari Stoianov e cioban, învățător, răsculat și la urmă scrie „Însemnări despre răscoalele bulgarilor”, cartea fără de care aprilie 1876 ar fi fost doar o dată. Casa memorială din Ruse privește spre Dunăre și păstrează masa de scris, fotografii și lucruri ale întregii familii. Soția lui, Anastasia, e fiica Babei Tonka, ai cărei fii și fiice sunt revoluționari până la unul.',
    workingHours: '09:00–12:00, 13:00–17:00 (lun–vin)',
    admission: '3 leve (1,50 €)',
    tips: 'Citește măcar o pagină din „Însemnări” înainte de vizită. Parcul de pe malul fluviului e peste drum și e bun de plimbare după muzeu.',
  },
  content: {
    heroSubtitle: 'Un păstor cu pana mai ascuțită ca sabia',
    fullDescription:
      'Zahari Stoianov a umblat după turmă, s-a ascuns prin păduri, a stat la închisoare și la urmă s-a așezat să scrie. Muzeul lui e la Ruse, pe malul Dunării. A scris „Însemnările”, în care oamenii din aprilie 1876 mănâncă, se tem, se ceartă și râd. După ele, manualul pare cam tăcut.',
    history: [
      {
        title: 'O carte la stână',
        text: 'Zahari se naște la Medven și se face cioban de mic. Școala lui e scurtă, așa că învață mai departe pe lângă turmă, cu cartea în traistă și cu niște oi care nu pun întrebări. Mai târziu, frazele lui lungi și limba lui ascuțită vor fi vestite.',
      },
      {
        title: 'Fuga peste munte',
        text: 'Ia parte la Răscoala din Aprilie cu Ceata zburătoare a lui Benkovski. După înfrângere merge zile în șir, flămând și urmărit. E prins, dar scapă cu viață și ține minte tot.',
      },
      {
        title: 'Primul volum',
        text: 'Apare începutul „Însemnărilor despre răscoalele bulgarilor”. Autorul a întrebat martori, a comparat amintiri și n-a cruțat pe nimeni, nici pe el însuși. Cititorii plâng la o pagină și râd la următoarea.',
      },
      {
        title: 'De la pană la Unire',
        text: 'La Plovdiv, Zahari Stoianov conduce comitetul secret care pregătește Unirea. Izbânda vine pe 6 septembrie. Ajunge apoi președintele Adunării Naționale, dar ziarele lui rămân la fel de gălăgioase.',
      },
      {
        title: 'Zahari, Tonka și copiii ei',
        text: 'În casă sunt strânse masa de scris, fotografii și lucruri ale familiilor Stoianov și Obretenov. Pe perete se întâlnesc oamenii care au făcut istoria și cel care i-a pus să vorbească.',
      },
    ],
    relatedPeople: [
      {
        role: 'Scriitor și politician (1850–1889)',
        connection:
          'Muzeul din Ruse îi păstrează lucrurile și povestește cum ciobanul ajunge cronicarul răscoalei.',
      },
      {
        name: 'Baba Tonka Obretenova',
        role: 'Revoluționară (1812–1893)',
        connection:
          'E mama soției lui, Anastasia. În casa ei își găsesc ascunzătoare comitete, curieri și arme.',
      },
    ],
    nearbySites: [
      { name: 'Masa de scris', distance: '0 m', description: 'Locul multor fraze tari' },
      { name: 'Malul Dunării', distance: '50 m', description: 'Șlepuri, bănci și apă cât vezi cu ochii' },
    ],
    nearbyAttractions: [
      { distance: '12 km', description: 'Chilii tăiate în stâncă' },
      { distance: '23 km', description: 'Picturi deasupra cotiturilor Lomului' },
      {
        name: 'Panteonul Renașterii naționale',
        distance: '1,5 km',
        description: 'O cupolă aurită și numele unor oameni vrednici',
      },
    ],
    restaurants: [
      {
        name: 'Restaurantul „Somnul cu păreri”',
        distance: '250 m',
        description: 'Pește de Dunăre și mult pătrunjel',
      },
      { name: 'Birtul „Volumul doi, porția întâi”', description: 'Fasole, cârnați și discuții lungi' },
      { name: 'Cafeneaua „Punct și virgulă”', description: 'Cafea pentru fraze neterminate' },
      {
        name: 'Hotel „Ciobanul citește până târziu”',
        distance: '400 m',
        description: 'Lampă de noapte și vedere la Dunăre',
      },
    ],
    mission: {
      title: 'Misiune: însemnare pentru viitor',
      description: 'Notează-ți ziua așa încât cineva s-o vadă peste o sută de ani.',
      tasks: [
        { text: 'Găsește masa de scris și un lucru care a stat în mâna unui scriitor' },
        { text: 'Fotografiază casa memorială pe dinafară' },
        { text: 'Descrie ziua de azi în trei fraze cinstite' },
        {
          text: 'Răspunde: cu ce se ocupa Zahari când era băiat?',
          quizQuestion: 'Ce era Zahari Stoianov ca băiat, înainte să ajungă scriitor?',
          quizAnswer: 'Cioban',
          quizHint: 'Locul lui de muncă behăia.',
        },
      ],
      reward: { badge: 'Pană cinstită', title: 'Cronicarul lui aprilie' },
    },
    funFact:
      'Zahari Stoianov nu ascunde că în răscoală i-a fost uneori frică. Tocmai de aceea îl credem când scrie cine a fost curajos.',
    quiz: { answers: ['', 'Marinar', 'Ceasornicar'] },
  },
  gallery: [
    { caption: 'Muzeul Zahari Stoianov din Ruse, aproape de Dunăre' },
    { caption: 'O masă de scris cu pană: la una ca asta se nasc „Însemnările”' },
    { caption: 'O turmă lângă Medven, unde autorul a fost ciobănaș' },
    { caption: 'Un vapor pe Dunăre: priveliștea pe care o avea scriitorul' },
  ],
};
