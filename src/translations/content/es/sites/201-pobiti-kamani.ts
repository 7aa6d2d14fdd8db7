import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Al oeste de Varna, de la arena amarilla salen cientos de columnas de piedra, huecas y redondas, algunas altas como una casa de dos pisos. Tienen unos 50 millones de años, y su origen aún se discute: unos ven huellas de un mar antiguo y corales; otros, tubos por los que salía gas del fondo. La gente las llama desde hace mucho Piedras Clavadas, como si alguien las hubiera hincado a propósito. Entre ellas crecen hierbas del desierto y toman el sol las lagartijas, y a última hora de la tarde sus sombras se entrelazan como un bosque.',
    workingHours: 'Todo el año. Verano (may–oct): sin día de cierre. Invierno: 09:00–17:00.',
    admission: '4 leva (2 €). Precios de marzo de 2026.',
    tips: 'La mejor luz es una hora antes del ocaso. Ponte calzado cerrado, por la arena y los pinchos, y lleva agua, porque casi no hay sombra. Desde Varna se llega en unos 25 minutos en coche.',
  },
  content: {
    heroSubtitle: 'Un bosque de piedra sin una sola hoja',
    fullDescription:
      'Arena, pinchos, viento cálido y unas columnas puestas como si alguien hubiera construido un templo y se hubiera olvidado del techo. Las Piedras Clavadas son huecas, ásperas y lo bastante grandes para esconderte de la mitad de tu familia. Ven a última hora de la tarde: las sombras se hacen más largas que ellas mismas y todo el lugar parece echar a andar.',
  },
};
