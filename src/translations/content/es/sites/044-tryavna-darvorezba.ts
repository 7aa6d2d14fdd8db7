import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Dos tallistas de Tryavna apuestan a ver quién hace el techo más bonito, y durante seis meses cada uno trabaja solo en su habitación. El maestro Dimitar Oshanetsa y su oficial Iván Bochukovetsa trabajan en la casa de Daskalov desde el día de San Jorge hasta el de San Demetrio de 1808. Sus soles siguen brillando sobre los visitantes, y cuál es más hermoso lo decide cada uno. Junto a ellos hay herramientas, iconostasios e iconos de los pintores de Tryavna.',
    admission: '4 leva (2 €)',
  },
  content: {
    heroSubtitle: 'Soles tallados con un cincel fino',
    fullDescription:
      'En Tryavna hasta el techo merece que te tumbes en el suelo. La casa del comerciante Daskalov guarda dos soles de madera y, a su alrededor, la historia de una ciudad que enviaba maestros a todas partes. Mira los compases, los cinceles y los colores en conchas de mejillón, e imagina el silencio que hace falta para tallar una hoja tan fina como las de verdad.',
  },
};
