import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Iván Vázov nace en esta casa de Sopot, y ya de niño conoce a la gente que más tarde entrará en “Bajo el yugo”. El patio con la parra, el hogar, la tienda de su padre y el estante de sus primeros libros se rehicieron tras el incendio de la ciudad en 1877. En las salas de al lado están sus manuscritos y sus traducciones a decenas de lenguas. Desde el patio se ve el Balcán, sobre el que escribe toda la vida.',
    admission: '5 leva (2,50 €)',
  },
  content: {
    heroSubtitle: 'La casa de la que sale Byala Cherkva',
    fullDescription:
      'Antes de ser escritor, Iván Vázov es un chico que tendría que ayudar en la tienda de su padre y en vez de eso lee. La casa de Sopot recuerda a los dos: abajo están el género y las cuentas; arriba, los libros. En el patio hay una parra, un pozo y el silencio justo para oír cómo chirría la puerta de “Bajo el yugo”. Después mira a los vecinos. Quizá sean personajes de novela.',
  },
};
