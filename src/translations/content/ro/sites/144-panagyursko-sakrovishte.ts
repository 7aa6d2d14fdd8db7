import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Nouă vase din aur curat sunt scoase din lut lângă Panaghiuriște, pe 8 decembrie 1949. Frații Deikov săpau pentru o fabrică de țigle și la început au crezut că e alamă. E serviciul de vin al unui rege trac, cu ritonuri în formă de capete de animale și cu o greutate totală de peste șase kilograme. Muzeul arată tezaurul și povestea lui, iar alături sunt tunul din lemn de cireș și odăile răsculaților.',
    admission: '6 leve (3 €) / ghid 10 leve (5 €)',
    tips: 'Originalul e adesea în vizită prin lume: întreabă dacă e acasă. Caută găurile mici din ritonuri, prin care curgea vinul.',
  },
  content: {
    heroSubtitle: 'Nouă vase de aur și un tun de cireș',
    fullDescription:
      'La Panaghiuriște, lucrurile cele mai de preț sunt găsite sau făcute de oameni obișnuiți. Serviciul de aur al unui rege trac iese de sub cazmalele a trei frați. Tunul de cireș e scobit de meșteri din partea locului care nu făcuseră niciodată arme. Muzeul le arată aproape unul lângă altul și începi să te întrebi care strălucește mai tare.',
    history: [
      {
        title: 'Vin pentru rege și pentru oaspeți',
        year: 'Secolele IV–III î.Hr.',
        text: 'Un meșter necunoscut lucrează nouă vase: o amforă, o farfurie și capete de femei și de animale din care se bea. Amfora are două găuri la fund, ca doi oameni să-și jure credință în timp ce beau împreună.',
      },
      {
        title: 'Zece zile de libertate',
        year: 'Aprilie – mai 1876',
        text: 'La Panaghiuriște bat clopotele, ține ședință un guvern provizoriu, iar o învățătoare flutură steagul. Meșterii scobesc tunuri din trunchiuri de cireș. Apoi vine armata și orașul arde.',
      },
      {
        title: 'Trei frați cu cazmale',
        year: '8 decembrie 1949',
        text: 'Pavel, Petko și Mihail Deikov sapă lut pentru fabrică. Cazmaua lovește ceva galben, iar cei trei hotărăsc că e o veche trompetă de alamă. Spală totul într-o băltoacă. Se dovedește că au spălat șase kilograme de aur.',
      },
      {
        title: 'Un tezaur cu bagaje',
        year: 'Secolele XX–XXI',
        text: 'Cele nouă vase fac înconjurul lumii și se stă la coadă pentru ele la Tokio, Paris și New York. Când se întorc acasă, sunt păzite într-o sală a lor, cu ușă groasă. Orașul le primește ca pe niște rude din străinătate.',
      },
      {
        title: 'Amintirea de la doi pași',
        year: 'Azi',
        text: 'Lângă aur e povestea răscoalei: arme, peceți, haine și nume. Prima parte te uimește, a doua rămâne cu tine. De aceea treci prin săli în amândouă sensurile înainte de plecare.',
      },
    ],
    relatedPeople: [
      {
        name: 'Frații Deikov',
        role: 'Muncitori',
        connection: 'Pavel, Petko și Mihail găsesc tezaurul și îl predau, în loc să-l ascundă.',
      },
      {
        name: 'Pavel Bobekov',
        role: 'Conducător militar al răscoalei (1852–1877)',
        connection:
          'Învățător care comandă apărarea orașului. Scapă cu viață din lupte, dar moare tânăr, în exil.',
      },
    ],
    nearbySites: [
      { name: 'Sala tezaurului', distance: '0 m', description: 'Nouă vase într-o încăpere întunecoasă' },
      { name: 'Casa Tutev', distance: '200 m', description: 'Aici se vestește răscoala cu glas tare' },
    ],
    nearbyAttractions: [
      { description: 'Ac, ață și un steag' },
      { distance: '9 km', description: 'Pădurea în care s-a hotărât totul' },
      { distance: '15 km', description: 'Trandafiri și apă caldă după atâta istorie' },
    ],
    restaurants: [
      {
        name: 'Restaurantul „Băltoaca de aur”',
        description: 'Chebap ca la Panaghiuriște, într-o farfurie simplă',
      },
      { name: 'Birtul „Tunul tace”', description: 'Supă de ciuperci și cireșe la desert' },
      { name: 'Cofetăria „Amfora cu două găuri”', description: 'Cupă de înghețată pentru doi, cu paie' },
      { name: 'Hotel „Nouă chei”', distance: '300 m', description: 'Opt camere și o enigmă' },
      {
        name: 'Pensiunea „Trunchiul de cireș”',
        distance: '500 m',
        description: 'Mobilă de lemn și nicio armă',
      },
    ],
    mission: {
      title: 'Misiune: aur și cireș',
      description: 'Descoperă două comori făcute în focuri diferite.',
      tasks: [
        { text: 'Găsește printre vase un cap de berbec și un cap de cerb' },
        { text: 'Fotografiază clădirea muzeului sau un monument din centru' },
        { text: 'Găsește tunulețul și explică-i cuiva de ce i-au pus cercuri de fier' },
        {
          text: 'Răspunde: câte vase are tezaurul?',
          quizQuestion: 'Câte vase de aur are Tezaurul de la Panaghiuriște?',
          quizAnswer: 'Nouă',
          quizHint: 'Cu unul mai puțin decât degetele de la mâinile tale.',
        },
      ],
      reward: { title: 'Prietenul meșteșugarilor' },
    },
    funFact:
      'Pe farfuria de aur sunt așezate în cercuri douăzeci și patru de ghinde și șaptezeci și două de capete de bărbați. Toate sunt făcute de mână, și cu cât sunt mai aproape de mijloc, cu atât se fac mai mici.',
    quiz: { answers: ['Trei', 'Douăsprezece', '', 'Douăzeci și șapte'] },
  },
  gallery: [
    { caption: 'Un riton de aur din Tezaurul de la Panaghiuriște' },
    { caption: 'Amfora de aur din care doi oameni beau ca să-și jure credință' },
    { caption: 'Un tun pe roți din sala Răscoalei din Aprilie' },
    { caption: 'Steagul cu leu, fluturat de o învățătoare' },
  ],
};
