import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Cerca de Slivnitsa, en Aldomirovtsi, está el pequeño monumento de piedra con el que empieza la costumbre búlgara de recordar a los soldados por su nombre. Está dedicado a los caídos en la guerra serbo-búlgara de 1885, cuando un ejército joven y sin altos oficiales gana en dos semanas. Alrededor están las colinas donde la guerra se decide entre la niebla y el frío.',
    workingHours: 'Todo el año',
    admission: 'Gratis',
    tips: 'Visítalo junto con el memorial de Slivnitsa, a pocos kilómetros. Cuenta a los niños por qué esta guerra se recuerda como la de los capitanes contra los generales.',
  },
  content: {
    heroSubtitle: 'La piedra con la que empieza una costumbre',
    fullDescription:
      'El monumento de Aldomirovtsi no es alto ni intenta impresionarte. Se levantó para los soldados muertos en noviembre de 1885 en las colinas de Slivnitsa. Más tarde casi todos los pueblos búlgaros tendrán su propia losa con nombres. La costumbre empieza aquí, en un lugar que mucha gente solo ve por la ventanilla del tren. Baja y lee.',
  },
};
