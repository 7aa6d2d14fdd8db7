import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Pazardzhik es desde hace siglos ciudad de ferias, y su museo está ordenado como un buen mercado: un poco de todo y siempre con historia. Las figurillas prehistóricas de los montículos cercanos tienen miles de años, y a su lado hay bridas tracias, cotas de malla y género de las tiendas. El museo se funda ya en 1911 y es de los más antiguos del país. Su colección etnográfica está en una casa cercana de fachada pintada.',
    admission: '4 leva (2 €)',
    tips: 'No te pierdas la exposición etnográfica en la casa de Nikolaki Hristovich, una de las más bonitas de la ciudad.',
  },
  content: {
    heroSubtitle: 'Un mercado abierto desde hace ocho mil años',
    fullDescription:
      'El nombre de la ciudad significa “pequeño mercado”, y el museo se porta como tal. Junto a una diosa de barro hay una brida, una balanza, un delantal tejido y una cota de malla. Cada fila es un puesto distinto, solo que nadie grita y no se puede regatear. Elige una cosa y quédate con ella. Te contará el resto.',
  },
};
