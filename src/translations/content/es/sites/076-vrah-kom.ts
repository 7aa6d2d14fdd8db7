import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Del pico Kom sale el sendero más largo de Stara Planina, que acaba nada menos que en el cabo Emine, en el mar. La cumbre mide 2.016 metros, es pelada, de hierba y generosa en vistas hacia Serbia, Vitosha y la llanura del Danubio. Iván Vázov sube aquí cuando trabaja en Berkovitsa y dedica a la vista un poema que la gente recita en la propia cima.',
    workingHours: 'Todo el año (mayo–octubre para la subida)',
    admission: 'Gratis',
    tips: 'Del refugio Kom a la cumbre hay unas 2 horas. Si haces la ruta entera hasta el mar, llévate de aquí una piedrecita y tírala al agua en Emine.',
  },
  content: {
    heroSubtitle: 'El primer paso hacia el mar',
    fullDescription:
      'En el Kom la gente hace algo raro: mira hacia el este, donde está el mar, y echa a andar. De aquí parte el camino por la cresta de Stara Planina hasta el cabo Emine. Si te parece un poco demasiado, la cumbre también es un final de paseo estupendo. La hierba es blanda, el viento es decidido y, con algo de suerte, ves medio noroeste de Bulgaria y un trozo de Serbia.',
  },
};
