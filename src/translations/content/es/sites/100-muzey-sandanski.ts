import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'El museo de Sandanski está construido encima de su mayor hallazgo: una basílica paleocristiana con suelo de mosaico. Los mosaicos se miran en el mismo sitio donde los maestros los colocaron hace quince siglos. Alrededor hay lápidas de mármol con rostros, nombres y familias enteras del Struma Medio, la tierra de la tribu tracia de los medos, con la que se relaciona también a Espartaco.',
    admission: '3 leva (1,50 €)',
  },
  content: {
    heroSubtitle: 'Bajo el museo duerme toda una iglesia',
    fullDescription:
      'Normalmente los museos buscan sitio para sus mosaicos. Aquí pasó al revés: los mosaicos ya estaban en su lugar y el museo fue a buscarlos. Mientras los miras desde arriba, a tu alrededor te miran desde las losas de mármol las familias del Struma. Sus nombres están grabados con esmero, como si quisieran que los leyeras precisamente tú.',
  },
};
