import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  content: {
    heroSubtitle: 'Una raíz georgiana en el Ródope',
    fullDescription:
      'Dos hermanos del Cáucaso, un zar búlgaro en la pared y un icono al que la gente viene a pie: el monasterio de Bachkovo reúne historias que de otro modo no se habrían encontrado. El patio es tranquilo, el empedrado está pulido, y en la pared del refectorio está pintado el propio monasterio con una procesión de peregrinos. Fuera suenan el río y los puestos. En cuanto cruzas el umbral, solo queda el goteo de la fuente.',
  },
};
