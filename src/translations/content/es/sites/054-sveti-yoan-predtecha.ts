import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Sobre viejos cimientos junto al Arda, en Kardzhali, vuelve a haber misa en el monasterio de San Juan Bautista. La iglesia es de la Alta Edad Media y fue durante mucho tiempo la sede del obispo de la región de Ahridos. En las excavaciones apareció la tumba de un clérigo enterrado con una vestidura bordada en hilo de oro, un hallazgo muy poco frecuente. Parte de las pinturas y los muros antiguos quedan a la vista, para que se sepa hasta dónde llega el pasado.',
    admission: 'Gratis',
  },
  content: {
    heroSubtitle: 'Un viejo monasterio en medio de la ciudad nueva',
    fullDescription:
      'Kardzhali crece alrededor del monasterio con bloques, coches y tiendas. Pero detrás del muro el paso se frena solo. Aquí están algunas de las piedras cristianas más antiguas del Ródope oriental, y junto a los muros descansan los clérigos que un día cuidaron de toda la región. La iglesia de hoy se alza justo sobre su recuerdo.',
  },
};
