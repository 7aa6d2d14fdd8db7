import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Las cuevas crecen despacio, y el museo de Chepelare las enseña de golpe: cristales, huesos de oso de las cavernas, herramientas y mapas. Lo creó Dimitar Raychev, un espeleólogo que bajó a sitios donde antes no había entrado nadie. La colección es única en los Balcanes. Los murciélagos están tranquilos, porque aquí no tienen que volar.',
    workingHours: '09:00–17:00 (mar–sáb)',
    admission: '4 leva (2 €)',
    tips: 'Compara los dientes del oso de las cavernas con la palma de tu mano. Antes de ir conviene llamar.',
  },
  content: {
    heroSubtitle: 'Un oso, murciélagos y ni una rodilla embarrada',
    fullDescription:
      'El museo de Chepelare es para quien ama las cuevas, pero también los pantalones limpios. Dentro hay cristales, estalactitas, faroles viejos y los huesos de un oso ante el que el de hoy pediría disculpas. Los murciélagos no se mueven, los escarabajos están pinchados con alfileres. Ya nadie puede decir que las cuevas están vacías.',
  },
};
