import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Bozhentsi está a un bosque de distancia de Gabrovo y a doscientos años del día de hoy. Un centenar de casas con pesados tejados de piedra, galerías de madera y empedrado siguen como las dejaron los comerciantes de lana, miel y cera. La tradición habla de la noble Bozhana, que encuentra refugio aquí tras la caída de Tarnovo. El pueblo es reserva y lo nuevo solo viene de visita.',
    workingHours: 'Todo el año',
    admission: 'Gratis (casas museo con entrada)',
    tips: 'Deja el coche antes del pueblo y camina por el empedrado con suela gruesa. Siéntate a tomar una infusión: aquí las prisas no ayudan.',
  },
  content: {
    heroSubtitle: 'Un pueblo con los tejados de piedra',
    fullDescription:
      'Las losas de los tejados de Bozhentsi pesan toneladas y sujetan las casas al suelo hasta con el viento más fuerte. Debajo vivían comerciantes que entre semana recorrían el mundo y el domingo regaban los geranios. El empedrado es desigual a propósito: así el agua corre y tú, que vas despacio, ves más.',
  },
};
