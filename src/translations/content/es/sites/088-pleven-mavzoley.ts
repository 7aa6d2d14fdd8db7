import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La capilla del centro de Pleven es un gracias de piedra a quienes cayeron por la ciudad en 1877. En la cripta reposan los huesos de soldados rusos y rumanos, la mayoría sin nombre. Se construye entre 1903 y 1907 con donativos de todo el país. Las pinturas son cálidas y vivas, y abajo, junto al sarcófago, hace fresco y no se oye nada.',
    admission: 'Gratis',
  },
  content: {
    heroSubtitle: 'Silencio en medio de la gran plaza',
    fullDescription:
      'El mausoleo es pequeño para su plaza, y por eso mismo no puedes pasar de largo. Franjas rojas y blancas, una entrada oscura, unos peldaños hacia abajo y de repente la ciudad se calla. Aquí descansan los huesos de soldados muertos en las batallas de Pleven de 1877, lejos de sus casas. Entra sin prisa, aunque solo tengas cinco minutos.',
    history: [
      {
        title: 'La ciudad se hace fortaleza',
        year: 'Julio de 1877',
        text: 'Osmán Bajá entra en Pleven con su ejército y en unos días la rodea de trincheras y reductos. Las tropas rusas atacan tres veces y pagan un precio terrible. Los militares estudiarán durante mucho tiempo estos combates entre maizales.',
      },
      {
        title: 'El cerco',
        year: 'Otoño de 1877',
        text: 'En lugar de otro asalto viene el asedio. Rusos y rumanos cierran todos los caminos. En la ciudad se acaban el pan, la leña y las medicinas, y los soldados de ambos lados de las trincheras se hielan bajo la misma lluvia.',
      },
      {
        title: 'El día de Pleven',
        year: '10 de diciembre de 1877',
        text: 'Osmán Bajá intenta romper el cerco por última vez, cae herido y se rinde. Los vencedores le devuelven el sable en señal de respeto. Pleven sigue celebrando esta fecha, y el camino de la guerra hacia la montaña queda abierto.',
      },
      {
        title: 'Un templo de donativos',
        text: 'Treinta años después se consagra el mausoleo. El dinero lo ha reunido gente de todo el país. En el osario se depositan los restos de personas cuyos nombres casi nunca conoce nadie.',
      },
      {
        title: 'Pinturas para despedirse',
        text: 'Las pinturas y las tallas del interior son obra de artistas y artesanos búlgaros. Alza los ojos a la cúpula y bájalos después al sarcófago. Así se recorre el mausoleo: de lo luminoso a lo callado.',
      },
    ],
    relatedPeople: [
      {
        name: 'Osmán Bajá',
        role: 'Jefe militar otomano (1832–1900)',
        connection: 'Defiende Pleven durante cinco meses y se gana el respeto de sus adversarios.',
      },
      {
        name: 'Mijaíl Skóbelev',
        role: 'General ruso (1843–1882)',
        connection:
          'El General Blanco, como lo llaman los soldados, dirige sus ataques a lomos de un caballo blanco. El parque del campo de batalla lleva su nombre.',
      },
      {
        name: 'Eduard Totleben',
        role: 'General de ingenieros (1818–1884)',
        quote: '“No habrá un cuarto asalto a Pleven”.',
        connection: 'Detiene los ataques sangrientos y dirige el asedio que decide la batalla.',
      },
      {
        name: 'Pencho Koychev',
        role: 'Arquitecto (1876–1957)',
        connection:
          'Proyecta el mausoleo al comienzo de su carrera y le da una forma que recuerda a las iglesias bizantinas.',
      },
    ],
    nearbySites: [
      { distance: '750 m', description: 'La historia de toda la comarca en el viejo cuartel' },
      { distance: '2 km', description: 'Ponte en medio de la batalla' },
    ],
    nearbyAttractions: [
      { name: 'Parque Kaylaka', distance: '4 km', description: 'Rocas, lagos y paseos con sombra' },
      {
        name: 'Parque Skóbelev',
        distance: '1,5 km',
        description: 'Cañones entre los árboles del campo de batalla',
      },
    ],
    restaurants: [
      {
        name: 'Restaurante “El viñador del gorro con cuernos”',
        description: 'Queso hecho en teja de barro y vino de Pleven',
      },
      { name: 'Fonda “El siluro del segundo piso”', description: 'Sopa de pescado al estilo del Danubio' },
      {
        name: 'Pastelería “Una fuente con cucharilla”',
        description: 'Helado junto a la cascada de la plaza',
      },
      {
        name: 'Hotel “Las cinco habitaciones tranquilas”',
        distance: '500 m',
        description: 'No hay una sexta',
      },
      {
        name: 'Hotel “La paloma de las llaves”',
        distance: '900 m',
        description: 'Piso alto con vistas a la plaza',
      },
    ],
    mission: {
      title: 'Misión: la carta del soldado',
      description: 'Rinde homenaje a los que no volvieron a casa.',
      tasks: [
        { text: 'Baja al sarcófago y guarda un minuto de silencio' },
        { text: 'Fotografía la fachada del mausoleo' },
        { text: 'Piensa una frase que el soldado habría escrito a casa' },
        { text: 'Fotografía uno de los viejos cañones que hay junto al edificio' },
        {
          text: 'Responde: ¿de qué dos países son los soldados?',
          quizQuestion: '¿Soldados de qué dos países descansan en el mausoleo?',
          quizAnswer: 'Rusia y Rumanía',
          quizHint: 'Uno es el vecino del otro lado del Danubio; el otro es mucho más grande.',
        },
      ],
      reward: { badge: 'Defensor de la paz' },
    },
    funFact:
      'El mausoleo está también en el escudo de Pleven. Pocas ciudades del mundo han elegido como emblema un lugar donde la gente habla en susurros.',
    quiz: { answers: ['Rumanía y Grecia', 'Rusia y Serbia', '', 'Serbia y Grecia'] },
  },
  gallery: [
    { caption: 'El mausoleo de San Jorge en Pleven' },
    { caption: 'Un santo en un círculo dorado bajo la cúpula del mausoleo' },
    { caption: 'Un cañón de la guerra, callado en la plaza' },
    { caption: 'El mausoleo de noche, cuando la plaza se aquieta' },
  ],
};
