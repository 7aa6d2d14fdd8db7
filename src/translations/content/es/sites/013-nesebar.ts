import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'El viejo Nesebar es toda una ciudad sobre una península rocosa, unida a tierra por una franja estrecha. La Menebria tracia, la Mesembria griega, una fortaleza bizantina, un puerto búlgaro: cada uno construyó sobre el anterior. Hay tantas iglesias que la tradición les calcula cuarenta. La de Cristo Pantocrátor, con sus ladrillos rojos y sus cuencos verdes en la fachada, es de las más bonitas. La ciudad está en la lista de la UNESCO desde 1983.',
    workingHours: 'Todo el año',
    admission: 'Gratis (iglesias y museo con entrada)',
    tips: 'Ven antes de las diez de la mañana o después de la puesta de sol, cuando las calles están vacías. No te pierdas la antigua catedral de Santa Sofía: no tiene techo, pero sí el mejor cielo.',
  },
  content: {
    heroSubtitle: 'Una península llena de iglesias y gaviotas',
    fullDescription:
      'El viejo Nesebar es tan pequeño que lo recorres en media hora, y tan antiguo que una vida no basta para verlo. Hay una iglesia en cada esquina, de rayas como calcetines de punto: una fila de piedra, una de ladrillo, una de cuencos verdes. Entre ellas se secan redes y crecen higueras, y los gatos conocen a todos los turistas por el olor a pescado.',
  },
};
