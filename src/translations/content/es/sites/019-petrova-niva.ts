import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'En una pradera junto al Veleka, en el verano de 1903, delegados de toda Strandzha deciden levantarse en armas. Entre ellos están Mihail Gerdzhikov, Lazar Madzharov y Stamat Ikonomov. El levantamiento estalla la víspera de la Transfiguración y pasa a la historia con el nombre de la fiesta. Hoy Petrova Niva tiene un monumento, una capilla y un pequeño museo, y cada agosto la pradera vuelve a llenarse.',
    workingHours: 'Todo el año',
    admission: '2 leva (1 €)',
  },
  content: {
    heroSubtitle: 'La pradera donde decide Strandzha',
    fullDescription:
      'El camino a Petrova Niva atraviesa tanto bosque que entiendes por qué la eligieron. No hay sala, ni sillas, ni guardias en la puerta, solo robles y una pradera ancha. En el verano de 1903 sube en secreto gente de pueblos cercanos y lejanos para tomar una decisión sin vuelta atrás. El monumento es blanco y no se ve hasta que sales de entre los árboles.',
  },
};
