import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La iglesia del Arcángel Miguel es de las más antiguas y grandes de Arbanasi, aunque por fuera parezca una casa baja de piedra. Las pinturas son obra de varias generaciones de maestros, dos de los cuales firmaron como Mihail de Salónica y Georgi de Bucarest. La parte de los hombres y la de las mujeres tienen escenas y luz distintas, y por eso parecen dos iglesias.',
    admission: '6 leva (3 €)',
    tips: 'Da tiempo a tus ojos: los colores asoman al cabo de un minuto o dos de penumbra. El flash no se usa.',
  },
  content: {
    heroSubtitle: 'Una puerta oscura a mil rostros',
    fullDescription:
      'Por fuera: un muro de piedra, un tejado bajo, nada especial. Por dentro: santos del suelo al techo, reyes, ángeles, monstruos, ciudades enteras de torres rosadas. Las iglesias de Arbanasi saben guardar un secreto, y esta es de las mejores en el juego. Entra, espera a que se acostumbren los ojos y la pared de enfrente empezará a poblarse.',
  },
};
