import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Junto al pueblo de Klyuch aún se distinguen las fortificaciones con las que el zar Samuel cierra el paso a los bizantinos a lo largo del Strumeshnitsa. El 29 de julio de 1014, las tropas de Basilio II le ganan la espalda por el Belasitsa y la batalla se pierde. Miles de prisioneros son cegados y devueltos a su zar, cuyo corazón no resiste verlos. Su monumento mira hacia la misma montaña.',
    workingHours: '09:00–17:00 (abril–octubre)',
    admission: '4 leva (2 €)',
    tips: 'Desde la loma se ve todo el Belasitsa. En verano ven por la mañana: hay poca sombra, pero alrededor tienes praderas para descansar.',
  },
  content: {
    heroSubtitle: 'La montaña que recuerda a un zar',
    fullDescription:
      'El campo parece en paz: cerezos, un álamo, una cigüeña en un poste. En 1014 pasa justo por aquí la frontera entre la esperanza y la desgracia. Los terraplenes de Samuel aún se notan en la hierba, y el zar de piedra los mira desde la colina. Aquí no se habla alto, pero vale la pena contarlo todo.',
  },
};
