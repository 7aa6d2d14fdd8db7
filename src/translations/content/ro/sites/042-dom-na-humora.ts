import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Lumea a supraviețuit fiindcă a râs: cu vorba asta își întâmpină oaspeții Casa Umorului, de la 1 aprilie 1972. Cei din Gabrovo povestesc cum taie cozile pisicilor, ca să închidă ușa mai repede și să facă economie la căldură, și fac din zgârcenia lor o artă. În săli sunt caricaturi, măști, afișe și glume din toată lumea, iar copiii pot să pună mâna, să se cațere și să scoată limba la oglinzi fără să-i certe nimeni!',
    admission: '6 leve (3 €) / ghid 10 leve (5 €)',
    tips: 'În mai, orașul are carnaval. Dacă ești prin apropiere, rămâi: tot Gabrovo iese mascat pe stradă.',
  },
  content: {
    heroSubtitle: 'Muzeul în care se cade să râzi',
    fullDescription:
      'Casa Umorului e într-o fostă fabrică de piei, dar din 1972 aici se prelucrează doar râs. Simbolul orașului e o pisică fără coadă, oglinzile de aici mint, iar nici tăblițele nu trebuie crezute orbește. Copiii au săli în care se pune mâna. Oamenii mari înțeleg în sfârșit de ce au venit.',
    history: [
      {
        title: 'Bancurile vecinilor',
        year: 'Secolul al XIX-lea',
        text: 'Gabrovo vinde stofe, cuțite și piei. Vecinii îl invidiază și născocesc bancuri. Orașul, în loc să se supere, începe să le strângă și să le spună mai bine.',
      },
      {
        title: 'Deschidere de întâi aprilie',
        text: 'Casa își deschide porțile pe 1 aprilie, într-o fostă fabrică de pielărie. Oaspeții se întreabă o vreme dacă invitația e adevărată, apoi rămân până seara.',
      },
      {
        title: 'Orașul își pune capete mari',
        year: 'În fiecare primăvară',
        text: 'În mai, străzile se umplu de măști, capete mari și politicieni de carton. Regula cea mai importantă e să râzi întâi de tine.',
      },
    ],
    relatedPeople: [
      {
        name: 'Stefan Fărtunov',
        role: 'Fondatorul Casei',
        connection: 'Convinge un oraș întreg că gluma merită un muzeu, și reușește.',
      },
    ],
    nearbySites: [
      { distance: '1 km', description: 'Acolo unde pentru râs te dădeau afară de la oră' },
      {
        name: 'Statuia lui Charlie Chaplin',
        distance: '50 m',
        description: 'Se uită la tine de parcă i-ai fi luat pălăria',
      },
    ],
    nearbyAttractions: [
      { distance: '11 km', description: 'Gluma apei e că muncește pe gratis' },
      { distance: '20 km', description: 'Mijlocul țării, fără glumă' },
    ],
    restaurants: [
      { name: 'Birtul „Pisica a plătit”', description: 'Porții care măcar aici nu sunt micșorate' },
      {
        name: 'Mehana „Jumătate de chibrit”',
        distance: '300 m',
        description: 'Chiftelele, în schimb, sunt întregi',
      },
      { name: 'Cafeneaua „Zahărul se plătește separat”', description: 'Nu se plătește. Glumesc' },
      { name: 'Hotel „Ceas oprit”', distance: '500 m', description: 'Nimeni nu se grăbește, nici liftul' },
    ],
    mission: {
      title: 'Misiune: abatere serioasă',
      description: 'E interzis să ieși cu fața mai încruntată decât ai intrat.',
      tasks: [
        { text: 'Spune un banc cuiva pe care nu-l cunoști' },
        { text: 'Fotografiază cel mai caraghios exponat și stai ca el' },
        { text: 'Ține-ți fața serioasă o jumătate de minut în fața unei oglinzi strâmbe' },
        {
          text: 'Numește animalul cu coada scurtă',
          quizQuestion: 'De ce animal face glume Gabrovo de secole?',
          quizAnswer: 'De pisică',
          quizHint: 'Are nouă vieți și o coadă mai puțin.',
        },
      ],
      reward: { badge: 'Cetățean de onoare din Gabrovo', title: 'Zgârcit numai la tristețe' },
    },
    funFact:
      'În muzeu trăiește o pisică din cuie și sârmă, de vreo trei sute de kilograme. Sculptorul a ales cel mai ieftin material care ține, cum ar fi făcut oricine din Gabrovo. Coada ei însă e întreagă.',
    quiz: { answers: ['De măgar', '', 'De cal', 'De gâscă'] },
  },
  gallery: [
    { caption: 'Casa Umorului din Gabrovo și pisica ei' },
    { caption: 'Pisica din Gabrovo, economă până și la coadă' },
    { caption: 'O mască pentru carnavalul la care Gabrovo râde de el însuși' },
  ],
};
