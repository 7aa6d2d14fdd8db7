import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Elin Pelin nace en Baylovo y llena sus cuentos de gente a la que conoce por su nombre. La casa museo es modesta, con un patio, un granero y la habitación donde el maestro Dimitar Ivanov escribe sus primeras historias. Las puertas bajas y el viejo pupitre hacen que los mayores se agachen y que los niños pregunten por Pizho y Pendo. Alrededor está el mismo campo en el que ríen y lloran sus personajes.',
    admission: '2 leva / 1 lev estudiantes',
    tips: 'Llévate “Yan Bibiyan” para los niños y lee un capítulo en el banco del patio. El pueblo está a unos 50 km de Sofía.',
  },
  content: {
    heroSubtitle: 'Un pueblo donde los personajes se sientan a tu lado',
    fullDescription:
      'En Baylovo hay un granero, una habitación baja y un campo que te suena aunque vengas por primera vez. Lo has leído. Aquí nació Elin Pelin, que sabía hacer reír a una persona con una palabra y entristecerla con la siguiente. La casa es pequeña, y por eso mismo puedes imaginar cómo todo lo que se oía junto a la estufa iba directo al cuaderno.',
  },
};
