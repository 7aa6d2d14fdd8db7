import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Ursul, lupul, cocoșul de munte și vulturul se întâlnesc aici față în față cu vizitatorul și nimeni nu fuge. Micul muzeu din Cerni Osăm adună sute de animale din Balcanii Centrali și le așază în pădure, în poiană și lângă pârâu, cu glasurile lor. L-au făcut un profesor de biologie și elevii lui. Copiii trec de obicei de două ori: o dată repede și o dată în vârful picioarelor.',
    workingHours: 'Mie–dum 09:00–17:00 (lun–mar închis)',
    admission: '2 leve (1 €) / 1 levă (0,50 €) copii',
  },
  content: {
    heroSubtitle: 'Pădurea în care nu fuge nimeni',
    fullDescription:
      'Un cocoș de munte în mijlocul cântecului. Un urs la un pas de tine. Un lup care te-a văzut primul. La muzeul din Cerni Osăm, animalele din Balcanii Centrali stau de parcă cineva tocmai a strigat „nemișcat”. Mergi încet, iar când ieși, ciulește urechea. Cele adevărate sunt chiar prin apropiere.',
    history: [
      {
        title: 'Un coridor plin de păsări',
        text: 'Învățătorul Ilia Hristov adună un cerc de copii cărora le place pădurea. Păsările și fiarele împăiate se fac atât de multe, că înfundă coridoarele școlii și până la urmă primesc o clădire a lor.',
      },
      {
        title: 'Pădurea intră în casă',
        text: 'În loc de rafturi, meșterii fac poieni, scorburi și pâraie. La ele adaugă sunetul. Copiii încep pe loc să vorbească în șoaptă.',
      },
      {
        title: 'În pragul parcului',
        year: 'Din 1991',
        text: 'În jur se întinde Parcul Național Balcanii Centrali. Acolo pădurile cresc aproape fără ajutor, iar copacii bătrâni căzuți sunt hotel pentru mii de gândaci.',
      },
    ],
    relatedPeople: [
      {
        name: 'Ilia Hristov',
        role: 'Profesor de biologie (sec. XX)',
        connection: 'Începe cu un cerc de elevi și câteva păsări împăiate și sfârșește cu un muzeu.',
      },
    ],
    nearbySites: [
      { name: 'Sala păsărilor', distance: '0 m', description: 'Mai multe aripi decât la aeroport' },
      { name: 'Râul Cerni Osăm', distance: '200 m', description: 'Rece, limpede și vorbăreț' },
    ],
    nearbyAttractions: [
      { distance: '3 km', description: 'O mănăstire în care Zahari Zograf s-a pictat singur' },
      { distance: '9 km', description: 'Lut care a învățat să picure' },
    ],
    restaurants: [
      { name: 'Birtul „Ursul a comandat miere”', description: 'Păstrăv și plăcintă cu lapte' },
      {
        name: 'Mehana „Cocoșul de munte n-a auzit soneria”',
        distance: '400 m',
        description: 'Fasole cu mentă',
      },
      { name: 'Ceainăria „Laba în borcan”', description: 'Dulceață de afine' },
      { name: 'Pensiunea „Ariciul de sub scară”', distance: '600 m', description: 'Noaptea se aude râul' },
    ],
    mission: {
      title: 'Misiune: pași fără zgomot',
      description: 'În pădure câștigă cel pe care nu l-a auzit nimeni.',
      tasks: [
        { text: 'Treci printr-o sală fără să scârțâie podeaua' },
        { text: 'Fotografiază o pasăre cu aripile întinse' },
        { text: 'Imită glasul unui animal până îl ghicește cineva' },
        {
          text: 'Ghicește a cui urmă seamănă cu a ta',
          quizQuestion: 'Ce animal mare lasă urme ca ale omului desculț?',
          quizAnswer: 'Ursul',
          quizHint: 'Iarna doarme.',
        },
      ],
      reward: { badge: 'Tăcut ca râsul', title: 'Prietenul Balcanului' },
    },
    funFact:
      'Ursul calcă pe toată talpa, ca noi. De aceea urmele lui în noroi seamănă cu ale unui copil, doar că au gheare și mai puțină frică.',
    quiz: { answers: ['Cerbul', 'Mistrețul', 'Iepurele'] },
  },
  gallery: [
    { caption: 'Ursul și cerbul, vecini în pădurile Balcanului' },
    { caption: 'O pasăre de pradă cu aripile întinse deasupra pădurii' },
    { caption: 'Ursul din muzeu, atât de aproape cât e fără primejdie' },
  ],
};
