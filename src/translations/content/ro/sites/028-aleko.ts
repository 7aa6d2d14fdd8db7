import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Bai Ganio s-a născut pe hârtie, iar autorul lui, în casa aceasta bogată din Sviștov, în ianuarie 1863. Aleko Konstantinov e jurist, călător și om care știe să râdă de el însuși, de aceea își zice Norocosul. Casa păstrează mobile, manuscrise și haine, iar într-o vitrină aparte e inima lui, străpunsă de glonț. Glonțul din mai 1897 era pentru tovarășul lui de drum.',
    workingHours: 'Vara: 08:30–17:00 (lun–vin), 09:00–16:00 (sâm–dum); Iarna: 08:30–17:00 (lun–vin)',
    admission: '3 leve (1,50 €)',
    tips: 'Citește un foileton de Aleko înainte să intri. Malul Dunării e la zece minute de mers și e un sfârșit frumos de plimbare.',
  },
  content: {
    heroSubtitle: 'Norocosul care râde de el însuși',
    fullDescription:
      'Ce-ar spune Aleko despre propriul muzeu? Probabil că întâi ar întreba unde poate bea o cafea. În casa în care s-a născut sunt oglinzi scumpe, cărți, fotografii din călătorii și multe zâmbete printre rânduri. Apoi vine vitrina în fața căreia lumea amuțește. Amândouă sunt ale lui: râsul și prețul lui.',
    history: [
      {
        title: 'Copil de bogătaș',
        text: 'Aleko se naște într-o casă mare din Sviștov, plină de cărți, musafiri și muzică. Tatăl e negustor și îl trimite la învățătură în Rusia. Fiul ajunge jurist, dar inima îi rămâne la cărți.',
      },
      {
        title: 'La Chicago și înapoi',
        text: 'Pornește peste ocean spre expoziția mondială, vede Niagara și trenuri mai iuți decât gândurile lui. Cartea despre călătoria asta te face și azi să-ți strângi rucsacul încă dinainte de ultima pagină.',
      },
      {
        title: 'Personajul cu desagii',
        text: 'Apare „Bai Ganio”. Gălăgios, șiret, flămând și mereu în vizită, personajul seamănă atât de bine cu un cunoscut, că cititorii râd și se uită în jur. Cei mai curajoși se recunosc și pe ei.',
      },
      {
        title: 'Un anunț pentru prietenii muntelui',
        year: 'August 1895',
        text: 'Prin ziar, Aleko îi cheamă pe cei din Sofia la o urcare pe Vitoșa. Se așteaptă la o mână de prieteni, iar pe vârf se adună vreo trei sute de oameni, „un bâlci întreg”. De atunci își sărbătoresc drumeții bulgari ziua de naștere.',
      },
      {
        title: 'Glonțul care greșește',
        year: '11 mai 1897',
        text: 'La întoarcerea din Peștera, trăsura cade într-o ambuscadă. Atacatorii vor să-l ucidă pe tovarășul lui de drum, dar îl nimeresc pe scriitor. Are doar treizeci și patru de ani. În muzeu se păstrează inima lui.',
      },
    ],
    relatedPeople: [
      {
        role: 'Scriitor și călător (1863–1897)',
        connection:
          'S-a născut în casa asta. Singur se semnează „Norocosul”, deși adesea n-are bani de chirie.',
      },
    ],
    nearbySites: [
      { name: 'Salonul familiei', distance: '0 m', description: 'Oglinzi, pian și maniere de oraș' },
      {
        name: 'Biserica Sfânta Treime din Sviștov',
        distance: '600 m',
        description: 'Acoperișul în valuri e al lui Kolio Ficeto',
      },
    ],
    nearbyAttractions: [
      { name: 'Malul Dunării', distance: '700 m', description: 'Loc pentru o pagină și un apus' },
      { distance: '24 km', description: 'O vamă romană lângă fluviu' },
      { distance: '66 km', description: 'Orașul unui învingător roman' },
    ],
    restaurants: [
      { name: 'Restaurantul „Desagii în cuier”', description: 'O porție mare, fără să împingi coada' },
      { name: 'Birtul „Foileton cu ciuperci”', description: 'Pește de Dunăre și limbă ascuțită' },
      { name: 'Cafeneaua „Ultima monedă”', description: 'Cafea pentru scriitori și datornici cinstiți' },
      {
        name: 'Hotel „Chicago e la stânga”',
        distance: '450 m',
        description: 'Camere liniștite aproape de Dunăre',
      },
    ],
    mission: {
      title: 'Misiune: călător cu zâmbet',
      description: 'Intră la omul care știe când să râdă și când să spună adevărul.',
      tasks: [
        { text: 'Găsește un lucru pe care Aleko l-ar lua la drum' },
        { text: 'Fotografiază casa memorială pe dinafară' },
        { text: 'Născocește o frază de râs despre tine, fără să jignești pe nimeni' },
        {
          text: 'Răspunde: care e cel mai cunoscut personaj al lui?',
          quizQuestion: 'Cum se numește cel mai cunoscut personaj al lui Aleko Konstantinov?',
          quizHint: 'Duce desagi și ulei de trandafiri.',
        },
      ],
      reward: { badge: 'Norocosul la drum', title: 'Tovarășul de drum al lui Aleko' },
    },
    funFact:
      'Aleko îi traduce pe Pușkin și pe Molière, scrie la ziare și duce sute de oameni pe munte. Singurul lucru pe care nu reușește niciodată să-l strângă sunt banii.',
    quiz: { answers: ['', 'Moș Ioțo', 'Popa Manol'] },
  },
  gallery: [
    { caption: 'Casa din Sviștov în care s-a născut Aleko Konstantinov' },
    { caption: 'Bai Ganio, un personaj în care se recunosc mulți' },
    { caption: 'O carte a scriitorului care își spune singur Norocosul' },
  ],
};
