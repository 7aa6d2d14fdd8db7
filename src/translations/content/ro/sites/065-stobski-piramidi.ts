import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Nisipul, lutul și ploaia au construit Piramidele de la Stob, iar fiecare furtună continuă lucrarea. Coloanele ascuțite de deasupra satului Stob ajung la doisprezece metri, iar multe poartă căciuli de piatră care le apără de apă. Se numesc Turnurile, Piscurile, Hornurile Samodivelor, iar legenda vorbește despre nuntași împietriți din cauza unui sărut neîngăduit.',
    workingHours: 'Tot anul',
    admission: '3 leve (1,50 €)',
    tips: 'Poteca de la biserica satului urcă vreo 30 de minute. După-amiaza, lumina le face portocalii. Nu călca pe coloane: se fărâmă.',
  },
  content: {
    heroSubtitle: 'Turnuri de lut sub căciuli de piatră',
    fullDescription:
      'Deasupra satului Stob, pământul s-a hotărât să construiască. Ploaia ia țărâna moale, dar unde o acoperă o piatră ca o căciulă rămâne o coloană înaltă. Așa se nasc Piramidele de la Stob: roșii, galbene și puțin altfel după fiecare ploaie. Poteca e scurtă și abruptă, iar la capăt ești drept în fața lor. Ține copiii de mână, iar la piramide uită-te fără să le atingi.',
    history: [
      {
        title: 'Rețetă de piramidă',
        year: 'Mii de ani',
        text: 'Ia o coastă de lut și pietriș. Adaugă o ploaie torențială și las-o la uscat. Piatra de deasupra ține loc de umbrelă, iar lutul de sub ea rămâne tare. Cade piatra, se duce și coloana.',
      },
      {
        title: 'Nunta care nu mai pleacă',
        year: 'Legendă',
        text: 'În sat se povestește despre un naș care a sărutat mireasa de față cu toată lumea. Nuntașii au împietrit pe loc, cu tot cu lăutari. De aceea aici se caută chipuri. Cu cât te uiți mai mult, cu atât găsești mai multe rude.',
      },
      {
        title: 'O cetate pe dealul vecin',
        year: 'Secolul al XI-lea',
        text: 'Încă din Evul Mediu, Stob e numele unei așezări întărite care păzește drumul de pe râul Rilska. Din ea se mai văd azi câteva ziduri. Piramidele au un constructor mai bun: vine cu fiecare furtună.',
      },
      {
        title: 'Aici nu se intră cu lopata',
        text: 'Piramidele sunt puse sub ocrotire. De atunci nimeni nu mai sapă și nu mai scoate pietre din ele. Singurele care mai au voie să schimbe peisajul sunt apa, vântul și timpul.',
      },
      {
        title: 'Înapoi spre Rila',
        year: 'Azi',
        text: 'Poteca pleacă din sat și într-o jumătate de oră te scoate la margine. Cel mai frumos e după-amiaza târziu, când soarele coboară și lutul roșu începe să lumineze. După ploaie drumul alunecă, așa că așteaptă să se usuce.',
      },
    ],
    relatedPeople: [
      {
        name: 'Konstantin Jireček',
        role: 'Istoric și călător (1854–1918)',
        connection:
          'Trece prin valea râului Rilska în drum spre mănăstire și o descrie în notele lui de călătorie.',
      },
    ],
    nearbySites: [
      { name: 'Turnurile', distance: '0 m', description: 'Coloane subțiri, care seamănă cu niște musafiri' },
      {
        name: 'Foișorul din fața piramidelor',
        distance: '50 m',
        description: 'Umbră și cea mai bună priveliște',
      },
    ],
    nearbyAttractions: [
      { distance: '25 km', description: 'În sus pe același râu, până la arcadele în dungi' },
      { distance: '12 km', description: 'Caldarâm și case cu etaj în Blagoevgrad' },
      { name: 'Râul Rilska', distance: '2 km', description: 'Puțin adânc, iute și foarte rece' },
    ],
    restaurants: [
      { name: 'Birtul „Nașul face cinste”', description: 'Toți suntem nuntași, dar fără pupături' },
      { name: 'Grătarul „Pălărie la jar”', distance: '3 km', description: 'Chiftele pe foc mare' },
      { name: 'Cofetăria „Oala de lut cu cremă”', description: 'Cremă de zahăr ars de culoarea piramidelor' },
      { name: 'Pensiunea „Nuntaș în ciorapi”', description: 'Camere pentru tot neamul' },
    ],
    mission: {
      title: 'Misiune: invitație la nuntă',
      description: 'Descoperă rudele care stau aici de când lumea.',
      tasks: [
        { text: 'Mergi pe potecă până la punctul de belvedere și rămâi de partea sigură a gardului' },
        { text: 'Fotografiază măcar o coloană cu pălărie de piatră' },
        { text: 'Alege trei coloane care seamănă cu niște oameni și fă-le cunoștință' },
        {
          text: 'Răspunde: ce apără piramidele?',
          quizQuestion: 'Ce apără de ploaie Piramidele de la Stob?',
          quizAnswer: 'Pălării de piatră',
          quizHint: 'Fiecare coloană are câte una.',
        },
      ],
      reward: { badge: 'Cuscru de piatră', title: 'Cunoscător al lutului' },
    },
    funFact:
      'Pietrele din pălării sunt călătoare. Le-au adus râuri care curgeau cândva de sub ghețarii Rilei, și abia după aceea s-a apucat ploaia să cioplească coasta de sub ele.',
    quiz: { answers: ['', 'Rădăcini groase', 'Un strat de ceară', 'Mușchi des'] },
  },
  gallery: [
    { caption: 'Piramidele de la Stob, operă a ploii și a timpului' },
    { caption: 'Căciuli de piatră pe lut, în ultimul soare' },
    { caption: 'Puținele ziduri rămase din Stobul medieval' },
  ],
};
