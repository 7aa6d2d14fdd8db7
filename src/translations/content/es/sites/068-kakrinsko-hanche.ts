import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'En la pequeña posada de Kakrina, a finales de diciembre de 1872, los gendarmes otomanos detienen a Vasil Levski. Pasa aquí la noche, de camino desde Lovech, y al amanecer la casa está rodeada. La posada se ha vuelto a levantar sobre los viejos cimientos, con sus techos bajos y su hogar, y al lado hay un monumento. Si hubo un traidor y quién fue, los historiadores lo discuten todavía.',
    admission: '3–4 leva / visita guiada 10 leva',
    tips: 'Ponte en el umbral y mira hacia la cerca: por allí intentó escapar. Kakrina está a unos 20 minutos en coche de Lovech; combínala con el museo de Levski.',
  },
  content: {
    heroSubtitle: 'El invierno en que se cerró la puerta',
    fullDescription:
      'Una casita de techo bajo se alza junto a la carretera, en el pueblo de Kakrina. Una mañana de invierno de 1872 la rodean los gendarmes otomanos, y para Vasil Levski la libertad termina a pocos pasos de la puerta. Quién delató su camino se discute aún, así que entra sin prisa por señalar un culpable. Mira el hogar, el umbral bajo y el campo de fuera. Notarás qué poco le faltó.',
  },
};
