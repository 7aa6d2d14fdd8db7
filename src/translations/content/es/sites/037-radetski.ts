import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      '“El manso y blanco Danubio se agita”, dice la canción de este vapor, aunque el auténtico acabó hace mucho como chatarra. El Radetzky de hoy es su copia exacta, construida en los años sesenta con la calderilla de más de un millón de escolares de todo el país. A bordo están los camarotes, el puente de mando y el salón donde, el 17 de mayo de 1876, los pasajeros que se decían hortelanos sacan las armas y resultan ser los hombres de Bótev.',
    workingHours: '09:00–17:00 (mar–dom)',
    admission: '4 leva (2 €)',
  },
  content: {
    heroSubtitle: 'El barco comprado con calderilla de escolares',
    fullDescription:
      'El Radetzky espera en el muelle de Kozloduy, reluciente y a punto, como si fuera a tocar la sirena dentro de un minuto. Fue un vapor de pasajeros corriente, con desayuno, muebles de terciopelo y horario. Hasta que subió un grupo de hortelanos con unos cajones sospechosamente pesados. Hoy se sube a bordo con entrada, y al capitán ya no le sorprende nada.',
  },
};
