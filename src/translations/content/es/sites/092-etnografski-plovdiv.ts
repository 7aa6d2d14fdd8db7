import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La casa de Argir Kuyumdzhioglu, de 1847, es una de las más bonitas de Plovdiv, y su fachada se curva como un violín. Hoy sus doce habitaciones guardan una destilería de rosas, máscaras de kukeri, gaitas, hebillas y cencerros. Los techos son soles de madera, hay más de cien ventanas y en el patio a veces se dan conciertos. Si solo tienes tiempo para una casa del casco antiguo, esta es buena elección.',
    workingHours: 'Mar–dom 09:00–18:00 (lun cerrado)',
    admission: '6 leva (3 €)',
  },
  content: {
    heroSubtitle: 'Una casa curvada como un violín',
    fullDescription:
      'El comerciante Argir Kuyumdzhioglu pidió una casa que se viera de lejos, y el constructor le dio una ola de madera. En sus habitaciones viven hoy gaitas, alambiques de rosas, kukeri (enmascarados con cencerros) y novias. Mira también hacia arriba. Los techos están hechos para gente a la que le gusta tumbarse después de comer. Y la acústica del patio es tal que se aplaude hasta un susurro.',
    history: [
      {
        title: 'El constructor del Ródope',
        text: 'Hadzhi Georgi construye en tres niveles sobre la roca. Media casa mira a la ciudad, y la otra media quiere que la ciudad la mire a ella.',
      },
      {
        title: 'Escuela, fábrica, almacén',
        year: 'Siglos XIX–XX',
        text: 'Después de sus dueños, la casa cambia muchas veces de oficio: internado de señoritas, fábrica de sombreros, almacén de harina. Sobrevive a los tres.',
      },
      {
        title: 'Soles sobre los trajes',
        text: 'Trajes, joyas y oficios se mudan bajo los soles tallados. Ante las máscaras de los kukeri, las visitas pequeñas suelen cogerse de alguna mano.',
      },
    ],
    relatedPeople: [
      {
        name: 'Argir Kuyumdzhioglu',
        role: 'Comerciante y dueño de la casa (s. XIX)',
        connection: 'Vivía aquí como en un museo antes de que hubiera entradas.',
      },
    ],
    nearbySites: [
      { distance: '100 m', description: 'Toda una colina de casas con pisos salientes' },
      { description: 'Una fuente de la que manaba agua de rosas' },
    ],
    nearbyAttractions: [
      { distance: '400 m', description: 'Un escenario de mármol encima de un túnel' },
      { description: 'El día en que dos Bulgarias se hacen una' },
    ],
    restaurants: [
      {
        name: 'Restaurante “La décima cuerda”',
        description: 'Chomlek (carne guisada en puchero) bajo la parra',
      },
      { name: 'Fonda “El gaitero toma aire”', distance: '200 m', description: 'Pimientos rellenos' },
      { name: 'Café “El kuker sin máscara”', description: 'Un sitio tranquilo junto a una tapia de piedra' },
      {
        name: 'Hotel “El mirador se asoma”',
        distance: '300 m',
        description: 'Habitaciones que son más anchas por arriba',
      },
    ],
    mission: {
      title: 'Misión: de visita en casa de Kuyumdzhioglu',
      description: 'Al dueño le encanta impresionar. Dale ese gusto.',
      tasks: [
        { text: 'Cuenta los rayos de uno de los soles del techo' },
        { text: 'Fotografía la fachada ondulada' },
        { text: 'Elige una máscara de kukeri y enseña a tu grupo por qué el mal saldría corriendo' },
        {
          text: 'Adivina qué pagó la casa',
          quizQuestion: '¿Con qué comerciaba el dueño de la casa, Argir Kuyumdzhioglu?',
          quizAnswer: 'Con telas y paño de lana',
          quizHint: 'Se lleva puesto y pica un poco.',
        },
      ],
      reward: { badge: 'Invitado con sombrero de copa', title: 'Entendido en líneas curvas' },
    },
    funFact:
      'El aba es un basto paño de lana con el que los comerciantes de Plovdiv hacían ropa nada menos que para Asia Menor y Egipto. Con él se pagó esta casa. O sea, que la lana puede acabar hasta en violín.',
    quiz: { answers: ['Con caballos', 'Con tabaco y café', 'Con libros'] },
  },
  gallery: [
    { caption: 'La casa azul de Kuyumdzhioglu, en el viejo Plovdiv' },
    { caption: 'Un sol tallado bajo el que los comerciantes tomaban café' },
    { caption: 'Una máscara de kukeri que ahuyenta el mal en invierno' },
  ],
};
