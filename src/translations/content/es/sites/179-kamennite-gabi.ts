import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  content: {
    heroSubtitle: 'Setas para las que no hace falta cesta',
    fullDescription:
      'En un campo junto al pueblo de Beli Plast han brotado setas más altas que una persona. El pie es rosado, el sombrero verdoso, y saben a volcán. El viento y la lluvia tallaron la roca blanda de abajo y dejaron la dura de arriba. Lo mejor es verlas después de llover, cuando la piedra parece recién salida.',
  },
};
