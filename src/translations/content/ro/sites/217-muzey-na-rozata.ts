import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Muzeul Trandafirului miroase frumos încă de la ușă și nu e parfum, ci vase de ulei de trandafiri vechi de o sută de ani. Pentru un kilogram de ulei îți trebuie peste trei tone de flori, culese cu mâna înainte să se ridice soarele. Vezi cazanele de aramă, vasele în care uleiul pleca spre Paris și laboratorul unde era dat de gol cel fals. Fotografiile de la cules arată familii întregi în grădini, iar în parcul din față înfloresc zeci de soiuri. Uleiul de la Kazanlâk intră și azi în cele mai scumpe parfumuri din lume.',
    workingHours: 'Zilnic 09:00–17:00. În mai și iunie se închide mai târziu.',
    admission: '6 leve (3 €). Ghid: 10 leve.',
    tips: 'Vino la sfârșitul lui mai sau la începutul lui iunie: atunci e Sărbătoarea Trandafirului, dar și cea mai mare înghesuială. Plimbă-te prin Rozarium și gustă dulceață de trandafiri.',
  },
  content: {
    heroSubtitle: 'Trei tone de petale într-o sticluță',
    fullDescription:
      'Trandafirul se culege în zori, cu degete reci și spini în mâneci, fiindcă imediat ce arde soarele, parfumul își ia zborul. Muzeul din Kazanlâk vorbește despre munca asta grăbită: coșuri, cazane de aramă, sticluțe și oameni care recunoșteau uleiul adevărat dintr-o singură mirosire. Afară e Rozariumul. Dacă ești aici în mai, ia-te după nas.',
  },
};
