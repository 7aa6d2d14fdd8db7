import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Cientos de agujeros redondos y canalillos cubren la roca plana de Belintash, y nadie sabe con certeza qué significan. Unos ven un mapa de las estrellas; otros, los cimientos de edificios de madera o altares del dios tracio Sabacio. La meseta es como un barco de piedra en medio del Ródope, de unos trescientos metros de largo y cortada a pico por todos los lados. En las tradiciones de los pueblos cercanos, aquí se detuvo hasta el arca de Noé.',
    workingHours: 'Todo el año',
    admission: 'Gratis',
    tips: 'Desde el aparcamiento hay unos 30 minutos por el bosque y, al final, una escalera. Ven al amanecer o al atardecer y no te acerques al borde.',
  },
  content: {
    heroSubtitle: 'Un barco de piedra con la cubierta agujereada',
    fullDescription:
      'Belintash parece un barco que esperó el mar tanto tiempo que se petrificó. Subes por una escalera, sales a una roca ancha y bajo tus pies hay cientos de agujeros redondos, canalillos y huecos mayores. Para unos es un mapa de estrellas; para otros, encajes de vigas de madera. Lo único seguro es que alguien trabajó mucho y que le gustaban las vistas.',
  },
};
