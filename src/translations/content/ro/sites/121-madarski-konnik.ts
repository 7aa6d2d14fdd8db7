import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La douăzeci și trei de metri deasupra pământului, un călăreț străpunge un leu, iar câinele aleargă după el, și tot așa de la începutul secolului al VIII-lea. Călărețul din Madara e tăiat într-o stâncă dreaptă, cel mai probabil pe vremea hanului Tervel (mulți îl văd chiar pe el în călăreț), și e singurul relief de felul acesta din Europa medievală. În jurul lui sunt inscripții în greacă despre războaie, alianțe și datorii neplătite. Ploaia și vântul îl șterg încet, de aceea UNESCO îl păzește din 1979.',
    admission: '5 leve (2,50 €)',
    tips: 'Vino dimineața, când soarele luminează stânca și figurile se văd cel mai limpede. Ia un binoclu pentru inscripții, apoi urcă scările până pe platou.',
  },
  content: {
    heroSubtitle: 'Călărețul de piatră care nu descalecă',
    fullDescription:
      'Întâi vezi doar o stâncă. Apoi cineva de lângă tine arată cu degetul și dintr-odată, la douăzeci și trei de metri înălțime, sunt un călăreț, un leu și un câine în goană. Călărețul din Madara e cioplit acum vreo treisprezece veacuri și nimeni nu știe sigur cine e. Știm însă ce le spune tuturor celor care trec prin câmpie: aici e o țară și are de gând să rămână.',
    history: [
      {
        title: 'O schelă deasupra prăpastiei',
        year: 'Secolul al VIII-lea',
        text: 'Cel mai probabil pe vremea hanului Tervel, meșteri necunoscuți atârnă cu ciocane și dălți la înălțimea unui bloc cu șapte etaje. Cioplesc un cal, un călăreț, un leu sub copite și un ogar în urmă. S-au găsit și urme de tencuială roșiatică: se pare că odinioară călărețul lucea de departe.',
      },
      {
        title: 'Ajutor pentru un împărat',
        text: 'Prima inscripție îi pomenește pe Tervel și pe împăratul bizantin cu nasul tăiat. Iustinian al II-lea își vrea tronul înapoi, iar stăpânul bulgarilor îl ajută. Răsplata e un titlu, daruri și un loc în istorie.',
      },
      {
        title: 'O carte fără coperte',
        year: 'Secolul al IX-lea',
        text: 'Hanii de după el își adaugă rândurile lângă cal. Scriu în greacă, fiindcă asta e limba tratatelor în părțile acestea. Printre isprăvi sunt și socoteli: cine cât aur datorează și ce pățește dacă nu plătește.',
      },
      {
        title: 'Citit de pe schelă',
        year: 'Anii 1920',
        text: 'Oamenii de știință urcă pe schele, fac mulaje și se ceartă pentru fiecare literă. Jumătate dintre semne sunt mâncate de ploaie, așa că un singur rând cere uneori ani întregi. O parte din text nu e citită nici azi.',
      },
      {
        title: 'Gheața iernii e ultimul dușman',
        text: 'UNESCO primește călărețul printre primele monumente bulgărești. Acum, inginerii și geologii urmăresc crăpăturile din jurul lui: apa intră în ele, îngheață și le lărgește cât un fir de păr.',
      },
    ],
    relatedPeople: [
      {
        role: 'Stăpânul Bulgariei (sec. VIII)',
        connection:
          'Numele lui e în cea mai veche inscripție de lângă relief și mulți îl văd chiar pe el în călăreț.',
      },
      {
        name: 'Géza Fehér',
        role: 'Om de știință maghiar (1890–1955)',
        connection:
          'Cercetează de pe schelă relieful și inscripțiile și le închină vechilor bulgari ani întregi.',
      },
      {
        name: 'Veselin Beșevliev',
        role: 'Om de știință (1900–1992)',
        connection:
          'Descifrează și tâlcuiește inscripțiile protobulgare, și printre ele și pe cele de la Madara.',
      },
    ],
    nearbySites: [
      { distance: '300 m', description: 'Peșteri, temple și o cetate în jurul aceleiași stânci' },
      { name: 'Scările spre platou', description: 'Sute de trepte și, la capăt, o răsplată pentru ochi' },
    ],
    nearbyAttractions: [
      { distance: '16 km', description: 'Capitala din care pornesc călăreții' },
      { distance: '19 km', description: 'Cea mai mare biserică a țării botezate' },
      {
        name: 'Cetatea de deasupra orașului Șumen',
        distance: '21 km',
        description: 'Ziduri lungi și ulicioare înguste pe deal',
      },
    ],
    restaurants: [
      { name: 'Birtul „Ogarul așteaptă un os”', description: 'Friptură și ciorbă pentru drumeți' },
      {
        name: 'Mehana „Leul a cedat”',
        distance: '2 km',
        description: 'Mâncăruri de Șumen în castroane de lut',
      },
      { name: 'Cafeneaua „Frâu și zahăr”', description: 'Limonadă înainte de urcuș' },
      {
        name: 'Hotel „Calul doarme deja”',
        distance: '1,5 km',
        description: 'Camere liniștite cu fața la stâncă',
      },
    ],
    mission: {
      title: 'Misiune: privirea călărețului',
      description: 'Citește stânca așa cum o citeau solii din țări străine.',
      tasks: [
        { text: 'Găsește pe stâncă călărețul, calul, leul și câinele' },
        { text: 'Fotografiază stânca cu Călărețul din Madara' },
        { text: 'Întoarce-te cu spatele la stâncă și uită-te ce vede călărețul de la locul lui' },
        {
          text: 'Răspunde: ce animal aleargă după cal?',
          quizQuestion: 'Ce animal aleargă după Călărețul din Madara?',
          quizAnswer: 'Un câine',
          quizHint: 'Păzește casa și dă din coadă.',
        },
      ],
      reward: { badge: 'Călărețul din stâncă', title: 'Solul hanului' },
    },
    funFact:
      'Poate că ai Călărețul din Madara în buzunar. Galopează pe monedele bulgărești de eurocenți, iar înainte de ei călărea pe stotinki, mărunțișul de pe vremea levei.',
    quiz: { answers: ['Un lup', 'O vulpe', 'O leoaică'] },
  },
  gallery: [
    { caption: 'Călărețul din Madara, cioplit sus, în stânca dreaptă' },
    { caption: 'Un cal în câmpia pe care călărețul de piatră o privește de veacuri' },
    { caption: 'Platoul de la Madara, un zid de piatră deasupra câmpului' },
    { caption: 'Cetatea din Șumen păzește orizontul de vizavi' },
  ],
};
