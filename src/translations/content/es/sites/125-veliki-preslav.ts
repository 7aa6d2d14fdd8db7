import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'El zar Simeón traslada la capital a Veliki Preslav y se propone hacer sombra a Constantinopla. Los palacios se visten de mármol y cerámica pintada, y los hombres de letras escriben aquí con el alfabeto que aún hoy usan los búlgaros. Entre el verde se distinguen puertas, muros, calles e iglesias, y en el museo brillan las joyas de oro de una mujer de la corte.',
    admission: '5 leva (2,50 €)',
  },
  content: {
    heroSubtitle: 'La ciudad donde las letras son reyes',
    fullDescription:
      'Veliki Preslav se construye para dejar pasmados a los invitados. El forastero cruza una puerta tras otra, ve mármol, oro y cerámica pintada y, al final, al zar con collar y cinturón de oro. Pero la mayor riqueza está en las mesas de los hombres de letras. Aquí se traduce, se discute y se compone en búlgaro antiguo. De los muros de piedra queda poco; con aquellas letras se sigue escribiendo.',
  },
};
