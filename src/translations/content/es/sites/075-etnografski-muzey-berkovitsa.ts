import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'En una casa de mediados del siglo XIX, Berkovitsa conserva la mesa, el hogar, las alfombras y la artesa como si los dueños hubieran salido al mercado. La ciudad fue famosa por su cerámica, y la vitrina de vasijas amarillas, verdes y marrones lo demuestra. También se notan las mañas de la tierra fría que hay al pie del Kom: alfombras gruesas, puertas bajas, arcones pesados. La galería mira de frente al Balcán, que decide el tiempo y el carácter de la gente.',
    admission: '3 leva (1,50 €)',
    tips: 'En una calle cercana está la casa donde vivió Iván Vázov. Combina los dos museos y compra dulce de frambuesa: la comarca es famosa por sus frambuesas.',
  },
  content: {
    heroSubtitle: 'La casa que huele a frambuesas',
    fullDescription:
      'La casa de Berkovitsa está hecha para el frío: alfombras gruesas, puertas bajas y un hogar en torno al que se reúne toda la historia. En los estantes lucen las vasijas amarillas y verdes que dieron fama a la ciudad. Los dueños parecen haber salido solo al mercado. Si oyes pasos en la galería, seguramente son los tuyos.',
  },
};
