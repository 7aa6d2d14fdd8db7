import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'En lo alto de una roca, junto al pueblo de Tatul, hay una tumba tallada y abierta al cielo. En ella yació un soberano o un sacerdote tracio venerado como semidiós, y muchos reconocen en el lugar las descripciones de la tumba de Orfeo. Alrededor de la roca hay escalones, nichos y canales para el vino de las ofrendas, y más abajo un recio muro de grandes bloques, levantado en los siglos IV–III antes de Cristo. El día más largo del año la gente viene todavía a oscuras para recibir al sol junto al sarcófago.',
    workingHours: 'Verano: todos los días 09:00–19:00. Invierno: todos los días 09:00–17:00.',
    admission: '3 leva (1,50 €)',
    tips: 'Desde el aparcamiento hay unos diez minutos por un sendero llano. Lo mejor es a primera hora, cuando no hay nadie y solo se oyen las alondras. A Momchilgrad hay unos 15 km.',
  },
  content: {
    heroSubtitle: 'Un lecho de piedra abierto al amanecer',
    fullDescription:
      'La roca de Tatul tiene escalones, nichos y, arriba, un lecho para un hombre al que la gente quería ver más cerca del sol. Su nombre falta. Los lugareños lo llaman Orfeo, los científicos son más prudentes, y las alondras cantan como si la cuestión estuviera resuelta hace mucho. Quédate abajo y deja que el viento entre en la conversación.',
  },
};
