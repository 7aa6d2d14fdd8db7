import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Apartado junto al desfiladero del Struma, el monasterio de Zemen esconde algunas de las pinturas murales más humanas de los Balcanes. La pequeña iglesia cúbica es de los siglos XI–XII, y las imágenes, del XIV, de un pintor al que claramente no le gustaban las reglas ajenas. En una pared un herrero forja los clavos de la crucifixión como si estuviera en la herrería del barrio, una escena que casi no se ve en ningún otro sitio. Junto a la puerta están los donantes, Deyan y Doya, con sus hijos, con ropa rica y cara de cierto apuro.',
    workingHours: 'Abril–octubre: 09:00–18:00. Noviembre–marzo: 09:00–17:00.',
    admission: '3 leva (1,50 €)',
    tips: 'Busca al herrero de los clavos. La iglesia es pequeña y se entra de pocos en pocos: espera en el banco del patio. Aquí empieza también el desfiladero de Zemen, que se ve mejor que nunca desde el tren.',
  },
  content: {
    heroSubtitle: 'El herrero que trabaja en la pared',
    fullDescription:
      'La iglesia de Zemen es casi un cubo: una docena de pasos por aquí, una docena por allá y una cúpula encima. Por fuera uno espera dos velas y un banco. Pero dentro esperan decenas de rostros de ojos grandes y contornos oscuros, pintados hace más de seiscientos años. No sonríen, pero tampoco fingen. Así mira la gente a la que conoces del pueblo.',
    history: [
      {
        title: 'Un dado de piedra junto al Struma',
        year: 'Siglo XI',
        text: 'Los constructores colocan piedra lisa y levantan una cúpula sobre muros gruesos. Ningún adorno, ni una esquina de más. Terremotos, guerras y ríos han pasado por aquí, y el dado sigue en su sitio.',
      },
      {
        title: 'Un pintor de pincel gordo',
        year: 'Siglo XIV',
        text: 'Un artista desconocido pinta las paredes sobre imágenes más antiguas. Sus contornos son gruesos, las manos, grandes, y los sentimientos se leen hasta desde la última fila. Si viviera, a lo mejor haría cómics.',
      },
      {
        title: 'Los clavos',
        text: 'En una de las escenas un herrero forja los clavos para la crucifixión. A su lado el trabajo sigue: fuego, martillo, yunque. Lo terrible es precisamente eso, que todo parece un día cualquiera.',
      },
      {
        title: 'El tren del desfiladero',
        text: 'Los ingenieros abren túneles junto al Struma, y el ferrocarril llega a Kyustendil. De pronto el monasterio olvidado queda cerca de una estación. Los estudiosos bajan con cuadernos y vuelven a subir con los ojos como platos.',
      },
      {
        title: 'Un museo de puerta callada',
        year: 'Hoy',
        text: 'Monjes ya no hay. El guarda deja pasar a las visitas en grupos pequeños, porque hasta el aliento de la gente cansa las pinturas. En el patio hay hierba, un banco y unas losas en las que se tuestan los gatos.',
      },
    ],
    relatedPeople: [
      {
        name: 'El déspota Deyan',
        role: 'Señor de la comarca (s. XIV)',
        connection: 'Está pintado como donante de la iglesia, con ropa rica y las manos juntas para rezar.',
      },
      {
        name: 'Doya',
        role: 'Esposa del déspota Deyan',
        connection:
          'Está en la pared junto a su marido. Su retrato es una de las pocas imágenes de mujer de aquel tiempo.',
      },
    ],
    nearbySites: [
      {
        name: 'La pintura del herrero',
        distance: '0 m',
        description: 'Una escena pequeña por la que se viene de lejos',
      },
      { name: 'El retrato de los donantes', description: 'Una familia entera vestida de fiesta' },
    ],
    nearbyAttractions: [
      {
        name: 'El desfiladero de Zemen',
        distance: '2 km',
        description: 'El Struma, las peñas y un tren que se cuela en los túneles',
      },
      {
        name: 'La cascada de Polska Skakavitsa',
        distance: '13 km',
        description: 'Un chorro alto junto a una aldea sobre el desfiladero',
      },
      { distance: '27 km', description: 'Estatuas y monedas de una ciudad con fuentes termales' },
    ],
    restaurants: [
      {
        name: 'Fonda “Yunque y cuchara”',
        distance: '1 km',
        description: 'Sopa caliente para artesanos con hambre',
      },
      {
        name: 'Mehana “El tren espera el postre”',
        distance: '1,5 km',
        description: 'Banitsa (hojaldre de queso) con espinacas junto a la estación',
      },
      { name: 'Café “Estación para perezosos”', description: 'Limonada y un horario en la pared' },
      { name: 'Casa rural “Cubo con chimenea”', description: 'Pequeña por fuera, acogedora por dentro' },
    ],
    mission: {
      title: 'Misión: las caras de Zemen',
      description: 'Busca al pintor que olvidó firmar.',
      tasks: [
        { text: 'Entra en la pequeña iglesia y encuentra al herrero de los clavos' },
        { text: 'Fotografía la iglesia desde el patio' },
        { text: 'Elige una cara de las pinturas e intenta poner la misma' },
        {
          text: 'Responde: ¿qué forja el herrero?',
          quizQuestion: '¿Qué forja el herrero pintado en el monasterio de Zemen?',
          quizAnswer: 'Clavos',
          quizHint: 'Son pequeños, con cabeza y punta afilada, y sujetan las tablas.',
        },
      ],
      reward: { badge: 'Visita de Zemen', title: 'Buen ojo para las caras' },
    },
    funFact:
      'El maestro de Zemen no firmó en ninguna parte. Los estudiosos lo reconocen por los contornos gruesos, como tú reconoces a un compañero de clase por la letra.',
    quiz: { answers: ['Herraduras', 'Espadas', 'Llaves'] },
  },
  gallery: [
    { caption: 'La iglesia del monasterio de Zemen, un cubo casi perfecto' },
    { caption: 'Un rostro de contornos oscuros en las paredes de la iglesia de Zemen' },
    { caption: 'La cascada de Polska Skakavitsa, junto al desfiladero de Zemen' },
  ],
};
