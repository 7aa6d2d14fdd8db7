import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'El 7 de diciembre de 1909 nace en esta casa Nikola Vaptsarov, el poeta que escribe sobre máquinas, el mar y la gente corriente. Las habitaciones conservan la vida diaria de su familia, y las cartas, fotos y objetos personales siguen sus pasos hasta su fusilamiento en Sofía, en julio de 1942. Sus últimos versos, escritos en las horas antes del final, se leen aquí despacio.',
    workingHours: '09:00–13:00, 14:00–17:00 (lun–dom)',
    admission: '3 leva (1,50 €) / 2 leva (1 €) reducida',
    tips: 'El museo Neofit Rilski y la casa de Velyan están a pocos minutos a pie: los tres caben en una mañana.',
  },
  content: {
    heroSubtitle: 'El poeta que cree en el ser humano',
    fullDescription:
      'Esta casa de piedra en el corazón de Bansko es el hogar natal de Nikola Vaptsarov. Aquí un voivoda (jefe de una partida) y una maestra crían a un niño que más tarde trabajará entre las máquinas de una fábrica y escribirá de ellas como si estuvieran vivas. El hogar, las alfombras y el patio tranquilo son los mismos de los que partió. De aquí se suele salir con ganas de abrir un libro.',
  },
};
