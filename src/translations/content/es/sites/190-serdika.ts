import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      '“Sérdica es mi Roma”: así, según la tradición, hablaba el emperador Constantino el Grande de la ciudad que hay bajo el centro de Sofía. Entre el metro y los ministerios caminas por una auténtica calle romana, con losas, canales, casas, baños y mosaicos de los siglos IV–VI. Se ve también cómo la gente de la Edad Media usó las mismas piedras. Por encima hay cúpulas de cristal, autobuses y gente con prisa.',
    workingHours: 'Todo el año (parte al aire libre)',
    admission: 'Gratis',
    tips: 'Entra por el paso subterráneo de la estación de metro Serdika: la parte abierta se ve a cualquier hora. San Jorge y Sveta Nedelya están a dos minutos.',
  },
  content: {
    heroSubtitle: 'Roma, a dos paradas de metro',
    fullDescription:
      'Si pierdes el metro en la estación Serdika, no te enfades: te espera una ciudad de hace dieciséis siglos. Entre las escaleras mecánicas hay una calle de losas enormes, casas con calefacción en el suelo y un mosaico que pisó alguien con unas sandalias seguramente muy limpias. Arriba, unos edificios con columnas custodian a gente importante. Abajo ya nadie tiene prisa.',
  },
};
