import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La capilla del centro de Pleven es un gracias de piedra a quienes cayeron por la ciudad en 1877. En la cripta reposan los huesos de soldados rusos y rumanos, la mayoría sin nombre. Se construye entre 1903 y 1907 con donativos de todo el país. Las pinturas son cálidas y vivas, y abajo, junto al sarcófago, hace fresco y no se oye nada.',
    admission: 'Gratis',
  },
  content: {
    heroSubtitle: 'Silencio en medio de la gran plaza',
    fullDescription:
      'El mausoleo es pequeño para su plaza, y por eso mismo no puedes pasar de largo. Franjas rojas y blancas, una entrada oscura, unos peldaños hacia abajo y de repente la ciudad se calla. Aquí descansan los huesos de soldados muertos en las batallas de Pleven de 1877, lejos de sus casas. Entra sin prisa, aunque solo tengas cinco minutos.',
  },
};
