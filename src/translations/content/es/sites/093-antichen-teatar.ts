import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'El teatro antiguo de Plovdiv pasa quince siglos escondido bajo tierra, hasta que un corrimiento lo delata en los años setenta del siglo XX. Se construyó entre los siglos I y II para unos seis mil espectadores, y en los asientos de mármol aún se leen los nombres de los barrios antiguos. Detrás del escenario se ve el Ródope. En las noches de verano vuelve a cantarse ópera, y a los actores se los oye otra vez hasta la última fila sin micrófono.',
    admission: '10 leva (5 €) / 4 leva (2 €) estudiantes',
    tips: 'Siéntate en la fila más alta al ponerse el sol. Si hay función, mira las entradas con tiempo y lleva un cojín para la piedra.',
  },
  content: {
    heroSubtitle: 'El mármol que oye cada palabra',
    fullDescription:
      'Siéntate en la última fila y pide a alguien que susurre algo desde el escenario. El teatro antiguo de Plovdiv lo construyó gente que entendía de sonido, de viento y de asientos cómodos para los invitados importantes. Hoy se canta ópera y rock, y de día en las gradas toman el sol las lagartijas. El escenario mira al sur, y el Ródope hace detrás de decorado sin que nadie lo pague.',
  },
};
