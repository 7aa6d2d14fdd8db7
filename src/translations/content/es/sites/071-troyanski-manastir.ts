import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      '“Troeruchitsa”, la de las tres manos, llaman al icono milagroso por el que la gente viene desde hace siglos al monasterio de Troyan. Es el mayor de Stara Planina y el tercero del país, y su iglesia la pinta Zahari Zograf a finales de los años cuarenta del siglo XIX. El pintor se permite retratarse también a sí mismo. En un cuartito los monjes esconden a Levski, que funda un comité en las propias celdas.',
    admission: 'Gratis (aparcamiento: 2 leva)',
    tips: 'Busca el autorretrato de Zahari Zograf junto a la ventana, y el Juicio Final por fuera. En Oreshak, al lado, hay una exposición de artesanía.',
  },
  content: {
    heroSubtitle: 'El monasterio de la tercera mano',
    fullDescription:
      'El monasterio de Troyan es alegre de aspecto y serio de alma. Por fuera, sus muros están llenos de pinturas de colores: santos, animales y diablos con muchísimo trabajo. Dentro arde una lamparilla ante un icono en el que la Virgen tiene tres manos. Los monjes cultivan ciruelos, reciben visitas y en su día escondieron a revolucionarios.',
  },
};
