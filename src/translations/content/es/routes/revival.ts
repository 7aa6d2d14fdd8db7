import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  description: 'Nueve casas, escuelas y talleres: los lugares donde los búlgaros vuelven a encontrar su voz.',
  outcome: 'Título “Hombre del Renacimiento”',
  stages: [
    {
      subtitle: 'El poeta del motor y la fe',
      description:
        'Nikola Vaptsarov nace en 1909 en esta casa, en pleno Bansko. Se hace maquinista y escribe versos en los que los motores cantan y el hombre cree. Los jóvenes los saben de memoria ocho décadas después.',
      keyFacts: [
        'El único libro de poemas que publica en vida es “Canciones del motor”',
        'Su padre, Yonko Vaptsarov, es voivoda',
        'Su madre, Elena, es maestra y su primera lectora',
        'Lo fusilan el 23 de julio de 1942',
      ],
      interactiveIdeas: ['Vaptsarov lee “Fe”'],
    },
    {
      subtitle: 'El patriarca de las letras búlgaras',
      description:
        'En esta casa de Bansko nace Neófito de Rila, un monje que escribe una gramática, traduce el Nuevo Testamento y enseña a los chicos de Gabrovo a pensar en búlgaro. Generaciones de maestros pasan por sus libros.',
      keyFacts: [
        'Nace en 1793',
        'Desde 1835 enseña en la primera escuela laica búlgara de enseñanza mutua',
        'Publica una de las primeras gramáticas búlgaras',
        'Hace un globo terráqueo con letreros en búlgaro',
      ],
      interactiveIdeas: [
        'Una lección en la escuela de enseñanza mutua',
        'Haz girar en 3D el globo de Neófito',
      ],
    },
    {
      subtitle: 'La Habitación Azul',
      description:
        'Velyan Ognev llega a Bansko a tallar el iconostasio de la Santísima Trinidad y se queda. La casa donde se instala la cubre de columnas, ciudades y pájaros, de modo que sus paredes parecen desaparecer.',
      keyFacts: [
        'El tallista viene de la comarca de Debar',
        'La tradición cuenta que la Habitación Azul es un regalo para su mujer',
        'Los muros gruesos y los escondites protegen de los asaltos',
        'A él lo llaman el abuelo Velyan, y a la casa, la de Velyan',
      ],
      interactiveIdeas: ['Entra en la Habitación Azul'],
    },
    {
      title: 'Museo de la Talla en Madera — Tryavna',
      subtitle: 'Los dos soles de los tallistas',
      description:
        'Dos tallistas de Tryavna apuestan a ver quién hace el techo más bonito. Seis meses después brillan sobre los invitados dos soles de madera. Gana el mayor de los dos, pero los visitantes aún no se ponen de acuerdo.',
      keyFacts: [
        'Los techos están en la casa de Daskalov, de principios del siglo XIX',
        'Los tallaron Dimitar Oshanetsa y su oficial Iván Bochukovetsa',
        'La escuela de Tryavna da generaciones de tallistas y pintores de iconos',
        'En el museo hay también figuras de madera de los zares búlgaros',
      ],
      interactiveIdeas: ['Vota por el sol del maestro o por el del oficial'],
    },
    {
      title: 'Etar — un museo vivo',
      subtitle: 'Oficios a fuerza de agua',
      description:
        'Cerca de Gabrovo el río no solo suena, también trabaja: mueve piedras de afilar, batanes y tornos. Los artesanos hacen campanillas, cuchillos y cordones delante de ti, y de la panadería sale olor a simid.',
      keyFacts: [
        'El museo al aire libre abre en 1964',
        'La idea es de Lazar Donkov',
        'Las máquinas de agua se mueven con una acequia de verdad',
        'Los gallitos de caramelo se hacen allí mismo',
      ],
      interactiveIdeas: ['Suelta el agua y haz girar la rueda'],
    },
    {
      title: 'Bozhentsi — un pueblo de cuento',
      subtitle: 'Reserva arquitectónica',
      description:
        'En Bozhentsi no hay calles rectas ni cosas de más. Tejados de piedra, galerías de madera, una fuente y silencio. Los comerciantes de aquí venden lana y pieles hasta en Viena, pero las casas siguen siendo cálidas y sabias, sin presumir.',
      keyFacts: [
        'Los tejados son de losas de piedra',
        'Según la tradición, el pueblo lo funda la noble Bozhana',
        'La escuela y la iglesia se levantan con dinero de los vecinos',
        'Las casas antiguas son más de cien',
      ],
      interactiveIdeas: ['La noche en Bozhentsi: sonidos del patio'],
    },
    {
      title: 'Casa museo de Iván Vázov — Sopot',
      subtitle: 'La Byala Cherkva de la novela',
      description:
        'En el patio de la casa de Vázov entiendes de dónde vienen las voces de “Bajo el yugo”. La tienda, el molino, el convento, la cuesta de encima de la ciudad: todo está en su sitio, solo los nombres son otros.',
      keyFacts: [
        'Iván Vázov nace el 9 de julio de 1850',
        'Escribe “Bajo el yugo” en Odesa',
        'La novela está traducida a decenas de lenguas',
        'La casa la queman en 1877 y se reconstruye décadas después',
      ],
      interactiveIdeas: ['¿Qué personaje eres tú? Test sobre “Bajo el yugo”'],
    },
    {
      description:
        'Aquí crece Aleko Konstantínov, que da a Bulgaria a Bai Ganyo y el senderismo. Hombre de mucho humor y poca suerte, firma sus crónicas como “el Afortunado”.',
      keyFacts: [
        'El 27 de agosto de 1895 lleva a unas trescientas personas al Cherni Vrah',
        'Escribe “A Chicago y de vuelta” tras viajar a la exposición universal',
        'En el museo se guarda su corazón',
        'La casa es de las mayores del viejo Svishtov',
      ],
      interactiveIdeas: ['Sal con Aleko hacia el Cherni Vrah'],
    },
    {
      title: 'Casa de Kordopulov — Melnik',
      subtitle: 'S. XVIII',
      description:
        'Cuatro pisos, veinticuatro ventanas en el salón y una bodega excavada en la colina de arena. La casa de Kordopulov se construyó para el vino: abajo madura, arriba se compra, y las ventanas son de cristal veneciano de colores.',
      keyFacts: [
        'Se construye en 1754',
        'En la bodega caben barriles enormes, el mayor de 12,5 toneladas',
        'En los túneles hace el mismo fresco en invierno y en verano',
        'También Yane Sandanski se alojó en la casa',
      ],
      interactiveIdeas: ['Baja a la bodega con un farol', 'Final: el título “Hombre del Renacimiento”'],
    },
  ],
};
