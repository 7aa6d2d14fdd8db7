import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Tras los altos muros de Arbanasi se esconden algunas de las casas e iglesias más ricas de los siglos XVI–XVIII. Los comerciantes del pueblo vendían ganado, seda y pieles hasta en Venecia y Rusia, y se hacían casas como fortalezas, con rejas, escondites y portones forrados de hierro. Por fuera, la iglesia de la Natividad parece un pajar; por dentro, las pinturas cubren cada pared y cada bóveda con miles de figuras.',
    workingHours: 'Todo el año',
    admission: 'Gratis (casas e iglesias con entrada)',
    tips: 'Entra al menos en la iglesia de la Natividad y en la casa de Konstantsaliev. El pueblo está a unos 4 km de Veliko Tarnovo, y desde sus últimas casas se ve todo Tsarevets.',
  },
  content: {
    heroSubtitle: 'Altos muros tras los que huele a rosas',
    fullDescription:
      'Desde la calle, Arbanasi calla: piedra, puerta, más piedra. El verdadero pueblo empieza dentro, con las fuentes, los techos tallados y los jardines. Los comerciantes de aquí sabían que la riqueza está más segura cuando no se ve. Hasta las iglesias son bajas y sencillas por fuera, y dentro no sabes adónde mirar primero.',
  },
};
