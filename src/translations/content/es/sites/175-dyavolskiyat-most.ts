import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Tres arcos de piedra saltan el Arda cerca de Ardino desde principios del siglo XVI y todavía no se han movido. El puente mide 56 m de largo, y el arco mayor se alza casi doce metros sobre el agua. Cuentan que el maestro terminó la obra de su padre emparedando la sombra de su amada; otra tradición ve en la piedra la pisada del mismísimo diablo. A mediodía el reflejo cierra el arco en un círculo completo.',
    workingHours: 'Todo el año',
    admission: 'Gratis',
    tips: 'Desde Ardino hay unos 10 km, los últimos por una pista estrecha de tierra. Junto al puente el río es poco profundo y bueno para mojarse los pies: lleva calzado de repuesto.',
  },
  content: {
    heroSubtitle: 'Un arco que a mediodía se vuelve círculo',
    fullDescription:
      'El puente sobre el Arda tiene medio milenio y no usa barandilla. El río le hace de espejo: con el agua en calma, los tres arcos se cierran en círculos. Unos aseguran que en la piedra hay una pisada del diablo. Otros buscan la sombra que emparedó el maestro. Todos bajan a chapotear.',
  },
};
