import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La gorgona Medusa te mira desde el suelo, y las serpientes de su pelo están hechas de piedrecitas no más grandes que una uña. El museo de Devnya se construyó justo encima de la casa romana cuyos mosaicos enseña. La casa estaba en Marcianópolis, ciudad a la que el emperador Trajano dio el nombre de su hermana Marciana. Junto a Medusa están Zeus y Antíope, Ganimedes con el águila y unas trenzas en rojo, blanco y gris donde el ojo se pierde.',
    workingHours: 'Verano: 09:00–17:00 (todos los días), Invierno: 09:00–17:00 (lun–vie)',
    admission: '6 leva (3 €) / 3 leva (1,50 €) escolares',
    tips: 'Mira los mosaicos desde la pasarela de arriba: es donde mejor se arman las figuras. Cerca están los manantiales kársticos que alimentan el río Devnya.',
  },
  content: {
    heroSubtitle: 'Alfombras que no se sacuden',
    fullDescription:
      'Imagina un suelo de cientos de miles de piedrecitas y, encima, niños romanos descalzos que jamás lo abrillantaron con los calcetines. La casa ha desaparecido, pero el suelo sigue en su sitio contando mitos. Da una vuelta desde arriba y otra de cerca: primero se ve la imagen, luego la paciencia.',
    history: [
      {
        title: 'Una ciudad para una hermana',
        year: 'Siglo II',
        text: 'El emperador Trajano funda Marcianópolis junto a unos manantiales caudalosos. La ciudad se convierte pronto en cruce de los caminos entre el Danubio y el mar, con anfiteatro, almacenes y mucha gente a la que le gusta estar bien en casa.',
      },
      {
        title: 'Un rico encarga un suelo',
        year: 'Siglos III–IV',
        text: 'El dueño contrata mosaístas que mezclan mármol, barro y vidrio de colores. Cada piedrecita se corta a mano. Puede que en una sola trenza de una esquina se fuera más tiempo que en todo el tejado.',
      },
      {
        title: 'El emperador pasa aquí el invierno',
        text: 'Mientras guerrea con los godos, Valente pasa los inviernos en Marcianópolis. Durante unas temporadas, la ciudad que hay junto a Devnya gobierna de hecho medio Imperio romano.',
      },
      {
        title: 'Una olla para cien mil monedas',
        text: 'Al cavar en Devnya aparece uno de los mayores tesoros de monedas romanas de plata del mundo. Está claro que el dueño pensaba volver pronto. Lleva unos diecisiete siglos de retraso.',
      },
      {
        title: 'El museo va al mosaico',
        text: 'Los arqueólogos deciden no mover los mejores suelos, sino construir un edificio encima. Así Medusa vuelve a ver la luz sin desplazarse ni un centímetro.',
      },
    ],
    relatedPeople: [
      {
        name: 'Ulpia Marciana',
        role: 'Hermana del emperador Trajano (s. I–II)',
        connection:
          'La ciudad lleva su nombre. Según la tradición, a una criada suya se le cayó un vaso de oro en el manantial, y el vaso salió solo a flote.',
      },
      {
        name: 'El emperador Valente',
        role: 'Soberano del Imperio romano de Oriente (364–378)',
        connection: 'Pasa aquí los inviernos de su guerra con los godos.',
      },
    ],
    nearbySites: [
      { name: 'Medusa, la gorgona', distance: '0 m', description: 'Mírala con calma, ya no petrifica' },
      {
        name: 'Los manantiales de Devnya',
        distance: '1 km',
        description: 'El agua por la que la ciudad está aquí',
      },
    ],
    nearbyAttractions: [
      { distance: '14 km', description: 'Una fortaleza con un puente sobre el abismo' },
      { distance: '16 km', description: 'Un bosque de piedra en la arena' },
      { distance: '38 km', description: 'El oro del metalúrgico más antiguo' },
    ],
    restaurants: [
      { name: 'Restaurante “Una piedrecita en el zapato”', description: 'Pizza de cuatro colores' },
      { name: 'Fonda “Medusa en la peluquería”', description: 'Espaguetis, naturalmente' },
      { name: 'Café “Cien mil en calderilla”', description: 'Dan cambio' },
      { name: 'Casa rural “El manantial borbotea”', description: 'Una habitación tranquila junto al agua' },
    ],
    mission: {
      title: 'Misión: pieza a pieza',
      description: 'Monta una historia con el suelo de una casa romana.',
      tasks: [
        { text: 'Ponte en la pasarela de arriba y encuentra un animal en el mosaico' },
        { text: 'Fotografía un mosaico sin flash' },
        { text: 'Elige un cuadrado del tamaño de tu mano y cuenta sus colores sin tocarlo' },
        {
          text: 'Responde: ¿quién tiene serpientes por cabello?',
          quizQuestion: '¿Qué mujer con cabellos de serpiente mira desde el mosaico de Devnya?',
          quizAnswer: 'Medusa',
          quizHint: 'En el mar hay un animal que se llama igual.',
        },
      ],
      reward: { badge: 'Mil piedrecitas', title: 'Invitado de Marcianópolis' },
    },
    funFact:
      'Los antiguos creían que el rostro de Medusa ahuyentaba el mal. El dueño la puso en su mejor habitación: un sistema de alarma bonito, caro y sin cuotas.',
    quiz: { answers: ['', 'Circe', 'Afrodita', 'Ártemis'] },
  },
  gallery: [
    { caption: 'Medusa mira desde el suelo de la casa romana de Devnya' },
    { caption: 'Un pájaro de piedrecitas colocadas una a una' },
    { caption: 'Una olla con monedas romanas por la que nadie vuelve' },
  ],
};
