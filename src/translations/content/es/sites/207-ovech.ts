import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La fortaleza de Ovech ocupa una meseta de piedra cortada a pico sobre Provadia, a la que se llega por un puente de madera sobre el abismo. Los primeros muros son de la Antigüedad tardía, pero su verdadera fuerza llega con el Segundo Imperio búlgaro, cuando aquí hay un metropolita, viviendas y almacenes para un largo asedio. El pozo se hunde decenas de metros en la roca, y una escalera estrecha baja escondida hacia la ciudad. En 1388 la fortaleza pasa a manos de Alí Bajá; según los cronistas, con astucia y no al asalto.',
    workingHours: 'Abril–octubre: todos los días 09:00–18:00. Noviembre–marzo: 09:00–17:00.',
    admission: '4 leva (2 €)',
    tips: 'Sube por la escalera de piedra desde la ciudad, si te aguantan las piernas, o en coche hasta la entrada norte. El borde no tiene barandilla en todas partes: lleva a los niños de la mano.',
  },
  content: {
    heroSubtitle: 'Una fortaleza a la que se llega por un puente',
    fullDescription:
      'Provadia vive abajo, y Ovech mira desde arriba, desde una meseta de paredes tan rectas que los constructores casi no tuvieron nada que añadir. Un puente de madera te cruza sobre el abismo seco. Al otro lado hay calles, iglesias y un pozo donde la mirada se hunde antes de encontrar el fondo.',
  },
};
