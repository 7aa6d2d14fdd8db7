import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'El monasterio de Chiprovtsi, de San Juan de Rila, ha ardido y resucitado tantas veces que se ha vuelto el símbolo de su ciudad. Lo que más caro paga es el levantamiento de 1688, cuando los orfebres y los mineros de Chiprovtsi se alzan contra el imperio. En el patio hay una torre osario de tres pisos, una iglesia con iconostasio tallado y agua que se oye desde todas partes. La montaña cierra el valle y aquí hay silencio de verdad.',
    admission: 'Gratis',
    tips: 'El monasterio está a pocos kilómetros de Chiprovtsi. En la ciudad mira cómo se tejen los kilims, un arte que está en la lista de la UNESCO.',
  },
  content: {
    heroSubtitle: 'El monasterio que se negó a quedar en ceniza',
    fullDescription:
      'El monasterio de Chiprovtsi ha ardido tantas veces que la gente dejó de contar y empezó a llevar vigas. Ahora es blanco, tranquilo y está rodeado de bosques. En el patio el río habla todo el tiempo, y en la torre descansan los defensores de 1688. Cerca, una ciudad de orfebres teje alfombras que viven más que sus dueños.',
  },
};
