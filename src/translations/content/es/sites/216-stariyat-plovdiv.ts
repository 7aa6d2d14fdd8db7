import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'El casco antiguo de Plovdiv se recorre por un empedrado, sobre tres colinas, y cada paso es de otro siglo: una puerta romana, un alero del Renacimiento nacional, una fuente vieja. Las casas son de comerciantes que vieron Viena y Constantinopla y volvieron con ganas de fachadas curvas, hornacinas pintadas y salones simétricos. Por la puerta de la muralla, Hisar Kapia, se llega a las casas de Balabanov, Hindliyan y Kuyumdzhioglu. Aquí viven también pintores, por eso a menudo huele a pintura y a café. Arriba, en Nebet Tepe, la ciudad empieza hace más de seis mil años.',
    workingHours: 'Todo el año',
    admission: 'Gratis. Las casas museo son con entrada.',
    tips: 'Sal temprano y con suela blanda: las piedras resbalan hasta con el rocío. Una entrada conjunta da derecho a varias casas a elegir, pregunta por ella en la primera taquilla.',
  },
  content: {
    heroSubtitle: 'Tres colinas cubiertas de empedrado',
    fullDescription:
      'En el casco antiguo de Plovdiv las calles son más viejas que las casas, y las casas son más anchas por arriba que por abajo. Los pisos se asoman sobre el empedrado y casi se dan la mano a través de la calle. Tras los muros gruesos hay patios con higueras y fuentes; tras los portones, museos, talleres y gente corriente que tiende la ropa. Sal sin plan. Aquí perderse es parte del paseo.',
  },
};
