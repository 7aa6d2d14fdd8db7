import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  content: {
    heroSubtitle: 'La cueva que te mira desde arriba',
    fullDescription:
      'En el techo de Prohodna hay dos aberturas iguales, una al lado de otra, y la luz cae por ellas como una mirada. La gente las llama los Ojos de Dios. La cueva está abierta también por los dos extremos, así que la cruzas como una puerta de gigantes. Ven después de llover. Entonces los ojos lloran.',
  },
};
