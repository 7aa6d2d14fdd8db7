import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Vasil Levski se naște la Karlovo pe 18 iulie 1837, într-o casă mică, cu viță și cerdac de lemn. Odăile sunt modeste: vatră, masă joasă, vase de aramă și atelierul în care tatăl lui, boiangiu, amesteca vopsele. În paraclisul de lângă muzeu se păstrează o șuviță din părul lui. Apostolul lipsește din odăile astea cu anii, dar aici se înțelege cel mai ușor de unde și-a luat răbdarea.',
    admission: '6 leve (3 €)',
    tips: 'Intră întâi în casa în care s-a născut, apoi în sala cu documente. Muzeul de istorie și casele vechi din Karlovo sunt la câteva minute de mers.',
  },
  content: {
    heroSubtitle: 'Casa joasă a unui om mare',
    fullDescription:
      'Te aștepți ca locul unde s-a născut Apostolul să fie mai mare. Dar casa e joasă, cu cerdac, boiangerie și o curte în care cinci copii cu greu s-ar fi ascuns. Muzeul de lângă ea povestește tot drumul: de la rasa de diacon la spânzurătoarea din Sofia. Iar în paraclis se păstrează o șuviță de păr, tăiată în ziua în care Levski hotărăște că nu va rămâne călugăr.',
    history: [
      {
        title: 'Fiul boiangiului',
        text: 'Vasil se naște pe 18 iulie 1837. Ivan, tatăl lui, vopsește găitane, dar se îmbolnăvește și moare când copiii sunt încă mici. Băiatul merge la unchiul lui, învață de preot și mulți sunt siguri că viitorul lui e hotărât.',
      },
      {
        title: 'De la chilie la drum',
        text: 'Diaconul Ignatie pleacă la Belgrad și intră în legiunea lui Rakovski. Acolo, o săritură despre care vorbesc toți îi aduce numele Levski. După câțiva ani ajunge la marea lui idee: libertatea trebuie pregătită dinăuntru, sat cu sat.',
      },
      {
        title: 'O republică curată și sfântă',
        text: 'Levski colindă singur țara, deghizat, cu acte false și cu socoteală exactă pentru fiecare gros cheltuit. Lasă în urma lui sute de oameni înrolați în taină și visul unei țări în care toți sunt egali, oricare le-ar fi credința și neamul.',
      },
    ],
    relatedPeople: [
      {
        role: 'Apostolul libertății (1837–1873)',
        quote: '„Dacă înving, înving pentru un popor întreg; dacă pierd, mă pierd doar pe mine.”',
        connection:
          'S-a născut în casa aceasta și se întoarce pe ascuns la Karlovo în timp ce îl caută toată țara.',
      },
      {
        role: 'Poet și revoluționar (1848–1876)',
        quote: '„Prietenul meu Levski, cu care locuiesc, e un caracter nemaiauzit.”',
        connection: 'S-a născut la Kalofer, în vecini. Cei doi iernează împreună lângă București.',
      },
    ],
    nearbySites: [
      { distance: '450 m', description: 'Trandafirul, găitanul și vechiul Karlovo' },
      {
        name: 'Paraclisul Tuturor Sfinților Bulgari',
        distance: '0 m',
        description: 'Aici se păstrează o șuviță din părul lui Levski',
      },
    ],
    nearbyAttractions: [
      { name: 'Cascada Suciurum', distance: '2 km', description: 'Răcoare la marginea orașului' },
      { distance: '6 km', description: 'Casa lui Vazov, în Sopotul vecin' },
    ],
    restaurants: [
      {
        name: 'Birtul „Leul de marmeladă”',
        distance: '350 m',
        description: 'Mâncare de casă sub bolta de viță',
      },
      { name: 'Mehana „Un găitan și jumătate”', description: 'Chebap de Karlovo în vas de lut' },
      { name: 'Grătarul „Balcanului i-e foame”', description: 'Porții ca după o zi de munte' },
      { name: 'Cafeneaua „Trandafir cu mustață”', description: 'Dulceață de trandafiri și limonadă' },
      {
        name: 'Hotel „Spălătoria norilor”',
        distance: '800 m',
        description: 'Cearșafuri curate, iar vizavi, Stara Planina',
      },
      {
        name: 'Pensiunea „Trei nuci și un leagăn”',
        description: 'O curte pentru copii și umbră pentru ceilalți',
      },
    ],
    mission: {
      title: 'Misiune: carnețelul Apostolului',
      description: 'Vezi de cât de puțin a avut nevoie ca să facă atât de mult.',
      tasks: [
        { text: 'Găsește dulapul din perete după care s-a ascuns Apostolul' },
        { text: 'Fotografiază casa în care s-a născut Levski' },
        { text: 'Intră în paraclis și descoperă unde se păstrează șuvița de păr' },
        {
          text: 'Răspunde: cum o cheamă pe mama lui Levski?',
          quizQuestion: 'Cum o cheamă pe mama lui Vasil Levski?',
          quizAnswer: 'Ghina',
          quizHint: 'Numele ei începe cu „G” și rimează cu „lumina”.',
        },
      ],
      reward: { badge: 'Om de încredere', title: 'Curierul Apostolului' },
    },
    funFact:
      'Levski are un glas atât de frumos, că, pe când e diacon, lumea vine la biserică numai ca să-l audă. S-au păstrat și cântece copiate chiar de mâna lui.',
    quiz: { answers: ['Tonka', 'Ivanka', 'Raina'] },
  },
  gallery: [
    { caption: 'Casa în care s-a născut Vasil Levski, la Karlovo' },
    { caption: 'Statuia Apostolului, cu leul lângă el' },
    { caption: 'Cerdacul sub care s-au jucat cinci copii' },
    { caption: 'Boiangeria tatălui, Ivan Kuncev' },
    { caption: 'Paraclisul Tuturor Sfinților Bulgari, lângă muzeu' },
    { caption: 'Odaia cu vatra, inima casei celei mici' },
  ],
};
