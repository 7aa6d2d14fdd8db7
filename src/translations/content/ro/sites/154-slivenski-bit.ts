import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Meșterii din Sliven care fac puști și țes dimie au locuit în case ca aceasta. Sub streașina largă sunt un atelier, o cămară, o odaie cu mindere și un cerdac cu vedere spre Sinite Kamăni, Pietrele Albastre. Lucrurile sunt așezate după anotimpuri și obiceiuri, așa că turul trece printr-un an întreg din viața familiei. Se vede bine și cum orașul meșteșugarilor ajunge primul oraș de fabrici din țară.',
    admission: '3 leve (1,50 €) / 1,50 leve (0,75 €) elevi și studenți',
    tips: 'Fabrica de textile a lui Dobri Jeliazkov e la o scurtă plimbare. La sfârșit lasă telescaunul spre Karandila, dacă e senin.',
  },
  content: {
    heroSubtitle: 'Casa în care se țese și se bate fierul',
    fullDescription:
      'Sliven e un oraș de haiduci și meșteri, iar acasă și unii, și alții se descalță. Casa asta arată cealaltă față a legendelor: cine frământă pâinea, cine leagănă copilul, unde se usucă ierburile și ce se face dacă nu ajunge dimia. Treci din odaia de iarnă în cerdac și simți cum toată casa se învârtea odată cu anul.',
    history: [
      {
        title: 'Loc de lucru și de oaspeți',
        year: 'Secolul al XIX-lea',
        text: 'Jos sunt cămara și meșteșugul, sus locuiesc oamenii. Odaia de oaspeți e cea mai frumoasă și cea mai puțin folosită. În ea se intră cu ciorapi curați și cu spatele drept.',
      },
      {
        title: 'Dobri Jeliazkov desface minunea',
        year: 'Anii 1830',
        text: 'Un meșter din Sliven învață din ce vede în Rusia și aduce acasă planuri și piese de mașini. Face stofe mai ieftine și mai netede. Așa începe prima fabrică de textile din ținuturile bulgare.',
      },
      {
        title: 'Orașul cu sirenă',
        text: 'Mașinile cer oameni, oamenii cer școli, iar râul învârte roți. Ceea ce până atunci țesea bunica acasă începe să iasă cu kilometrii. Seara însă, tot lângă vatră se încălzea lumea.',
      },
      {
        title: 'Casa rămâne rânduită',
        text: 'Casa veche devine muzeu. În ea se văd masa joasă, leagănul și vasele. Toate sunt la locul lor, numai mama nu te mai întreabă de ce vii așa târziu.',
      },
    ],
    relatedPeople: [
      {
        name: 'Dobri Jeliazkov',
        role: 'Fabricant (1800–1865)',
        connection: 'Face din meșteșugul Slivenului o industrie și deschide prima fabrică de textile.',
      },
    ],
    nearbySites: [
      {
        name: 'Odaia de oaspeți',
        distance: '0 m',
        description: 'Un minder în fața căruia toată lumea se poartă frumos',
      },
      {
        name: 'Muzeul Industriei Textile',
        distance: '600 m',
        description: 'Aici lâna învață să se grăbească',
      },
    ],
    nearbyAttractions: [
      { distance: '27 km', description: 'Un sat de lemn în Balcan' },
      {
        name: 'Sinite Kamăni, Pietrele Albastre',
        distance: '5 km',
        description: 'Stânci, telescaun și o câmpie mare dedesubt',
      },
      { distance: '48 km', description: 'O biserică îmbrățișată de râu' },
    ],
    restaurants: [
      {
        name: 'Birtul „Dimia a intrat la apă”',
        distance: '250 m',
        description: 'Drob de miel ca la Sliven și ardei copți',
      },
      { name: 'Restaurantul „Haiducul cu cămașa curată”', description: 'Miel cu ceapă verde' },
      { name: 'Cofetăria „Lână și zahăr”', description: 'Prăjituri albe care nu înțeapă' },
      {
        name: 'Hotel „Al cincilea cântat al cocoșului”',
        distance: '500 m',
        description: 'Paturi mari în centru',
      },
    ],
    mission: {
      title: 'Misiune: un an sub un singur acoperiș',
      description: 'Găsește toate anotimpurile în patru odăi.',
      tasks: [
        { text: 'Găsește un lucru pentru iarnă și un lucru pentru vară' },
        { text: 'Fotografiază cerdacul sau fațada' },
        { text: 'Găsește ceva ce azi, acasă, face o mașină' },
        {
          text: 'Răspunde: cine deschide prima fabrică de textile?',
          quizQuestion:
            'Cine, dintre oamenii Slivenului, deschide prima fabrică de textile din ținuturile bulgare?',
          quizHint: 'Numele lui de familie vine de la fier, pe bulgărește „jeliazo”.',
        },
      ],
      reward: { badge: 'Fir din Sliven', title: 'Meșterul casei' },
    },
    funFact:
      'Dobri Jeliazkov primește de la sultan o învoire specială pentru fabrica lui. Cu alte cuvinte, primul fabricant bulgar avea în sertar cel mai important bilețel.',
    quiz: { answers: ['Evloghi Gheorghiev'] },
  },
  gallery: [
    { caption: 'Războiul de țesut din fața casei meșterilor din Sliven' },
    { caption: 'O masă joasă, pregătită de sărbătoare în odaia de oaspeți' },
    { caption: 'O casă cu cerdac pentru vară și odaie caldă pentru iarnă' },
  ],
};
