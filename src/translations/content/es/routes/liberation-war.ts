import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  description: 'Cinco paradas entre Pleven y Shipka hablan de la guerra que devuelve a Bulgaria al mapa.',
  outcome: 'Título “Libertador”',
  stages: [
    {
      title: 'Mausoleo de San Jorge el Victorioso',
      subtitle: 'Pleven, 1907',
      description:
        'El mausoleo está en el centro de Pleven y reúne los huesos de soldados rusos y rumanos caídos cerca de la ciudad. Dentro hay penumbra, y la luz cae directamente sobre el sarcófago. En la plaza la vida corre; aquí se habla bajo.',
      keyFacts: [
        'Se levanta con donativos a principios del siglo XX',
        'El arquitecto es Pencho Koychev',
        'Está dedicado a san Jorge el Victorioso',
        'Su silueta está en el escudo de la ciudad',
      ],
      interactiveIdeas: ['AR: la carta de un soldado a casa'],
    },
    {
      title: 'Panorama “La epopeya de Pleven”',
      subtitle: 'El tercer asalto',
      description:
        'Entras en una sala redonda y de repente estás en medio del campo de batalla. El horizonte está pintado, la tierra que tienes delante es de verdad, y la frontera entre los dos no se encuentra. Así es el tercer ataque a Pleven, en septiembre de 1877.',
      keyFacts: [
        'Se inaugura en diciembre de 1977, cien años después de la victoria',
        'El lienzo principal mide 115 m de largo y 15 m de alto',
        'Lo pintan trece artistas búlgaros y rusos',
        'El asedio de Pleven dura unos cinco meses',
      ],
      interactiveIdeas: ['Escucha la batalla por los cuatro lados'],
    },
    {
      title: 'Museo Regional de Historia — Pleven',
      subtitle: 'En el viejo cuartel',
      description:
        'El edificio se construyó para soldados, y hoy se suceden en él veinticuatro salas. Una de sus historias es la de Osmán Bajá, que sale herido de la ciudad sitiada y entrega su sable. Sus vencedores se lo devuelven.',
      keyFacts: [
        'Pleven cae el 10 de diciembre de 1877 según el calendario nuevo',
        'El museo es de los mayores del país',
        'Guarda mosaicos de la ciudad romana de Ulpia Oescus',
        'El parque Skóbelev, a pocos minutos, está en el propio campo de batalla',
      ],
      interactiveIdeas: ['Línea del tiempo: cinco meses de asedio'],
    },
    {
      title: 'Iglesia conmemorativa de la Natividad',
      subtitle: 'Las cúpulas doradas',
      description:
        'Las cúpulas brillan sobre el bosque mucho antes de que llegues a la iglesia. Debajo descansan los caídos en Shipka, y las campanas se fundieron con los casquillos recogidos en el campo de batalla.',
      keyFacts: [
        'Se consagra el 27 de septiembre de 1902',
        'Las campanas son diecisiete',
        'La más pesada pesa cerca de 12 toneladas',
        'Los nombres de los regimientos y oficiales caídos están en placas de mármol',
      ],
      interactiveIdeas: ['Toca la campana grande'],
    },
    {
      title: 'Monumento a la Libertad — pico Shipka',
      subtitle: '1.394 m, 1934',
      description:
        'En agosto de 1877 un puñado de voluntarios búlgaros y soldados rusos defiende el paso sin agua y casi sin balas. Al final arrojan piedras. Hoy llevan a la cumbre cerca de novecientos peldaños, y arriba espera un enorme león de bronce.',
      keyFacts: [
        'El monumento se construye con donativos de todo el pueblo',
        'Se inaugura en agosto de 1934',
        'El león mide ocho metros de largo',
        'Vázov dedica a los defensores la oda “Los voluntarios de Shipka”',
      ],
      interactiveIdeas: ['AR: los tres días de Orlovo Gnezdo', 'Final: el título “Libertador”'],
    },
  ],
};
