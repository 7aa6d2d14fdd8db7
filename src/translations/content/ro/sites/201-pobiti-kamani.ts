import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La vest de Varna, din nisipul galben ies sute de coloane de piatră, goale și rotunde, unele înalte cât o casă cu etaj. Au vreo 50 de milioane de ani, iar originea lor încă se discută: unii văd urme ale unei mări străvechi și ale unor corali, alții, tuburi prin care ieșea gaz de pe fund. Lumea le zice de mult Pobiti Kamăni, „pietrele înfipte”, de parcă le-ar fi bătut cineva dinadins în pământ. Printre ele cresc ierburi de deșert, se încălzesc șopârle, iar târziu după-amiaza umbrele li se împletesc ca o pădure.',
    workingHours: 'Tot anul. Vara (mai–oct.): fără zi liberă. Iarna: 09:00–17:00.',
    admission: '4 leve (2 €). Prețuri din martie 2026.',
    tips: 'Cea mai frumoasă lumină e cu o oră înainte de apus. Pune-ți încălțări închise, pentru nisip și spini, și ia apă, fiindcă umbră aproape că nu e. De la Varna ajungi în vreo 25 de minute cu mașina.',
  },
  content: {
    heroSubtitle: 'O pădure de piatră fără nicio frunză',
    fullDescription:
      'Nisip, scaieți, vânt cald și coloane înșirate de parcă cineva ar fi construit un templu și ar fi uitat acoperișul. Pietrele înfipte sunt goale pe dinăuntru, aspre și destul de mari ca să te ascunzi de jumătate din familie. Vino după-amiaza târziu: umbrele li se fac mai lungi decât ele și tot locul parcă pornește undeva.',
  },
};
