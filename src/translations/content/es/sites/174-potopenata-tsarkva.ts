import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  content: {
    heroSubtitle: 'Una iglesia que el agua tan pronto quita como devuelve',
    fullDescription:
      'Cuando sube el agua del embalse de Zhrebchevo, la iglesia está metida en ella hasta las ventanas y mira su reflejo. Cuando baja, alrededor de los muros pastan caballos y crece la menta. No hay techo, no hay campana y tampoco hay pueblo. Se llamaba Zapalnya, y su gente se mudó para que hubiera agua en los campos. Solo la iglesia de San Juan de Rila se negó a hacer la maleta.',
    history: [
      {
        title: 'Una iglesia sobre los campos de rosas',
        text: 'Unos constructores de Tryavna levantan la iglesia de piedra en una colina, a la vista de todo el pueblo. Debajo, Zapalnya cultiva rosas para esencia. Ahora los rosales también están en el fondo.',
      },
      {
        title: 'Los carros salen por última vez',
        year: 'Años 1960',
        text: 'El Estado construye un embalse en el Tundzha. Tres pueblos tienen que irse. La gente desmonta tejados, se lleva puertas, macetas y fotos. Algunos se llevan también tierra del patio en un pañuelo.',
      },
      {
        title: 'Agua en el patio',
        text: 'El embalse se llena y las calles desaparecen. Las casas ya están derribadas, y los iconos se han llevado a un sitio seco, a la iglesia de Gurkovo. El agua sube por la colina, pero los muros del templo quedan por encima.',
      },
      {
        title: 'Cita en la orilla',
        year: 'Hoy',
        text: 'Los fotógrafos vienen al amanecer; los recién casados, al atardecer; y la gente de Zapalnya y sus nietos, cada septiembre, a encontrarse. Se ponen en la orilla y señalan dónde estaba la casa de cada uno.',
      },
    ],
    relatedPeople: [
      {
        name: 'La gente de Zapalnya',
        role: 'Vecinos del pueblo desaparecido',
        connection: 'La mayoría se instala en Tvarditsa, y allí un barrio se llama todavía como su pueblo.',
      },
    ],
    nearbySites: [
      { name: 'El embalse de Zhrebchevo', distance: '0 m', description: 'Mucha agua y pescadores callados' },
      { name: 'Los muros de piedra', description: 'Se miran desde fuera, porque son viejos y peligrosos' },
    ],
    nearbyAttractions: [
      { distance: '48 km', description: 'Un año entero en una vieja casa de Sliven' },
      { distance: '42 km', description: 'Una ciudad que también vive encima de otra ciudad' },
      { name: 'Tvarditsa', distance: '17 km', description: 'Una ciudad pequeña de cara a la montaña' },
    ],
    restaurants: [
      {
        name: 'Fonda “La carpa llama al timbre”',
        distance: '6 km',
        description: 'Sopa de pescado y carpín frito',
      },
      { name: 'Asador “La orilla seca”', description: 'Albóndigas a la parrilla y ensalada en la hierba' },
      { name: 'Café “Reflejo con azúcar”', description: 'Café para fotógrafos madrugadores' },
      {
        name: 'Casa rural “La menta se acuerda”',
        distance: '7 km',
        description: 'Patio, grillos y fotos antiguas',
      },
    ],
    mission: {
      title: 'Misión: un pueblo bajo el espejo',
      description: 'Habla de un lugar que ya no está en el mapa.',
      tasks: [
        { text: 'Ponte en una orilla seca y firme y averigua hacia dónde mira la puerta de la iglesia' },
        { text: 'Fotografía la iglesia desde lejos' },
        { text: 'Piensa qué tres cosas te llevarías de casa si hubiera que mudarla' },
        {
          text: 'Responde: ¿cómo se llamaba el pueblo?',
          quizQuestion: '¿Cómo se llamaba el pueblo del que ha quedado la iglesia?',
          quizAnswer: 'Zapalnya',
          quizHint: 'En búlgaro suena a encender un fuego, y lo cubrió el agua.',
        },
      ],
      reward: { badge: 'Campana sin voz', title: 'Guardián de Zapalnya' },
    },
    funFact:
      'Aquí la misma foto no sale nunca dos veces. El agua sube y baja según la lluvia, y a veces pasan años antes de que llegue al umbral de la iglesia.',
    quiz: { answers: ['', 'Orizari', '', 'Gradets'] },
  },
  gallery: [
    { caption: 'La iglesia sumergida entre las aguas del embalse de Zhrebchevo' },
    { caption: 'Un caballo junto a los muros: en cuanto baja el agua, aquí crece la hierba' },
    { caption: 'Un pez salta sobre el agua que esconde el viejo pueblo' },
  ],
};
