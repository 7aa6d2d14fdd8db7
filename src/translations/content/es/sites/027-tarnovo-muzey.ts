import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Aquí la vieja Tarnovgrad se cuenta con las cosas de la gente que vivió en ella. Cuencos de barro con pájaros pintados, anillos con sello, monedas de los Asen y trozos de pintura de iglesias desaparecidas devuelven el bullicio de la capital mejor que cualquier fecha. La historia arranca en la prehistoria y pasa por la romana Nicópolis ad Istrum hasta llegar a los zares, los monjes y los artesanos de las dos colinas del Yantra.',
    workingHours: '10:00–18:00 (mar–dom)',
    admission: '6 leva (3 €), 2 leva (1 €) escolares',
    tips: 'Visita el museo antes que Tsarevets y la fortaleza te parecerá habitada. Al lado está también el edificio de la Asamblea Constituyente.',
  },
  content: {
    heroSubtitle: 'La capital, reunida en vitrinas',
    fullDescription:
      'Las fortalezas enseñan dónde vivían los zares; el museo, qué llevaban en los bolsillos. Entre los hallazgos hay llaves, dados, peines, cucharas y un cuenco con un pájaro pintado que lleva setecientos años mirando con cara de ofendido. Tras una hora aquí, el nombre de Tarnovgrad deja de ser una lección y se convierte en una dirección.',
  },
};
