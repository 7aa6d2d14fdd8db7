import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Velingrad nace en 1948 de tres pueblos con manantiales calientes, y su museo reúne los recuerdos de los tres. El relato empieza en la fortaleza de Tsepina y las tuberías de barro y llega a los leñadores cuyo trabajo levanta la ciudad. Hay una sala para Vela Peeva, la joven partisana que da nombre a la ciudad, y trajes de Chepino con pesadas hebillas de plata. Lo más alegre es la colección de huevos pintados: cientos de dibujos de Pascua de Bulgaria y del extranjero, algunos tan menudos que se miran con lupa.',
    workingHours: 'Invierno (oct–mar): lun–sáb 09:00–17:30. Verano (abr–sept): todos los días 09:00–17:30.',
    admission: '2 leva (1 €) / 1 lev (0,50 €) escolares. Visita guiada: 4 leva (2 €).',
    tips: 'Pregunta por los huevos pintados: a veces hay talleres para niños. Después del museo pasea hasta Kleptuza, un manantial kárstico con lago y barcas, a una media hora a pie por el parque.',
  },
  content: {
    heroSubtitle: 'Tres pueblos, una ciudad y huevos pintados',
    fullDescription:
      'Velingrad nace cuando tres pueblos de agua caliente deciden compartir dirección. El museo reúne sus recuerdos: tuberías de barro, trajes de Chepino, azuelas, hebillas. La última sala brilla. Allí están los huevos pintados, con dibujos tan menudos que quienes los hicieron seguramente no respiraban.',
    history: [
      {
        title: 'El déspota de Tsepina',
        year: 'Siglo XIII',
        text: 'Sobre la cuenca gobierna Alexis Slav desde una fortaleza de roca. Las tuberías por las que corría su agua son de barro. Unas cuantas están aquí, en el museo, secas desde hace siglos.',
      },
      {
        title: 'Tres direcciones se hacen una',
        text: 'Kamenitsa, Ladzhene y Chepino se unen en una ciudad que toma el nombre de la partisana Vela Peeva. Pero los viejos nombres sobreviven en los barrios y en las bromas.',
      },
      {
        title: 'La ciudad del agua caliente',
        text: 'En el valle brotan decenas de manantiales calientes, desde tibios hasta casi hirviendo. Deportistas, abuelas y nietos se encuentran en la misma piscina.',
      },
    ],
    relatedPeople: [
      {
        name: 'Vela Peeva',
        role: 'Partisana (1922–1944)',
        connection: 'Nace en Kamenitsa y muere a los veintidós años. La ciudad lleva su nombre.',
      },
    ],
    nearbySites: [
      {
        name: 'La sala de los huevos pintados',
        distance: '0 m',
        description: 'Cientos de dibujos y ni una sola tortilla',
      },
      { name: 'Kleptuza', distance: '2 km', description: 'Un manantial que es también un lago con barcas' },
    ],
    nearbyAttractions: [
      { distance: '16 km', description: 'La fortaleza del déspota rebelde' },
      { distance: '23 km', description: 'Arcos de ladrillo en medio de la hierba' },
    ],
    restaurants: [
      { name: 'Fonda “Agua mineral con arroz”', description: 'Trucha y silencio templado' },
      { name: 'Mehana “Tres pueblos a una mesa”', distance: '300 m', description: 'Una ración para tres' },
      { name: 'Pastelería “El huevo quedó entero”', description: 'Flan. El dibujo cómetelo' },
      {
        name: 'Hotel “En albornoz hasta la noche”',
        distance: '600 m',
        description: 'La piscina la llena sola la tierra',
      },
    ],
    mission: {
      title: 'Misión: no respires sobre la cáscara',
      description: 'Las manos, atrás. Los ojos, delante.',
      tasks: [
        { text: 'Elige un huevo y cuenta sus colores' },
        { text: 'Fotografía de cerca un huevo pintado' },
        { text: 'Descubre una hebilla de plata y explícale a alguien qué abrochaba' },
        {
          text: 'Di cuántos pueblos comparten una ciudad',
          quizQuestion: '¿De cuántos pueblos se formó Velingrad?',
          quizAnswer: 'De tres',
          quizHint: 'Tantos como cerditos tiene el cuento.',
        },
      ],
      reward: { badge: 'Pincel de huevos', title: 'El cuarto pueblo' },
    },
    funFact:
      'Los huevos se dibujan con cera fundida y una plumilla fina; luego se tiñen y se quita la cera. Queda un dibujo blanco que nunca se ha pintado. Lo más difícil es no estornudar.',
    quiz: { answers: ['De dos', '', 'De cinco', 'De doce'] },
  },
  gallery: [
    { caption: 'El museo de Velingrad, junto a las aguas calientes' },
    { caption: 'El agua caliente que juntó tres pueblos en una ciudad' },
    { caption: 'Un traje de Chepino de las salas del museo' },
  ],
};
