import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Una carta escrita en la Asamblea Nacional en marzo de 1943 ayuda a salvar a casi cincuenta mil judíos búlgaros. Su autor es Dimitar Peshev, de Kyustendil, vicepresidente del Parlamento, que pierde el cargo por ella. Para los judíos de la costa del Egeo, de la Macedonia del Vardar y de Pirot no llega la salvación. La casa reconstruida de Peshev guarda pocos objetos y muchos documentos, y uno sale preguntándose qué habría hecho.',
    workingHours: '09:00–17:00 (mar–sáb)',
    admission: '3 leva (1,50 €)',
    tips: 'Lee el texto de la carta hasta el final: debajo hay 43 firmas. El museo es pequeño y basta media hora, pero no corras.',
  },
  content: {
    heroSubtitle: 'Una carta más fuerte que una orden',
    fullDescription:
      'Dimitar Peshev habría podido callarse. En marzo de 1943 los trenes están listos, las listas están escritas y él es vicepresidente del Parlamento, con mucho que perder. En vez de callarse, escribe. El museo de su Kyustendil natal es pequeño: fotos, documentos, un texto de unas pocas páginas. Léelo despacio. La mayoría nunca se ve ante una elección así, pero es bueno saber que una sola voz también pesa.',
    history: [
      {
        title: 'Un niño de Kyustendil',
        text: 'Dimitar estudia Derecho, se hace juez y luego diputado y ministro. Habla con calma y le gusta el orden. Por eso mismo sus amigos saben que no lo rompería sin motivo.',
      },
      {
        title: 'Otro tren, a Sofía',
        year: 'Marzo de 1943',
        text: 'En Kyustendil se enteran de que a sus vecinos judíos los van a llevar al norte. Asen Suychmezov y otros pocos salen enseguida hacia la capital. Van derechos a ver a Peshev. Él planta cara al ministro del Interior, y la orden se detiene.',
      },
      {
        title: 'Cuarenta y tres firmas',
        year: '17 de marzo de 1943',
        text: 'Peshev escribe una protesta al primer ministro y recoge firmas de diputados de la mayoría. Pierde el cargo. Junto con las protestas de la Iglesia y de la sociedad, la carta ayuda a que casi cincuenta mil personas sigan con vida.',
      },
      {
        title: 'Aquellos para los que llega tarde',
        text: 'Más de once mil judíos de la Tracia del Egeo, la Macedonia del Vardar y Pirot son deportados, y casi nadie vuelve. Peshev lo sabe, y no habla de sí mismo como de un héroe.',
      },
      {
        title: 'Olvidado y encontrado',
        text: 'Después de la guerra el nuevo poder lo condena. Vive en silencio, casi sin trabajo. Pero la gente a la que ayudó lo recuerda, y en 1973 es reconocido como Justo entre las Naciones.',
      },
    ],
    relatedPeople: [
      {
        name: 'Dimitar Peshev',
        role: 'Jurista y político (1894–1973)',
        connection: 'Nace en Kyustendil. El museo está en la casa reconstruida de su familia.',
      },
      {
        name: 'Asen Suychmezov',
        role: 'Comerciante de Kyustendil',
        connection: 'Sale hacia Sofía porque ha prometido a sus amigos judíos que no los dejará solos.',
      },
    ],
    nearbySites: [
      {
        name: 'La carta',
        distance: '0 m',
        description: 'Unas pocas páginas que merece la pena leer hasta el final',
      },
      { name: 'Las fotos de los supervivientes', description: 'Familias que tuvieron un mañana' },
    ],
    nearbyAttractions: [
      { distance: '450 m', description: 'Cuadros rojos de la misma ciudad' },
      { distance: '550 m', description: 'Estatuas bajo la cúpula de una vieja mezquita' },
      { distance: '1,5 km', description: 'Una iglesia de unos mil años' },
    ],
    restaurants: [
      { name: 'Fonda “El patio del cerezo”', description: 'Sopa casera y dulce de cerezas de aquí' },
      { name: 'Restaurante “Un rincón con luz”', description: 'Una cena tranquila en el centro' },
      { name: 'Café “Pluma y papel”', description: 'Una mesa callada para una carta larga' },
      {
        name: 'Casa rural “La puerta abierta”',
        distance: '300 m',
        description: 'Habitaciones luminosas y un patio con un cerezo',
      },
    ],
    mission: {
      title: 'Misión: una voz',
      description: 'Lee la carta de un hombre que no se calló.',
      tasks: [
        { text: 'Busca la carta y lee al menos sus primeras líneas' },
        { text: 'Fotografía la casa por fuera' },
        { text: 'Cuéntale a alguien una vez que defendiste a otra persona' },
        {
          text: 'Responde: ¿por qué entra Peshev en la historia?',
          quizQuestion: '¿Qué hace Dimitar Peshev en 1943 para entrar en la historia?',
          quizAnswer: 'Detiene una deportación de judíos',
          quizHint: 'Gracias a él, miles de personas no suben al tren.',
        },
      ],
      reward: { badge: 'Una firma más', title: 'Guardián de la conciencia' },
    },
    funFact:
      'Después de la guerra juzgan a Peshev por haber sido diputado de la antigua mayoría. Lo defiende un abogado judío, Yosif Yasharov. Lo condenan a quince años, pero sale de la cárcel más o menos al cabo de uno.',
    quiz: {
      answers: [
        'Firma un tratado de paz',
        'Salva una biblioteca de un incendio',
        '',
        'Construye un hospital infantil',
      ],
    },
  },
  gallery: [
    { caption: 'La casa de Dimitar Peshev en Kyustendil' },
    { caption: 'Un escritorio como aquel en el que se escribe una carta valiente' },
    { caption: 'Velas en memoria de quienes no logran salvarse' },
  ],
};
