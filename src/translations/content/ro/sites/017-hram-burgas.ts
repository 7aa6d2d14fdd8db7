import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Cea mai mare biserică din Burgas e închinată sfinților frați Chiril și Metodiu și e ridicată la hotarul dintre secolele al XIX-lea și al XX-lea. Planul e al arhitectului italian Ricardo Toscani, care dă tânărului oraș-port o biserică cu o cupolă înaltă, ce se vede și dinspre mare. Intră într-o zi cu soare: sticla colorată lasă pe podea pete care se mută încet spre altar.',
    admission: 'Gratuit',
  },
  content: {
    heroSubtitle: 'Cupola pe care o știu marinarii',
    fullDescription:
      'În centrul orașului Burgas, străzile sunt drepte, iar aerul miroase a mare și a cafea. Apoi treci de ușa grea și orașul rămâne afară. Sus de tot, lumina intră prin cupolă, iar coloanele îți duc ochii spre altar. Biserica poartă numele a doi frați care au făcut din sunete litere.',
    history: [
      {
        title: 'Litere pentru un glas nou',
        year: 'Secolul al IX-lea',
        text: 'Chiril și Metodiu creează un alfabet, ca slavii să poată citi într-o limbă pe înțelesul lor. Ucenicii lor își găsesc casă în Bulgaria. Peste o mie de ani, un oraș tânăr îi alege pe frați ca ocrotitori.',
      },
      {
        title: 'Vine trenul',
        text: 'Calea ferată ajunge la Burgas, comerțul crește și fiecare vapor aduce oameni noi. Biserica veche nu-i mai încape. Orașul hotărăște să construiască nu numai pentru el, ci și pentru nepoți.',
      },
      {
        title: 'Doisprezece ani de schele',
        text: 'Ricardo Toscani, italian din naștere și om al Burgasului prin muncă, desenează biserica înaltă. Banii nu ajung întotdeauna la timp, așa că lucrul se oprește și pornește din nou.',
      },
      {
        title: 'O sărbătoare cu flori și cerneală',
        year: '24 mai',
        text: 'De ziua literelor se strâng aici elevi, învățători și muzicieni. Icoana celor doi frați e împodobită cu flori. Pentru o zi, până și cei din clasa întâi se pot simți moștenitorii a ceva mare.',
      },
      {
        title: 'Liniște lângă strada pietonală',
        year: 'Azi',
        text: 'Turiști, marinari și oameni cu sacoșe de la piață intră câte un minut. Lumânările ard alături, fără să întrebe cine cât stă.',
      },
    ],
    relatedPeople: [
      {
        role: 'Creatorii scrisului slav (sec. IX)',
        connection: 'Biserica le poartă numele și îi cinstește în fiecare an, de ziua lor.',
      },
      {
        name: 'Ricardo Toscani',
        role: 'Arhitect (sec. XIX–XX)',
        connection: 'Un italian care își lasă cele mai frumoase clădiri la Burgas. Tot a lui e și gara.',
      },
    ],
    nearbySites: [
      { name: 'Catapeteasma', distance: '0 m', description: 'Vezi cine sunt cei doi care țin o carte' },
      {
        name: 'Strada pietonală Aleksandrovska',
        distance: '200 m',
        description: 'Oameni, muzică și înghețată',
      },
    ],
    nearbyAttractions: [
      { name: 'Grădina Mării', distance: '1 km', description: 'Umbră până la plajă' },
      { distance: '7,4 km', description: 'Și păsările au orașul lor' },
      { distance: '20 km', description: 'Cristale albe lângă lac' },
    ],
    restaurants: [
      { name: 'Restaurantul „Șprot în port”', description: 'Crocant și așezat cu grijă' },
      { name: 'Cofetăria „Glagolitică cu cremă”', description: 'Fursecuri ca niște litere' },
      { name: 'Cafeneaua „Colțul lui Ricardo”', description: 'Cafea italiană, vorbe din Burgas' },
      {
        name: 'Hotel „Cupola spune noapte bună”',
        distance: '350 m',
        description: 'Liniște, deși e în centru',
      },
    ],
    mission: {
      title: 'Misiune: frații cu literele',
      description: 'Găsește doi învățători în lumina bisericii.',
      tasks: [
        { text: 'Găsește o înfățișare a fraților și vezi ce țin în mână' },
        { text: 'Fotografiază biserica pe dinafară, cu cupola' },
        { text: 'Născocește o literă pentru un sunet care n-are una și deseneaz-o în aer' },
        {
          text: 'Răspunde: cum se numește alfabetul creat de Chiril?',
          quizQuestion: 'Cum se numește alfabetul creat de Sfântul Chiril?',
          quizAnswer: 'Glagolitic',
          quizHint: 'Începe ca „glagol”, adică „cuvânt” în slava veche.',
        },
      ],
      reward: { badge: 'Prima literă', title: 'Ucenicul fraților' },
    },
    funFact:
      'Alfabetul chirilic, cu care scriu bulgarii, poartă numele lui Chiril, dar cel mai probabil a fost creat de ucenicii lui, în Bulgaria. Așa fac uneori elevii cel mai frumos dar.',
    quiz: { answers: ['Chirilic', '', 'Latin', 'Runic'] },
  },
  gallery: [
    { caption: 'Biserica Sfinții Chiril și Metodiu din centrul Burgasului' },
    { caption: 'Cupolele catedralei deasupra copacilor din oraș' },
    { caption: 'Ușile bisericii, spre piațetă' },
    { caption: 'Un vitraliu colorat prin care intră dimineața' },
    { caption: 'Lumânări în fața icoanei sfinților frați' },
    { caption: 'Catedrala seara, sub luminile orașului' },
  ],
};
