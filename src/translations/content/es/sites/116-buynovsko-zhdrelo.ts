import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Diez kilómetros de carretera se cuelan entre las rocas del desfiladero de Buynovo, el más largo del Ródope. El río Buynovska es más pequeño que el sitio que se ha hecho, y en la parte más estrecha las paredes casi se juntan arriba. Es el Salto del Lobo: según la tradición, los lobos saltaban por ahí para llegar hasta las ovejas. En verano las lagartijas toman el sol en las piedras, y la sombra guarda el fresco hasta mediodía.',
    workingHours: 'Todo el año',
    admission: 'Gratis',
    tips: 'Conduce despacio: la carretera es estrecha y hay pocos sitios para cruzarse. La cueva de Yagodina está en el mismo desfiladero, y muy por encima queda el mirador Orlovo Oko.',
  },
  content: {
    heroSubtitle: 'Una carretera donde las rocas se susurran',
    fullDescription:
      'El desfiladero de Buynovo empieza tranquilo: un río, un prado, una vaca en medio de la carretera. Luego las rocas se acercan por los dos lados, como si quisieran contarse un secreto, y la carretera se encoge entre ellas. En lo más estrecho, el Salto del Lobo queda sobre tu cabeza. El lobo debía de estar en una forma excelente. Tú quédate abajo, que aquí ya hay bastante que mirar.',
  },
};
