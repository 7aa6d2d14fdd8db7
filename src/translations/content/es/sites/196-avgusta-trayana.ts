import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Stara Zagora está encima de una ciudad romana que llevaba el nombre del emperador Trajano, y muchas de sus calles son rectas desde entonces. Se ha descubierto el foro: una plaza de losas de mármol, muros y filas de asientos en los que en verano vuelve a haber música. Augusta Trajana tenía derecho a acuñar moneda propia y vigilaba los caminos de Tracia. La ciudad de encima no esconde las piedras viejas, se pasea entre ellas.',
    workingHours: 'Todo el año',
    admission: 'Gratis',
    tips: 'Visita también las Viviendas Neolíticas de la ciudad, de las mejor conservadas de Europa. Para la noche, mira si hay concierto en el foro.',
  },
  content: {
    heroSubtitle: 'Una plaza romana con entradas para el concierto',
    fullDescription:
      'Stara Zagora tiene calles en las que no te puedes perder: rectas, largas y con tilos. La costumbre es vieja. Debajo está Augusta Trajana, una ciudad romana con plaza, baños, puertas y losas de mármol. El foro está a la vista, y en las noches cálidas la gente vuelve a sentarse en los viejos asientos. Solo ha cambiado las togas por chaquetas, por si acaso.',
  },
};
