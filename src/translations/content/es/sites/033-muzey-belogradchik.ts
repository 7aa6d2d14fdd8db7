import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La casa de Pano, de 1810, es una de las más antiguas de Belogradchik y está al pie de las rocas rojas. Su museo enseña cómo se vivía en esta tierra entre la viña, el redil y la fortaleza: cerámica, tejidos, armas y joyas. También hay objetos del levantamiento de 1850, cuando los campesinos del noroeste se alzan contra los señores de su tierra y lo pagan caro.',
    admission: '2 leva (1 €) / visita guiada 5 leva (2,50 €)',
  },
  content: {
    heroSubtitle: 'Una galería frente a las rocas rojas',
    fullDescription:
      'La casa de Pano es de 1810 y desde sus ventanas se ve un vecino que no tiene nadie más: un bosque de rocas rojas. Dentro todo está hecho a medida humana. Una mesa baja, una alfombra pesada, un fusil en la pared y un arcón de novia. Al salir, la fortaleza de arriba parece el doble de grande.',
    history: [
      {
        title: 'Una galería para todo',
        text: 'La casa se levanta en piedra y madera, con una amplia galería. En la galería se dormía, se ensartaba el tabaco, se recibía a las visitas y se vigilaba el tiempo sobre las rocas.',
      },
      {
        title: 'El verano del levantamiento',
        text: 'Los campesinos de las comarcas de Vidin, Belogradchik y Lom se alzan por su tierra. Van con guadañas, horcas y pocos fusiles. Junto a la fortaleza los reciben los cañones, y el final es sangriento.',
      },
      {
        title: 'Joyas de los pueblos de alrededor',
        text: 'La casa se hace museo. En las habitaciones se colocan tejidos, armas y joyas de los pueblos vecinos, y la galería sigue igual: el mejor sitio de todo el edificio.',
      },
    ],
    relatedPeople: [
      {
        name: 'Un maestro alfarero',
        role: 'Artesano sin nombre (s. XIX)',
        connection:
          'No firmaba sus vasijas. Su nombre se ha olvidado, pero sus cuencos siguen enteros y están en el museo.',
      },
    ],
    nearbySites: [
      {
        distance: '800 m',
        description: 'Una fortaleza en la que la mitad de las murallas las construyó la naturaleza',
      },
      {
        name: 'La galería de madera',
        distance: '0 m',
        description: 'El mejor sitio para discutir sobre el tiempo',
      },
    ],
    nearbyAttractions: [
      { distance: '17 km', description: 'Una cueva con pinturas y vino' },
      { distance: '41 km', description: 'Un monasterio al pie de la montaña de los orfebres' },
      { name: 'La roca de la Madona', distance: '2 km', description: 'Mírala de lado, al anochecer' },
    ],
    restaurants: [
      { name: 'Fonda “La roca quiere repetir”', description: 'Gachas de maíz con queso y chicharrones' },
      {
        name: 'Asador “El Monje ya ha pedido”',
        distance: '400 m',
        description: 'Rollitos de carne a la brasa por los que se sale hasta de la roca',
      },
      { name: 'Café “Piedra roja, azúcar blanco”', description: 'Dulce de higos y vistas' },
      {
        name: 'Casa rural “El Jinete aún no ha bajado”',
        distance: '500 m',
        description: 'Una galería desde la que se espera el amanecer',
      },
    ],
    mission: {
      title: 'Misión: de visita en la casa de Pano',
      description: 'Compórtate: aquí los dueños todavía pueden volver.',
      tasks: [
        { text: 'Ponte en la galería y cuenta las rocas que parecen personas' },
        { text: 'Fotografía una vieja vasija de barro de tres colores' },
        { text: 'Encuentra un objeto cuyo trabajo hace hoy tu móvil' },
        {
          text: 'Responde: ¿dónde se dormía, se trabajaba y se miraba el tiempo?',
          quizQuestion:
            '¿Qué parte de la casa de Pano servía para dormir, para recibir visitas y para ensartar tabaco?',
          quizHint: 'Tiene techo, pero le falta una pared.',
        },
      ],
      reward: { badge: 'Dueño de casa por una hora', title: 'Amigo de la casa de Pano' },
    },
    funFact:
      'Los alfareros de Belogradchik pintaban sus vasijas de amarillo, marrón y verde. Míralas de cerca: son justo los colores de las rocas, el musgo y las viñas que veían desde el umbral.',
    quiz: { answers: ['La bodega', '', 'El desván', 'La despensa'] },
  },
  gallery: [
    { caption: 'La casa de Pano, con su amplia galería frente a las rocas' },
    { caption: 'Una mesa baja alrededor de la que se reúne toda la familia' },
    { caption: 'Un plato de colores del taller de un alfarero del lugar' },
  ],
};
