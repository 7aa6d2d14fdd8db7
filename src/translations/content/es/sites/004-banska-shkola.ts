import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Bansko tiene su propia escuela de pintura, y su historia se reúne en el antiguo metoquio (casa dependiente de un monasterio) de Rila. La empieza Toma Vishanov, apodado el Moler, que trae de Viena colores ligeros y rostros vivos. Siguen el oficio su hijo Dimitar y su nieto Simeón. Sus iconos son suaves, casi caseros: los santos te miran como vecinos.',
    admission: '3 leva (1,50 €)',
    tips: 'También hay obras de los Moler en la iglesia de la Santísima Trinidad: está muy cerca y es la continuación natural del paseo.',
  },
  content: {
    heroSubtitle: 'Tres generaciones con una sola paleta',
    fullDescription:
      'En la antigua casa del monasterio de Rila se reúnen los iconos de la Escuela de Bansko. Los santos tienen las mejillas sonrosadas, las manos suaves y unos ojos que te siguen con simpatía. La escuela es cosa de familia: abuelo, hijo y nieto se pasan los colores y, con ellos, el valor de pintar a su manera.',
  },
};
