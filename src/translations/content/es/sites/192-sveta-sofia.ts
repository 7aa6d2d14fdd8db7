import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La capital de Bulgaria lleva el nombre de esta iglesia de ladrillo, modesta y más antigua que casi todo lo que la rodea. Santa Sofía se construye en el siglo VI sobre templos aún más viejos, y debajo está la necrópolis de Sérdica, con tumbas pintadas de jardines del paraíso. Su campana cuelga de un árbol. Junto al muro arde la llama del Soldado Desconocido, y en el jardincillo de detrás descansa Iván Vázov bajo una gran piedra.',
    admission: 'Gratis (nivel subterráneo: 6 leva)',
    tips: 'Baja al nivel subterráneo, que la mayoría de la gente no conoce. La catedral de San Alejandro Nevski está justo enfrente.',
  },
  content: {
    heroSubtitle: 'La iglesia que da nombre a una capital',
    fullDescription:
      'No tiene cúpulas doradas ni campanario alto, y la campana le cuelga de un árbol. Santa Sofía puede permitirse la modestia, porque toda una ciudad lleva su nombre. Dentro, las bóvedas de ladrillo son altas y están casi desnudas. Pero bajo el suelo hay otro mundo: tumbas, mosaicos y huellas de templos más antiguos. Baja con paso suave, allí la gente duerme desde hace mucho.',
  },
};
