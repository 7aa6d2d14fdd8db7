import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Perperikon es una ciudad tallada en la propia roca: calles, escaleras, cisternas, tumbas y una sala con un trono de piedra. La gente sube a esta colina desde hace miles de años, al principio para encender fuego a sus dioses y después para vivir. Muchos relacionan el lugar con el santuario de Dioniso donde, según los autores antiguos, se predijo la grandeza de Alejandro Magno. Los arqueólogos vuelven cada verano y la ciudad sigue creciendo ante sus ojos.',
    workingHours: 'Todo el año (de día)',
    admission: '6 leva (3 €)',
    tips: 'La subida son unos 20 minutos entre piedras. En verano sal antes de las 9 o después de las 17: la roca se calienta mucho y arriba no hay agua.',
  },
  content: {
    heroSubtitle: 'Toda una ciudad tallada en una sola roca',
    fullDescription:
      'Aquí no trajeron piedras para construir: quitaron las que sobraban. Habitaciones, calles, canales y tumbas están talladas en la propia colina, y quien se fije verá hasta los huecos de unas vigas que se pudrieron hace mucho. Sube por la mañana, cuando las sombras son largas: entonces los hoyos vuelven a ser escaleras, y las escaleras, calle.',
    history: [
      {
        title: 'Regalos para la colina',
        year: 'V milenio a. C.',
        text: 'La gente deja vasijas de barro en las grietas de la roca. Aún no hay muros ni palacios, pero el lugar ya es sagrado. Quizá porque aquí arriba el sol llega el primero y se va el último.',
      },
      {
        title: 'El fuego predice',
        text: 'Los autores antiguos hablan de un oráculo de Dioniso en el Ródope donde los sacerdotes leen el futuro en las llamas. Muchos estudiosos lo buscan precisamente aquí, y la sala sin techo parece darles la razón.',
      },
      {
        title: 'Roca vieja, fe nueva',
        year: 'Siglos IV–V',
        text: 'El cristianismo llega a los bessi, la tribu tracia del Ródope, y junto a los santuarios aparecen iglesias. En una de ellas se ha hallado un púlpito de piedra con un águila tallada: el sitio desde el que el sacerdote hablaba a la gente.',
      },
      {
        title: 'Fortaleza de un obispo y de soldados',
        year: 'Siglo XIV',
        text: 'Perperikon es el centro de la región de Ahridos, y por él se discute con las armas. Tras la conquista otomana la vida baja al valle, y en la cima solo quedan cabreros y leyendas.',
      },
      {
        title: 'Los arqueólogos se ponen el sombrero',
        text: 'Empiezan grandes excavaciones que aún continúan. Bajo los arbustos asoman calles nuevas, monedas y talleres. Casi después de cada verano hay que volver a dibujar el plano de la ciudad.',
      },
    ],
    relatedPeople: [
      {
        name: 'Nikolay Ovcharov',
        role: 'Arqueólogo (nacido en 1957)',
        connection:
          'Desde el año 2000 dirige las excavaciones de la colina y la convierte en un lugar del que hablan hasta los niños.',
      },
      {
        name: 'Cayo Octavio',
        role: 'General romano (s. I a. C.)',
        connection:
          'Según Suetonio, pregunta por su hijo en el santuario de Dioniso en Tracia. El hijo será después el emperador Augusto.',
      },
    ],
    nearbySites: [
      {
        name: 'La sala del trono de piedra',
        distance: '600 m',
        description: 'Un asiento tallado en la roca',
      },
      { name: 'La acrópolis', distance: '700 m', description: 'Muros y vistas al Ródope' },
    ],
    nearbyAttractions: [
      { distance: '9 km', description: 'Setas rosas que no se recogen' },
      { distance: '15 km', description: 'Allí están los hallazgos de la colina' },
      { distance: '26 km', description: 'Otra cima de roca con un gran secreto' },
    ],
    restaurants: [
      { name: 'Fonda “Dioniso friega los platos”', description: 'Patatnik (pastel de patata) y yogur' },
      { name: 'Mehana “El trono está ocupado”', description: 'Las sillas son de madera y más cómodas' },
      {
        name: 'Café “La sacerdotisa del termo”',
        description: 'Ayran (yogur batido con agua) bien frío después de la bajada',
      },
      {
        name: 'Casa rural “La colina habla en sueños”',
        distance: '2 km',
        description: 'Estrellas sin farolas',
      },
    ],
    mission: {
      title: 'Misión: lo que dijo el fuego',
      description: 'Sube a la ciudad en la que hasta el futuro tiene su habitación.',
      tasks: [
        { text: 'Encuentra unos escalones tallados y adivina adónde llevaban' },
        { text: 'Fotografía los muros y las calles de la ciudad de roca' },
        { text: 'Descubre un canal por el que corría el agua de lluvia' },
        {
          text: 'Responde: ¿qué echaban los sacerdotes al fuego?',
          quizQuestion: '¿Qué vertían los sacerdotes sobre el fuego para leer el futuro?',
          quizAnswer: 'Vino',
          quizHint: 'Se hace con uvas.',
        },
      ],
      reward: { badge: 'Chispa del santuario', title: 'Ciudadanía de la ciudad de roca' },
    },
    funFact:
      'Un autor antiguo cuenta que con Alejandro Magno la llama subió hasta el cielo. Solo volvió a ocurrir una vez: con el padre del futuro emperador Augusto.',
    quiz: { answers: ['Aceite de oliva', 'Agua de mar', '', 'Leche'] },
  },
  gallery: [
    { caption: 'Perperikon, una ciudad excavada en la propia colina' },
    { caption: 'Un lecho de piedra tallado para un difunto ilustre' },
    { caption: 'Una vasija de barro como las que dejan de regalo a la roca' },
  ],
};
