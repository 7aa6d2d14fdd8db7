import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'En el pico Snezhanka, sobre Pamporovo, hay una torre que se ve desde todo el Ródope central, y desde ella se ve todo el Ródope central. Está a 1.926 metros, y desde la plataforma se reconocen Rila, Pirin, Stara Planina y, con suerte, el mar Egeo. En invierno salen de aquí las pistas más largas; en verano, senderos de bosque bordeados de frambuesas.',
    workingHours: 'Todo el año (torre 09:30–16:30)',
    admission: 'Telesilla: 15 leva (7,50 €) ida y vuelta',
    tips: 'El telesilla funciona también fuera de la temporada de esquí, pero no todos los días: pregunta antes. A pie desde la estación se sube en una hora, más o menos, por el bosque.',
  },
  content: {
    heroSubtitle: 'Una torre blanca con un mapa del sur alrededor',
    fullDescription:
      'En el pico Snezhanka el ascensor hace por ti los últimos metros. En cuanto sales a la plataforma, el bosque de abajo se vuelve musgo, las pistas, rayas blancas, y Pamporovo, un puñado de tejas. Tu abuelo buscará seguramente el Egeo. Tu abuela buscará una ventana que cierre. Los dos tienen razón, porque la vista es grande, y el viento, más.',
  },
};
