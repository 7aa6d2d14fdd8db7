import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Țarevo a fost și Vasiliko, și Miciurin, înainte să-și recapete numele de azi, iar muzeul spune poveștile tuturor celor trei. Vezi plase, ancore și unelte de făcut bărci, costume din Strandja și lucruri scoase de pe fundul mării. Afli și despre incendiul din secolul al XIX-lea, după care Vasiliko o ia aproape de la capăt.',
    workingHours: '09:00–17:00 (lun–vin)',
    admission: '3 leve (1,50 €)',
    tips: 'După muzeu, coboară în port: pescarii se întorc devreme, iar peștele se vinde direct din bărci. Farul e bun pentru apus.',
  },
  content: {
    heroSubtitle: 'Un oraș de pescari cu trei nume și un golf',
    fullDescription:
      'La Țarevo, până și bărcile par să țină minte că orașul se numea altfel. Străbunicile s-au născut la Vasiliko, părinții primeau scrisori la Miciurin, iar pe hartă scrie acum Țarevo. Muzeul strânge plase, costume și lucruri scoase din mare și arată ce nu se schimbă: vântul de dimineață și întrebarea „Avem pește?”.',
    history: [
      {
        title: 'Adăpost pentru corăbii',
        year: 'Antichitate',
        text: 'Corăbii de negoț caută un golf liniștit între Apollonia și Bosfor. Pe fund rămân amfore și ancore, iar pe țărm, cioburi de vase.',
      },
      {
        title: 'Incendiul din Vasiliko',
        text: 'Focul arde aproape toate casele de lemn de pe peninsula sudică. Multe familii o iau de la capăt pe celălalt mal al golfului. Așa, centrul de azi se naște dintr-o mare mutare.',
      },
      {
        title: 'O mare de refugiați',
        text: 'După răscoala de la Schimbarea la Față, oameni din satele Strandjei își caută scăparea peste graniță. Țărmul vede căruțe, boccele și copii. O parte dintre poveștile de familie din ținutul acesta încep chiar cu drumul acela.',
      },
      {
        title: 'De trei ori tăbliță nouă',
        text: 'Din 1934 orașul se numește Țarevo, din 1950 poartă numele pomicultorului rus Miciurin, iar din 1991 e iar Țarevo. Au fost oameni cu trei adrese diferite care nu s-au mutat niciodată.',
      },
      {
        title: 'Barca de lângă vitrină',
        year: 'Azi',
        text: 'Pescarii își cârpesc plasele la câteva minute de muzeul în care plasele vechi se odihnesc deja. Dacă te întrebi care mai lucrează, miroase-le.',
      },
    ],
    relatedPeople: [
      {
        name: 'Țarul Boris al III-lea',
        role: 'Stăpânul Bulgariei (1918–1943)',
        connection: 'Orașul primește numele Țarevo pe vremea lui.',
      },
      {
        name: 'Ivan Miciurin',
        role: 'Pomicultor și ameliorator rus (1855–1935)',
        connection: 'Nu vine niciodată aici, dar patru decenii orașul îi poartă numele.',
      },
    ],
    nearbySites: [
      { name: 'Secția marină', distance: '0 m', description: 'Ancore, plase și amfore' },
      { name: 'Portul pescăresc', distance: '500 m', description: 'Vino dimineața, când se întorc bărcile' },
    ],
    nearbyAttractions: [
      { distance: '23 km', description: 'Pietre care privesc soarele' },
      { distance: '25 km', description: 'Un râu cu nuferi' },
      { distance: '39 km', description: 'De acolo pornește libertatea Strandjei' },
    ],
    restaurants: [
      { name: 'Restaurantul „Peștele uscat are un plan”', description: 'Salată de pește și lămâie' },
      { name: 'Birtul „Plasa nu prinde telefonul”', description: 'Cină cu povești' },
      { name: 'Cafeneaua „Al treilea nume”', description: 'O cafea care cunoaște toate străzile' },
      { name: 'Pensiunea „Barcă în fața pernei”', distance: '400 m', description: 'Se aude marea' },
    ],
    mission: {
      title: 'Misiune: un oraș, trei poște',
      description: 'Descoperă ce rămâne când se schimbă numele.',
      tasks: [
        { text: 'Scrie-i unui prieten „Salutări din Miciurin!” și vezi dacă ghicește unde ești' },
        { text: 'Fotografiază bărcile din golf' },
        { text: 'Găsește o inscripție cu unul dintre numele vechi ale orașului' },
        {
          text: 'Răspunde: cum se numește Țarevo înainte de 1934?',
          quizQuestion: 'Cum se numește orașul Țarevo înainte de 1934?',
          quizAnswer: 'Vasiliko',
          quizHint: 'Începe ca numele Vasil.',
        },
      ],
      reward: { badge: 'Trei nume', title: 'Pescar de cuvinte' },
    },
    funFact:
      '„Vasiliko” înseamnă în greacă „împărătesc”, iar „Țarevo”, „al țarului”. Așa că, în 1934, orașul își schimbă numele, dar de fapt doar îl traduce.',
    quiz: { answers: ['Agatopol', '', 'Urdoviza', 'Anhialo'] },
  },
  gallery: [
    { caption: 'O barcă de pescari în golful din Țarevo' },
    { caption: 'Amforă din vremea când corăbiile căutau un golf liniștit' },
    { caption: 'Costum popular din Strandja, păstrat într-o ladă de zestre' },
  ],
};
