import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Ciento sesenta y cinco vasijas de plata salen de un huerto del pueblo de Rogozen a mediados de los años ochenta del siglo XX. Hoy el tesoro es el orgullo del museo de Vratsa: copas y jarritas con diosas, leones y nombres de reyes tracios. Al lado está el hallazgo del túmulo de Mogilanska: una corona de oro y una canillera de plata con un rostro tatuado a rayas. Hay salas dedicadas a Bótev y a su partida.',
    admission: '6 leva (3 €)',
    tips: 'Mira la canillera de lado y de frente: la cara cambia. El museo está en el centro, y el desfiladero de Vratsata, a unos diez minutos en coche.',
  },
  content: {
    heroSubtitle: 'Ciento sesenta y cinco sorpresas de plata',
    fullDescription:
      'Las vasijas de plata de Rogozen son de reyes, pero las encontró un hombre que quería cavar una zanja para una tubería en su patio. Míralas despacio: por ellas corren leones, las diosas guían caballos alados y una inscripción nos dice hasta el nombre del soberano. En la sala de al lado te espera un rostro que no se parece a ningún otro.',
    history: [
      {
        title: 'Una reina parte en su carro',
        year: 'Siglo IV a. C.',
        text: 'En el túmulo de Mogilanska entierran a gente noble con caballos, armas y joyas. Sobre la cabeza de una mujer joven ponen una corona de finas hojas de oro. El orfebre la hizo tan delicada que parece una ramita recién cortada de un arbusto.',
      },
      {
        title: 'La plata se esconde',
        text: 'Los tiempos se vuelven peligrosos y alguien entierra cerca de Rogozen toda una fortuna: copas, jarras y páteras. La coloca, la cubre y se marcha. Por qué no volvió no lo sabe ni el mejor arqueólogo.',
      },
      {
        title: 'El Apóstol pasa por aquí',
        text: 'Vasil Levski reúne a gente de confianza en Vratsa y crea un comité secreto. Los encuentros parecen visitas corrientes, para que los vecinos no pregunten. Unos años después esta tierra recibirá a otro rebelde: Hristo Bótev.',
      },
      {
        title: 'El huerto de Rogozen',
        text: 'Iván Dimitrov cava en su patio y da con las primeras vasijas. Avisa, los arqueólogos agrandan el hoyo y la cuenta se para en ciento sesenta y cinco. En total, unos veinte kilos de plata tracia pura.',
      },
      {
        title: 'El rostro de las rayas',
        year: 'Hoy',
        text: 'La canillera del túmulo de Mogilanska es famosa en todo el mundo. La mitad del rostro que lleva está cubierta de trazos dorados, quizá un tatuaje. Ponte delante e intenta adivinar si está enfadado.',
      },
    ],
    relatedPeople: [
      {
        name: 'Iván Dimitrov',
        role: 'Descubridor del tesoro de Rogozen (s. XX)',
        connection: 'Encuentra las vasijas en su huerto y no las esconde: las enseña.',
      },
      {
        name: 'El rey Cotis I',
        role: 'Soberano de los odrisios (s. IV a. C.)',
        connection: 'Su nombre está en varias de las vasijas de plata.',
      },
    ],
    nearbySites: [
      { name: 'El tesoro de Rogozen', distance: '0 m', description: 'Encuentra el caballo alado' },
      { name: 'La canillera', description: 'Un rostro con rayas y mirada severa' },
    ],
    nearbyAttractions: [
      { distance: '2,7 km', description: 'Un alto chorro de agua junto a la ciudad' },
      { distance: '16 km', description: 'Hielo en primavera' },
      { distance: '8,2 km', description: 'El último camino de la partida de Bótev' },
    ],
    restaurants: [
      { name: 'Restaurante “Falta la cuchara de plata”', description: 'Las demás están en la mesa' },
      { name: 'Fonda “La pátera de la abuela”', description: 'Hojaldritos de Vratsa con leche' },
      { name: 'Café “El caballo alado aparca”', description: 'Un café rápido cerca del centro' },
      { name: 'Hotel “La cama de Cotis”', distance: '500 m', description: 'Por lo menos igual de ancha' },
    ],
    mission: {
      title: 'Misión: hallazgo en el huerto',
      description: 'Lee las historias forjadas en la plata.',
      tasks: [
        { text: 'Encuentra un animal con alas en alguna de las vasijas' },
        { text: 'Fotografía el edificio del museo' },
        { text: 'Ponte delante de la canillera e imita su expresión' },
        {
          text: 'Responde: ¿de qué metal son las vasijas de Rogozen?',
          quizQuestion: '¿De qué metal es el tesoro de Rogozen?',
          quizAnswer: 'Plata',
          quizHint: 'En las competiciones es para el segundo puesto.',
        },
      ],
      reward: { badge: 'Rastro de plata', title: 'Tesorero de Vratsa' },
    },
    funFact:
      'El tesoro de Rogozen apareció en dos partes. Primero un hombre que cava en su huerto encuentra sesenta y cinco vasijas, y después los arqueólogos sacan otras cien, ni una más ni una menos.',
    quiz: { answers: ['', 'Oro', 'Bronce', 'Plomo'] },
  },
  gallery: [
    { caption: 'Una jarra de plata del tesoro de Rogozen' },
    { caption: 'La corona de oro del túmulo de Mogilanska' },
    { caption: 'Una casa de pueblo como aquella en cuyo patio estaba la plata' },
  ],
};
