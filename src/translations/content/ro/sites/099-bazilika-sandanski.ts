import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Sub Sandanski de azi stă un oraș antic cu episcop, colonade și podele de mozaic. Bazilica episcopală e construită și refăcută între secolele IV și VI: o curte cu fântână, coloane de marmură, iar sub picioare, covoare de piatră cu păsări, împletituri și cruci. Toate sunt în centrul orașului, printre blocuri, și tocmai de aceea te surprind.',
    admission: '4 leve (2 €)',
  },
  content: {
    heroSubtitle: 'Mozaicuri printre blocurile de azi',
    fullDescription:
      'Coloanele stau în centrul orașului Sandanski, iar pe balcoanele vecine se usucă prosoape. Exact așa arată un oraș care n-a plecat niciodată. Bazilica episcopală e de pe vremea când creștinismul construiește deja cu îndrăzneală: o curte largă, marmură, apă și o podea pe care treci ca printr-o grădină.',
    history: [
      {
        title: 'Un oraș mare lângă Struma',
        year: 'Secolele IV–V',
        text: 'Orașul antic de aici se numea probabil Parthicopolis. Are izvoare calde, negustori și destui creștini ca să umple câteva biserici. Episcopul locuiește lângă cea mai impunătoare.',
      },
      {
        title: 'O curte ca preludiu',
        year: 'Secolele V–VI',
        text: 'Înainte să intre în biserică, oamenii trec printr-o curte cu coloane. Apa susură, călătorul se spală și își dă jos de pe umeri o parte din zi. Și azi locul face grupurile gălăgioase să vorbească mai încet.',
      },
      {
        title: 'O grădină sub picioare',
        text: 'Meșterii așază pietricele în cruci, cercuri, plante și păsări. Culorile sunt mai bune decât la multe covoare. Câțiva pași înapoi ajung ca bucățile să se facă tablou.',
      },
      {
        title: 'Orașul amuțește',
        year: 'Sfârșitul secolului al VI-lea',
        text: 'Năvăliri și distrugeri pun capăt marii vieți antice. Oamenii refolosesc pietrele, iar peste biserică se adună pământ și case noi. Mozaicurile rămân jos, ca o scrisoare fără destinatar.',
      },
      {
        title: 'Lucru cu periuțe',
        text: 'Arheologii încep să scoată la lumină ansamblul în mijlocul orașului viu. Fiecare stradă ascunde ceva sub ea. Aici, să sapi pentru o țeavă de apă e uneori o treabă foarte lentă.',
      },
    ],
    relatedPeople: [
      {
        name: 'Sfinții tămăduitori Cosma și Damian',
        role: 'Doctori și sfinți (sec. III–IV)',
        connection:
          'Sunt cinstiți ca vraci care nu cereau bani. De la ei a purtat orașul multă vreme numele Sveti Vraci, „Sfântul Vraci”.',
      },
    ],
    nearbySites: [
      { name: 'Curtea cu coloane', distance: '50 m', description: 'Numără bazele care mai stau în picioare' },
      { name: 'Podeaua de mozaic', description: 'Caută o pasăre printre pietricele' },
    ],
    nearbyAttractions: [
      { description: 'Spartacus și un alt mozaic' },
      { distance: '14 km', description: 'Un oraș care s-a strâns' },
      { distance: '16 km', description: 'Pământ cald ca ceaiul' },
    ],
    restaurants: [
      { name: 'Restaurantul „S-a potrivit plăcuța”', description: 'Salată în cinci culori' },
      { name: 'Cofetăria „Cruce de scorțișoară”', description: 'Chec, nu piatră antică' },
      { name: 'Cafeneaua „Balconul episcopului”', description: 'Cafea cu vedere spre centru' },
      { name: 'Hotel „Visul mineral”', distance: '600 m', description: 'Apă caldă și camere liniștite' },
    ],
    mission: {
      title: 'Misiune: o grădină de pietricele',
      description: 'Găsește orașul antic printre balcoanele de azi.',
      tasks: [
        { text: 'Găsește baza unei coloane și ghicește cât de groasă a fost' },
        { text: 'Fotografiază coloanele sau mozaicurile bazilicii' },
        { text: 'Alege o formă din mozaic și desenează-o cu degetul în aer' },
        {
          text: 'Răspunde: din ce se face un mozaic?',
          quizQuestion: 'Din ce sunt alcătuite tablourile colorate de pe podeaua bazilicii?',
          quizAnswer: 'Pietricele',
          quizHint: 'Sunt mici, tari și intră în pantofi.',
        },
      ],
      reward: { badge: 'Plăcuță colorată', title: 'Oaspetele episcopului' },
    },
    funFact:
      'Izvoarele calde din Sandanski atrag bolnavi încă din Antichitate. Sveti Vraci, vechiul nume al orașului, amintește de doi doctori care nu luau bani.',
    quiz: { answers: ['Mărgele de sticlă', 'Scoici de mare', '', 'Plăci de lut'] },
  },
  gallery: [
    { caption: 'Bazilica paleocreștină din Sandanski' },
    { caption: 'Coloanele printre care intrau cei de demult la rugăciune' },
    { caption: 'Un mozaic cu păsări, ca acelea din primele biserici' },
  ],
};
