import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Vladimir Dimitrov pinta a las muchachas de los pueblos de Kyustendil como santas, y las manzanas que tienen detrás, como aureolas. Sus contemporáneos lo llaman simplemente el Maestro. Vive pobre, regala su dinero y deja cientos de lienzos en los que el rojo brilla hasta en un día nublado. La galería guarda la mayor colección de sus cuadros, junto a obras de otros pintores de la comarca.',
    workingHours: '10:00–18:00 (mar–dom)',
    admission: '5 leva (2,50 €)',
    tips: 'Aléjate tres pasos de los lienzos grandes y después acércate. Su casa en el pueblo de Shishkovtsi también es museo, a unos veinte minutos en coche.',
  },
  content: {
    heroSubtitle: 'Muchachas, manzanas y mucho rojo',
    fullDescription:
      'El Maestro no pinta campesinas, pinta reinas que por casualidad llevan delantal. Tras sus cabezas brillan manzanas y flores como una aureola de oro. La galería de Kyustendil guarda más cuadros de Vladimir Dimitrov que ninguna otra, y entrar en la sala es como si te encendieran una lámpara color verano. Quédate hasta dar con el cuadro que echarás de menos al salir.',
    history: [
      {
        title: 'El niño del carboncillo',
        text: 'Vladimir nace en el pueblo de Frolosh, en una familia pobre. Trabaja en lo que encuentra y el tiempo libre se lo gasta en dibujar. En Kyustendil se fijan en su talento y lo ayudan a ir a estudiar a Sofía.',
      },
      {
        title: 'Un apodo más fuerte que el nombre',
        text: 'Estudia en la Escuela de Dibujo, y sus compañeros lo llaman el Maestro. El apodo debía ser una broma, pero nadie se ríe mucho tiempo. Sus retratos ya hablan más claro que él.',
      },
      {
        title: 'Un sueldo de América',
        text: 'En Roma el Maestro conoce a un joven norteamericano, John Crane, que durante años le paga cada mes y recibe unos doscientos lienzos. El pintor podría vivir como un príncipe. En cambio, manda el dinero a estudiantes pobres y se vuelve al pueblo.',
      },
      {
        title: 'Pintados en el huerto',
        year: 'Años 1930',
        text: 'En Shishkovtsi posan para él mozas, madres y segadores. Pone sus caras tan cerca que no queda sitio para casas ni caminos. Solo flores, fruta y unos ojos que te miran de frente.',
      },
      {
        title: 'Luz suave para el rojo',
        text: 'La galería que lleva su nombre recibe su gran edificio en el centro de Kyustendil. Dentro la luz es suave, para que el rojo no pierda color. En primavera ese mismo color está también fuera, en los huertos de frutales.',
      },
    ],
    relatedPeople: [
      {
        name: 'Vladimir Dimitrov – el Maestro',
        role: 'Pintor (1882–1960)',
        connection:
          'Vive y pinta en la comarca de Kyustendil, y la mayor colección de sus cuadros está en la galería.',
      },
      {
        name: 'Kiril Tsonev',
        role: 'Pintor (1896–1961)',
        connection:
          'Nace en Kyustendil, y también hay obras suyas en la galería. Pinta de tal modo que hasta los objetos parecen pensativos.',
      },
    ],
    nearbySites: [
      {
        name: 'La sala de las mozas',
        distance: '0 m',
        description: 'Rojo, amarillo y muchas miradas de frente',
      },
      { name: 'La sala de los pintores de la comarca', description: 'Otras manos, los mismos huertos' },
    ],
    nearbyAttractions: [
      { distance: '450 m', description: 'Una carta que salva a miles de personas' },
      { distance: '950 m', description: 'Una ciudad romana bajo la cúpula de una mezquita' },
      {
        name: 'Hisarlaka',
        distance: '2 km',
        description: 'Un parque forestal con una fortaleza sobre la ciudad',
      },
    ],
    restaurants: [
      { name: 'Restaurante “Rojo sobre rojo”', description: 'Pimientos rellenos y sopa de tomate' },
      {
        name: 'Fonda “Una manzana tras la oreja”',
        description: 'Platos de Kyustendil recién salidos del huerto',
      },
      { name: 'Pastelería “El delantal amarillo”', description: 'Pastel de manzana con canela' },
      {
        name: 'Hotel “El caballete junto a la ventana”',
        distance: '350 m',
        description: 'Habitaciones con luz natural',
      },
    ],
    mission: {
      title: 'Misión: una aureola de manzanas',
      description: 'Aprende a mirar como el Maestro.',
      tasks: [
        { text: 'Busca el retrato más grande de la sala y míralo de lejos y de cerca' },
        { text: 'Fotografía por fuera el edificio de la galería' },
        { text: 'Busca fuera un árbol o una flor y ponte de manera que te haga de aureola' },
        {
          text: 'Responde: ¿qué fruta está por todas partes?',
          quizQuestion: '¿Qué frutas rodean más a menudo a las muchachas en los cuadros del Maestro?',
          quizAnswer: 'Manzanas',
          quizHint: 'Con una fruta así, la bruja duerme a Blancanieves.',
        },
      ],
      reward: { badge: 'Aprendiz del Maestro', title: 'A la caza del color' },
    },
    funFact:
      'Vladimir Dimitrov, el Maestro, vive durante años con sencillez en el pueblo de Shishkovtsi y reparte lo que tiene. Muchas de las caras de sus cuadros son de muchachas reales de allí.',
    quiz: { answers: ['Sandías', 'Higos', 'Naranjas'] },
  },
  gallery: [
    { caption: 'Retrato de una muchacha en la galería del Maestro' },
    { caption: 'Pinceles y pinturas con los que la gente se vuelve icono' },
    { caption: 'Una casa de pueblo como las de Shishkovtsi, entre flores y frutales' },
  ],
};
