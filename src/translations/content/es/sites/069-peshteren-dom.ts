import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Un edificio de piedra posado al borde de un acantilado sobre el Iskar es desde hace décadas la casa de los espeleólogos búlgaros. La Casa Nacional de la Espeleología, en Karlukovo, lleva el nombre de Petar Tranteev, uno de los padres de la espeleología en el país. En los alrededores hay cientos de cuevas y simas, y la más famosa, Prohodna, mira al cielo con dos ojos abiertos. Aquí aprenden a bajar por la cuerda tanto niños como profesores.',
    admission: '2 leva',
  },
  content: {
    heroSubtitle: 'Una casa al borde de la oscuridad',
    fullDescription:
      'La Casa Nacional de la Espeleología está sobre una peña del Iskar y ha reunido más botas embarradas que ninguna otra casa del país. Aquí viene gente que, en un hermoso día de sol, prefiere meterse bajo tierra. Hablan tan tranquilos de cuerdas, lagos y simas mientras tú buscas la barandilla. Sal a la terraza. Debajo tienes el río y, alrededor, una montaña agujereada como un queso.',
  },
};
