import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La Iglesia Roja de Perushtitsa es una ruina, pero sus arcos de ladrillo aún se alzan catorce metros sobre las viñas. Se construyó a finales del siglo V o principios del VI, en forma de trébol de cuatro hojas, algo poco frecuente en los Balcanes. En sus paredes hubo pinturas en dos capas, de las que solo quedan huellas pálidas. Al anochecer el ladrillo absorbe el sol y su nombre ya no necesita explicación.',
    workingHours: 'Todo el año (de día)',
    admission: '3 leva (1,50 €)',
    tips: 'Ponte en el centro y mira hacia la cúpula que falta. Alrededor hay bodegas de mavrud que reciben visitas si llamas antes.',
  },
  content: {
    heroSubtitle: 'Un trébol de ladrillo entre las viñas',
    fullDescription:
      'En medio del campo, junto a Perushtitsa, hay unos arcos tan altos que los gorriones parecen en ellos el punto de una i. Es la Iglesia Roja: un templo en forma de trébol de cuatro hojas que lleva mil quinientos años despidiéndose de sus ladrillos muy despacio. No tiene techo. A cambio, el cielo entra libremente y al atardecer se pone rojo del todo.',
  },
};
