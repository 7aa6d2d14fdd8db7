import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La torre de tres pisos de Cherven sigue casi intacta desde el siglo XIV, y por ella se guiaron para reconstruir otras torres búlgaras. La fortaleza ocupa una roca rodeada por el Cherni Lom y fue una ciudad rica, con metropolita, herrerías y calles de piedra. Después de 1388 la vida baja poco a poco al pueblo de hoy. La subida por las escaleras es larga, pero en cada descanso hay una vista nueva.',
    workingHours: '09:00–18:00 (abril–octubre)',
    admission: '4 leva (2 €)',
    tips: 'Lleva agua y sombrero, arriba no hay sombra. Con Ivanovo y Basarbovo sale un día estupendo por el valle del Rusenski Lom.',
  },
  content: {
    heroSubtitle: 'Una ciudad de piedra sobre los meandros del Lom',
    fullDescription:
      'Los escalones de Cherven son muchos, y cada uno tiene su opinión sobre tu forma física. Pero arriba te espera toda una ciudad sin tejados: calles anchas como un burro cargado, cimientos de iglesias, un palacio y una torre, la única que se negó a caer. Bajo la roca, el Cherni Lom da una curva tras otra. Entiendes por qué boyardos y obispos eligieron vivir en lo alto y por qué el agua les salía tan cara.',
  },
};
