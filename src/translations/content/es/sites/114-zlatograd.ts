import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Zlatograd es la ciudad más meridional del país, y en su barrio viejo los oficios no se exhiben: trabajan. Un benefactor local ha recuperado una veintena de casas, tiendas y talleres: el sastre de trajes tradicionales, el alfarero, el herrero, el orfebre. En el café, la cafetera de cobre gira en arena caliente, y junto al río el molino todavía puede moler harina. Las callejuelas son cortas, pero recorrerlas lleva toda una tarde.',
    admission: '4 leva (2 €)',
    tips: 'La entrada de un día vale para los museos del complejo. Deja tiempo para un café en la arena con dulce blanco.',
  },
  content: {
    heroSubtitle: 'Café en arena caliente, al lado de la frontera',
    fullDescription:
      'Por la mañana Zlatograd suena así: martillo, rueca, agua y el roce suave de una cafetera en la arena caliente. Las casas son blancas, con galerías de madera, y el río pasa cerca para que se oiga el molino. La ciudad más meridional de Bulgaria no tiene prisa por ir a ninguna parte. De todos modos, más allá solo hay una cuesta y Grecia.',
  },
};
