import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'El mayor planetario de Bulgaria está bajo una cúpula de Smolyan, y en él sale un cielo con miles de estrellas. El presentador da la vuelta al tiempo, enseña las constelaciones que verás fuera esta noche y hace girar la Tierra hasta que todos se agarran al asiento. Abre en los años setenta del siglo XX, pero los niños siguen saliendo callados. La montaña alrededor es oscura, y el cielo de verdad es una digna segunda sesión.',
    workingHours: 'Sesiones: lun–sáb 15:00, dom 11:00 y 15:00',
    admission: '6 leva (3 €)',
    tips: 'Mira la hora de la sesión y ven diez minutos antes: una vez empezada no se entra. Por la noche sal de la ciudad y busca las constelaciones que te han enseñado.',
  },
  content: {
    heroSubtitle: 'Noche con horario, a las tres de la tarde',
    fullDescription:
      'En Smolyan la noche empieza a la hora anunciada. Se cierra la puerta, se apagan las luces y bajo la cúpula salen miles de estrellas. El presentador señala la Polar, hace girar el cielo con un botón y en un minuto pasa una noche entera. Fuera sigue siendo de día, y tú sales con los ojos entornados y preguntas que por la mañana no se te habían ocurrido.',
  },
};
