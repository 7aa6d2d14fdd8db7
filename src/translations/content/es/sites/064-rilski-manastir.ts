import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Mil años de oración se reúnen en el patio del monasterio de Rila, entre arcos blancos, franjas negras y un bosque empinado. Lo fundaron en el siglo X los discípulos de san Juan de Rila, y la torre de Hrelyo, de 1335, es el edificio más antiguo que se conserva. Tras el incendio de 1833, toda Bulgaria puso dinero, trabajo y artesanos para levantarlo de nuevo. En el museo está la cruz que el monje Rafael talló con aguja y lupa durante doce años enteros.',
    admission: 'Gratis (museo: 8 leva / 4 €)',
    tips: 'Ponte bajo los arcos de la iglesia y busca las escenas con los diablos y las curanderas. La cueva del santo está a 4 km, y por la mañana las mekitsi de detrás del portón aún están calientes.',
  },
  content: {
    heroSubtitle: 'Por fuera, fortaleza; por dentro, fiesta',
    fullDescription:
      'Por fuera, el monasterio de Rila es un alto muro de piedra, pero nada más cruzar la puerta el mundo se llena de rayas: arcos blancos y negros, galerías de madera y una iglesia pintada hasta el último palmo. Todo empieza en el siglo X con un ermitaño, y en los siglos más duros el monasterio guarda los libros, la lengua y la fe de los búlgaros. Ven temprano, antes que los autobuses, y solo oirás el río.',
    history: [
      {
        title: 'El ermitaño de la montaña',
        year: 'Siglo X',
        text: 'Juan de Rila busca la soledad y se instala en una cueva junto al río. Pero la gente lo encuentra. Sus discípulos levantan cerca las primeras celdas y, según la tradición, hasta el zar Pedro vino a presentarle sus respetos.',
      },
      {
        title: 'La torre de Hrelyo',
        text: 'El señor feudal Hrelyo levanta una torre donde los monjes puedan refugiarse si hay peligro. Mide veintitrés metros, tiene una capilla en lo alto y es el único edificio del patio que queda de la Edad Media.',
      },
      {
        title: 'El regreso del santo',
        text: 'Tras siglos de ciudad en ciudad, las reliquias de Juan de Rila salen por fin de Tarnovo rumbo a Rila. A lo largo de todo el camino la gente sale a su encuentro con ramilletes y velas. Ese viaje da ánimos a un pueblo que ya no tiene Estado propio.',
      },
      {
        title: 'El fuego y la respuesta',
        text: 'Un incendio destruye casi todas las alas de viviendas. En pocos años, maestros de obra y donantes de todo el país las levantan de nuevo, más grandes y más hermosas. El patio que ves es su respuesta al fuego.',
      },
      {
        title: 'Patrimonio del mundo entero',
        text: 'La UNESCO incluye el monasterio en la lista del Patrimonio Mundial. Los monjes siguen viviendo aquí: por la mañana puedes oír la tabla de madera que llama a rezar y, al anochecer, la puerta que se cierra con un chirrido.',
      },
    ],
    relatedPeople: [
      {
        name: 'San Juan de Rila',
        role: 'Ermitaño y santo (c. 876–946)',
        quote: '“La raíz de todos los males es el amor al dinero”.',
        connection:
          'Con él empieza el monasterio. Sus reliquias están en la iglesia principal, y estas palabras son de su testamento a los monjes.',
      },
      {
        name: 'El monje Rafael',
        role: 'Tallista (s. XVIII–XIX)',
        connection: 'Autor de la célebre cruz de madera del museo. Mírala con lupa.',
      },
      {
        role: 'Escritor (1850–1921)',
        quote: '“Ya estoy en casa. En torno se alzan montes y cumbres”.',
        connection:
          'Pasa aquí días de verano y retrata la montaña y el monasterio en versos y relatos de viaje.',
      },
    ],
    nearbySites: [
      {
        name: 'El museo del monasterio',
        distance: '0 m',
        description: 'La Cruz de Rafael, libros y mapas antiguos',
      },
      {
        name: 'La cueva de san Juan de Rila',
        distance: '4 km',
        description: 'Se pasa por una grieta estrecha en la roca',
      },
    ],
    nearbyAttractions: [
      {
        name: 'Kirilova Polyana',
        distance: '7 km',
        description: 'Una ancha pradera bajo los picos dentados de Rila',
      },
      { distance: '25 km', description: 'Pirámides de tierra con sombrero de piedra' },
      { name: 'El río Rilska', distance: '100 m', description: 'Suena justo al pie de los muros' },
    ],
    restaurants: [
      {
        name: 'Fonda “La trucha con gafas”',
        distance: '250 m',
        description: 'Pescado del río y pan de centeno',
      },
      {
        name: 'Mehana “La cuchara de palo de Nadie”',
        distance: '2 km',
        description: 'Alubias en puchero, como en la cocina de un monasterio',
      },
      { name: 'Asador “La nube hambrienta”', description: 'Un almuerzo rápido en una sola mesa larga' },
      {
        name: 'Salón de té “El arroyo sordo”',
        description: 'Té de montaña y mekitsi, los buñuelos del desayuno',
      },
      {
        name: 'Hotel “El abeto que ronca”',
        distance: '1,5 km',
        description: 'De noche solo se oye el bosque',
      },
      { name: 'Casa rural “Los dos leños”', distance: '6 km', description: 'Estufa, mantas y estrellas' },
    ],
    mission: {
      title: 'Misión: la llave del ermitaño',
      description: 'Cruza la puerta y descubre lo que el monasterio guarda desde hace mil años.',
      tasks: [
        { text: 'Entra en el patio y da la vuelta entera a la iglesia bajo sus arcos' },
        { text: 'Fotografía la torre de Hrelyo' },
        { text: 'Encuentra en las pinturas de fuera a alguien haciendo una trastada' },
        {
          text: 'Responde: ¿cuántos años costó tallar la Cruz de Rafael?',
          quizQuestion: '¿Cuántos años pasó el monje Rafael tallando su cruz de madera?',
          quizAnswer: 'Doce',
          quizHint: 'Tantos como meses tiene el año.',
        },
      ],
      reward: { title: 'Guardián del monasterio' },
    },
    funFact:
      'En la cruz hay cientos de figurillas, algunas más pequeñas que un grano de arroz. Cuentan que Rafael las tallaba con una aguja y que al final casi había perdido la vista.',
    quiz: { answers: ['Dos', 'Siete', '', 'Cuarenta'] },
  },
  gallery: [
    { caption: 'El monasterio de Rila, arropado entre altas montañas' },
    { caption: 'La torre de Hrelyo, refugio del siglo XIV' },
    { caption: 'Luz en la cueva donde vive el ermitaño' },
    { caption: 'El iconostasio dorado, que tardó años en tallarse' },
    { caption: 'Un ciervo en los bosques que guardan el silencio del monasterio' },
  ],
};
