import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'El valle del Struma es un viejo camino entre el mar y el interior, y el museo de Blagoevgrad reúne lo que se fue quedando en él. Hay hallazgos tracios y romanos, iconos, trajes de los pueblos del Pirin y armas de los hombres de las partidas. La sección de naturaleza es la favorita de los niños: aves y fieras de Rila y Pirin, más cerca de lo que la montaña permite.',
    admission: '4 leva (2 €)',
  },
  content: {
    heroSubtitle: 'El valle del Struma, contado de cerca',
    fullDescription:
      'Un museo donde primero te mira un oso y luego un soldado romano. En Blagoevgrad la naturaleza y la historia comparten techo, así que puedes pasar de un águila a un icono en medio minuto. Entre los dos está el Struma: camino de rebaños, ejércitos, comerciantes y toda la gente que dejó algo en estos estantes.',
  },
};
