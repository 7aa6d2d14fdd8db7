import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Los Puentes Dorados son un río de piedra que corre sin moverse en medio de Vitosha. Enormes bloques redondeados bajan por la ladera más de dos kilómetros, y el verdadero río, el Vladayska, se oye en algún lugar debajo. Los pulió una larga erosión, y no un glaciar, como se creía, y el color dorado se lo dan los líquenes amarillos. Dicen también que aquí se lavaban arenas de oro. Desde Sofía se llega en media hora, y por eso mismo los domingos está aquí media ciudad, con banitsa, termos y niños que saltan de piedra en piedra.',
    workingHours: 'Todo el año',
    admission: 'Gratis',
    tips: 'Ven temprano o entre semana: hay poco sitio para aparcar. Salta solo por piedras secas y con calzado firme. De aquí salen senderos al Cherni Vrah y al refugio Aleko, a unas 2–3 horas de marcha.',
  },
  content: {
    heroSubtitle: 'Aquí no hay puentes, y el oro crece',
    fullDescription:
      'Delante de ti baja un río de piedras grandes como neveras, ovejas y elefantes pequeños. No se mueve. El agua de verdad corre por debajo y se oye si todos se callan un momento. El oro está en los líquenes que brillan en los lomos redondos. Esto es Vitosha para principiantes: bosque, fresco, muchos niños y una pregunta: ¿quién los ha colocado así?',
  },
};
