import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Un oso, un lobo, un urogallo y un águila se encuentran aquí cara a cara con el visitante sin que nadie salga corriendo. El pequeño museo de Cherni Osam reúne cientos de animales del Balcán Central y los coloca en un bosque, en una pradera y junto a un arroyo, con sus voces. Lo crearon un profesor de biología y sus alumnos. Los niños suelen dar dos vueltas: una corriendo y otra de puntillas.',
    workingHours: 'Mié–dom 09:00–17:00 (lun–mar cerrado)',
    admission: '2 leva (1 €) / 1 lev (0,50 €) niños',
  },
  content: {
    heroSubtitle: 'Un bosque donde nadie huye',
    fullDescription:
      'Un urogallo en plena canción. Un oso a un paso de ti. Un lobo que te ha visto primero. En el museo de Cherni Osam, los animales del Balcán Central están como si alguien acabara de decir “quietos”. Anda despacio y, cuando salgas, escucha. Los de verdad están muy cerca.',
    history: [
      {
        title: 'Un pasillo lleno de pájaros',
        text: 'El maestro Iliya Hristov reúne un club de niños a los que les gusta el bosque. Las aves y los animales disecados llegan a ser tantos que atascan los pasillos de la escuela, y al final reciben edificio propio.',
      },
      {
        title: 'El bosque entra en casa',
        text: 'En lugar de estantes, los artesanos hacen claros, troncos huecos y arroyos. Luego añaden sonido. Los niños empiezan enseguida a hablar en susurros.',
      },
      {
        title: 'A las puertas del parque',
        year: 'Desde 1991',
        text: 'Alrededor se extiende el parque nacional del Balcán Central. En él los bosques crecen casi sin ayuda de nadie, y los viejos árboles caídos son un hotel para miles de escarabajos.',
      },
    ],
    relatedPeople: [
      {
        name: 'Iliya Hristov',
        role: 'Profesor de Biología (s. XX)',
        connection: 'Empieza con un club escolar y unas cuantas aves disecadas, y termina con un museo.',
      },
    ],
    nearbySites: [
      { name: 'La sala de las aves', distance: '0 m', description: 'Más alas que en un aeropuerto' },
      { name: 'El río Cherni Osam', distance: '200 m', description: 'Frío, claro y hablador' },
    ],
    nearbyAttractions: [
      { distance: '3 km', description: 'Un monasterio donde Zahari Zograf se pintó a sí mismo' },
      { distance: '9 km', description: 'Barro que aprendió a gotear' },
    ],
    restaurants: [
      { name: 'Fonda “El oso pidió miel”', description: 'Trucha y banitsa dulce de leche' },
      {
        name: 'Mehana “El urogallo no oyó el timbre”',
        distance: '400 m',
        description: 'Alubias con hierbabuena',
      },
      { name: 'Salón de té “La zarpa en el tarro”', description: 'Mermelada de arándanos' },
      {
        name: 'Casa rural “Un erizo bajo la escalera”',
        distance: '600 m',
        description: 'De noche se oye el río',
      },
    ],
    mission: {
      title: 'Misión: pasos sin ruido',
      description: 'En el bosque gana aquel a quien nadie ha oído.',
      tasks: [
        { text: 'Cruza una sala sin que cruja el suelo' },
        { text: 'Fotografía un ave con las alas abiertas' },
        { text: 'Imita la voz de un animal hasta que alguien lo adivine' },
        {
          text: 'Adivina qué huella se parece a la tuya',
          quizQuestion: '¿Qué animal grande deja huellas parecidas a las de un pie humano descalzo?',
          quizAnswer: 'El oso',
          quizHint: 'Duerme en invierno.',
        },
      ],
      reward: { badge: 'Sigilo de lince', title: 'Amistad con el Balcán' },
    },
    funFact:
      'El oso apoya todo el talón, como nosotros. Por eso sus huellas en el barro parecen de niño, solo que con uñas y con menos miedo.',
    quiz: { answers: ['El ciervo', 'El jabalí', 'La liebre'] },
  },
  gallery: [
    { caption: 'Un oso y un ciervo, vecinos en los bosques del Balcán' },
    { caption: 'Una rapaz con las alas abiertas sobre el bosque' },
    { caption: 'El oso del museo, tan cerca como permite la prudencia' },
  ],
};
