import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'El mayor observatorio de Bulgaria mira el cielo desde casi 1.760 metros de altitud, lejos de las luces de las ciudades. El telescopio de dos metros de Rozhen funciona desde 1981 y ha ayudado a descubrir asteroides con nombre búlgaro. Los visitantes ven la cúpula, el espejo y a la gente para la que la noche es jornada laboral. Tras una hora aquí, las estrellas ya no parecen puestas al azar.',
    workingHours: 'Charlas: junio–septiembre (todos los días), octubre–mayo (sáb–dom)',
    admission: '4 leva (2 €)',
    tips: 'Se entra con charla, así que pregunta antes cuándo es la siguiente. Arriba hace fresco hasta en julio, lleva chaqueta.',
  },
  content: {
    heroSubtitle: 'Gente que desayuna por la noche',
    fullDescription:
      'En Rozhen el día es para dormir, y el trabajo empieza en cuanto salen las estrellas. Se abre la cúpula, y el espejo de dos metros recoge una luz que partió antes de que hubiera teléfonos y, a veces, antes de que hubiera personas. Los visitantes vienen de día y ven la enorme máquina en reposo. Entonces puedes preguntarlo todo. Los astrónomos están acostumbrados a las preguntas sin fin.',
  },
};
