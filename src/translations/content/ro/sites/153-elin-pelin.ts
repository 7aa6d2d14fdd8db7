import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Elin Pelin se naște la Bailovo și își umple povestirile cu oameni pe care îi știe pe nume. Casa memorială e modestă, cu o curte, un hambar și odaia în care învățătorul Dimităr Ivanov își scrie primele întâmplări. Ușile joase și banca veche de școală îi fac pe cei mari să se aplece, iar pe cei mici, să întrebe de Pijo și Pendo. În jur e același câmp pe care râd și plâng personajele lui.',
    admission: '2 leve (1 €) / 1 levă (0,50 €) elevi și studenți',
    tips: 'Ia „Ian Bibiian” și citește un capitol pe banca din curte. Satul e la vreo 50 km de Sofia.',
  },
  content: {
    heroSubtitle: 'Satul în care personajele se așază lângă tine',
    fullDescription:
      'La Bailovo sunt un hambar, o odaie joasă și un câmp care pare cunoscut, chiar dacă vii pentru prima dată. Orice bulgar l-a citit. Aici s-a născut Elin Pelin, care știa să te facă să râzi cu un cuvânt și să te întristeze cu următorul. Casa e mică și tocmai de aceea îți închipui ușor cum tot ce se aude lângă sobă ajunge direct în carnet.',
    history: [
      {
        title: 'Copilul care se face că doarme',
        text: 'Dimităr e al unsprezecelea copil al lui Ivan Stoianov. Seara, cei mari povestesc, iar copiii, chipurile, dorm. Unul dintre ei ține minte fiecare cuvânt și cine când a tăcut.',
      },
      {
        title: 'Dascăl în satul lui',
        text: 'Dimităr e foarte tânăr când e învățător la Bailovo. Elevii învață literele, iar el, cum vorbește tatăl fiecăruia. Mai târziu, țăranii se vor recunoaște în povestirile lui, dar n-o vor recunoaște.',
      },
      {
        title: 'Un pseudonim cu un cântec în el',
        text: 'Tânărul autor își ia semnătura dintr-un cântec popular: „Elin pelin, verde pelin”. Pelinul e o buruiană amară, dar ce e „elin”, a întrebat și țărani, și învățați. Nu știa nimeni.',
      },
      {
        title: 'Băiatul și drăcușorul lui',
        text: 'Apare „Ian Bibiian”, romanul unui neascultător care pornește la drum cu drăcușorul Fiut. Copiii cer urmarea și o primesc: data viitoare, Ian Bibiian e pe Lună. De atunci, nimeni din Bailovo n-a mai ajuns acolo atât de repede.',
      },
      {
        title: 'Muzeul cu ușa joasă',
        text: 'În curte și în odăi sunt strânse lucruri, cărți și fotografii. Ușile sunt joase: cei mari se apleacă, iar copiii trec drepți și privesc victorioși.',
      },
    ],
    relatedPeople: [
      {
        role: 'Scriitor (1877–1949)',
        connection:
          'S-a născut la Bailovo, cu numele Dimităr Ivanov Stoianov. Câmpul, oamenii și vorba locului intră în povestirile lui.',
      },
    ],
    nearbySites: [
      { name: 'Curtea cu hambarul', distance: '0 m', description: 'De aici poate începe orice povestire' },
      {
        name: 'Peșterile de la Bailovo',
        distance: '3 km',
        description: 'Desene pe stâncă, mai vechi decât orice carte',
      },
    ],
    nearbyAttractions: [
      { distance: '37 km', description: 'O poiană de pădure cu un jurământ mare' },
      { distance: '44 km', description: 'Osuarul tăcut al cetașilor lui Botev' },
      { distance: '46 km', description: 'Vase de aur cu capete de animale' },
    ],
    restaurants: [
      {
        name: 'Birtul „Țăranul cu carnețel”',
        distance: '200 m',
        description: 'Salată șopska și fasole la cuptor',
      },
      { name: 'Grătarul „Sub vița mănăstirii”', description: 'Porc, ceapă și umor fin' },
      { name: 'Cafeneaua „Fiut bea limonadă”', description: 'O limonadă care nu face pozne' },
      { name: 'Pensiunea „Greierele din călimară”', description: 'Sobă, cărți și prag de lemn' },
    ],
    mission: {
      title: 'Misiune: personaj fără povestire',
      description: 'Găsește pe cineva despre care n-a scris încă nimeni.',
      tasks: [
        { text: 'Găsește în muzeu un lucru care ar intra într-un basm' },
        { text: 'Fotografiază casa sau curtea' },
        { text: 'Spune într-o frază ce ar face Ian Bibiian în locul ăsta' },
        {
          text: 'Răspunde: cu ce drăcușor e prieten Ian Bibiian?',
          quizQuestion: 'Cum îl cheamă pe drăcușorul prieten cu Ian Bibiian?',
          quizAnswer: 'Fiut',
          quizHint: 'Patru litere și un sunet ca de decolare grăbită.',
        },
      ],
      reward: { badge: 'O bancă în primul rând', title: 'Prietenul lui Ian Bibiian' },
    },
    funFact:
      'Lui Elin Pelin îi plăceau vânătoarea și pescuitul și putea să tacă ore întregi lângă apă. Pentru un scriitor, asta e timp de lucru, dar vecinilor le explici greu.',
    quiz: { answers: ['', '', 'Mirilailai'] },
  },
  gallery: [
    { caption: 'Casa joasă din Bailovo în care s-a născut Elin Pelin' },
    { caption: 'Vatra lângă care copiii, chipurile, dorm, dar ascultă' },
    { caption: 'Un cal la marginea ogorului, parcă ieșit dintr-o povestire' },
  ],
};
