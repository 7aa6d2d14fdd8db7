import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Varosha es el antiguo barrio búlgaro de Blagoevgrad, con empedrado, galerías de madera y patios tranquilos junto al río Bistritsa. En el centro está la iglesia de la Presentación de la Virgen, de 1844, con su fachada de colores y su iconostasio tallado. Alrededor, las casas del Renacimiento nacional se aprietan como en una foto de familia y hoy dan techo a colecciones y talleres.',
    workingHours: 'Todo el año',
    admission: 'Gratis',
  },
  content: {
    heroSubtitle: 'La ciudad vieja, a espaldas de la nueva',
    fullDescription:
      'Cruzas un puente, doblas la esquina y el ruido de Blagoevgrad se convierte de pronto en el hilo de agua de una fuente. Varosha es el viejo barrio búlgaro: paredes blancas, pisos que asoman sobre la calle y puertas tras las que alguien puede estar afilando, pintando o simplemente tomando café.',
  },
};
