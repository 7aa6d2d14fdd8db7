import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Bajo la calle principal de Plovdiv hay un estadio donde treinta mil personas gritaban por sus atletas. Se construye en el siglo II y mide unos 240 metros de largo, lo mismo que toda la calle comercial de encima. Solo se ve su curva, en la plaza Dzhumaya: asientos de mármol con garras de león, la entrada de los atletas y parte de la pista. Aquí se celebraban juegos al modo de los Píticos de Delfos, y los vencedores recibían gloria, coronas y ánforas. Entre las tiendas, en varios sótanos, se esconden otros trozos del mismo estadio.',
    workingHours: 'La parte abierta se ve a cualquier hora. La película se proyecta de día.',
    admission: 'Gratis. La película se paga aparte.',
    tips: 'Baja a la pista y siéntate en el mármol, luego entra en las tiendas de alrededor: en algunas se ven los muros antiguos. La película en 3D que ponen allí enseña el estadio entero en unos minutos.',
  },
  content: {
    heroSubtitle: 'La meta está debajo de la zapatería',
    fullDescription:
      'La calle principal de Plovdiv tiene exactamente la forma de una carrera: larga, recta y con gente a los dos lados. No es raro, porque está encima de un estadio. En la plaza, la abertura solo enseña la curva, con asientos de mármol y garras de león. El resto sigue bajo los escaparates hasta la otra punta. Mientras eliges helado, parece que debajo alguien sigue corriendo hacia la meta.',
  },
};
