import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Zlatograd e cel mai sudic oraș din țară, iar în cartierul lui vechi meșteșugurile lucrează, nu se expun. Un donator din partea locului a refăcut vreo douăzeci de case, prăvălii și ateliere: ale croitorului de costume populare, olarului, fierarului, aurarului. În cafenea, ibricul se învârte în nisip fierbinte, iar lângă râu moara încă poate măcina făină. Ulicioarele sunt scurte, dar îți iau o după-amiază întreagă.',
    admission: '4 leve (2 €)',
    tips: 'Biletul de o zi e bun pentru toate muzeele din complex. Lasă timp și pentru o cafea la nisip cu dulceață albă.',
  },
  content: {
    heroSubtitle: 'Cafea în nisip fierbinte, chiar la graniță',
    fullDescription:
      'Dimineața la Zlatograd sună așa: un ciocan, o roată de tors, apă și frecușul ușor al unui ibric în nisipul încins. Casele sunt albe, cu cerdacuri de lemn, iar râul trece pe aproape, ca să se audă moara. Cel mai sudic oraș bulgăresc nu se grăbește nicăieri. Mai departe oricum nu sunt decât un deal și Grecia.',
    history: [
      {
        title: 'Un oraș între caravane',
        year: 'Vremuri de demult',
        text: 'Negustori cu catâri trec spre Marea Egee și lasă aici monede, noutăți și nevoia de potcoave noi. De aceea meșteșugurile se înșiră unul lângă altul, cum le caută călătorul.',
      },
      {
        title: 'Aurul intră în nume',
        text: 'Orașul s-a numit Belovidovo și Darădere. Apoi devine Zlatograd, „orașul de aur”. Aurul era mai des argintiu, din minereu de plumb, dar așa sună mult mai bine.',
      },
      {
        title: 'În jos, după minereu',
        text: 'Minerii coboară în galerii, iar sus prăvăliile se închid pe tăcute. Olarul pensionar mai ține minte cum se învârte lutul, dar nu mai are pe cine să învețe.',
      },
      {
        title: 'Un om, multe ciocane',
        text: 'Aleksandăr Mitușev reface casele vechi și îi aduce pe meșteri înapoi în ele. La început lumea vine să vadă ce a ieșit. Apoi fiecare își amintește că mama lui țese.',
      },
    ],
    relatedPeople: [
      {
        name: 'Aleksandăr Mitușev',
        role: 'Donator din Zlatograd',
        connection:
          'Întemeiază complexul etnografic și le dă vechilor meșteșuguri o adresă și un program de lucru.',
      },
      {
        name: 'Voievodul Delio',
        role: 'Haiduc (sec. XVII–XVIII)',
        connection:
          'E din Belovidovo, Zlatogradul de azi. Legenda spune că glonțul nu se prindea de el, iar cântecul despre el călătorește spre stele.',
      },
    ],
    nearbySites: [
      { name: 'Cafeaua la nisip', distance: '0 m', description: 'Ibricul se mișcă mai mult decât tine' },
      { name: 'Moara veche', distance: '100 m', description: 'Apă, piatră și făină albă' },
    ],
    nearbyAttractions: [
      { distance: '19 km', description: 'Un turn ascuns printre copaci' },
      { distance: '24 km', description: 'O grădină de cristale într-un oraș de mineri' },
      { distance: '35 km', description: 'Un arc de piatră făcut cu încăpățânare de meșter' },
    ],
    restaurants: [
      {
        name: 'Mehana „Glonțul a refuzat”',
        distance: '150 m',
        description: 'Miel, linte și o oală la foc mic',
      },
      {
        name: 'Birtul „Potcoavă sub salată”',
        description: 'Klin cu orez, patatnik cu cartofi și ardei iuți',
      },
      { name: 'Cafeneaua „Nisip fără mare”', description: 'Cafea la nisip și dulceață albă' },
      {
        name: 'Pensiunea „Cea mai sudică plapumă”',
        distance: '250 m',
        description: 'Tavane de lemn și soare devreme',
      },
    ],
    mission: {
      title: 'Misiune: șapte meșteșuguri și o cafea',
      description: 'Găsește mâini care țin minte.',
      tasks: [
        { text: 'Găsește doi meșteri și compară mirosurile din atelierele lor' },
        { text: 'Fotografiază o casă veche cu cerdac' },
        { text: 'Spune-i unui meșter „spor la treabă” și întreabă-l de la cine a învățat' },
        {
          text: 'Răspunde: ce încălzește ibricul?',
          quizQuestion: 'Ce încălzește ibricele în cafeneaua din vechiul târg de la Zlatograd?',
          quizAnswer: 'Nisip fierbinte',
          quizHint: 'Din vărul lui rece se fac castele la mare.',
        },
      ],
      reward: { badge: 'Spor la treabă', title: 'Ucenic din Zlatograd' },
    },
    funFact:
      'Cafeaua la nisip nu dă în foc până nu vrea meșterul. Nisipul încălzește ibricul din toate părțile, iar ochiul priceput recunoaște ultima secundă după marginea spumei.',
    quiz: { answers: ['', 'Jar', 'Cenușă fierbinte', 'Piatră încinsă'] },
  },
  gallery: [
    { caption: 'Case albe și ibrice pe strada meșteșugarilor din Zlatograd' },
    { caption: 'Ibrice de aramă îngropate până la brâu în nisip fierbinte' },
    { caption: 'Moara veche, care încă stă de vorbă cu râul' },
    { caption: 'Un război de țesut într-unul dintre atelierele refăcute' },
  ],
};
