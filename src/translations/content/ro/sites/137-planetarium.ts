import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "Cel mai mare planetariu din Bulgaria e sub o cupolă, la Smolian, iar în el răsare un cer cu mii de stele. Lectorul dă timpul înapoi, îți arată constelațiile pe care le vei vedea afară la noapte și învârte Pământul până când toți se țin de scaune. E deschis din anii '70, iar copiii ies și acum tăcuți. Munții din jur sunt întunecați, iar cerul adevărat e o a doua reprezentație pe măsură.",
    workingHours: 'Spectacole: lun–sâm 15:00, dum 11:00 și 15:00',
    admission: '6 leve (3 €)',
    tips: 'Verifică ora programului și vino cu zece minute mai devreme: după ce începe, nu se mai intră. Seara, ieși din oraș și caută constelațiile pe care le-ai văzut.',
  },
  content: {
    heroSubtitle: 'Noapte după orar, la trei după-amiaza',
    fullDescription:
      'La Smolian, noaptea începe la ora anunțată. Ușa se închide, luminile se sting și sub cupolă răsar mii de stele. Lectorul arată unde e Steaua Polară, învârte cerul dintr-un buton și într-un minut trece o noapte întreagă. Afară e încă zi, iar tu ieși cu ochii mijiți și cu întrebări care dimineață nu-ți trecuseră prin cap.',
    history: [
      {
        title: 'Un cer pentru oameni fără ceas',
        year: 'Acum mii de ani',
        text: 'Ciobanii din Rodopi știu după stele când vin zorile și încotro e casa. Carul Mare le ține loc de ceas.',
      },
      {
        title: 'O cupolă pentru un munte',
        text: 'Smolianul capătă un planetariu. Aproape o jumătate de veac, o mașinărie cu multe obiective, făcută în orașul german Jena, desenează stelele pe tavan. Azi e pensionară și întâmpină oaspeții în hol.',
      },
      {
        title: 'Generații cu capul sus',
        year: 'Deceniile următoare',
        text: 'Bunicii își aduc nepoții la aceleași stele rotitoare pe care le-au privit când erau copii. Scaunele se schimbă, poveștile se împrospătează, doar liniștea din prima secundă rămâne.',
      },
      {
        title: 'Tema pentru acasă e afară',
        year: 'Azi',
        text: 'După program, lectorul îți șoptește ce se va vedea diseară. Ajunge să ieși din luminile orașului.',
      },
    ],
    relatedPeople: [
      {
        name: 'Lectorii planetariului',
        role: 'Astronomi cu lanternă',
        connection:
          'Arată constelațiile pe viu și le răspund copiilor, care întreabă mereu ce a fost înainte de început.',
      },
    ],
    nearbySites: [
      { name: 'Sala stelelor', distance: '0 m', description: 'Scaune comode și mii de luminițe' },
      { distance: '250 m', description: 'Cimpoaie, măști și covoare din Rodopi' },
    ],
    nearbyAttractions: [
      { distance: '18 km', description: 'Un telescop adevărat pentru un cer adevărat' },
      { distance: '8 km', description: 'Un balcon pentru cântăreți și apusuri' },
      {
        name: 'Lacurile de la Smolian',
        distance: '6 km',
        description: 'Apă printre molizi și stânci prăvălite',
      },
    ],
    restaurants: [
      {
        name: 'Restaurantul „Marte a venit la patatnik”',
        distance: '200 m',
        description: 'Patatnik (plăcintă cu cartofi) crocant și salată',
      },
      { name: 'Birtul „Fasolea lui Perseu”', description: 'Fasole de Smilian în oală de lut' },
      { name: 'Cofetăria „Gogoși cu inel”', description: 'Gogoși calde, care nu zboară' },
      {
        name: 'Hotel „Calea Lactee până la baie”',
        distance: '400 m',
        description: 'Camere liniștite cu stele pe tavan',
      },
    ],
    mission: {
      title: 'Misiune: temă despre cer',
      description: 'Găsește o constelație înăuntru și încă o dată afară.',
      tasks: [
        { text: 'Găsește în hol vechea mașinărie de stele și numără-i cel puțin zece ochi' },
        { text: 'Fotografiază pe dinafară clădirea sau cupola' },
        { text: 'Ține minte o constelație și deseneaz-o din puncte pe o foaie' },
        {
          text: 'Răspunde: ce planetă are cele mai vestite inele?',
          quizQuestion: 'Ce planetă e cunoscută pentru inelele ei mari?',
          quizAnswer: 'Saturn',
          quizHint: 'Sâmbăta îi poartă numele în engleză.',
        },
      ],
      reward: { badge: 'Galaxie de buzunar', title: 'Ghid printre stele' },
    },
    funFact:
      'Steaua Polară nu e cea mai strălucitoare de pe cer. E vestită fiindcă aproape nu se clintește, în timp ce toate celelalte se învârt în jurul ei.',
    quiz: { answers: ['Marte', 'Venus', 'Mercur'] },
  },
  gallery: [
    { caption: 'Planetariul din Smolian sub stelele adevărate' },
    { caption: 'Un telescop pentru seara de după program' },
    { caption: 'Ciobanii citeau ora după Carul Mare de deasupra turmei' },
  ],
};
