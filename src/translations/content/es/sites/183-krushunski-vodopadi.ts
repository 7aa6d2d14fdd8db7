import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'El agua de las cascadas de Krushuna es turquesa porque corre sobre toba caliza, una piedra blanda que ella misma va acumulando desde hace siglos. El salto mayor tiene unos veinte metros, y debajo se escalonan decenas de pozas poco profundas, como peldaños para gigantes. Puentecitos de madera y senderos rodean la cascada por todos los lados. En las rocas de encima vivieron monjes ermitaños, y sus celdas aún se ven.',
    workingHours: 'Todo el año (08:00–18:00 en verano)',
    admission: 'Tasa a la entrada del parque',
    tips: 'Está prohibido bañarse: la toba es frágil. Cuando más agua hay es en mayo y junio, y los senderos resbalan, así que lleva calzado con buen agarre.',
  },
  content: {
    heroSubtitle: 'Peldaños para gigantes con los pies mojados',
    fullDescription:
      'En Krushuna el agua no excava la roca, la construye. Cada año la toba crece un milímetro y las pozas turquesa se vuelven más redondas. Unas pasarelas de madera te llevan de salto en salto. Agárrate a la barandilla y no pises los peldaños. Todavía están en obras.',
  },
};
