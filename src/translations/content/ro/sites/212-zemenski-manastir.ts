import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Retrasă lângă defileul Strumei, Mănăstirea Zemen ascunde unele dintre cele mai omenești picturi din Balcani. Mica biserică în formă de cub e din secolele XI–XII, iar chipurile sunt din secolul al XIV-lea și se pare că meșterului nu-i plăceau regulile altora. Pe un perete, un fierar bate cuiele pentru răstignire de parcă ar lucra în atelierul lui din cartier, iar o asemenea scenă aproape că nu mai vezi nicăieri. Lângă ușă stau donatorii, Deian și Doia, cu copiii lor, în haine bogate și cu fețe puțin stingherite.',
    workingHours: 'Aprilie–octombrie: 09:00–18:00. Noiembrie–martie: 09:00–17:00.',
    admission: '3 leve (1,50 €)',
    tips: 'Caută fierarul cu cuiele. Biserica e mică și se intră câte puțini: așteaptă pe banca din curte. De aici începe și defileul Zemen, care se vede cel mai bine din tren.',
  },
  content: {
    heroSubtitle: 'Fierarul care lucrează pe perete',
    fullDescription:
      'Biserica din Zemen e aproape un cub: vreo doisprezece pași încoace, vreo doisprezece încolo și o cupolă deasupra. După ce se vede de afară, te aștepți la două lumânări și o bancă. Înăuntru te așteaptă însă zeci de chipuri cu ochi mari și contururi întunecate, pictate acum mai bine de șase sute de ani. Nu zâmbesc, dar nici nu se prefac. Așa te privesc oamenii pe care îi știi de la țară.',
  },
};
