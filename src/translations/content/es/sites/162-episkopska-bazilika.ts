import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Pájaros de piedrecitas de colores cubren el suelo de la Basílica Episcopal de Plovdiv: pavos reales, perdices, loros, más de cien. El templo se construye en el siglo IV y es la mayor iglesia paleocristiana descubierta en Bulgaria: más de ochenta metros de largo. Hay dos capas de mosaico, una encima de otra, porque los gustos también cambiaban entonces. Hoy se miran desde arriba, desde pasarelas que no tocan el suelo.',
    workingHours: 'Verano: 10:00–18:00 (mar–dom), Invierno: 09:00–17:00 (mar–dom)',
    admission: '12 leva (6 €) / 5 leva (2,50 €) estudiantes',
    tips: 'Fíjate en cómo dos generaciones de mosaístas hicieron los mismos pájaros. Calcula una hora como mínimo; para los niños hay juegos de mosaico allí mismo.',
  },
  content: {
    heroSubtitle: 'Cien pájaros que no echan a volar',
    fullDescription:
      'Pavos reales, perdices, palomas, patos: el suelo de la Basílica Episcopal es un corral de piedrecitas de colores. Caminas por encima, en pasarelas colgantes, y eliges a tu favorito. El templo medía más de ochenta metros y estaba en el sitio más visible de Filipópolis, para que todo el que llegara supiera cuál era la fe de la ciudad. Los pájaros estaban para dar la bienvenida.',
    history: [
      {
        title: 'La nueva fe quiere una casa grande',
        year: 'Siglo IV',
        text: 'Hasta hace poco los cristianos se reunían en secreto. Ahora levantan una basílica de tres naves, con columnas de mármol y patio. El obispo tiene un trono alto, y los ciudadanos, un sitio donde sentirse pequeños.',
      },
      {
        title: 'La segunda alfombra',
        year: 'Siglo V',
        text: 'El primer mosaico se queda anticuado para el gusto de la gente, y los artesanos colocan uno nuevo directamente encima. Así los dos suelos están uno sobre otro como las hojas de un cuaderno, y no se ha perdido ninguno.',
      },
      {
        title: 'Tierra sobre las plumas',
        year: 'Desde el siglo VI',
        text: 'La ciudad vive invasiones y la basílica queda abandonada. Más tarde hay aquí cementerios, después calles y patios.',
      },
      {
        title: 'La cola de un pavo real en la zanja',
        year: 'Años 1980',
        text: 'En unas obras del centro, los trabajadores dan con piedrecitas de colores. Los arqueólogos empiezan a limpiar con cepillos, y el suelo crece y crece. Al final queda claro que no hay en el país otra iglesia paleocristiana tan grande.',
      },
      {
        title: 'Los pájaros abren los ojos',
        text: 'Tras años de trabajo de los restauradores, los mosaicos se levantan, se limpian y vuelven a su sitio. Los visitantes caminan ya entre las dos capas y miran dos siglos a la vez.',
      },
    ],
    relatedPeople: [
      {
        name: 'Elena Kesyakova',
        role: 'Arqueóloga',
        connection:
          'Dirige las primeras excavaciones de la basílica y dedica muchos años a los mosaicos de Filipópolis.',
      },
    ],
    nearbySites: [
      { distance: '150 m', description: 'Un rostro de mosaico bajo el bulevar' },
      {
        name: 'La catedral de San Luis',
        distance: '100 m',
        description: 'Un campanario y un órgano al otro lado de la calle',
      },
    ],
    nearbyAttractions: [
      { distance: '450 m', description: 'Un escenario de mármol sobre el túnel' },
      { distance: '500 m', description: 'Carreras debajo de las tiendas' },
      { distance: '750 m', description: 'Dos ciervos y un suelo más pequeño' },
    ],
    restaurants: [
      { name: 'Restaurante “Perdiz a mediodía”', distance: '200 m', description: 'Pollo con arroz y limón' },
      { name: 'Fonda “Piedrecita a piedrecita”', description: 'Parrillada ordenada por colores' },
      { name: 'Café “El pavo real presume”', description: 'Tartas con mucha cola' },
      { name: 'Limonadas “Dos épocas con hielo”', description: 'Limonada por capas' },
      {
        name: 'Hotel “Debajo del suelo hay suelo”',
        description: 'Habitaciones tranquilas junto al jardín de la ciudad',
      },
    ],
    mission: {
      title: 'Misión: cazar pájaros sin red',
      description: 'Cuenta plumas sin asustar a nadie.',
      tasks: [
        { text: 'Encuentra en el suelo cinco clases distintas de pájaros' },
        { text: 'Fotografía un mosaico con un pájaro' },
        { text: 'Descubre un sitio donde un mosaico asome por debajo del otro' },
        {
          text: 'Responde: ¿cuántos suelos de mosaico hay uno sobre otro?',
          quizQuestion: '¿Cuántos suelos de mosaico hay uno sobre otro en la Basílica Episcopal?',
          quizHint: 'Tantos como alas tiene cada uno de los pájaros.',
        },
      ],
      reward: { badge: 'Pájaro de piedrecitas', title: 'Invitado del patio del obispo' },
    },
    funFact:
      'Los mosaístas casi no pusieron personas ni santos en el suelo. La explicación es sencilla y educada: a un santo no se le pisa.',
  },
  gallery: [
    { caption: 'Un pájaro de mosaico del suelo de la Basílica Episcopal' },
    { caption: 'Un pavo real, el más orgulloso de los pájaros del mosaico' },
    { caption: 'Las columnas de mármol que separaban las naves del templo' },
  ],
};
