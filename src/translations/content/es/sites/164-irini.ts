import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Irene, es decir, “paz”, se llama la mujer cuyo retrato de mosaico mira desde el suelo de una casa tardoantigua de Plovdiv. La casa era grande, con patio, fuente y habitaciones para invitados, y estaba en la calle principal de Filipópolis. Hoy está debajo de un bulevar y se baja a ella por el paso subterráneo. Por encima pasan coches; aquí es el siglo IV.',
    workingHours: '09:00–18:00 (mar–dom)',
    admission: 'Con entrada de la taquilla del paso subterráneo',
    tips: 'Busca la entrada en el paso subterráneo Arheologicheski. Con las dos basílicas sale un bonito paseo solo de mosaicos, unas tres horas.',
  },
  content: {
    heroSubtitle: 'La mujer que espera bajo el bulevar',
    fullDescription:
      'Bajas al paso subterráneo para cruzar un bulevar y te encuentras con una mujer de ojos grandes que te espera desde hace dieciséis siglos. Su nombre está escrito al lado: Irene, “paz” en griego. Si era la dueña o solo un buen deseo para los invitados, nadie lo sabe. A su alrededor se distinguen habitaciones, un patio y una calle por la que un día traquetearon los carros.',
    history: [
      {
        title: 'Una casa rica en la calle principal',
        year: 'Siglos III–IV',
        text: 'Alguien con gusto y dinero se construye una gran casa en la parte sur de la ciudad. El patio interior da luz y fresco, y en él corre el agua. Así es la vida tranquila en Filipópolis.',
      },
      {
        title: 'Un retrato de bienvenida',
        year: 'Siglo IV',
        text: 'Un mosaísta compone un rostro con piedrecitas menudas y lo rodea de figuras, como en una alfombra cara. El invitado entra, mira hacia abajo y ya lo sabe: aquí se aprecia la paz.',
      },
      {
        title: 'La casa se hunde',
        year: 'Después del siglo VI',
        text: 'El edificio queda abandonado, los muros se derrumban y la tierra se amontona. La ciudad de hoy va unos metros por encima de la antigua. La diferencia se mide en peldaños hasta el paso subterráneo.',
      },
      {
        title: 'El bulevar cede el sitio',
        year: 'Años 1980',
        text: 'Al construir un paso subterráneo aparecen una calle, unos muros y un rostro. En vez de echar hormigón encima, los constructores dejan la vieja casa debajo del nuevo camino. Desde entonces los peatones llegan a la otra acera por un camino más interesante.',
      },
    ],
    relatedPeople: [
      {
        name: 'Irene',
        role: 'Rostro del mosaico (s. IV)',
        connection: 'Da nombre a todo el edificio, aunque no sabemos si vivió o es una imagen de la paz.',
      },
    ],
    nearbySites: [
      { name: 'La calle romana', distance: '0 m', description: 'Grandes losas con surco para las ruedas' },
      { distance: '150 m', description: 'Más mosaicos, esta vez con plumas' },
    ],
    nearbyAttractions: [
      { distance: '450 m', description: 'Aquí se mira un escenario, no un suelo' },
      { description: 'Asientos de mármol para gente ruidosa' },
      {
        name: 'El jardín del Zar Simeón',
        distance: '600 m',
        description: 'Paseos con sombra y fuentes que cantan',
      },
    ],
    restaurants: [
      {
        name: 'Fonda “Hojas rellenas en el paso subterráneo”',
        distance: '200 m',
        description: 'Hojas rellenas, yogur y mesa rápida',
      },
      {
        name: 'Restaurante “La mujer de los ojos grandes”',
        description: 'Pescado, aceitunas y música bajita',
      },
      { name: 'Café “Un semáforo para romanos”', description: 'Café hasta que se ponga verde' },
      {
        name: 'Hotel “Tengo un bulevar encima”',
        distance: '400 m',
        description: 'Ventanas gruesas y sueño largo',
      },
    ],
    mission: {
      title: 'Misión: una carta para Irene',
      description: 'Conoce a alguien que sabe esperar.',
      tasks: [
        { text: 'Baja al paso subterráneo y distingue qué ruido viene de hoy' },
        { text: 'Fotografía el retrato de mosaico de Irene' },
        { text: 'Cuéntale a Irene una noticia de los últimos mil seiscientos años' },
        {
          text: 'Responde: ¿qué significa el nombre de Irene?',
          quizQuestion: '¿Qué significa el nombre griego Irene?',
          quizAnswer: 'Paz',
          quizHint: 'Tres letras que todos quieren y no todos cuidan.',
        },
      ],
      reward: { badge: 'Amigo de Irene', title: 'Peatón pacífico' },
    },
    funFact:
      'Irina, Irini e Irene son el mismo nombre. Si conoces a alguna Irene, tiene un retrato en Plovdiv y quizá aún no lo sepa.',
    quiz: { answers: ['Amor', '', 'Victoria', 'Primavera'] },
  },
  gallery: [
    { caption: 'Irene, el rostro del mosaico que hay bajo el bulevar' },
    { caption: 'Columnas del patio en el que un día corría el agua' },
    { caption: 'Una vasija de una casa rica de Filipópolis' },
  ],
};
