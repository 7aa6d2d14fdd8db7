import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Leshten es un pequeño pueblo del Ródope con tejados de piedra y unas vistas al Pirin por las que la gente viene de lejos. Las casas se han salvado una a una y hoy reciben huéspedes. La iglesia de Santa Paraskeva es de la primera mitad del siglo XIX, y un poco apartada está la redondeada Casa de Barro, como hecha por un niño con un montón de barro muy grande.',
    workingHours: 'Todo el año',
    admission: 'Gratis',
    tips: 'Deja el coche a la entrada del pueblo: las calles son estrechas y empinadas. Kovachevitsa está a unos 8 km por la misma carretera y merece el desvío.',
  },
  content: {
    heroSubtitle: 'Un pueblo que se enciende casa a casa',
    fullDescription:
      'En Leshten no hay nada por lo que correr: la calle mayor se recorre en cinco minutos si no te paras, y te pararás. Losas de piedra en los tejados, portones de madera, una parra, un gato. El siglo pasado la gente baja a las ciudades y las ventanas se apagan. Luego alguien enciende una lámpara en la primera casa arreglada, otro en la de al lado, y el pueblo decide quedarse.',
  },
};
