import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'El torpedero Drazki está hoy en tierra, delante del museo, pero en noviembre de 1912 se acerca a oscuras al crucero otomano Hamidiye y lo alcanza con un torpedo. En el jardín hay anclas, cañones y el yate Kor Karoli, con el que Georgi Georgiev da la vuelta al mundo en solitario. Dentro, las salas hablan de los marinos con banderas, maquetas de barcos y diarios de travesías lejanas.',
    workingHours: 'Mié–dom 10:00–18:00 (lun–mar cerrado)',
    admission: '10 leva (5 €) / 5 leva (2,50 €) estudiantes',
    tips: 'Sube a la cubierta del Drazki y mira qué poco sitio tenía la tripulación. El museo está en el Jardín Marítimo y se combina bien con un paseo junto al mar.',
  },
  content: {
    heroSubtitle: 'Los barcos que guardan el Jardín Marítimo',
    fullDescription:
      'En el Jardín Marítimo, entre paseos y helados, un barco de guerra ha parado para siempre. Lo rodean anclas más pesadas que un coche, minas con cuernecillos y un periscopio por el que las gaviotas parecen muy sospechosas. Sube a cubierta y agacha la cabeza: los marineros no eran bajos, es que el barco es estrecho.',
  },
};
