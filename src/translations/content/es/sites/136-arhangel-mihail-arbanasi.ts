import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La iglesia del Arcángel Miguel es de las más antiguas y grandes de Arbanasi, aunque por fuera parezca una casa baja de piedra. Las pinturas son obra de varias generaciones de pintores, dos de los cuales firmaron como Mihail de Salónica y Georgi de Bucarest. La parte de los hombres y la de las mujeres tienen escenas y luz distintas, y por eso parecen dos iglesias.',
    admission: '6 leva (3 €)',
    tips: 'Da tiempo a tus ojos: los colores asoman al cabo de un minuto o dos de penumbra. El flash no se usa.',
  },
  content: {
    heroSubtitle: 'Una puerta oscura a mil rostros',
    fullDescription:
      'Por fuera: un muro de piedra, un tejado bajo, nada especial. Por dentro: santos del suelo al techo, reyes, ángeles, monstruos, ciudades enteras de torres rosadas. Las iglesias de Arbanasi saben guardar un secreto, y esta es de las mejores en el juego. Entra, espera a que se acostumbren los ojos y la pared de enfrente empezará a poblarse.',
    history: [
      {
        title: 'Modestia a la fuerza',
        year: 'Siglos XVI–XVII',
        text: 'Bajo el dominio otomano, las iglesias nuevas no deben llamar la atención. Los comerciantes de Arbanasi respetan la norma. Dejan la fachada desnuda y se llevan dentro el dinero, el brillo y la imaginación.',
      },
      {
        title: 'Dos pintores, dos ciudades',
        year: 'Siglo XVIII',
        text: 'Mihail viene de Salónica; Georgi, de Bucarest. Se encuentran en un andamio de Arbanasi y pintan codo con codo. Sus firmas siguen allí, y eso es raro: la mayoría de los pintores de iconos se quedan sin nombre.',
      },
      {
        title: 'Puertas separadas',
        text: 'Los hombres rezan cerca del altar; las mujeres, en la sala de detrás, con sus propias pinturas. Así, en una misma iglesia caben dos exposiciones.',
      },
      {
        title: 'El pueblo se vacía',
        text: 'Bandas de bandidos kardzhalíes asaltan las casas ricas. Muchas familias se marchan a Valaquia y a Rusia y no vuelven. La iglesia se queda con menos gente fuera y con las mismas multitudes en las paredes.',
      },
      {
        title: 'La pintura respira',
        year: 'Hoy',
        text: 'Los restauradores limpian centímetro a centímetro el hollín de siglos de velas. Por eso dentro no se usa el flash ni se toca nada. Un solo dedo deja más grasa de la que crees.',
      },
    ],
    relatedPeople: [
      {
        name: 'Mihail de Salónica',
        role: 'Pintor de iconos (s. XVIII)',
        connection: 'Pinta una parte de la iglesia y deja su nombre en la pared.',
      },
      {
        name: 'Georgi de Bucarest',
        connection: 'Firma junto a Mihail. Su camino hasta aquí cruza el Danubio.',
      },
    ],
    nearbySites: [
      {
        name: 'La capilla de Santa Paraskeva',
        distance: '0 m',
        description: 'Una vecina pequeña bajo el mismo tejado',
      },
      {
        name: 'Las fuentes de Arbanasi',
        distance: '250 m',
        description: 'Pilas de piedra con mucha memoria',
      },
    ],
    nearbyAttractions: [
      { distance: '200 m', description: 'Los demás portones del pueblo esperan' },
      { distance: '2,9 km', description: 'Otra iglesia con secretos en la piedra' },
      { description: 'La colina de los zares, a la vuelta de la curva' },
    ],
    restaurants: [
      {
        name: 'Mehana “El pintor limpia el pincel”',
        description: 'Guiso en cazuela de barro de muchos colores',
      },
      { name: 'Fonda “Umbral bajo, banitsa alta”', description: 'Agáchate y entra' },
      { name: 'Salón de té “Los ojos se acostumbran”', description: 'Hierbas a la sombra de la galería' },
      {
        name: 'Casa rural “La pared gruesa calla”',
        distance: '300 m',
        description: 'No oyes al vecino, solo al gallo',
      },
    ],
    mission: {
      title: 'Misión: quién te mira desde la pared',
      description: 'Cuenta hasta sesenta en la penumbra y mira quién aparece.',
      tasks: [
        { text: 'Quédate un minuto en el mismo sitio y encuentra una cara que al principio no habías visto' },
        { text: 'Fotografía la iglesia por fuera' },
        { text: 'Descubre en las pinturas un ala, una corona y un animal' },
        {
          text: 'Responde: ¿de dónde viene el pintor Georgi?',
          quizQuestion: '¿De qué ciudad del otro lado del Danubio viene el pintor Georgi?',
          quizAnswer: 'Bucarest',
          quizHint: 'Hoy es la capital de Rumanía.',
        },
      ],
      reward: { badge: 'Ojos acostumbrados', title: 'De visita al arcángel' },
    },
    funFact:
      'El azul para el cielo estaba entre los colores más caros. Si en algún sitio el cielo está pintado con generosidad, es que el donante no regateó.',
    quiz: { answers: ['Viena', 'Belgrado', '', 'Budapest'] },
  },
  gallery: [
    { caption: 'Santos en las paredes de la iglesia de Arbanasi' },
    { caption: 'Por fuera la iglesia es baja y modesta: el secreto está dentro' },
    { caption: 'Pinceles y colores: con unos así pintan la iglesia Mihail y Georgi' },
    { caption: 'Una escena bíblica entre los cientos que hay en las paredes' },
  ],
};
