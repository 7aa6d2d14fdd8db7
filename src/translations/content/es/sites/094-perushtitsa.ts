import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Perushtitsa lucha hasta el final en la primavera de 1876, y el museo guarda los nombres de quienes prefirieron la muerte al cautiverio. El más conocido es Kocho Chestimenski, cantado por Vázov en “La epopeya de los olvidados”. El relato va de la escuela donde enseñaba Petar Bonev a la iglesia del Arcángel Miguel, cuyos muros todavía llevan las marcas de los proyectiles.',
    admission: '2 leva (1 €) / 1 lev (0,50 €) estudiantes',
  },
  content: {
    heroSubtitle: 'La ciudad de un zapatero que no se doblega',
    fullDescription:
      'En 1876 Perushtitsa tiene escuela, iglesia nueva y gente decidida a vivir libre al menos unos días. Cuando ya no hay salvación, los defensores se encierran en la iglesia del Arcángel Miguel. El museo habla de ellos sin grandes palabras: con una prenda, un fusil, un cuaderno, una carta. Ve después hasta la propia iglesia, unas calles más arriba. Sus muros se han dejado tal como quedaron.',
    history: [
      {
        title: 'Una escuela con rumbo',
        year: 'Siglo XIX',
        text: 'El maestro Petar Bonev enseña a leer, historia y algo más que no entra en las notas. Por la noche sus alumnos son adultos que quieren saber cómo se vive sin amo.',
      },
      {
        title: 'La ciudad se alza',
        year: '23 de abril de 1876',
        text: 'Los vecinos de Perushtitsa deciden alzarse, aunque los pueblos de al lado tratan de disuadirlos. Cavan trincheras en la colina, funden balas y esconden a los niños. La ayuda con la que cuentan no llega nunca.',
      },
      {
        title: 'El asedio de la iglesia',
        year: 'Mayo de 1876',
        text: 'Primero vienen los bashibozuk, las tropas irregulares, y después también el ejército regular con cañones. Cientos de personas están en la iglesia y resisten días. Kocho Chestimenski y su mujer toman una decisión de la que siempre se hablará en voz baja.',
      },
      {
        title: 'Una oda para un zapatero',
        text: 'En “La epopeya de los olvidados”, Vázov escribe sobre Kocho y pone a un simple zapatero junto a los nombres más grandes. Desde entonces, alumnos de todo el país conocen el nombre de la pequeña Perushtitsa.',
      },
      {
        title: 'Silencio con ventanas',
        year: 'Hoy',
        text: 'El museo está cerca del centro, y la iglesia en ruinas, a unos minutos a pie. A su lado está la vieja escuela. Después del levantamiento, la inglesa lady Strangford la convierte en hospital para los supervivientes.',
      },
    ],
    relatedPeople: [
      {
        name: 'Petar Bonev',
        role: 'Maestro y jefe del levantamiento (1839–1876)',
        connection: 'Prepara a Perushtitsa para el levantamiento y muere defendiéndola.',
      },
      {
        name: 'Kocho Chestimenski',
        role: 'Zapatero († 1876)',
        connection: 'Se queda en la iglesia con su familia hasta la última hora.',
      },
    ],
    nearbySites: [
      {
        name: 'La iglesia del Arcángel Miguel',
        distance: '500 m',
        description: 'Muros con las marcas del asedio',
      },
      {
        name: 'La habitación del maestro',
        distance: '0 m',
        description: 'Un cuaderno, un pupitre y un plan de levantamiento',
      },
    ],
    nearbyAttractions: [
      { distance: '2,5 km', description: 'Arcos rojos de los tiempos de las primeras iglesias' },
      { distance: '20 km', description: 'Otra ciudad que resistió mucho' },
      {
        name: 'La fortaleza sobre Perushtitsa',
        distance: '3 km',
        description: 'Restos de muros y vistas a Tracia',
      },
    ],
    restaurants: [
      {
        name: 'Fonda “La hoja de parra”',
        description: 'Hojas de parra rellenas y pan recién hecho de trigo tracio',
      },
      { name: 'Restaurante “La llanura de Tracia”', description: 'Pimientos asados y vino de Perushtitsa' },
      { name: 'Café “La sombra del tilo”', description: 'Café y agua en un patio con parra' },
      {
        name: 'Casa rural “El patio de primavera”',
        distance: '400 m',
        description: 'Habitaciones limpias y mucho verde',
      },
    ],
    mission: {
      title: 'Misión: el camino del zapatero',
      description: 'Recorre la distancia entre un nombre y una decisión.',
      tasks: [
        { text: 'Encuentra en el museo el retrato de Petar Bonev o el de Kocho Chestimenski' },
        { text: 'Fotografía por fuera la iglesia del Arcángel Miguel' },
        { text: 'Quédate un minuto ante el muro con las marcas de los proyectiles' },
        {
          text: 'Responde: ¿qué oficio tiene Kocho?',
          quizQuestion: '¿Qué oficio tiene Kocho Chestimenski?',
          quizAnswer: 'Zapatero',
          quizHint: 'Trabaja con cuero, lezna e hilo grueso.',
        },
      ],
      reward: { badge: 'Memoria de Perushtitsa', title: 'Alumno de Bonev' },
    },
    funFact:
      'Vázov titula la oda a Perushtitsa simplemente “Kocho”. Basta un nombre pequeño para que se recuerde a una ciudad entera.',
    quiz: { answers: ['', 'Herrero', 'Alfarero', 'Panadero'] },
  },
  gallery: [
    { caption: 'La iglesia quemada de Perushtitsa, la ciudad de los valientes' },
    { caption: 'Una iglesia como aquella en la que se encierran los defensores' },
    { caption: 'Velas por quienes eligieron la libertad' },
  ],
};
