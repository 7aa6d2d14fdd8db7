import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Junto a Belene, en la orilla del Danubio, los romanos tenían un pequeño fuerte con aduana llamado Dimum. Aquí se pagaban impuestos por todo lo que cruzaba la frontera, y los funcionarios anotaban las mercancías con no menos celo que los de hoy. Las excavaciones sacan muros, sellos y monedas de gente llegada de todo el imperio. Sobre los muros crece la hierba, y enfrente empieza la isla de Persin con sus aves.',
    workingHours: 'Todo el año',
    admission: 'Gratis',
    tips: 'La parte excavada se recorre en un cuarto de hora. Combínala con el parque natural Persina, donde en primavera anidan los pelícanos ceñudos.',
  },
  content: {
    heroSubtitle: 'Una aduana en la que aún se para',
    fullDescription:
      'En la orilla del Danubio, en Belene, el funcionario de Roma contaba ánforas, esclavos, miel y trigo. Todas las barcas pagaban. Ahora el arancel es solo un poco de atención: un muro bajo, un suelo de piedra, vistas a una isla con pelícanos. En un cuarto de hora lo recorres todo. Después seguirás con ganas de mirar el agua.',
  },
};
