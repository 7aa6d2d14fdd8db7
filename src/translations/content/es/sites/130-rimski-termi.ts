import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Los vecinos de Varna pasan cada día junto a unos muros altos como una casa de seis pisos: lo que queda de las termas de Odesos. Construidas a finales del siglo II, estuvieron entre los mayores baños públicos de todo el Imperio romano. Todavía se reconocen los vestuarios, las piscinas calientes y frías y, bajo los suelos, los hornos y conductos por los que pasaba el aire caliente. Aquí la gente se bañaba, discutía, cerraba tratos y chismorreaba.',
    workingHours: '10:00–17:00 (mar–dom)',
    admission: '5 leva (2,50 €)',
  },
  content: {
    heroSubtitle: 'Muros viejos, hechos a la espuma y al cotilleo',
    fullDescription:
      'Entras, dejas la ropa, cruzas la sala fresca, luego la caliente y al final saltas a la fría. Así se bañaban en Odesos hace dieciocho siglos, y nadie tenía prisa por volver a casa, porque en casa no había baño. Del edificio asoman muros enormes, pero lo más inteligente está abajo: los hornos de los que salía el calor.',
  },
};
