import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Muros altos, una puerta baja y un patio lleno de flores: así es el convento de monjas de Sopot, descrito por Vázov en “Bajo el yugo”. Las monjas tejían, criaban gusanos de seda y enseñaban a leer a las niñas. Tras estos mismos muros encontraba refugio Levski, y las hermanas sabían cuándo callar. La iglesia del convento es pequeña y cálida, con iconos de la época del Renacimiento nacional.',
    admission: 'Gratis',
  },
  content: {
    heroSubtitle: 'Una puerta baja que guarda secretos',
    fullDescription:
      'Vázov puso aquí a unas hermanas que lo saben todo de todos. Las monjas de verdad sabían algo más difícil: callar. Tras este muro se escondía Levski, estudiaban las niñas, se hilaba seda y florecían las rosas. La puerta es baja a propósito. Si entras con la cabeza agachada, lo primero que haces es oír el patio.',
  },
};
