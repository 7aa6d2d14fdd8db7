import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Buitres leonados de más de dos metros y medio de envergadura dan vueltas sobre los meandros del Arda, en Madzharovo. El centro de naturaleza está aquí porque estas peñas son restos de un antiguo volcán y dan a las aves unos balcones muy cómodos. Dentro hay películas, mapas y maquetas; fuera, un mirador con telescopio. El alimoche llega cada primavera de África, y en la ciudad saben exactamente cuándo.',
    admission: '3 leva (1,50 €)',
    tips: 'Pregunta por las observaciones con guía y por los días en que se lleva comida a las aves. Están más activas entre las 10 y las 13 horas, cuando se calienta el aire.',
  },
  content: {
    heroSubtitle: 'Buitres con horario y buenos modales',
    fullDescription:
      'Sobre Madzharovo el cielo es de los buitres. Por la mañana esperan a que se caliente el aire, abren dos metros y medio de alas y suben sin dar ni un aleteo. En el centro aprendes quién es quién y por qué la montaña los necesita. Son un servicio de limpieza con una vista excelente y ningún día libre. Su belleza llega poco a poco, pero después ya no se va.',
  },
};
