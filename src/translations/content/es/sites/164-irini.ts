import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Irene, es decir, “paz”, se llama la mujer cuyo retrato de mosaico mira desde el suelo de una casa tardoantigua de Plovdiv. La casa era grande, con patio, fuente y habitaciones para invitados, y estaba en la calle principal de Filipópolis. Hoy está debajo de un bulevar y se baja a ella por el paso subterráneo. Por encima pasan coches; aquí es el siglo IV.',
    workingHours: '09:00–18:00 (mar–dom)',
    admission: 'Con entrada de la taquilla del paso subterráneo',
    tips: 'Busca la entrada en el paso subterráneo Arheologicheski. Con las dos basílicas sale un bonito paseo solo de mosaicos, unas tres horas.',
  },
  content: {
    heroSubtitle: 'La mujer que espera bajo el bulevar',
    fullDescription:
      'Bajas al paso subterráneo para cruzar un bulevar y te encuentras con una mujer de ojos grandes que te espera desde hace dieciséis siglos. Su nombre está escrito al lado: Irene, “paz” en griego. Si era la dueña o solo un buen deseo para los invitados, nadie lo sabe. A su alrededor se distinguen habitaciones, un patio y una calle por la que un día traquetearon los carros.',
  },
};
